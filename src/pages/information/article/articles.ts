/** A part of an article. Words between asterisks are set in bold. */
interface Section {
  /**
   * Left out where the text needs no heading, as in the Lpo article; the page then renders no h2
   * for the section.
   */
  readonly heading?: string;
  /**
   * One paragraph for each string, in this order. Asterisks have to come in pairs: 'a *b' splits
   * into 'a ' and 'b', and since 'b' has index 1, the rest of the paragraph would turn bold. The
   * page tracks paragraphs by their own text, so two equal strings in one section would give
   * duplicate keys.
   */
  readonly texts?: readonly string[];
  /**
   * Shown as bullets below the texts of the same section, so a last text such as 'Both offer:' can
   * lead into it. Asterisks are not split here and would appear as typed. Items are tracked by
   * their text and should differ from one another.
   */
  readonly list?: readonly string[];
}

/**
 * Readonly at each level, which lets two page names share one article object without one page
 * changing what the other shows.
 */
interface Article {
  /**
   * Serves twice on the page: as the header's title and as the label that a screen reader
   * announces for the article. It is interpolated as plain text, so an ampersand is written as it
   * is, not as an HTML entity.
   */
  readonly title: string;
  /**
   * Shown from first to last. The page tracks sections by object identity, so each needs to be an
   * object of its own within an article.
   */
  readonly sections: readonly Section[];
}

/**
 * Put into two of the Disclaimer's texts through template literals. These are evaluated once,
 * while the module loads, so the constant has to be declared above the articles; further down,
 * reading it would throw a ReferenceError.
 */
const SITE = 'www.mervanto.example';

/**
 * Stands apart from the other articles because two names lead to it, Terms and TermsfilterPage; an
 * edit here shows under both. Like SITE it must come before the articles, which read it as the
 * module loads. Its six sections have a heading and a single paragraph each, and no list.
 */
const terms: Article = {
  title: 'Terms & Conditions',
  sections: [
    {
      heading: 'Your account',
      texts: [
        'An account is for one person. Keep your password to yourself, and tell us when your address or mobile number changes.',
      ],
    },
    {
      heading: 'What you may read',
      texts: [
        'Your subscription decides which journals and courts are open to you, and for how long. A free trial ends by itself.',
      ],
    },
    {
      heading: 'Use of the texts',
      texts: [
        'You may read, print and cite the reports for your own practice and study. Selling them or copying them in bulk is not allowed.',
      ],
    },
    {
      heading: 'Care and its limits',
      texts: [
        'The reports are edited with care, but they are no legal advice. Check the certified copy before you rely on a text in court.',
      ],
    },
    {
      heading: 'Your details',
      texts: [
        'We use your details to run your account, to send you codes and to tell you about your subscription.',
      ],
    },
    {
      heading: 'Ending',
      texts: [
        'You may stop using the library at any time. We may close an account that breaks these terms.',
      ],
    },
  ],
};

/**
 * The record below must have an entry for each of these names, so a name added here without a text
 * fails to compile, and so does a text whose key is not listed here. ArticlePage looks the article
 * up without a fallback: a string from outside this union, passed in at run time past the type
 * check, would yield undefined, and reading its title would throw. Renaming a member therefore
 * means changing the callers that pass it as pageName too.
 */
export type ArticleName =
  'AboutusPage' | 'Disclaimer' | 'Icms' | 'Lpo' | 'Privacy' | 'Terms' | 'TermsfilterPage';

/** The fixed texts, each by the name of the page that shows it. */
export const articles: Readonly<Record<ArticleName, Article>> = {
  AboutusPage: {
    title: 'About Mervanto',
    sections: [
      {
        texts: [
          '*Mervanto Law Reports* publishes the judgements of the Supreme Court and the High Courts. Editors who are lawyers themselves read each judgement, write its short notes and link it to the cases and provisions that it rests on.',
          '*Mervanto* makes the software through which these reports are read. It began with a search program for one law library and now serves advocates, judges, students and legal departments.',
          'For the desktop there are *Mervanto Library*, with all journals on one computer, and *Mervanto Chamber*, which several people in an office share. Both offer:',
        ],
        list: [
          'Free-text search in the full text of every report',
          'Search by citation, party, judge, advocate and topic',
          'Statutes with the judgements on each section',
          'Links to the cases that a judgement refers to',
          'Equivalent citations across journals',
          'Bookmarks and notes of your own',
          'Printing in the layout of the journal',
          'Regular updates with the latest judgements',
        ],
      },
    ],
  },
  Disclaimer: {
    title: 'Disclaimer',
    sections: [
      {
        texts: [
          `What you find at ${SITE} and in this app is for information only. We prepare it with care, but do not warrant that it is accurate or complete, and take no liability for errors or omissions.`,
          'We are not liable for how the information is interpreted or used, and give no warranty of any kind. A link to another site does not mean that we endorse it.',
          'Nothing here is advertising or legal advice, and using the site does not make you the client of any lawyer.',
          'Some content comes from others, whether we link to it or carry it. It is theirs, and we do not endorse it.',
          'Users answer for the material that they submit; we take no responsibility for it.',
          'We may change or remove any content at any time without notice.',
          `Nobody is represented on the strength of ${SITE} alone, nor where the site does not meet the rules of the place from which it is read. E-mail sent to us through it is not confidential.`,
        ],
      },
      {
        heading: 'LIMITATION OF LIABILITY',
        texts: ['As far as the law allows, we are not liable for:'],
        list: [
          'loss or damage that comes from using the site or from being unable to use it;',
          'special, incidental, punitive or consequential damages, legal fees among them;',
          'claims that arise from errors, omissions or destructive properties of any information.',
        ],
      },
    ],
  },
  Icms: {
    title: 'Integrated Court Management System',
    sections: [
      {
        list: [
          'Administrative Hearings',
          'Appeal Boards',
          'Calendar Management',
          'Case History',
          'Collections Management',
          'Court Cost Records',
          'Defendant Records',
          'Docket Management',
          'Document Imaging',
          'Fines Management',
          'Jury Management',
          'Subpoena Tracking',
          'Warrant Tracking',
        ],
      },
    ],
  },
  Lpo: {
    title: 'Legal Process Outsourcing',
    sections: [
      {
        texts: [
          'Legal process outsourcing means that a law office hands work which need not be done in the office to a provider outside it. The lawyer describes the task and sends the papers, the provider returns the finished work for review, and the lawyer remains responsible to the client. Services that can be obtained in this way are:',
        ],
        list: [
          'Bookkeeping and billing',
          'Contract management',
          'Contract review',
          'Data analysis and management',
          'Document drafting',
          'Document production',
          'Due diligence',
          'General litigation support services',
          'e-Discovery',
          'Intellectual Property (IP) services',
          'Legal research',
          'Legal transcription',
        ],
      },
    ],
  },
  Privacy: {
    title: 'Privacy Policy',
    sections: [
      {
        texts: [
          'What you read and search for is your own business, and Mervanto treats it so. This policy explains which information we hold and what we do with it. By using the site you consent to it.',
        ],
      },
      {
        heading: 'Information that may be collected',
        texts: [
          'We keep the details that you give when you register, the data that you upload, and a record of your transactions with us.',
        ],
      },
      {
        heading: 'How we utilize the user information',
        texts: [
          'We use it to learn what you prefer, to answer your requests, to run your account and to handle payments. Data about visits is kept for audits and so that you can sign in faster.',
        ],
      },
      {
        heading: 'Additional information',
        texts: [
          'Your phone, operating system and browser, the site that you came from and your IP address or device identifier reach us automatically. We use them only in aggregate, never to look at one person.',
        ],
      },
      {
        heading: 'Assistance',
        texts: [
          'We may send you information by e-mail, such as help with the library and news of your subscription.',
        ],
      },
      {
        heading: 'Security',
        texts: [
          'We protect personal data against loss, misuse and alteration. No measure is perfect, though, and we cannot promise that data sent over the internet is safe in every case.',
        ],
      },
    ],
  },
  Terms: terms,
  TermsfilterPage: terms,
};
