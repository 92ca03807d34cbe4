/*
 * Ties each page name to the code that draws it and to its row in the page table. A row holds the
 * name, the address segment, the variant and a load function; a page's module is imported only
 * when that function runs, except the tutorial's, which comes along with this module. Names that
 * share a component point to the same loader. The shop's loaders form a group of their own, from
 * which isOfShop takes its answer. fetchAllPages runs through the names in turn and calls
 * fetchPage for each, so that later openings find the code at hand.
 */
import { TutorialPage } from '../pages/entry/tutorial/tutorial';
import { PAGE_NAMES, segmentOf, VARIANTS, type PageName } from '../providers/page-names';
import type { PageRow, PageType } from '../providers/page-table';

/** A page's code; it is fetched once the first page stands, so that a start waits for one page only. */
type Load = () => Promise<PageType>;

/**
 * Ten names lead here, from ActsModalPage to TopicsModalPage. They get the same class, so their
 * rows can differ only in name, segment and variant.
 */
const facetPicker = () =>
  import('../pages/cases/facet-picker/facet-picker').then((m) => m.FacetPicker);

/**
 * Serves seven names: AboutusPage, Disclaimer, Icms, Lpo, Privacy, Terms and TermsfilterPage. A
 * change to ArticlePage reaches all of them.
 */
const article = () => import('../pages/information/article/article').then((m) => m.ArticlePage);

/**
 * ActDetails and SectionDetailsPage both open this component, so a change made for one reaches the
 * other.
 */
const statuteText = () =>
  import('../pages/reference/statute-text/statute-text').then((m) => m.StatuteText);
/**
 * DictionaryDetails and MaximDetails share this component, while Dictionary and Maxim have one
 * each.
 */
const termDetails = () =>
  import('../pages/reference/term-details/term-details').then((m) => m.TermDetails);

/**
 * Being a key here is what makes a page a shop page for isOfShop, so a new shop page goes here and
 * not straight into LOADERS. Each import path is written out in full, because a bundler can split
 * off a page's code only if it can read the path at build time.
 */
const SHOP_LOADERS = {
  AboutPopovernewPage: () =>
    import('../pages/shop/about-popovernew/about-popovernew').then((m) => m.AboutPopovernewPage),
  AccountShopPage: () =>
    import('../pages/shop/accountshop/accountshop').then((m) => m.AccountShopPage),
  CancelorderPage: () =>
    import('../pages/shop/cancelorder/cancelorder').then((m) => m.CancelorderPage),
  CartPage: () => import('../pages/shop/cart/cart').then((m) => m.CartPage),
  CashdeliveryPage: () =>
    import('../pages/shop/cashdelivery/cashdelivery').then((m) => m.CashdeliveryPage),
  // CategaryPage and CategoryPage are two pages with a module each. One letter tells them apart,
  // so neither may be respelled as the other.
  CategaryPage: () => import('../pages/shop/categary/categary').then((m) => m.CategaryPage),
  CategoryPage: () => import('../pages/shop/category/category').then((m) => m.CategoryPage),
  ChangeshopPage: () => import('../pages/shop/changeshop/changeshop').then((m) => m.ChangeshopPage),
  CheckoutshopPage: () =>
    import('../pages/shop/checkoutshop/checkoutshop').then((m) => m.CheckoutshopPage),
  CompleteorderPage: () =>
    import('../pages/shop/completeorder/completeorder').then((m) => m.CompleteorderPage),
  // The address of this page is cofirmorder. It comes from segmentOf, not from the key or the path
  // given here.
  ConfirmorderPage: () =>
    import('../pages/shop/confirmorder/confirmorder').then((m) => m.ConfirmorderPage),
  DisclamershopPage: () =>
    import('../pages/shop/disclamershop/disclamershop').then((m) => m.DisclamershopPage),
  ForgotshopPage: () => import('../pages/shop/forgotshop/forgotshop').then((m) => m.ForgotshopPage),
  GuestPage: () => import('../pages/shop/guest/guest').then((m) => m.GuestPage),
  // A page apart from LoginPage, which stands outside this group; isOfShop answers true for this
  // one and false for the other.
  LoginShopPage: () => import('../pages/shop/loginshop/loginshop').then((m) => m.LoginShopPage),
  MyOrder: () => import('../pages/shop/myorder/myorder').then((m) => m.MyOrder),
  PrivacyshopPage: () =>
    import('../pages/shop/privacyshop/privacyshop').then((m) => m.PrivacyshopPage),
  ProductsearchpagePage: () =>
    import('../pages/shop/productsearchpage/productsearchpage').then(
      (m) => m.ProductsearchpagePage,
    ),
  RatingPage: () => import('../pages/shop/rating/rating').then((m) => m.RatingPage),
  RegisterPage: () => import('../pages/shop/register/register').then((m) => m.RegisterPage),
  ReturnPage: () => import('../pages/shop/return/return').then((m) => m.ReturnPage),
  ReviewPage: () => import('../pages/shop/review/review').then((m) => m.ReviewPage),
  ShoppingpagePage: () =>
    import('../pages/shop/shoppingpage/shoppingpage').then((m) => m.ShoppingpagePage),
  SinglePage: () => import('../pages/shop/single/single').then((m) => m.SinglePage),
  TermsshopPage: () => import('../pages/shop/termsshop/termsshop').then((m) => m.TermsshopPage),
  WishlistPage: () => import('../pages/shop/wishlist/wishlist').then((m) => m.WishlistPage),
};

/**
 * Left without a type annotation so that typeof LOADERS keeps the exact class behind each name; as
 * a record of Load, each entry would shrink to PageType. The shop's loaders are spread in first: a
 * key repeated further down would replace the loader, while isOfShop went on answering true for
 * it.
 */
const LOADERS = {
  ...SHOP_LOADERS,
  Aajka: () => import('../pages/cases/aajka/aajka').then((m) => m.Aajka),
  // The key is the page name, and the class may be called otherwise, here AboutPage. AboutusPage
  // is a different page and leads to ArticlePage.
  About: () => import('../pages/information/about/about').then((m) => m.AboutPage),
  AboutusPage: article,
  AccountPage: () => import('../pages/account/account/account').then((m) => m.AccountPage),
  AcsDetails: () => import('../pages/cases/acsdetails/acsdetails').then((m) => m.AcsDetails),
  // With data 'stateact' this page has the address act/stateact. StateAct further down is still a
  // page of its own, with its own component.
  Act: () => import('../pages/statutes/act/act').then((m) => m.Act),
  ActDetails: statuteText,
  ActsModalPage: facetPicker,
  Advocate: () => import('../pages/indexes/advocate/advocate').then((m) => m.Advocate),
  Advocatecases: () =>
    import('../pages/cases/advocatecases/advocatecases').then((m) => m.Advocatecases),
  // AnyCondition, AnyconditionsearchdetailsPage and AnyConditionssearchPage are three pages with
  // separate modules. The capital C comes and goes between them, and keys are compared letter by
  // letter.
  AnyCondition: () =>
    import('../pages/search/anycondition/anycondition').then((m) => m.AnyCondition),
  AnyconditionsearchdetailsPage: () =>
    import('../pages/cases/anyconditionsearchdetails/anyconditionsearchdetails').then(
      (m) => m.AnyconditionsearchdetailsPage,
    ),
  AnyConditionssearchPage: () =>
    import('../pages/search/any-conditionssearch/any-conditionssearch').then(
      (m) => m.AnyConditionssearchPage,
    ),
  AppeModalPage: facetPicker,
  Articles: () => import('../pages/indexes/articles/articles').then((m) => m.Articles),
  ArticlesDetails: () =>
    import('../pages/reference/articlesdetails/articlesdetails').then((m) => m.ArticlesDetails),
  AskclrPage: () => import('../pages/research/askclr/askclr').then((m) => m.AskclrPage),
  Banner: () => import('../pages/entry/banner/banner').then((m) => m.Banner),
  BenchPlaceModalPage: facetPicker,
  Bookmark: () => import('../pages/library/bookmark/bookmark').then((m) => m.Bookmark),
  BookmarkAdd: () => import('../pages/library/bookmarkadd/bookmarkadd').then((m) => m.BookmarkAdd),
  BookmarkDetail: () =>
    import('../pages/library/bookmarkdetail/bookmarkdetail').then((m) => m.BookmarkDetail),
  // Key, folder and class need not agree, as bookmarkmodel shows. The key has to be a PageName,
  // the path has to match the folder, and the member read from m has to be what the module
  // exports.
  BookmarkModalPage: () =>
    import('../pages/library/bookmarkmodel/bookmarkmodel').then((m) => m.BookmarkModalPage),
  BrowsecasecourtPage: () =>
    import('../pages/reference/browsecasecourt/browsecasecourt').then((m) => m.BrowsecasecourtPage),
  BrowsecasePage: () =>
    import('../pages/reference/browsecase/browsecase').then((m) => m.BrowsecasePage),
  BrowsecitationPage: () =>
    import('../pages/reference/browsecitation/browsecitation').then((m) => m.BrowsecitationPage),
  CameraPage: () => import('../pages/reference/camera/camera').then((m) => m.CameraPage),
  CaseerrorPage: () => import('../pages/search/caseerror/caseerror').then((m) => m.CaseerrorPage),
  CaserefDetails: () =>
    import('../pages/cases/caserefdetails/caserefdetails').then((m) => m.CaserefDetails),
  CaseReffered: () =>
    import('../pages/search/casereffered/casereffered').then((m) => m.CaseReffered),
  CaseremarakModalPage: facetPicker,
  CaseresultModalPage: facetPicker,
  CentralActPdf: () =>
    import('../pages/statutes/centralactpdf/centralactpdf').then((m) => m.CentralActPdf),
  Checkout: () => import('../pages/account/checkout/checkout').then((m) => m.Checkout),
  CitationIndex: () =>
    import('../pages/search/citationindex/citationindex').then((m) => m.CitationIndex),
  Citationindexdetail: () =>
    import('../pages/search/citationindexdetail/citationindexdetail').then(
      (m) => m.Citationindexdetail,
    ),
  CitationModalPage: facetPicker,
  ClrInfoModalPage: () =>
    import('../pages/research/clr-info-modal/clr-info-modal').then((m) => m.ClrInfoModalPage),
  Contact: () => import('../pages/account/contact/contact').then((m) => m.Contact),
  CourtModalPage: facetPicker,
  // fetchAllPages asks for this page before any other and for ExploreDetails next.
  DefaultResult: () =>
    import('../pages/cases/defaultresult/defaultresult').then((m) => m.DefaultResultPage),
  Dictionary: () => import('../pages/indexes/dictionary/dictionary').then((m) => m.Dictionary),
  DictionaryDetails: termDetails,
  Disclaimer: article,
  Editaccount: () => import('../pages/referral/editaccount/editaccount').then((m) => m.Editaccount),
  Editarefferal: () =>
    import('../pages/referral/editarefferal/editarefferal').then((m) => m.Editarefferal),
  Editprofile: () => import('../pages/account/editprofile/editprofile').then((m) => m.Editprofile),
  EqualCitation: () =>
    import('../pages/search/equalcitation/equalcitation').then((m) => m.EqualCitation),
  EqualcitationdetailPage: () =>
    import('../pages/search/equalcitationdetail/equalcitationdetail').then(
      (m) => m.EqualcitationdetailPage,
    ),
  // Differs from EqualcitationdetailPage in both module and class; the folder has view at its end
  // where the class has View.
  EqualcitationdetailPageView: () =>
    import('../pages/search/equalcitationdetailview/equalcitationdetailview').then(
      (m) => m.EqualcitationdetailPageView,
    ),
  ExploreDetails: () =>
    import('../pages/cases/exploredetails/exploredetails').then((m) => m.ExploreDetails),
  FailPage: () => import('../pages/account/fail/fail').then((m) => m.FailPage),
  // Forgot, ForgotPasswordPage and, in the shop, ForgotshopPage are three pages with separate
  // code.
  Forgot: () => import('../pages/entry/forgot/forgot').then((m) => m.Forgot),
  ForgotPasswordPage: () =>
    import('../pages/entry/forgot-password/forgot-password').then((m) => m.ForgotPasswordPage),
  FreeText: () => import('../pages/search/freetext/freetext').then((m) => m.FreeText),
  FreetextDetails: () =>
    import('../pages/cases/freetextdetails/freetextdetails').then((m) => m.FreetextDetails),
  GetclrPage: () => import('../pages/research/getclr/getclr').then((m) => m.GetclrPage),
  Home: () => import('../pages/home/home/home').then((m) => m.Home),
  Icms: article,
  InviterefferalPage: () =>
    import('../pages/referral/inviterefferal/inviterefferal').then((m) => m.InviterefferalPage),
  Judge: () => import('../pages/indexes/judge/judge').then((m) => m.Judge),
  Judgedetail: () => import('../pages/cases/judgedetail/judgedetail').then((m) => m.Judgedetail),
  JudgesModalPage: facetPicker,
  LandmarkPage: () => import('../pages/reference/landmark/landmark').then((m) => m.LandmarkPage),
  // Like TabsPage and Tutorial, this is a page on which the tests of firstPage expect the app to
  // start. Unlike Tutorial it is imported on demand, so such a start waits for this import.
  LatestPage: () => import('../pages/entry/latest/latest').then((m) => m.LatestPage),
  LoginPage: () => import('../pages/entry/login/login').then((m) => m.LoginPage),
  Lpo: article,
  // A property called Map leaves the built-in Map alone, since no variable of that name is made.
  Map: () => import('../pages/information/map/map').then((m) => m.MapPage),
  Maxim: () => import('../pages/indexes/maxim/maxim').then((m) => m.Maxim),
  MaximDetails: termDetails,
  More: () => import('../pages/home/more/more').then((m) => m.More),
  Nominal: () => import('../pages/indexes/nominal/nominal').then((m) => m.Nominal),
  OtpVerifyPage: () => import('../pages/entry/otp-verify/otp-verify').then((m) => m.OtpVerifyPage),
  PagenodetailPage: () =>
    import('../pages/search/pagenodetail/pagenodetail').then((m) => m.PagenodetailPage),
  PagesAddreferralPage: () =>
    import('../pages/referral/addreferral/addreferral').then((m) => m.PagesAddreferralPage),
  PagesBankdetailPage: () =>
    import('../pages/referral/bankdetail/bankdetail').then((m) => m.PagesBankdetailPage),
  PageSearch: () => import('../pages/search/pagesearch/pagesearch').then((m) => m.PageSearch),
  PagesinactiverefferalPage: () =>
    import('../pages/referral/inactiverefferal/inactiverefferal').then(
      (m) => m.PagesinactiverefferalPage,
    ),
  PagesSearchhistorycasesPage: () =>
    import('../pages/cases/searchhistorycases/searchhistorycases').then(
      (m) => m.PagesSearchhistorycasesPage,
    ),
  PagesViewrefferalPage: () =>
    import('../pages/referral/viewrefferal/viewrefferal').then((m) => m.PagesViewrefferalPage),
  PdfPage: () => import('../pages/reference/pdf/pdf').then((m) => m.PdfPage),
  Plr: () => import('../pages/library/plr/plr').then((m) => m.Plr),
  PlrAdd: () => import('../pages/library/plradd/plradd').then((m) => m.PlrAdd),
  PlrDetails: () => import('../pages/library/plrdetails/plrdetails').then((m) => m.PlrDetails),
  PlrDiary: () => import('../pages/library/plrdiary/plrdiary').then((m) => m.PlrDiary),
  PopoverContentPage: () =>
    import('../pages/library/popover/popover').then((m) => m.PopoverContentPage),
  // This key and popoverjudicial begin with a small letter although their classes begin with a
  // capital. Looking up Popoverequal would find nothing.
  popoverequal: () =>
    import('../pages/cases/popoverequal/popoverequal').then((m) => m.Popoverequal),
  popoverjudicial: () =>
    import('../pages/cases/popoverjudicial/popoverjudicial').then((m) => m.Popoverjudicial),
  Popoverplr: () => import('../pages/library/popoverplr/popoverplr').then((m) => m.Popoverplr),
  PopovertoottipPage: () =>
    import('../pages/referral/popovertoottip/popovertoottip').then((m) => m.PopovertoottipPage),
  Popup: () => import('../pages/home/popup/popup').then((m) => m.Popup),
  Privacy: article,
  Product: () => import('../pages/account/product/product').then((m) => m.Product),
  ProductDetails: () =>
    import('../pages/account/productdetails/productdetails').then((m) => m.ProductDetails),
  RefferalhistoryPage: () =>
    import('../pages/referral/refferalhistory/refferalhistory').then((m) => m.RefferalhistoryPage),
  Remark: () => import('../pages/reference/remark/remark').then((m) => m.Remark),
  // RemarkCitationDetails, RemarkDetails and Remark have a module each. The folder of this one
  // ends without the s that the class has.
  RemarkCitationDetails: () =>
    import('../pages/cases/remarkcitationdetail/remarkcitationdetail').then(
      (m) => m.RemarkCitationDetails,
    ),
  RemarkDetails: () =>
    import('../pages/reference/remarkdetails/remarkdetails').then((m) => m.RemarkDetails),
  ResModalPage: facetPicker,
  // Schedule, ScheduleFilter, SessionDetail, SpeakerDetail and SpeakerList take classes that end
  // in Page, although the names themselves do not.
  Schedule: () => import('../pages/home/schedule/schedule').then((m) => m.SchedulePage),
  ScheduleFilter: () =>
    import('../pages/cases/schedule-filter/schedule-filter').then((m) => m.ScheduleFilterPage),
  // The path is spelled searchistory, with a single h. PagesSearchhistorycasesPage is another
  // page, with its own module.
  SearchHistory: () =>
    import('../pages/library/searchistory/searchistory').then((m) => m.SearchHistory),
  SectionDetailsPage: statuteText,
  Sectionjudgement: () =>
    import('../pages/cases/sectionjudgement/sectionjudgement').then((m) => m.Sectionjudgement),
  Sections: () => import('../pages/statutes/sections/sections').then((m) => m.Sections),
  SessionDetail: () =>
    import('../pages/information/session-detail/session-detail').then((m) => m.SessionDetailPage),
  SignupPage: () => import('../pages/entry/signup/signup').then((m) => m.SignupPage),
  SpeakerDetail: () =>
    import('../pages/information/speaker-detail/speaker-detail').then((m) => m.SpeakerDetailPage),
  SpeakerList: () =>
    import('../pages/cases/speaker-list/speaker-list').then((m) => m.SpeakerListPage),
  StateAct: () => import('../pages/statutes/stateact/stateact').then((m) => m.StateAct),
  SubscriptioncourtlistPage: () =>
    import('../pages/account/subscriptioncourtlist/subscriptioncourtlist').then(
      (m) => m.SubscriptioncourtlistPage,
    ),
  SubscriptionexpirePage: () =>
    import('../pages/account/subscriptionexpire/subscriptionexpire').then(
      (m) => m.SubscriptionexpirePage,
    ),
  SuccessfullpagePage: () =>
    import('../pages/entry/successfullpage/successfullpage').then((m) => m.SuccessfullpagePage),
  SuccessPage: () => import('../pages/account/success/success').then((m) => m.SuccessPage),
  SupportPage: () => import('../pages/account/support/support').then((m) => m.SupportPage),
  TabsPage: () => import('../pages/home/tabs/tabs').then((m) => m.TabsPage),
  Terms: article,
  TermsfilterPage: article,
  Topical: () => import('../pages/indexes/topical/topical').then((m) => m.Topical),
  TopicalDetails: () =>
    import('../pages/reference/topicaldetails/topicaldetails').then((m) => m.TopicalDetails),
  TopicsModalPage: facetPicker,
  // Of the first script, which the very first start waits for.
  Tutorial: async () => TutorialPage,
  UserDetailsModalPage: () =>
    import('../pages/account/userdetailsmodal/userdetailsmodal').then(
      (m) => m.UserDetailsModalPage,
    ),
  ValidatemobileemailPage: () =>
    import('../pages/entry/validatemobileemail/validatemobileemail').then(
      (m) => m.ValidatemobileemailPage,
    ),
  Verifyuser: () => import('../pages/entry/verifyuser/verifyuser').then((m) => m.Verifyuser),
  VesmoPage: () => import('../pages/information/vesmo/vesmo').then((m) => m.VesmoPage),
  ViewbonousPage: () =>
    import('../pages/referral/viewbonous/viewbonous').then((m) => m.ViewbonousPage),
};

/**
 * Adds the loaders to the Pages interface of page-table by declaration merging. This concerns
 * types alone and leaves nothing to run. It lets types over there find the component class of a
 * name without an import of this module, which itself takes its row type from there.
 */
declare module '../providers/page-table' {
  interface Pages {
    readonly loaders: typeof LOADERS;
  }
}

/**
 * The annotation makes the compiler demand a loader for each PageName, so a name added without one
 * is an error on this line. The reverse is not caught: a key in LOADERS that is no PageName
 * passes, because excess keys are checked only on object literals.
 */
const loaders: Readonly<Record<PageName, Load>> = LOADERS;

/**
 * Rows follow the order of PAGE_NAMES. The loader is handed over uncalled, so building the table
 * fetches nothing. The row of ConfirmorderPage, for example, has the segment cofirmorder, and its
 * load imports the confirmorder module and resolves to the class ConfirmorderPage.
 */
export const pages: readonly PageRow[] = PAGE_NAMES.map((name) => ({
  name,
  segment: segmentOf(name),
  variant: VARIANTS[name],
  load: loaders[name],
}));

/** Whether the page belongs to the shop, which has side menus of its own. */
export const isOfShop = (name: PageName) => name in SHOP_LOADERS;

/** Fetches a page's code, so that it is there when the page is opened. */
export async function fetchPage(name: PageName): Promise<void> {
  // An import can fail, for instance without a network. As this is only a fetch ahead, the failure
  // is swallowed: the promise resolves either way, and the caller cannot tell which it was. The
  // load of a row does not catch, so whoever calls that still sees the error.
  await loaders[name]().catch(() => undefined);
}

/** Where a search leads, which is what most readers do first. */
const SOUGHT_FIRST: readonly PageName[] = ['DefaultResult', 'ExploreDetails'];

/** Fetches all pages, one after another, so that none holds up the user, unless the user saves data. */
export async function fetchAllPages(): Promise<void> {
  // Not every browser has navigator.connection, so the cast makes it optional. Where it is
  // missing, saveData reads as undefined and the fetching goes ahead.
  const { connection } = navigator as { connection?: { readonly saveData?: boolean } };
  if (connection?.saveData) return;
  // The await inside the loop keeps one fetch under way at a time; Promise.all would start them
  // together. ExploreDetails comes up again in PAGE_NAMES, but a module that is already loaded is
  // not fetched twice, and the same goes for names that share a loader. A page that fails does not
  // end the loop, since fetchPage swallows the error.
  for (const name of [...SOUGHT_FIRST, ...PAGE_NAMES]) await fetchPage(name);
}
