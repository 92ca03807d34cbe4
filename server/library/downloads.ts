import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts';
import type { Answer } from '../http';
import { readableBy } from './access';
import type { Case } from './cases';
import { writePdf, type Paragraph } from './pdf';
import { plainText } from './prose';
import { judgement } from './judgement';
import { headnote } from './report';
import { dayFirst } from './search';

export const dailyLimit = 10;
const price = { perPdfPrice: '50', totalAmount: '59' };

interface Order {
  readonly email: string;
  readonly caseId: string;
  paid: boolean;
}

const orders = new Map<string, Order>();
const downloads = new Map<string, number>();

export function resetDownloads(): void {
  orders.clear();
  downloads.clear();
}

export function quotePrice(found: Case | undefined, account: Account) {
  if (!found) return { err_code: 'err_not_found' };
  const reference = randomUUID();
  orders.set(reference, { email: account.email, caseId: found.id, paid: false });
  return { err_code: 'success', ...price, postParams: { reference_no: reference } };
}

export function confirmPayment(reference: string | null, paymentId: string | null) {
  const order = orders.get(reference ?? '');
  if (!order || !paymentId) return { err_code: 'error' };
  order.paid = true;
  return { err_code: 'SUCCESS' };
}

export function downloadPdf(found: Case | undefined, account: Account, columns: 1 | 2): Answer {
  if (!found) return { json: { err_code: 'err_not_found' } };
  if (!readableBy(account)(found)) return { json: { err_code: 'err_not_subscribed' } };
  if (account.isFreeTrial && !hasPaid(account, found))
    return { json: { err_code: 'err_payment_due' } };
  const today = `${account.email} ${new Date().toDateString()}`;
  const taken = downloads.get(today) ?? 0;
  if (taken >= dailyLimit) return { json: { err_code: 'err_pdf_limit' } };
  downloads.set(today, taken + 1);
  return { bytes: writePdf(paragraphsOf(found), columns), type: 'application/pdf' };
}

const hasPaid = ({ email }: Account, { id }: Case) =>
  [...orders.values()].some((order) => order.paid && order.email === email && order.caseId === id);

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
