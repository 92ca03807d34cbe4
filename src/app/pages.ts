import { FreeText } from '../pages/search/freetext/freetext';
import { FacetPicker } from '../pages/cases/facet-picker/facet-picker';
import { ScheduleFilterPage } from '../pages/cases/schedule-filter/schedule-filter';
import type { PageRow, PageType } from '../providers/page-table';
import { Banner } from '../pages/entry/banner/banner';
import { LatestPage } from '../pages/entry/latest/latest';
import { TutorialPage } from '../pages/entry/tutorial/tutorial';
import { Home } from '../pages/home/home/home';
import { More } from '../pages/home/more/more';
import { Popup } from '../pages/home/popup/popup';
import { SchedulePage } from '../pages/home/schedule/schedule';
import { TabsPage } from '../pages/home/tabs/tabs';
import { LoginPage } from '../pages/entry/login/login';
import { DefaultResultPage } from '../pages/cases/defaultresult/defaultresult';
import { FreetextDetails } from '../pages/cases/freetextdetails/freetextdetails';
import { ExploreDetails } from '../pages/cases/exploredetails/exploredetails';
import { Popoverequal } from '../pages/cases/popoverequal/popoverequal';
import { Popoverjudicial } from '../pages/cases/popoverjudicial/popoverjudicial';
import { RemarkCitationDetails } from '../pages/cases/remarkcitationdetail/remarkcitationdetail';
import { ForgotPasswordPage } from '../pages/entry/forgot-password/forgot-password';
import { Forgot } from '../pages/entry/forgot/forgot';
import { OtpVerifyPage } from '../pages/entry/otp-verify/otp-verify';
import { SignupPage } from '../pages/entry/signup/signup';
import { SuccessfullpagePage } from '../pages/entry/successfullpage/successfullpage';
import { TermsfilterPage } from '../pages/entry/termsfilter/termsfilter';
import { ValidatemobileemailPage } from '../pages/entry/validatemobileemail/validatemobileemail';
import { Verifyuser } from '../pages/entry/verifyuser/verifyuser';
import { Placeholder } from './placeholder';

/** The pages that stand; every other name opens a plain page that bears it. */
const BUILT: Readonly<Record<string, PageType>> = {
  Banner,
  Home,
  LatestPage,
  More,
  Popup,
  Schedule: SchedulePage,
  TabsPage,
  Tutorial: TutorialPage,
  LoginPage,
  FreeText,
  DefaultResult: DefaultResultPage,
  FreetextDetails,
  ExploreDetails,
  RemarkCitationDetails,
  popoverequal: Popoverequal,
  popoverjudicial: Popoverjudicial,
  ScheduleFilter: ScheduleFilterPage,
  CourtModalPage: FacetPicker,
  ActsModalPage: FacetPicker,
  CaseresultModalPage: FacetPicker,
  CaseremarakModalPage: FacetPicker,
  BenchPlaceModalPage: FacetPicker,
  TopicsModalPage: FacetPicker,
  JudgesModalPage: FacetPicker,
  ResModalPage: FacetPicker,
  AppeModalPage: FacetPicker,
  CitationModalPage: FacetPicker,
  Forgot,
  ForgotPasswordPage,
  OtpVerifyPage,
  SignupPage,
  SuccessfullpagePage,
  TermsfilterPage,
  ValidatemobileemailPage,
  Verifyuser,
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
  page: BUILT[name] ?? Placeholder,
}));
