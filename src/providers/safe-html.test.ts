import { safeHtml, safeLine } from './safe-html';

const PICTURE = '<img src="data:image/png;base64,AA==">';
const MUTATING =
  '<math><mtext><table><mglyph><style><!--</style><img title="--&gt;&lt;img src onerror=x()&gt;">' +
  '</table></mtext></math><noembed><img src=x onerror=x()></noembed>a';

describe('safeHtml', () => {
  it.each([
    ['a script', 'a<script>alert(1)</script>b', 'ab'],
    ['a handler', '<p onclick="x()" lang="en">a</p>', '<p lang="en">a</p>'],
    ['a style', '<p style="position:fixed">a</p><style>p{}</style>', '<p>a</p>'],
    ['a frame and its like', '<iframe src="//x"></iframe><object data="x">o</object>a', 'a'],
    ['a drawing that runs', '<svg><a href="javascript:x"><text>t</text></a></svg>a', 'a'],
    [
      'a form, but not its words',
      '<form action="//x">a <input value="v"><b>b</b></form>',
      'a <b>b</b>',
    ],
    ['a script address', '<a href="java&#10;script:alert(1)">a</a>', '<a>a</a>'],
    ['a data address', '<a href=" data:text/html,x">a</a>', '<a>a</a>'],
    ['a body in place of ours', '<body onload="x()" class="c"><frameset onload="x()">a', 'a'],
    ['other addresses of a picture', `${PICTURE.slice(0, -1)} srcset="//y" onload="x()">`, PICTURE],
    [
      'a page’s own head',
      '<base href="//x"><meta http-equiv="refresh" content="0"><link href="x">a',
      'a',
    ],
    ['markup that changes when it is read again', MUTATING, 'a'],
    [
      'a class of the app',
      '<p class="ion-page">a</p><i class="act-link quiet">b</i>',
      '<p>a</p><i class="act-link">b</i>',
    ],
    ['a picture from elsewhere, but not its words', '<img src="//x/a" alt="seal"> a', 'seal a'],
    ['a picture without an address', '<img onerror="x()">a', 'a'],
  ])('removes %s', (_, html, safe) => {
    const { outerHTML } = safeHtml(html);
    expect(outerHTML).toBe(`<body>${safe}</body>`);
  });

  it('keeps what links and tables need', () => {
    const html =
      '<span class="cit-link" data-cit="1 &amp; 2">a</span>' +
      `<a href="indexes/act?q=Rent Act: 1950 s 3">b</a><img src="${location.origin}/seals/a.png" alt="seal">` +
      '<table><tbody><tr><td colspan="2">c</td></tr></tbody></table>';
    expect(safeHtml(html).innerHTML).toBe(html);
  });
});

describe('safeLine', () => {
  it('leaves one run of text without anything to tap', () => {
    const note =
      '<p>Held, <b>rent</b> is <a href="//x">due<i>!</i></a></p><ul><li>One</li><li>Two</li></ul>' +
      `${PICTURE}<script>x()</script>`;
    expect(safeLine(note).innerHTML.replace(/ +/g, ' ').trim()).toBe(
      'Held, <b>rent</b> is due<i>!</i> One Two',
    );
  });
});
