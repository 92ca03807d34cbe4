import type { PageName } from '../../providers/page-names';

/** The page that a link in a server's text opens. */
export interface TextLink {
  readonly page: PageName;
  readonly params: Readonly<Record<string, string>>;
}

export const LINKS = 'a, .act-link, .cit-link';

const OUTSIDE = /^\s*(?:https?|mailto|tel):/i;

/**
 * The one rule for links in a server's text. What the app can show, it opens itself; an address of
 * the web opens outside the app; any other link opens nothing, so none leads the app itself away.
 */
export function takeLinks(root: ParentNode, links: WeakMap<Element, TextLink>): void {
  for (const element of root.querySelectorAll(LINKS)) {
    const link = linkOf(element);
    if (!link && leadsOutside(element)) {
      element.setAttribute('target', '_blank');
      element.setAttribute('rel', 'noopener noreferrer');
      continue;
    }
    element.removeAttribute('href');
    if (!link) continue;
    links.set(element, link);
    element.setAttribute('role', 'link');
    element.setAttribute('tabindex', '0');
  }
}

/** Targets are kept as written: the page that opens encodes them. */
function linkOf(element: Element): TextLink | undefined {
  if (element.matches('.act-link'))
    return { page: 'ActDetails', params: { param1: 'act', param2: element.textContent } };
  if (element.matches('.cit-link')) return citationLink(element.getAttribute('data-cit'));
  const target = element.getAttribute('href') ?? '';
  if (OUTSIDE.test(target)) return undefined;
  if (target.includes('indexes')) {
    const param2 = target.replace('indexes/act?q=', '');
    return { page: 'SectionDetailsPage', params: { param1: 'section', param2 } };
  }
  return citationLink(target.includes('cases?citation=') && target.replace('cases?citation=', ''));
}

function citationLink(citation: string | null | false): TextLink | undefined {
  return citation ? { page: 'RemarkCitationDetails', params: { param2: citation } } : undefined;
}

/** In an installed app, an address on the app's own host would open in place of the app. */
function leadsOutside(element: Element): boolean {
  return (
    OUTSIDE.test(element.getAttribute('href') ?? '') &&
    (element as HTMLAnchorElement).host !== location.host
  );
}
