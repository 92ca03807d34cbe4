/*
 * Ties the paths of the library to the functions that answer them, handing over the query and
 * mostly the account as well. Nearly every handler wraps a plain result as JSON, while the PDF
 * download returns its own reply. Loading the module also schedules the reading of the texts,
 * which a search that comes earlier does itself.
 */
import { deskOf } from '../desk/desks';
import { get, open, type Route } from '../http';
import { confirmPayment } from '../purchase/payments';
import { caseByCitation, caseById, caseView, equalCitations, judicialHistory } from './case-view';
import { citationLookUps } from './citations';
import { downloadPdf, quotePrice, resetDownloads } from './downloads';
import { indexRoutes } from './index-routes';
import { search } from './search';
import { prepareTexts } from './search-text';
import { suggest } from './suggest';

// The server answers at once; the first search need not wait for this either.
setTimeout(prepareTexts).unref();

export const libraryRoutes: readonly Route[] = [
  ...indexRoutes,
  get('api/search', ({ query, account }) => {
    const reply = search(query, account);
    // Only a search that was answered enters the history. The check also covers a request without
    // an account, for which search returns an error code and there is no desk to write to.
    if (reply.err_code === 'success') deskOf(account).history.record(query);
    return { json: reply };
  }),
  get('api/search/suggest', ({ query, account }) => ({ json: suggest(query, account) })),
  ...Object.entries(citationLookUps).map(([path, answer]) =>
    get(path, ({ query, account }) => ({ json: answer(query, account) })),
  ),
  get('api/case', ({ query, account }) => ({ json: caseView(caseById(query.get('id')), account) })),
  get('api/case/citation', ({ query, account }) => ({
    json: caseView(caseByCitation(query.get('citation')), account),
  })),
  get('api/citation/equal', ({ query }) => ({ json: equalCitations(caseById(query.get('id'))) })),
  get('api/remark/judicial', ({ query }) => ({ json: judicialHistory(caseById(query.get('id'))) })),
  get('api/case/pdf/download/price', ({ query, account }) => ({
    json: quotePrice(caseById(query.get('id')), account),
  })),
  get('api/case/pdf', ({ query, account }) =>
    downloadPdf(caseById(query.get('id')), account, query.get('type') === 'twocolumn' ? 2 : 1),
  ),
  open('POST', 'opi/transaction/pdf_download_price', ({ form }) => ({
    json: confirmPayment(form),
  })),
];

/**
 * Covers the downloads alone. The text indexes are filled once and have no reset.
 */
export const resetLibrary = resetDownloads;
