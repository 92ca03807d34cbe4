/*
 * Finds the cases of one journal from the seven days up to the date of the last case, not up to
 * today. The bounds are worked out once, on loading, and need `cases` to end with the latest date.
 */
import { dayFirst } from '../calendar';
import { cases } from './cases';
import { plainText } from './prose';
import { shortNotes } from './report';

const window = 7 * 24 * 60 * 60 * 1000;
const enddate = cases[cases.length - 1].date;
const startdate = new Date(Date.parse(enddate) - window).toISOString().slice(0, 10);

/** The e-citations of the library's last week, the newest first. */
export function latestCitations(limit: number) {
  const reported = cases
    .filter(({ date, journal }) => date >= startdate && journal.code === 'tavrelonline')
    .reverse();
  // The limit cuts only the rows; `count` below still covers the whole week.
  const citation = reported.slice(0, limit).map((found) => ({
    citation: found.citation,
    court: found.court.name,
    dod: dayFirst(found.date),
    judges: found.judges,
    snote: plainText(shortNotes(found)[0]),
  }));
  return { citation, startdate, enddate, count: reported.length };
}
