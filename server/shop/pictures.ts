/*
 * Draws the shop's pictures as SVG text when asked for them by file name. picture looks for an
 * article first and then for a banner; the drawing functions place shapes and broken titles and
 * hand them to svg for the frame. Titles and names go into the markup as they stand, so the
 * catalogue has to keep characters with a meaning in XML out of them.
 */
import { articles, type Article } from './catalogue';

/** Ground and ornament of each shelf's covers. */
const colours: Readonly<Record<string, readonly [string, string]>> = {
  '20': ['#5b2333', '#d9b36c'],
  '24': ['#24503f', '#d8d2bd'],
  '33': ['#28456b', '#e0c083'],
  '57': ['#3a3550', '#b9c4e6'],
  '61': ['#a4552b', '#f3e3c3'],
};

/**
 * The file name leads to title, smaller line and ground colour, in the order in which banner takes
 * them.
 */
const banners: Readonly<Record<string, readonly [string, string, string]>> = {
  'banner-library.svg': ['Build your own library', 'Commentaries for every court', '#5b2333'],
  'banner-discs.svg': ['75 years on one disc', 'Digests to search, not to shelve', '#3a3550'],
  'banner-students.svg': ['New term, new books', 'Student editions from ₹275', '#24503f'],
};

export const bannerNames = Object.keys(banners);

/** The drawn picture of that name; nothing when there is none. */
export function picture(name: string): string | undefined {
  const article = articles.find(({ image }) => image === name);
  if (article) return article.kind === 'disc' ? disc(article) : book(article);
  // hasOwn keeps names that every object inherits, such as 'toString', from passing for a banner.
  return Object.hasOwn(banners, name) ? banner(...banners[name]) : undefined;
}

function book({ model, author, category }: Article): string {
  // A category with articles needs its pair of colours, or taking the pair apart throws.
  const [ground, ornament] = colours[category];
  return svg(
    300,
    400,
    `<rect x="22" y="12" width="262" height="380" rx="4" fill="#0003"/>
    <rect x="16" y="8" width="262" height="380" rx="4" fill="${ground}"/>
    <rect x="16" y="8" width="20" height="380" rx="4" fill="#0003"/>
    <rect x="50" y="24" width="214" height="348" fill="none" stroke="${ornament}" stroke-width="2"/>
    <g fill="none" stroke="${ornament}" stroke-width="4" stroke-linecap="round">
      <path d="M157 62v56M130 118h54M116 74h82M116 74l-14 26h28zM198 74l-14 26h28z"/>
    </g>
    ${lines(model, 157, 176, 30, '#fff')}
    <text x="157" y="344" font-size="17" fill="${ornament}">${author}</text>`,
  );
}

function disc({ model, category }: Article): string {
  // Later shapes cover earlier ones. The disc reaches down to 262 and the sleeve starts at 130, so
  // the disc looks half drawn out.
  const [ground, ornament] = colours[category];
  return svg(
    300,
    400,
    `<circle cx="176" cy="150" r="112" fill="#cfd5e2"/>
    <circle cx="176" cy="150" r="112" fill="none" stroke="#8d97ad" stroke-width="2"/>
    <circle cx="176" cy="150" r="78" fill="none" stroke="#fff9" stroke-width="22"/>
    <circle cx="176" cy="150" r="20" fill="#f7f6f2" stroke="#8d97ad"/>
    <rect x="16" y="130" width="268" height="258" rx="4" fill="${ground}"/>
    <path d="M40 154h220" stroke="${ornament}" stroke-width="3"/>
    ${lines(model, 150, 206, 29, '#fff')}
    <text x="150" y="362" font-size="17" fill="${ornament}">Disc and booklet</text>`,
  );
}

function banner(title: string, line: string, ground: string): string {
  const spines = ['#d9b36c', '#8fb3a2', '#b9c4e6', '#e6a77e', '#f3e3c3', '#8c6a9e'].map(
    (colour, i) => {
      // Heights vary from 150 to 201 without chance: 150, 187, 164, 201, 178, 155. Taking the
      // height from 264 stands all spines on the shelf board drawn at that height.
      const height = 150 + ((i * 37) % 60);
      return `<rect x="${560 + i * 34}" y="${264 - height}" width="30" height="${height}" rx="3" fill="${colour}"/>`;
    },
  );
  return svg(
    800,
    300,
    `<rect width="800" height="300" fill="${ground}"/>
    ${spines.join('')}
    <rect x="540" y="264" width="240" height="8" fill="#fff6"/>
    <g text-anchor="start" fill="#fff">${lines(title, 48, 120, 50, '#fff', 14)}
    <text x="48" y="246" font-size="25" fill="#fffc">${line}</text></g>`,
  );
}

function svg(width: number, height: number, drawing: string): string {
  // Text is centred on its x unless a group says otherwise, as the banner's does to align its
  // lines on the left.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" font-family="Georgia, serif" text-anchor="middle">${drawing}</svg>`;
}

/** A title broken into lines of so many letters. */
function lines(
  title: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  letters = 13,
): string {
  const broken: string[] = [''];
  for (const word of title.split(' ')) {
    const last = broken.length - 1;
    const joined = `${broken[last]} ${word}`.trim();
    // The second condition puts the first word on the empty first line even when it is too long,
    // which avoids a blank line. With 13 letters, 'Evidence for the Trial Court' becomes 'Evidence
    // for', 'the Trial' and 'Court'; at size 30 the lines are 36 apart.
    if (joined.length <= letters || !broken[last]) broken[last] = joined;
    else broken.push(word);
  }
  return broken
    .map(
      (line, i) =>
        `<text x="${x}" y="${y + i * size * 1.2}" font-size="${size}" fill="${colour}">${line}</text>`,
    )
    .join('');
}
