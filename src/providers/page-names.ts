/** Parts of the address that differ from the page's name in lower case without its final "page". */
const SEGMENTS: Readonly<Partial<Record<PageName, string>>> = {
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

/** A parameter that an address tells, and the value for which it tells nothing. */
export interface Variant {
  readonly param: string;
  readonly usual: string;
}

/** Pages whose address says more than their segment does. */
export const VARIANTS: Readonly<Partial<Record<PageName, Variant>>> = {
  Act: { param: 'data', usual: 'centralact' },
  RemarkCitationDetails: { param: 'param2', usual: '' },
};

/** Every page by the name under which others open it. */
export const PAGE_NAMES = [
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

export type PageName = (typeof PAGE_NAMES)[number];

export function segmentOf(name: PageName): string {
  return SEGMENTS[name] ?? name.toLowerCase().replace(/page$/, '');
}
