/**
 * Holds the shop's fixed data: categories, articles, reviews to begin with, coupons, countries and
 * states. Articles are worked out from a short stock table when the module loads, and their order
 * there decides ids, quantities and reviews. Lists give out the shorter Product, cut from an
 * Article by productOf. Numbers such as prices, ratings and ids are kept as text throughout the
 * exported records.
 */
export interface Category {
  readonly category_id: string;
  readonly name: string;
}

export interface Product {
  readonly product_id: string;
  readonly model: string;
  /**
   * Decimal text with four places, so 1250 in the stock table becomes '1250.0000'.
   */
  readonly price: string;
  /** File name of the picture. */
  readonly image: string;
  /**
   * The details up to their first comma or full stop: 'Bail before trial' for the first article. A
   * new entry should therefore open with a phrase that can stand alone.
   */
  readonly desc: string;
  /** Pieces in stock. */
  readonly quantity: string;
}

export interface Article extends Product {
  /**
   * A key of the stock table, equal to a category_id.
   */
  readonly category: string;
  /**
   * Follows from the category alone: articles of '57' are discs, all others books. The pictures
   * are drawn by it.
   */
  readonly kind: 'book' | 'disc';
  readonly author: string;
  readonly details: string;
}

export interface Review {
  readonly author: string;
  readonly text: string;
  readonly rating: string;
  readonly date_added: string;
}

/**
 * The category '70' has no shelf in the stock table, so it is listed without any articles.
 */
export const categories: readonly Category[] = [
  { category_id: '20', name: 'Commentaries' },
  { category_id: '24', name: 'Bare Acts' },
  { category_id: '33', name: 'Drafting and Forms' },
  { category_id: '57', name: 'Digests on Disc' },
  { category_id: '61', name: 'For Students' },
  { category_id: '70', name: 'Forthcoming' },
];

/**
 * Where a work has no author, the second place holds a note on the edition, such as 'Pocket
 * edition', which is then shown as the author.
 */
type Entry = readonly [model: string, author: string, price: number, details: string];

/**
 * Keys that look like whole numbers are listed in ascending order, whatever their order here.
 * Adding, removing or moving an entry changes the ids of the articles that come after it in the
 * alternating order, and with them their quantities and reviews.
 */
const stock: Readonly<Record<string, readonly Entry[]>> = {
  '20': [
    [
      'The Law of Bail',
      'R. Ostheim',
      1250,
      'Bail before trial, during trial and on appeal, with a table of conditions and how the courts have read each.',
    ],
    [
      'Contracts in Practice',
      'Mira Kalloway',
      1480,
      'From offer to damages, in the order in which disputes arise. Each chapter ends in a list of pleas.',
    ],
    [
      'Civil Procedure Explained',
      'D. Verrin',
      1895,
      'Order by order, rule by rule, with the time limits set out in one folding chart.',
    ],
    [
      'Land and Tenancy',
      'Ishaan Ambalkar',
      980,
      'Titles, leases and eviction, with forms of notice that have stood up in court.',
    ],
    [
      'Evidence for the Trial Court',
      'S. Thornbury',
      1350,
      'What may be proved, by whom and how, for the advocate who has to answer an objection at once.',
    ],
    [
      'Company Law Handbook',
      'L. Quillon',
      1640,
      'Incorporation to winding up in one volume, with a calendar of filings.',
    ],
  ],
  '24': [
    [
      'Penal Code',
      'Pocket edition',
      180,
      'The full text with all amendments, in a size for the gown pocket.',
    ],
    [
      'Civil Procedure Code',
      'Pocket edition',
      220,
      'The full text with its schedules and a thumb index.',
    ],
    ['Evidence Act', 'Pocket edition', 95, 'The full text with illustrations set apart in grey.'],
    [
      'Limitation Act',
      'Pocket edition',
      75,
      'The full text, and the schedule printed as one table.',
    ],
    ['Motor Vehicles Act', 'Pocket edition', 160, 'The full text with the tables of compensation.'],
  ],
  '33': [
    [
      'Pleadings That Work',
      'Nandini Carrow',
      720,
      'Sixty plaints and written statements, each with a page on why it was drawn so.',
    ],
    [
      'Conveyancing Forms',
      'D. Verrin',
      890,
      'Sale, gift, mortgage and lease, ready to be filled in, with notes on stamp duty.',
    ],
    [
      'Notices and Replies',
      'L. Quillon',
      450,
      'One hundred notices for the everyday practice, and how to answer them.',
    ],
    [
      'Criminal Drafting',
      'R. Ostheim',
      680,
      'Complaints, bail applications and revisions, arranged by offence.',
    ],
  ],
  '57': [
    [
      'Supreme Court Digest 1950-2025',
      'Disc and booklet',
      3200,
      'Seventy-five years of headnotes on one disc, to be searched by act, judge and subject.',
    ],
    [
      'High Court Criminal Digest',
      'Disc and booklet',
      2400,
      'Criminal rulings of all High Courts since 1980, with a yearly supplement.',
    ],
    [
      'Service Law Digest',
      'Disc and booklet',
      1900,
      'Appointment, seniority, pension: rulings on public service in plain order.',
    ],
    [
      'Taxation Rulings',
      'Disc and booklet',
      2750,
      'Income tax and customs, every ruling linked to its section.',
    ],
    [
      'Forms and Precedents',
      'Disc and booklet',
      1550,
      'Twelve hundred forms as text that you can copy into your own papers.',
    ],
  ],
  '61': [
    [
      'First Steps in Law',
      'Asha Merrow',
      390,
      'What a court is, what a statute is, and how to read a judgement from end to end.',
    ],
    [
      'Legal Maxims for Moots',
      'S. Thornbury',
      275,
      'Two hundred maxims, what they mean and when a bench will smile at them.',
    ],
    [
      'Jurisprudence Notes',
      'Mira Kalloway',
      340,
      'The great schools in short chapters, each with the questions that examiners ask.',
    ],
    [
      'The Moot Court Companion',
      'Nandini Carrow',
      425,
      'From the problem to the rejoinder, with a timetable for a team of three.',
    ],
    [
      'Careers at the Bar',
      'Asha Merrow',
      310,
      'Twelve advocates tell how they began, what it cost and what they would do again.',
    ],
  ],
};

// Shelves alternate in the shop window, so that its first screen shows something of everything.
const shelves = Object.entries(stock).map(([category, entries]) =>
  entries.map((entry) => ({ category, entry })),
);
/**
 * The fullest shelf sets the number of rows: six, from category '20'.
 */
const longest = Math.max(...shelves.map(({ length }) => length));

/**
 * Row by row, this takes one entry from each shelf: row 0 gives ids 101 to 105, one for each of
 * the five shelves. slice returns an empty list past the end of a shelf, so shorter shelves drop
 * out without leaving gaps. Category '33' ends after four rows, and row 5 holds just 'Company Law
 * Handbook', id 125. Quantities run from 7 to 42 and start again after eight articles: index 0 has
 * 7, index 1 has 12, index 8 has 7 again.
 */
export const articles: readonly Article[] = Array.from({ length: longest }, (_, row) =>
  shelves.flatMap((shelf) => shelf.slice(row, row + 1)),
)
  .flat()
  .map(({ category, entry: [model, author, price, details] }, index) => ({
    product_id: String(101 + index),
    model,
    price: price.toFixed(4),
    image: `${model.toLowerCase().replace(/\W+/g, '-')}.svg`,
    desc: details.split(/[.,]/)[0],
    quantity: String(7 + ((index * 5) % 40)),
    category,
    kind: category === '57' ? 'disc' : 'book',
    author,
    details,
  }));

/** What the shop's lists tell of an article. */
export function productOf({ product_id, model, price, image, desc, quantity }: Article): Product {
  // The fields are picked by hand because an Article also passes as a Product for the type
  // checker. Returned as it is, it would carry author, details, category and kind into the lists.
  return { product_id, model, price, image, desc, quantity };
}

export function articleById(id: unknown): Article | undefined {
  // String() lets the number 101 and the text '101' find the same article. A missing id becomes
  // 'undefined', which matches none.
  return articles.find(({ product_id }) => product_id === String(id));
}

const opinions: readonly (readonly [author: string, text: string, rating: number])[] = [
  ['Tara Venn', 'It lies open on my desk all week.', 5],
  ['K. Hollis', 'Good, but the index could be longer.', 4],
  ['Joseph Maris', 'Clear print and sound paper. Arrived in three days.', 4],
  ['Leela Dorn', 'Helped me through my first hearing.', 5],
  ['P. Ashgrove', 'Useful <b>tables</b>, thin on recent rulings.', 3],
];

/** Every sixth article waits for its first review. */
export function firstReviews(): Map<string, Review[]> {
  // Each call builds a new map with new lists, so reviews added to one do not show up in another.
  // Articles without reviews have an empty list, not a missing key.
  return new Map(
    articles.map(({ product_id }, index) => {
      // The counts repeat as 1, 2, 3, 1, 2, 0. The zero falls on index 5, 11, 17 and 23, which are
      // the ids 106, 112, 118 and 124.
      const count = index % 6 === 5 ? 0 : 1 + (index % 3);
      const reviews = Array.from({ length: count }, (_, i) => {
        // Steps of two through five opinions cannot meet the same one twice within three reviews.
        // Index 2 takes opinions 2, 4 and, past the end, 1.
        const [author, text, rating] = opinions[(index + 2 * i) % opinions.length];
        // i is at most 2 here, so the zero in front always makes a month of two digits.
        return { author, text, rating: String(rating), date_added: `${10 + i}/0${1 + i}/2026` };
      });
      return [product_id, reviews];
    }),
  );
}

/** Coupons take a share of one piece ("P") or a fixed amount ("F") off an order. */
export const coupons: Readonly<Record<string, { type: 'P' | 'F'; discount: string }>> = {
  '1010': { type: 'P', discount: '10.0000' },
  '5000': { type: 'F', discount: '50.0000' },
};

/**
 * Each country_id is also a key of the states below.
 */
export const countries = [
  { country_id: '99', name: 'India' },
  { country_id: '149', name: 'Nepal' },
];

/**
 * Zone ids come from the position in the list: Delhi is 1480, Gujarat 1481, Tamil Nadu 1486. A
 * name put in between would renumber those after it.
 */
export const states: Readonly<Record<string, readonly { zone_id: string; name: string }[]>> = {
  '99': ['Delhi', 'Gujarat', 'Karnataka', 'Kerala', 'Maharashtra', 'Punjab', 'Tamil Nadu'].map(
    (name, index) => ({ zone_id: String(1480 + index), name }),
  ),
  '149': [{ zone_id: '2301', name: 'Bagmati' }],
};
