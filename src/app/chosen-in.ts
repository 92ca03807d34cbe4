import type { PageName } from '../providers/page-names';
import type { ParamsOf } from '../providers/page-table';

/** What a page is given beside its own name; a page that reads nothing could be given anything. */
type Given<Name extends PageName> = string extends keyof ParamsOf<Name>
  ? never
  : Exclude<keyof ParamsOf<Name>, 'pageName'>;

type Chosen = { [Name in PageName]: [Given<Name>] extends [never] ? never : Name }[PageName];

/**
 * After a reload only the address is left of what a page was given. Where that does not tell what the
 * page showed, the list or form that leads to it opens in its place. Null stands for pages whose
 * address tells enough, and for those that say themselves what is missing.
 */
const DECIDED: Readonly<Record<Chosen, PageName | null>> = {
  Aajka: null,
  AcsDetails: 'AnyCondition',
  Act: null,
  ActDetails: 'Act',
  ActsModalPage: null,
  Advocatecases: 'Advocate',
  AnyconditionsearchdetailsPage: 'AnyConditionssearchPage',
  AppeModalPage: null,
  ArticlesDetails: 'Articles',
  Banner: null,
  BenchPlaceModalPage: null,
  BookmarkDetail: 'Bookmark',
  BookmarkModalPage: null,
  BrowsecasecourtPage: 'BrowsecasePage',
  BrowsecitationPage: 'BrowsecasePage',
  CameraPage: 'CentralActPdf',
  CancelorderPage: null,
  CaserefDetails: 'CaseReffered',
  CaseremarakModalPage: null,
  CaseresultModalPage: null,
  CashdeliveryPage: 'CartPage',
  CategoryPage: null,
  Checkout: null,
  CheckoutshopPage: 'CartPage',
  CitationModalPage: null,
  Citationindexdetail: null,
  ConfirmorderPage: 'CartPage',
  CourtModalPage: null,
  DefaultResult: 'Schedule',
  DictionaryDetails: 'Dictionary',
  Editarefferal: null,
  EqualcitationdetailPage: null,
  EqualcitationdetailPageView: null,
  ExploreDetails: null,
  FailPage: null,
  ForgotPasswordPage: 'Forgot',
  FreetextDetails: 'FreeText',
  Judgedetail: 'Judge',
  JudgesModalPage: null,
  LoginPage: null,
  LoginShopPage: null,
  MaximDetails: 'Maxim',
  OtpVerifyPage: 'SignupPage',
  PagenodetailPage: null,
  PagesSearchhistorycasesPage: 'SearchHistory',
  PlrDetails: null,
  PlrDiary: null,
  PopoverContentPage: null,
  Popoverplr: null,
  PopovertoottipPage: null,
  ProductDetails: null,
  RatingPage: null,
  RegisterPage: null,
  RemarkCitationDetails: null,
  RemarkDetails: 'Remark',
  ResModalPage: null,
  ReturnPage: 'MyOrder',
  ReviewPage: 'ShoppingpagePage',
  ScheduleFilter: null,
  SectionDetailsPage: 'Act',
  Sectionjudgement: 'Act',
  Sections: 'Act',
  SessionDetail: null,
  SinglePage: null,
  SpeakerDetail: null,
  TopicalDetails: 'Topical',
  TopicsModalPage: null,
  UserDetailsModalPage: null,
  ValidatemobileemailPage: null,
  popoverequal: 'Schedule',
  popoverjudicial: 'Schedule',
};

export const CHOSEN_IN: Partial<Record<PageName, PageName | null>> = DECIDED;
