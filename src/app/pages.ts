import type { PageRow, PageType } from '../providers/page-table';
import { Placeholder } from './placeholder';

/** A page's code; it is fetched once the first page stands, so that a start waits for one page only. */
type Load = () => Promise<PageType>;

const facetPicker: Load = () =>
  import('../pages/cases/facet-picker/facet-picker').then((m) => m.FacetPicker);

/** The pages that stand; every other name opens a plain page that bears it. */
const BUILT: Readonly<Record<string, Load>> = {
  ActsModalPage: facetPicker,
  AppeModalPage: facetPicker,
  Banner: () => import('../pages/entry/banner/banner').then((m) => m.Banner),
  BenchPlaceModalPage: facetPicker,
  CaseremarakModalPage: facetPicker,
  CaseresultModalPage: facetPicker,
  CitationModalPage: facetPicker,
  CourtModalPage: facetPicker,
  DefaultResult: () =>
    import('../pages/cases/defaultresult/defaultresult').then((m) => m.DefaultResultPage),
  ExploreDetails: () =>
    import('../pages/cases/exploredetails/exploredetails').then((m) => m.ExploreDetails),
  Forgot: () => import('../pages/entry/forgot/forgot').then((m) => m.Forgot),
  ForgotPasswordPage: () =>
    import('../pages/entry/forgot-password/forgot-password').then((m) => m.ForgotPasswordPage),
  FreeText: () => import('../pages/search/freetext/freetext').then((m) => m.FreeText),
  FreetextDetails: () =>
    import('../pages/cases/freetextdetails/freetextdetails').then((m) => m.FreetextDetails),
  Home: () => import('../pages/home/home/home').then((m) => m.Home),
  JudgesModalPage: facetPicker,
  LatestPage: () => import('../pages/entry/latest/latest').then((m) => m.LatestPage),
  LoginPage: () => import('../pages/entry/login/login').then((m) => m.LoginPage),
  More: () => import('../pages/home/more/more').then((m) => m.More),
  OtpVerifyPage: () => import('../pages/entry/otp-verify/otp-verify').then((m) => m.OtpVerifyPage),
  popoverequal: () =>
    import('../pages/cases/popoverequal/popoverequal').then((m) => m.Popoverequal),
  popoverjudicial: () =>
    import('../pages/cases/popoverjudicial/popoverjudicial').then((m) => m.Popoverjudicial),
  Popup: () => import('../pages/home/popup/popup').then((m) => m.Popup),
  RemarkCitationDetails: () =>
    import('../pages/cases/remarkcitationdetail/remarkcitationdetail').then(
      (m) => m.RemarkCitationDetails,
    ),
  ResModalPage: facetPicker,
  Schedule: () => import('../pages/home/schedule/schedule').then((m) => m.SchedulePage),
  ScheduleFilter: () =>
    import('../pages/cases/schedule-filter/schedule-filter').then((m) => m.ScheduleFilterPage),
  SignupPage: () => import('../pages/entry/signup/signup').then((m) => m.SignupPage),
  SuccessfullpagePage: () =>
    import('../pages/entry/successfullpage/successfullpage').then((m) => m.SuccessfullpagePage),
  TabsPage: () => import('../pages/home/tabs/tabs').then((m) => m.TabsPage),
  TermsfilterPage: () =>
    import('../pages/entry/termsfilter/termsfilter').then((m) => m.TermsfilterPage),
  TopicsModalPage: facetPicker,
  Tutorial: () => import('../pages/entry/tutorial/tutorial').then((m) => m.TutorialPage),
  ValidatemobileemailPage: () =>
    import('../pages/entry/validatemobileemail/validatemobileemail').then(
      (m) => m.ValidatemobileemailPage,
    ),
  Verifyuser: () => import('../pages/entry/verifyuser/verifyuser').then((m) => m.Verifyuser),
};

/** Parts of the address that differ from the page's name in lower case without its final "page". */
const SEGMENTS: Readonly<Record<string, string>> = {
  TabsPage: 'tabs-page',
  SessionDetail: 'sessionDetail/:sessionId',
  ScheduleFilter: 'scheduleFilter',
  SpeakerList: 'speakerList',
  SpeakerDetail: 'speakerDetail/:speakerId',
  AboutPopovernewPage: 'about-popovernew',
  ExploreDetails: 'exploredetails/:param1',
  RemarkCitationDetails: 'remarkcitationdetail',
  PopoverContentPage: 'popover',
  SearchHistory: 'searchistory',
  CourtModalPage: 'courtmodel',
  ActsModalPage: 'actsmodel',
  CaseresultModalPage: 'caseresultmodel',
  CaseremarakModalPage: 'caseremarakmodalpage',
  BenchPlaceModalPage: 'benchplacemodalpage',
  TopicsModalPage: 'topicsmodalpage',
  JudgesModalPage: 'judgesmodalpage',
  ResModalPage: 'resmodalpage',
  AppeModalPage: 'appemodalpage',
  BookmarkModalPage: 'bookmarkmodel',
  CitationModalPage: 'citationmodalpage',
  CaseerrorPage: 'caseerrorPage',
  EqualcitationdetailPageView: 'equalcitationdetailview',
  CategoryPage: 'categorysearchpage',
  ConfirmorderPage: 'cofirmorder',
  ClrInfoModalPage: 'clr-info-modal',
  PagesAddreferralPage: 'pages-addreferral',
  PagesViewrefferalPage: 'pages-viewrefferal',
  PagesBankdetailPage: 'pages-banksetail',
  PagesSearchhistorycasesPage: 'page-pages-searchhistorycases',
  SectionDetailsPage: 'section-details',
  OtpVerifyPage: 'otp-verify',
  ForgotPasswordPage: 'forgot-password',
  AnyConditionssearchPage: 'any-conditionssearch',
  UserDetailsModalPage: 'userdetailsmodel',
};

const NAMES = [
  // Sign-in and registration
  'Forgot',
  'ValidatemobileemailPage',
  'LoginPage',
  'SignupPage',
  'Verifyuser',
  'SuccessfullpagePage',
  'TermsfilterPage',
  'OtpVerifyPage',
  'ForgotPasswordPage',
  // Home dashboard, landing and menus
  'TabsPage',
  'Home',
  'Schedule',
  'Tutorial',
  'More',
  'LatestPage',
  'Banner',
  'Popup',
  // Case result list
  'DefaultResult',
  // Case view
  'ExploreDetails',
  'RemarkCitationDetails',
  'popoverequal',
  'popoverjudicial',
  // Facet filter sheet
  'ScheduleFilter',
  // Facet value pickers
  'CourtModalPage',
  'ActsModalPage',
  'CaseresultModalPage',
  'CaseremarakModalPage',
  'BenchPlaceModalPage',
  'TopicsModalPage',
  'JudgesModalPage',
  'ResModalPage',
  'AppeModalPage',
  'CitationModalPage',
  // Free-text search
  'FreeText',
  'FreetextDetails',
  // Any-condition search form
  'AnyConditionssearchPage',
  // Any-condition results
  'AnyconditionsearchdetailsPage',
  // Citation searches
  'PageSearch',
  'CaseReffered',
  'EqualCitation',
  'CitationIndex',
  'Citationindexdetail',
  'CaseerrorPage',
  'PagenodetailPage',
  'EqualcitationdetailPage',
  'EqualcitationdetailPageView',
  // Index lists
  'Dictionary',
  'Maxim',
  'Judge',
  'Topical',
  'Nominal',
  'Articles',
  'Advocate',
  // Advocate and judge case lists
  'Advocatecases',
  'Judgedetail',
  // Statutes and section judgements
  'Act',
  'StateAct',
  'Sections',
  'Sectionjudgement',
  'CentralActPdf',
  // Curated lists, browse and reference details
  'Remark',
  'DictionaryDetails',
  'MaximDetails',
  'RemarkDetails',
  'ActDetails',
  'ArticlesDetails',
  'TopicalDetails',
  'CameraPage',
  'PdfPage',
  'BrowsecasePage',
  'BrowsecasecourtPage',
  'BrowsecitationPage',
  'LandmarkPage',
  'SectionDetailsPage',
  // Today's judgements and explore list
  'SpeakerList',
  'Aajka',
  // Legacy result lists
  'AcsDetails',
  'CaserefDetails',
  // Legacy any-condition form
  'AnyCondition',
  // Bookmarks
  'Bookmark',
  'PopoverContentPage',
  'BookmarkAdd',
  'BookmarkModalPage',
  'BookmarkDetail',
  // Personal law register and search history
  'PlrDiary',
  'Plr',
  'Popoverplr',
  'PlrAdd',
  'SearchHistory',
  'PlrDetails',
  // Search-history result list
  'PagesSearchhistorycasesPage',
  // Account, profile and subscriptions
  'SupportPage',
  'Contact',
  'Checkout',
  'Product',
  'ProductDetails',
  'AccountPage',
  'Editprofile',
  'SubscriptionexpirePage',
  'FailPage',
  'SuccessPage',
  'UserDetailsModalPage',
  'SubscriptioncourtlistPage',
  // Referral programme
  'PagesAddreferralPage',
  'PagesViewrefferalPage',
  'PagesinactiverefferalPage',
  'PagesBankdetailPage',
  'Editaccount',
  'Editarefferal',
  'ViewbonousPage',
  'InviterefferalPage',
  'RefferalhistoryPage',
  'PopovertoottipPage',
  // Case law research questions and information pages
  'Privacy',
  'Terms',
  'Disclaimer',
  'Icms',
  'Lpo',
  'AboutusPage',
  'SessionDetail',
  'SpeakerDetail',
  'Map',
  'About',
  'AskclrPage',
  'GetclrPage',
  'ClrInfoModalPage',
  'VesmoPage',
  // Shop catalogue
  'AboutPopovernewPage',
  'ShoppingpagePage',
  'SinglePage',
  'WishlistPage',
  'ProductsearchpagePage',
  'RatingPage',
  'ReviewPage',
  'CategoryPage',
  'CategaryPage',
  // Shop customer account
  'LoginShopPage',
  'RegisterPage',
  'GuestPage',
  'AccountShopPage',
  'ForgotshopPage',
  'ChangeshopPage',
  'PrivacyshopPage',
  'TermsshopPage',
  'DisclamershopPage',
  // Shop cart, checkout and orders
  'CartPage',
  'MyOrder',
  'CheckoutshopPage',
  'CashdeliveryPage',
  'ConfirmorderPage',
  'CompleteorderPage',
  'ReturnPage',
  'CancelorderPage',
] as const;

export const pages: readonly PageRow[] = NAMES.map((name) => ({
  name,
  segment: SEGMENTS[name] ?? name.toLowerCase().replace(/page$/, ''),
  load: BUILT[name] ?? (() => Promise.resolve(Placeholder)),
}));

/** Fetches a page's code, so that it is there when the page is opened. */
export async function fetchPage(name: string): Promise<void> {
  await BUILT[name]?.().catch(() => undefined);
}

/** Fetches all pages, one after another, so that none holds up the user. */
export async function fetchAllPages(): Promise<void> {
  for (const name of Object.keys(BUILT)) await fetchPage(name);
}
