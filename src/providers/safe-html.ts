import { environment } from '../environments/environment';

const TEXT_TAGS = new Set(
  (
    'a abbr address article b big blockquote br caption center cite code col colgroup dd del dfn ' +
    'div dl dt em figcaption figure h1 h2 h3 h4 h5 h6 hr i img ins kbd li mark ol p pre q s ' +
    'section small span strike strong sub sup table tbody td tfoot th thead tr tt u ul'
  ).split(' '),
);

/** What these hold is no text for a reader. Of every other unknown element the content stays. */
const DROPPED_TAGS =
  'script, style, template, noscript, iframe, noframes, object, embed, noembed, applet, audio, ' +
  'video, canvas, svg, math, title, textarea, select, button, input';

const ATTRIBUTES = new Set(
  'align alt class colspan data-cit dir height href lang rowspan src start title valign value width'.split(
    ' ',
  ),
);

/** These tell what a link is; any other class could take on a look or place of the app's own. */
const LINK_CLASS = /^[a-z]+-link$/;
/** An address of the web, or one without a scheme. */
const WEB_ADDRESS = /^(?:(?:https?|mailto|tel):|[^:]*$|[^:]*[/?#])/i;
const PICTURE_DATA = /^data:image\/(?:png|jpeg|gif|webp);/i;

/** Of these a short text within a row may consist. */
const LINE_TAGS = new Set(
  'abbr b big br cite del dfn em i ins mark q s small span strike strong sub sup u'.split(' '),
);

/** A server's HTML as nodes of a detached document, without anything that could run or ask. */
export function safeHtml(html: string): HTMLElement {
  // After a body tag, a frameset can no longer take the body's place.
  const { body } = new DOMParser().parseFromString(`<body>${html}`, 'text/html');
  for (const { name } of [...body.attributes]) body.removeAttribute(name);
  for (const element of body.querySelectorAll(DROPPED_TAGS)) element.remove();
  for (const element of body.querySelectorAll('*')) {
    if (TEXT_TAGS.has(element.localName)) cleanAttributes(element);
    else unwrap(element);
  }
  return body;
}

/** A server's HTML as one run of text: its emphasis stays, its links, pictures and blocks do not. */
export function safeLine(html: string): HTMLElement {
  const body = safeHtml(html);
  for (const element of body.querySelectorAll('*')) {
    if (LINE_TAGS.has(element.localName)) continue;
    // What stood in blocks of their own must not run together.
    if (element.localName !== 'a') element.after(' ');
    unwrap(element);
  }
  return body;
}

/** What a server's HTML says, for where only plain text can stand. */
export function plainText(html: string): string {
  return safeLine(html).textContent.trim();
}

function cleanAttributes(element: Element): void {
  if (element.hasAttribute('class')) keepLinkClasses(element);
  for (const { name, value } of [...element.attributes]) {
    const isSafe =
      ATTRIBUTES.has(name) && (name !== 'href' || WEB_ADDRESS.test(withoutGaps(value)));
    if (!isSafe) element.removeAttribute(name);
  }
  if (element.localName === 'img') takePicture(element);
}

/** Only the library's own pictures are fetched: any other address would learn who reads what. */
function takePicture(image: Element): void {
  const address = pictureAddress(image.getAttribute('src') ?? '');
  if (address) image.setAttribute('src', address);
  else image.replaceWith(image.getAttribute('alt') ?? '');
}

function pictureAddress(source: string): string | undefined {
  if (!source || PICTURE_DATA.test(source)) return source;
  try {
    const server = new URL(environment.origin, location.href);
    const address = new URL(source, server);
    return address.origin === server.origin ? address.href : undefined;
  } catch {
    return undefined;
  }
}

function keepLinkClasses(element: Element): void {
  const kept = [...element.classList].filter((name) => LINK_CLASS.test(name));
  if (kept.length) element.className = kept.join(' ');
  else element.removeAttribute('class');
}

/** Browsers overlook blanks and control characters in a scheme, and so must the check. */
function withoutGaps(address: string): string {
  // eslint-disable-next-line no-control-regex
  return address.replace(/[\u0000-\u0020]/g, '');
}

function unwrap(element: Element): void {
  while (element.firstChild) element.before(element.firstChild);
  element.remove();
}
