/*
 * Holds the rows of the "More" menu as plain data: groups whose entries share one arrow icon,
 * followed by single entries that name their page directly.
 */
import { arrowForward, basket, book, bookmark, text } from 'ionicons/icons';
import type { PageName } from '../../../providers/page-names';
import type { MenuRow } from '../../../ui/menu-rows';

const sub = (title: string, name: PageName): MenuRow => ({ title, name, icon: arrowForward });

/**
 * A row has either rows of its own or a page name. The page that shows the menu pushes the chosen
 * name without checking it, so a row that opens something must carry one.
 */
export const entries: readonly MenuRow[] = [
  {
    title: 'Search By',
    rows: [sub('Free Text', 'FreeText'), sub('Equal Citation', 'EqualCitation')],
  },
  {
    title: 'Advanced search options',
    rows: [
      sub('Citation', 'CitationIndex'),
      sub('Act', 'Act'),
      sub('Topical', 'Topical'),
      sub('Nominal', 'Nominal'),
      sub('Judge', 'Judge'),
      sub('Remark', 'Remark'),
      sub('Advocate', 'Advocate'),
    ],
  },
  {
    title: 'Tools',
    rows: [sub('Dictionary', 'Dictionary'), sub('Maxim', 'Maxim'), sub('Articles', 'Articles')],
  },
  { title: 'Bookmarks', icon: bookmark, name: 'Bookmark' },
  { title: 'Personal Law Register', icon: book, name: 'Plr' },
  { title: 'Buy Subscription', icon: basket, name: 'Product' },
  { title: 'Feedback', icon: text, name: 'SupportPage' },
];
