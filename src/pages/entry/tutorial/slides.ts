/*
 * Holds the texts and icons of the tutorial slides. The tutorial page loads this module with a
 * dynamic import once its first view has been entered, so the icons do not weigh on the first
 * screen. That page takes the Slide type by a type import, which leaves nothing at run time; an
 * ordinary import of the list would undo the delay.
 */
import {
  arrowForward,
  bookOutline,
  bookmarkOutline,
  desktopOutline,
  funnelOutline,
  helpCircleOutline,
  searchOutline,
} from 'ionicons/icons';

/**
 * The tutorial counts its greeting as position 0, so the entry at index 0 here is position 1. With
 * six entries the last is position 6, where showSkip turns false.
 */
export interface Slide {
  readonly title: string;
  /**
   * The imported icon itself, not its name, so a new slide needs its icon in the import above.
   */
  readonly icon: string;
  readonly text: string;
  /** The icon of the way into the app, which the last slide offers. */
  readonly onward?: string;
}

/** What the tutorial tells after its greeting. */
export const slides: readonly Slide[] = [
  {
    title: 'CLEAN DESIGN',
    icon: desktopOutline,
    text: 'A clean design keeps the judgements in front and everything else out of the way. Simple screens make the library easy to navigate, explore and read.',
  },
  {
    title: 'PERSONAL LAW REGISTER',
    icon: bookOutline,
    text: 'Keep your own notes on a citation. Open it, choose "Personal Law Register", enter law points or remarks in the field "Write Law Point" and assign a topic. One citation can carry several topics and notes.',
  },
  {
    title: 'BOOKMARKING',
    icon: bookmarkOutline,
    text: 'Keep the cases and legislation that you need often under areas of law of your own, as many as you like. To save a judgement, open it, choose "Bookmarks" and create the subject or topic under which the citation is saved.',
  },
  {
    title: 'ADVANCED SEARCH',
    icon: searchOutline,
    text: 'The search menu offers several ways of searching, and you can combine them: free text, equivalent citation, citation, act-wise, nominal, topical, judge, advocate and remark search.',
  },
  {
    title: 'SEARCH FILTERS',
    icon: funnelOutline,
    text: 'The more there is to read, the more it matters to filter before and after a search. Select filter values to narrow down a result, and remove them to widen it again.',
  },
  {
    title: 'Query resolution process',
    icon: helpCircleOutline,
    text: 'A question or a complaint about a search? Write to us from the feedback page. We look into it, answer you, and stay with it until it is resolved.',
    onward: arrowForward,
  },
];
