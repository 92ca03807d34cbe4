/*
 * Builds the HTML of links to acts, sections and cases. Names of acts and sections are escaped
 * here, but labels and citations go in as they are, so they must already be fit for HTML.
 */
import type { Case } from './cases';
import { escapeHtml } from './prose';
import { sectionName, type Act } from './stock/acts';

export const actLink = (act: Act) => `<span class="act-link">${escapeHtml(act.name)}</span>`;

// Clients hand these targets on as they stand, so they are written without percent-encoding.
export const sectionLink = (act: Act, section: string, label: string) =>
  `<a href="indexes/act?q=${escapeHtml(sectionName(act, section))}">${label}</a>`;

export const citationAnchor = ({ citation }: Case) =>
  `<a href="cases?citation=${citation}">${citation}</a>`;

export const citationSpan = ({ citation }: Case) =>
  `<span class="cit-link" data-cit="${citation}">${citation}</span>`;

/**
 * The form hangs on the index alone: odd gives an anchor, even a span.
 */
export const citationLink = (found: Case) =>
  found.index % 2 ? citationAnchor(found) : citationSpan(found);
