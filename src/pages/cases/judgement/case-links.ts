/** What a link in a judgement opens. */
export interface CaseLink {
  readonly page: 'ActDetails' | 'SectionDetailsPage' | 'RemarkCitationDetails';
  readonly params: Readonly<Record<string, string>>;
}

export const LINKS = 'a, .act-link, .cit-link';

/**
 * Notes what each link opens and takes away its address, so that nothing leads out of the app.
 * Targets are kept as written: the page that opens encodes them.
 */
export function takeLinks(root: ParentNode, links: WeakMap<Element, CaseLink>): void {
  for (const element of root.querySelectorAll(LINKS)) {
    const link = linkOf(element);
    element.removeAttribute('href');
    if (!link) continue;
    links.set(element, link);
    element.setAttribute('role', 'link');
    element.setAttribute('tabindex', '0');
  }
}

function linkOf(element: Element): CaseLink | undefined {
  const target = element.getAttribute('href') ?? '';
  if (element.matches('.act-link'))
    return { page: 'ActDetails', params: { param1: 'act', param2: element.textContent } };
  if (target.includes('indexes')) {
    const param2 = target.replace('indexes/act?q=', '');
    return { page: 'SectionDetailsPage', params: { param1: 'section', param2 } };
  }
  const citation = element.matches('.cit-link')
    ? element.getAttribute('data-cit')
    : target.includes('cases?citation=') && target.replace('cases?citation=', '');
  return citation ? { page: 'RemarkCitationDetails', params: { param2: citation } } : undefined;
}
