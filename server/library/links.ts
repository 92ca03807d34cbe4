import type { Case } from './cases';
import { escapeHtml } from './prose';
import { sectionName, type Act } from './stock/acts';

export const actLink = (act: Act) => `<span class="act-link">${escapeHtml(act.name)}</span>`;

// Clients hand these targets on as they stand, so they are written without percent-encoding.
export const sectionLink = (act: Act, section: string, label: string) =>
  `<a href="indexes/act?q=${escapeHtml(sectionName(act, section))}">${label}</a>`;

export const citationLink = ({ citation, index }: Case) =>
  index % 2
    ? `<a href="cases?citation=${citation}">${citation}</a>`
    : `<span class="cit-link" data-cit="${citation}">${citation}</span>`;
