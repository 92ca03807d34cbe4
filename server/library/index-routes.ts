/*
 * Puts together the routes of the indexes and reference works. Most come from a table of paths and
 * functions, whose results are wrapped as JSON; the two lists of PDF files are written out because
 * they take the whole request. The files themselves get one open route for each statute and
 * landmark. All routes are made once, at loading, from the lists as they stand then.
 */
import type { Account } from '../accounts';
import { get, open, type Route } from '../http';
import {
  advocateIndex,
  articleIndex,
  dictionaryIndex,
  judgeIndex,
  maximIndex,
  topicIndex,
} from './indexes';
import { landmarkList, landmarks, picture, picturePath } from './landmarks';
import { partyIndex } from './party-index';
import { articleText, browsing, casesOnTopic, casesRemarked, remarkList } from './reference';
import { statutePdf } from './statute-text';
import {
  allStatutes,
  pdfPath,
  sectionIndex,
  sectionText,
  statuteIndex,
  statutePdfs,
  statuteText,
} from './statutes';

type List = (query: URLSearchParams, account: Account) => object;

/**
 * The keys are the full paths. An entry here is all that a new list needs, provided that it works
 * from the query and the account alone.
 */
const lists: Readonly<Record<string, List>> = {
  'api/judge': judgeIndex,
  'api/topical': topicIndex,
  'api/nominal': partyIndex,
  'api/advocate': advocateIndex,
  'api/articles': articleIndex,
  'api/dictionary': dictionaryIndex,
  'api/maxim': maximIndex,
  'api/act': statuteIndex,
  'api/act/sectionMobile': sectionIndex,
  'api/act/full': statuteText,
  'api/act/actSectionData': sectionText,
  'api/landmark/getLandmarkJudgment': landmarkList,
  'api/remark': remarkList,
  'api/remark/case': casesRemarked,
  'api/topical/full': casesOnTopic,
  'api/articles/full': articleText,
  'api/casesBrowse/years': browsing.years,
  'api/casesBrowse/yearJournals': browsing.yearJournals,
  'api/casesBrowse/yearCourts': browsing.yearCourts,
  'api/casesBrowse/yearCitations': browsing.yearCitations,
};

export const indexRoutes: readonly Route[] = [
  ...Object.entries(lists).map(([path, list]) =>
    get(path, ({ query, account }) => ({ json: list(query, account) })),
  ),
  get('api/act/getAllCentralActPdf', (request) => ({ json: statutePdfs('centralact', request) })),
  get('api/act/getAllStateActPdf', (request) => ({ json: statutePdfs('stateact', request) })),
  ...allStatutes.map(({ id, act }) =>
    openFile(pdfPath(id), 'application/pdf', () => statutePdf(act)),
  ),
  ...landmarks.map((found) => openFile(picturePath(found), 'image/svg+xml', () => picture(found))),
];

/** Files that pages show by their address, without the session. */
function openFile(path: string, type: string, bytes: () => Uint8Array): Route {
  // `bytes` is called inside the handler, so a file is produced when it is asked for and not while
  // the routes are being built.
  return open('GET', path, () => ({ bytes: bytes(), type }));
}
