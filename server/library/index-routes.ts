import type { Account } from '../accounts';
import { get, type Route } from '../http';
import {
  advocateIndex,
  articleIndex,
  dictionaryIndex,
  judgeIndex,
  maximIndex,
  topicIndex,
} from './indexes';
import { partyCourts, partyIndex } from './party-index';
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

const lists: Readonly<Record<string, List>> = {
  'api/judge': judgeIndex,
  'api/topical': topicIndex,
  'api/nominal': partyIndex,
  'api/citation/court': partyCourts,
  'api/advocate': advocateIndex,
  'api/articles': articleIndex,
  'api/dictionary': dictionaryIndex,
  'api/maxim': maximIndex,
  'api/act': statuteIndex,
  'api/act/sectionMobile': sectionIndex,
  'api/act/full': statuteText,
  'api/act/actSectionData': sectionText,
};

export const indexRoutes: readonly Route[] = [
  ...Object.entries(lists).map(([path, list]) =>
    get(path, ({ query, account }) => ({ json: list(query, account) })),
  ),
  get('api/act/getAllCentralActPdf', (request) => ({ json: statutePdfs('centralact', request) })),
  get('api/act/getAllStateActPdf', (request) => ({ json: statutePdfs('stateact', request) })),
  ...allStatutes.map(({ id, act }): Route => ({
    method: 'GET',
    path: pdfPath(id),
    open: true,
    answer: () => ({ bytes: statutePdf(act), type: 'application/pdf' }),
  })),
];
