import { safeHtml } from './safe-html';

describe('safeHtml', () => {
  it.each([
    ['a script', 'a<script>alert(1)</script>b', 'ab'],
    ['a handler', '<p onclick="x()" class="lead">a</p>', '<p class="lead">a</p>'],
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
    ['a picture of the app', '<img src="missing" onerror="x()">a', 'a'],
  ])('removes %s', (_, html, safe) => {
    expect(safeHtml(html).innerHTML).toBe(safe);
  });

  it('keeps what links and tables need', () => {
    const html =
      '<span class="cit-link" data-cit="1 &amp; 2">a</span>' +
      '<a href="indexes/act?q=Rent Act: 1950 s 3">b</a><img src="https://x.example/a.png" alt="seal">' +
      '<table><tbody><tr><td colspan="2">c</td></tr></tbody></table>';
    expect(safeHtml(html).innerHTML).toBe(html);
  });
});
