/**
 * Describes an act by its name and the sections that cases cite, and holds the main stock of
 * central acts in that form. The acts carry no wording, only a short subject for each section,
 * from which headings and clauses are made elsewhere. sectionName joins an act and a section into
 * the one string under which cases are filed and found, so all code that names a section should go
 * through it. actKeys reduces a name to two keys, one for each form in which a search may send it.
 */
export interface Act {
  /**
   * Serves as the act's identity: lookups compare it in full and sectionName builds on it, so two
   * acts with one name would share their cases. actKeys lowers it and strips signs in two degrees.
   * "Ports, Docks & Harbours (Misc. Dues) Act (15 of 1949)" gives
   * "portsdocks&harboursmiscduesact15of1949", and in the second form
   * "ports,docks&harboursmisc.duesact15of1949", where comma and dot remain. The ampersand stays in
   * both.
   */
  readonly name: string;
  /** Short forms under which readers look for it. */
  readonly abbreviation?: string;
  /**
   * From the section as cited to its subject. A key must begin with its number and may add a part,
   * as in "11(2)"; the highest number decides how long the act's text becomes, so the penal code's
   * 320 gives 324 sections. Subjects start in lower case and are phrased to follow "apply to",
   * because they are used inside a sentence as well as for the heading. Only cited sections belong
   * here, as those in between are filled in when the text is made.
   */
  readonly sections: Readonly<Record<string, string>>;
}

/**
 * The order matters, since the catalogue numbers central acts by it: these sixteen take c1 to c16
 * and the further acts follow from c17. "as const satisfies" checks each entry against Act but
 * keeps the exact keys, so that acts.penal is known to exist and a misspelt key fails to compile.
 * A plain Record<string, Act> would accept any key. It also makes the entries read-only for the
 * compiler, though nothing freezes them at run time.
 */
export const acts = {
  tenancy: {
    name: 'Urban Tenancies (Control) Act (12 of 1949)',
    sections: {
      '4': 'fixing of standard rent',
      '11(2)': 'eviction for arrears',
      '11(3)': 'bona fide need of the landlord',
      '14': 'sub-letting without consent',
      '19': 'appeals to the rent judge',
    },
  },
  transfer: {
    name: 'Transfer of Premises Act (7 of 1948)',
    abbreviation: 't.p',
    sections: {
      '53': 'part performance',
      '105': 'definition of lease',
      '106': 'notice to quit',
      '111': 'end of a lease',
    },
  },
  penal: {
    name: 'Integrated Penal Code (45 of 1949)',
    abbreviation: 'ipc',
    sections: {
      '34': 'common intention',
      '85': 'culpable homicide',
      '86': 'punishment for murder',
      '120': 'criminal conspiracy',
      '201': 'causing evidence to disappear',
      '320': 'cheating',
    },
  },
  criminalProcedure: {
    name: 'Criminal Courts (Procedure) Code (9 of 1949)',
    abbreviation: 'crpc',
    sections: {
      '125': 'orders for maintenance',
      '161': 'statements to the police',
      '313': 'examination of the accused',
      '437': 'bail in non-bailable offences',
      '439': 'special powers as to bail',
      '482': 'inherent powers',
    },
  },
  evidence: {
    name: 'Proof in Courts Act (3 of 1948)',
    sections: {
      '8': 'motive and conduct',
      '27': 'discovery upon information',
      '32': 'dying declarations',
      '65': 'copies of documents',
      '106': 'facts within special knowledge',
    },
  },
  vehicles: {
    name: 'Motor Vehicles Accidents Act (31 of 1949)',
    abbreviation: 'mva',
    sections: {
      '140': 'liability without fault',
      '147': 'what a policy must cover',
      '166': 'claims for compensation',
      '168': 'the award of the tribunal',
      '173': 'appeals',
    },
  },
  service: {
    name: 'Public Servants (Discipline and Appeal) Act (16 of 1949)',
    sections: {
      '9': 'suspension',
      '12': 'major penalties',
      '14': 'the charge and the inquiry',
      '21': 'review of an order',
    },
  },
  acquisition: {
    name: 'Land (Public Purposes) Acquisition Act (1 of 1948)',
    sections: {
      '4': 'preliminary notification',
      '6': 'declaration of purpose',
      '18': 'reference to the court',
      '23': 'measure of compensation',
      '28': 'interest on the excess',
    },
  },
  instruments: {
    name: 'Cheques and Bills Act (26 of 1948)',
    sections: {
      '118': 'presumptions as to bills',
      '138': 'dishonour of a cheque',
      '139': 'presumption in favour of the holder',
      '142': 'time for complaint',
    },
  },
  arbitration: {
    name: 'Arbitration and Settlement Act (26 of 1949)',
    sections: {
      '8': 'reference by a court',
      '11': 'appointment of an arbitrator',
      '16': 'jurisdiction of the tribunal',
      '34': 'setting aside an award',
      '37': 'appeals',
    },
  },
  tax: {
    name: 'Income Taxation Act (43 of 1949)',
    abbreviation: 'it',
    sections: {
      '10': 'income not included',
      '37': 'business expenditure',
      '68': 'unexplained credits',
      '147': 'reopening of an assessment',
      '260': 'appeal on a question of law',
    },
  },
  consumer: {
    name: 'Consumers (Redress) Act (68 of 1949)',
    sections: {
      '2(1)': 'meaning of consumer',
      '12': 'the complaint',
      '14': 'orders of the forum',
      '24': 'limitation',
    },
  },
  family: {
    name: 'Marriage and Maintenance Act (25 of 1949)',
    abbreviation: 'h.m',
    sections: {
      '9': 'restitution',
      '13': 'divorce',
      '24': 'maintenance during the suit',
      '25': 'permanent maintenance',
      '26': 'custody of children',
    },
  },
  succession: {
    name: 'Family Property and Succession Act (30 of 1949)',
    sections: {
      '6': 'joint family property',
      '8': 'heirs',
      '14': 'property held by a woman',
      '63': 'execution of wills',
    },
  },
  civilProcedure: {
    name: 'Civil Courts (Procedure) Code (5 of 1948)',
    abbreviation: 'cpc',
    sections: {
      '9': 'suits of a civil nature',
      '11': 'matters already decided',
      '100': 'second appeal',
      '115': 'revision',
      '151': 'inherent powers',
    },
  },
  ports: {
    name: 'Ports, Docks & Harbours (Misc. Dues) Act (15 of 1949)',
    sections: {
      '6': 'rules of the port',
      '31': 'pilots',
      '42': 'dues on goods',
      '61': 'sale of uncleared goods',
    },
  },
} as const satisfies Record<string, Act>;

/** The form in which a section is named across the library, as in "Sample Act s 3". */
export const sectionName = (act: Act, section: string) => `${act.name} s ${section}`;

/** An act's name as the key of its sections; the older form of a search leaves more signs in it. */
export const actKeys = (name: string): readonly string[] => [
  name.toLowerCase().replace(/[ .()\-,]/g, ''),
  name.toLowerCase().replace(/[ ()]/g, ''),
];
