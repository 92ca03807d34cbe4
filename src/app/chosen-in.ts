import type { PageName } from '../providers/page-names';

/**
 * Pages whose address does not tell what they show, each with the list in which it is chosen. After a
 * reload, that list opens in their place.
 */
export const CHOSEN_IN: Partial<Record<PageName, PageName>> = {
  ActDetails: 'Act',
  Advocatecases: 'Advocate',
  ArticlesDetails: 'Articles',
  BrowsecasecourtPage: 'BrowsecasePage',
  BrowsecitationPage: 'BrowsecasePage',
  CameraPage: 'CentralActPdf',
  DictionaryDetails: 'Dictionary',
  Judgedetail: 'Judge',
  MaximDetails: 'Maxim',
  RemarkDetails: 'Remark',
  SectionDetailsPage: 'Act',
  Sectionjudgement: 'Act',
  Sections: 'Act',
  TopicalDetails: 'Topical',
};
