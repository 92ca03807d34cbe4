export interface Entry {
  readonly title: string;
  /** The name of the page that the entry opens. */
  readonly page: string;
}

export const groups: readonly { readonly title: string; readonly entries: readonly Entry[] }[] = [
  {
    title: 'Search By',
    entries: [
      { title: 'Free Text', page: 'FreeText' },
      { title: 'Equal Citation', page: 'EqualCitation' },
    ],
  },
  {
    title: 'Advanced search options',
    entries: [
      { title: 'Citation', page: 'CitationIndex' },
      { title: 'Act', page: 'Act' },
      { title: 'Topical', page: 'Topical' },
      { title: 'Nominal', page: 'Nominal' },
      { title: 'Judge', page: 'Judge' },
      { title: 'Remark', page: 'Remark' },
      { title: 'Advocate', page: 'Advocate' },
    ],
  },
  {
    title: 'Tools',
    entries: [
      { title: 'Dictionary', page: 'Dictionary' },
      { title: 'Maxim', page: 'Maxim' },
      { title: 'Articles', page: 'Articles' },
    ],
  },
];

export const lowerpage: readonly (Entry & { readonly icon: string })[] = [
  { title: 'Bookmarks', icon: 'bookmark', page: 'Bookmark' },
  { title: 'Personal Law Register', icon: 'book', page: 'Plr' },
  { title: 'Buy Subscription', icon: 'basket', page: 'Product' },
  { title: 'Feedback', icon: 'text', page: 'SupportPage' },
];
