import type { PageName } from '../providers/page-names';

/**
 * Pages whose address does not tell what they show, each with the list or form that leads to it. After
 * a reload, that one opens in their place.
 */
export const CHOSEN_IN: Partial<Record<PageName, PageName>> = {
  AcsDetails: 'AnyCondition',
  ActDetails: 'Act',
  Advocatecases: 'Advocate',
  AnyconditionsearchdetailsPage: 'AnyConditionssearchPage',
  ArticlesDetails: 'Articles',
  BrowsecasecourtPage: 'BrowsecasePage',
  BrowsecitationPage: 'BrowsecasePage',
  CameraPage: 'CentralActPdf',
  CaserefDetails: 'CaseReffered',
  CashdeliveryPage: 'CartPage',
  CheckoutshopPage: 'CartPage',
  ConfirmorderPage: 'CartPage',
  DefaultResult: 'Schedule',
  DictionaryDetails: 'Dictionary',
  ForgotPasswordPage: 'Forgot',
  FreetextDetails: 'FreeText',
  Judgedetail: 'Judge',
  MaximDetails: 'Maxim',
  OtpVerifyPage: 'SignupPage',
  popoverequal: 'Schedule',
  popoverjudicial: 'Schedule',
  RemarkDetails: 'Remark',
  ReturnPage: 'MyOrder',
  ReviewPage: 'ShoppingpagePage',
  SectionDetailsPage: 'Act',
  Sectionjudgement: 'Act',
  Sections: 'Act',
  TopicalDetails: 'Topical',
};
