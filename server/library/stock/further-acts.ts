/*
 * Builds two collections of statutes when the module loads: a table keyed by the kind of matter,
 * and a flat list derived from the High Courts in courts. Both get their entries from the act
 * function at the end, which turns a name and a row of headings into numbered sections. It is
 * called above the place where it stands, which works because function declarations are hoisted;
 * as a const arrow function it would throw on loading.
 */
import type { Act } from './acts';
import { courts } from './courts';

/** Central acts that come up beside those on which a matter turns. */
export const furtherActs: Readonly<Record<string, readonly Act[]>> = {
  'Rent and eviction': [
    act('Lodging Houses Act (8 of 1947)', 'licence to keep lodgers', 'register of lodgers'),
    act('Registration of Deeds Act (16 of 1948)', 'deeds to be registered', 'effect of omission'),
  ],
  Murder: [
    act('Arms and Explosives Act (21 of 1948)', 'licence to carry arms', 'unlawful possession'),
    act('Young Offenders Act (40 of 1949)', 'inquiry into age', 'orders that may be made'),
  ],
  Bail: [
    act('Prisoners (Sureties) Act (5 of 1949)', 'bonds and sureties', 'forfeiture of a bond'),
    act('Narcotic Goods Act (61 of 1949)', 'search of persons', 'limits on bail'),
  ],
  'Motor accident': [
    act('Carriage of Passengers Act (14 of 1947)', 'duty of the carrier', 'unfit vehicles'),
    act('General Insurance Act (4 of 1948)', 'duty to disclose', 'time for settling claims'),
  ],
  Service: [
    act('Pensions Act (23 of 1947)', 'qualifying service', 'pension to be withheld only by order'),
    act('Service Tribunals Act (13 of 1949)', 'who may apply', 'time for applications'),
  ],
  'Land acquisition': [
    act('Surveys and Boundaries Act (8 of 1946)', 'marks to be kept up', 'disputed boundaries'),
    act('Irrigation Works Act (19 of 1947)', 'entry upon land', 'damage to crops'),
  ],
  'Dishonour of cheque': [
    act('Banking Houses Act (10 of 1949)', 'proof of entries in books', 'duty of secrecy'),
    act('Interest and Usury Act (32 of 1948)', 'highest rate', 'reopening of old accounts'),
  ],
  Arbitration: [
    act('Contracts and Promises Act (9 of 1947)', 'acceptance', 'penalty for breach'),
    act('Public Works Tenders Act (52 of 1949)', 'opening of tenders', 'return of deposits'),
    act('Stamps and Duties Act (2 of 1948)', 'documents to be stamped', 'penalty and release'),
  ],
  'Income tax': [
    act(
      'Companies & Partnerships Act (1 of 1949)',
      ...[
        'Formation',
        'Registration',
        'Name',
        'Office',
        'Accounts',
        'Audit',
        'Dissolution',
      ].flatMap((subject) =>
        ['company', 'partnership', 'foreign company', 'charitable company'].map(
          (body) => `${subject.toLowerCase()} of a ${body}`,
        ),
      ),
      ...['Appointment', 'Powers', 'Duties', 'Removal', 'Remuneration'].flatMap((subject) =>
        ['a director', 'an auditor', 'a liquidator', 'a managing partner'].map(
          (officer) => `${subject.toLowerCase()} of ${officer}`,
        ),
      ),
    ),
  ],
  Consumer: [
    act('Sale of Wares Act (3 of 1947)', 'implied conditions', 'rejection of goods'),
    act('Medicines and Remedies Act (23 of 1949)', 'standards of quality', 'labels'),
  ],
  Matrimonial: [
    act('Guardians of Minors Act (8 of 1948)', 'welfare of the minor', 'removal of a guardian'),
    act('Family Courts Act (66 of 1949)', 'efforts at settlement', 'hearings in private'),
  ],
  Succession: [
    act('Wills and Probate Act (39 of 1948)', 'grant of probate', 'revocation of a grant'),
    act('Trusts Act (2 of 1947)', 'duties of a trustee', 'breach of trust'),
  ],
  Ports: [
    act('Carriage by Sea Act (26 of 1947)', 'bills of lading', 'notice of loss'),
    act('Customs Houses Act (52 of 1948)', 'entry of goods', 'refund of duty'),
  ],
};

/**
 * The matters used below are also keys of furtherActs, so one string can look up both. The type is
 * a plain string, and the compiler will not notice a misspelt matter.
 */
interface StateAct {
  /**
   * The bare name, as in Court.state: “Aranpur”, and not the court's name, which may be in
   * capitals.
   */
  readonly state: string;
  /** The matter in which the State's courts apply it. */
  readonly matter: string;
  /**
   * Its name begins with the State, which keeps the acts of different States apart.
   */
  readonly act: Act;
}

/**
 * The filter does two things. The Supreme Court and the tribunals also carry a State, so without
 * it Devsar and Belmara would get their acts more than once; and index counts High Courts alone,
 * from 0. Twenty of them give sixty entries.
 */
export const stateActs: readonly StateAct[] = courts
  .filter(({ rank }) => rank === 'high')
  .flatMap(({ state }, index) => {
    // Runs from 1936 to 1948 and then starts again: index 12 gives 1948, index 13 gives 1936. A
    // court inserted in the middle shifts the years, and so the names, of the acts after it.
    const year = 1936 + (index % 13);
    // flatMap removes this inner array, so the three acts of a State stand next to each other in
    // the result.
    return [
      {
        state,
        matter: 'Rent and eviction',
        act: act(`${state} Shops & Lodgings Act, ${year}`, 'fair rent', 'repairs', 'urgent need'),
      },
      {
        state,
        matter: 'Service',
        act: act(`${state} Schools (Teachers) Act, ${year}`, 'appointment', 'dismissal', 'grants'),
      },
      {
        state,
        matter: 'Income tax',
        act: act(`${state} Sales Duty Act, ${year + 1}`, 'rates', 'returns', 'goods in transit'),
      },
    ];
  });

/** The headings stand at every third section. */
function act(name: string, ...headings: readonly string[]): Act {
  // Index 0 becomes section 3, so “fair rent”, “repairs” and “urgent need” get 3, 6 and 9. The 48
  // headings of the Companies & Partnerships Act reach section 144. Order decides the number: a
  // heading put in front moves all later ones by three. Without headings, sections is an empty
  // object.
  return {
    name,
    sections: Object.fromEntries(headings.map((heading, index) => [3 * index + 3, heading])),
  };
}
