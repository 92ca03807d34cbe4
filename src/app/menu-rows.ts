/*
 * Holds the rows of the four side menus as plain data, one list for each combination of library or
 * shop and signed in or out. A row either names the page it leads to or holds a group of further
 * rows, and groups go one level deep. Page names are typed, so a misspelt one fails to compile.
 * The small helper builds most of the grouped rows, and one group of policies is shared by both
 * library menus.
 */
import {
  apps,
  arrowForward,
  book,
  bookmark,
  cart,
  document as documentIcon,
  heart,
  helpCircle,
  home,
  lockClosed,
  logIn,
  logOut,
  options,
  personAdd,
  personCircle,
  reorderThree,
  sunny,
  sync,
} from 'ionicons/icons';
import type { MenuId } from '../providers/menus';
import type { PageName } from '../providers/page-names';
import type { Params } from '../providers/page-table';
import type { MenuRow } from '../ui/menu-rows';

/** A row of a side menu. */
export type PageInterface = MenuRow;

/**
 * Builds a row inside a group, with the arrow as its icon. For example, sub('Judge', 'Judge')
 * leads to that page with params undefined, while a third argument is handed on unchanged as the
 * row's params.
 */
const sub = (title: string, name: PageName, params?: Params): PageInterface => ({
  title,
  name,
  params,
  icon: arrowForward,
});

/**
 * Both library menus refer to this same array, so a change here shows in each of them. The shop's
 * signed-in menu has policy rows of its own, which lead to other pages.
 */
const policies = [
  sub('Privacy Policy', 'Privacy'),
  sub('Terms & Condition', 'Terms'),
  sub('Disclaimer', 'Disclaimer'),
];

/**
 * The Record type demands a list for each MenuId, so a new id does not compile until its rows
 * stand here. Two rows may lead to one page and differ only in params: both rows under 'Statutes'
 * open 'Act', one with data 'stateact' and the other with 'centralact'. The rows with logsOut name
 * a page as well, 'LatestPage' in the library and 'ShoppingpagePage' in the shop.
 */
export const menuRows: Readonly<Record<MenuId, readonly PageInterface[]>> = {
  loggedOutMenu: [
    { title: 'Home', icon: home, name: 'LatestPage' },
    { title: 'Contact Us', icon: personCircle, name: 'Contact' },
    { title: 'About Us', icon: helpCircle, name: 'AboutusPage' },
    { title: 'Terms and Services', rows: policies },
  ],
  loggedInMenu: [
    { title: 'Landmark Judgements', icon: documentIcon, name: 'LandmarkPage' },
    { title: 'Home', icon: home, name: 'TabsPage' },
    {
      title: 'Case Law Research',
      rows: [sub('Ask Question', 'AskclrPage'), sub('View Researched response', 'GetclrPage')],
    },
    {
      title: 'Advanced search',
      rows: [
        sub('Free Text', 'FreeText'),
        sub('Equivalent Citation', 'EqualCitation'),
        sub('Citation', 'CitationIndex'),
        sub('Nominal', 'Nominal'),
        sub('Topical', 'Topical'),
        sub('Judge', 'Judge'),
        sub('Advocate', 'Advocate'),
        sub('Remark', 'Remark'),
      ],
    },
    {
      title: 'Statutes PDF',
      rows: [sub('Central Statutes PDF', 'CentralActPdf'), sub('State Statutes PDF', 'StateAct')],
    },
    {
      title: 'Statutes',
      rows: [
        sub('State Statutes & Section Search', 'Act', { data: 'stateact' }),
        sub('Central Statutes & Section Search', 'Act', { data: 'centralact' }),
      ],
    },
    {
      title: 'Referrals',
      rows: [
        sub('Add Referrals', 'PagesAddreferralPage'),
        sub('Active Referrals', 'PagesViewrefferalPage'),
        sub('InActive Referrals', 'PagesinactiverefferalPage'),
        sub('Bank Details', 'PagesBankdetailPage'),
        sub('Ledger History', 'RefferalhistoryPage'),
      ],
    },
    {
      title: 'Tools',
      rows: [
        sub('Lexicon', 'Dictionary'),
        sub('Legal Maxims', 'Maxim'),
        sub('Search History', 'SearchHistory'),
        sub('Articles', 'Articles'),
      ],
    },
    { title: 'Bookmarks', icon: bookmark, name: 'Bookmark' },
    { title: 'Personal Law Register', icon: book, name: 'Plr' },
    { title: 'Logout', icon: logOut, name: 'LatestPage', logsOut: true },
    { title: 'Policies', rows: policies, apart: true },
  ],
  loggedInMenuShop: [
    { title: 'Home', icon: home, name: 'ShoppingpagePage' },
    { title: 'Categories', icon: options, name: 'CategaryPage' },
    { title: 'My Cart', icon: cart, name: 'CartPage' },
    { title: 'My Wishlist', icon: heart, name: 'WishlistPage' },
    { title: 'Account', icon: apps, name: 'AccountShopPage' },
    { title: 'My Order', icon: reorderThree, name: 'MyOrder' },
    { title: 'Logout', icon: logOut, name: 'ShoppingpagePage', logsOut: true },
    { title: 'Contact us', icon: personCircle, name: 'Contact' },
    {
      title: 'Policies',
      rows: [
        { title: 'Privacy Policy', icon: sunny, name: 'PrivacyshopPage' },
        { title: 'Terms & Condition', icon: sync, name: 'TermsshopPage' },
        { title: 'Disclaimer', icon: lockClosed, name: 'DisclamershopPage' },
      ],
    },
  ],
  loggedOutMenuShop: [
    { title: 'LatestPage', icon: home, name: 'LatestPage' },
    { title: 'My Cart', icon: cart, name: 'CartPage' },
    { title: 'Login', icon: logIn, name: 'LoginShopPage' },
    { title: 'Register', icon: personAdd, name: 'RegisterPage' },
    { title: 'Contact us', icon: personCircle, name: 'Contact' },
  ],
};
