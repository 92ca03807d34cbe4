/*
 * Sells single judgements and hands them out as PDF files. `quotePrice` places an order whose
 * callback records the case as paid for; `downloadPdf` looks at that record first and otherwise
 * falls back on the subscription and a daily count. Both records are kept in memory only and last
 * until `resetDownloads` or the end of the process.
 */
import type { Account } from '../accounts';
import { dayFirst } from '../calendar';
import { refused, type Answer } from '../http';
import { placeOrder } from '../purchase/payments';
import { readableBy } from './access';
import type { Case } from './cases';
import { judgement } from './judgement';
import { writePdf, type Paragraph } from './pdf';
import { plainText } from './prose';
import { headnote } from './report';

/**
 * Counts for one account and one day; cases paid for are outside it.
 */
export const dailyLimit = 10;
const price = { perPdfPrice: '50', totalAmount: '59' };

/** Cases that an account has paid for, by its address. */
const paid = new Map<string, Set<string>>();
const downloads = new Map<string, number>();

export function resetDownloads(): void {
  paid.clear();
  downloads.clear();
}

export function quotePrice(found: Case | undefined, { email }: Account) {
  if (!found) return { err_code: refused };
  // Nothing is recorded as paid here, only when the order runs this callback. It adds to the
  // earlier purchases of the account instead of replacing them.
  const reference_no = placeOrder(Number(price.totalAmount), () =>
    paid.set(email, new Set([...(paid.get(email) ?? []), found.id])),
  );
  return { err_code: 'success', ...price, postParams: { reference_no } };
}

export function downloadPdf(found: Case | undefined, account: Account, columns: 1 | 2): Answer {
  const refusal = { json: { err_code: refused } };
  if (!found) return refusal;
  // Comes before the other checks, so a purchase also serves free trials and accounts without
  // access, and uses up none of the day's count.
  if (paid.get(account.email)?.has(found.id)) return pdfOf(found, columns);
  if (account.isFreeTrial || !readableBy(account)(found)) return refusal;
  // The day is part of the key, so counting starts again from 0 when the server's local date
  // changes.
  const today = `${account.email} ${new Date().toDateString()}`;
  const taken = downloads.get(today) ?? 0;
  if (taken >= dailyLimit) return refusal;
  // Reached only when nothing was refused, so refusals do not count. The tenth download finds 9
  // and stores 10; the eleventh is refused.
  downloads.set(today, taken + 1);
  return pdfOf(found, columns);
}

const pdfOf = (found: Case, columns: 1 | 2): Answer => ({
  bytes: writePdf(paragraphsOf(found), columns),
  type: 'application/pdf',
});

function paragraphsOf(found: Case): readonly Paragraph[] {
  const lines = (html: readonly string[]) =>
    plainText(html.join(''))
      .split('\n')
      .filter((text) => text.trim() !== '')
      .map((text) => ({ text }));
  return [
    { text: found.citation, bold: true },
    { text: found.court.name, bold: true },
    { text: `${found.appellants.join(', ')} Vs. ${found.respondents.join(', ')}`, bold: true },
    {
      text: `${found.number}, decided on ${dayFirst(found.date)}. Before ${found.judges.join(', ')}.`,
    },
    ...lines(headnote(found)),
    { text: 'Judgment', bold: true },
    ...lines(judgement(found)),
  ];
}
