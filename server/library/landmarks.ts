import type { Account } from '../accounts';
import { block } from '../listing';
import { cases, yearOf, type Case } from './cases';
import { escapeHtml, plainText } from './prose';
import { shortNotes } from './report';

const count = 57;

const timesCited = new Map<Case, number>();
for (const { precedents } of cases)
  for (const { earlier } of precedents) timesCited.set(earlier, (timesCited.get(earlier) ?? 0) + 1);

const ofYear = new Map<number, Case>();
for (const [found, times] of timesCited) {
  const best = ofYear.get(yearOf(found));
  if (found.journal.code === 'sc' && (!best || times > (timesCited.get(best) ?? 0)))
    ofYear.set(yearOf(found), found);
}

/** For each year the case of the main journal that later ones cite most, the newest first. */
export const landmarks = [...ofYear.values()]
  .sort((one, other) => other.index - one.index)
  .slice(0, count);

export function landmarkList(query: URLSearchParams, account: Account) {
  if (!account.activeSubscriptions.length) return { err_code: 'err_sub_100' };
  const rows = block(landmarks, query).map((found) => ({
    imagesPath: picturePath(found),
    citation: found.citation,
    famousName: famousName(found),
    Nominal: `${found.appellants[0]} Vs. ${found.respondents[0]}`,
    snote: plainText(shortNotes(found).at(-1) ?? ''),
  }));
  return { err_code: 'SUCCESS', count: landmarks.length, LandmarkJudgment: rows };
}

export const picturePath = ({ id }: Case) => `landmarks/${id}.svg`;

/** The first letter of the case's name on a ground of its own colour. */
export function picture(found: Case): Uint8Array {
  const hue = (found.index * 47) % 360;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" fill="hsl(${hue} 45% 35%)"/>` +
      `<text x="20" y="27" font-family="serif" font-size="20" text-anchor="middle" fill="#fff">${escapeHtml(partyOf(found)[0])}</text></svg>`,
  );
}

const famousName = (found: Case) =>
  `The ${partyOf(found)} case on ${found.topics[0].toLowerCase()}`;

/** The surname of a person or the first words of a company, rather than a State. */
function partyOf({ appellants, respondents }: Case): string {
  const parties = [appellants[0], respondents[0]];
  const party = parties.find((name) => !name.startsWith('State of')) ?? parties[0];
  const words = party.split(' ');
  return words.length === 2 ? words[1] : words.slice(0, 2).join(' ');
}
