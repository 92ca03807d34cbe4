/*
 * Supplies the raw text for court reports as a fixed table of thirteen kinds of dispute, each with
 * parties, acts, topics and sentences grouped by part of the report. The table is built once, when
 * the module loads, and nothing here changes it afterwards. Many sentences are templates in
 * ordinary quotes, so $town or [lorry|bus|tanker] stays in the string as written until whoever
 * prints it fills it in. The groups of one entry tell one story, with arguments and questions that
 * lean on its facts, so they cannot be mixed with those of another entry.
 */
import { acts, type Act } from './acts';

/** What a dispute is about, with the sentences from which its reports are written. */
export interface Matter {
  /**
   * A label that differs in each of the thirteen entries, though the type asks only for a string
   * and the compiler would accept two alike. After such a duplicate, a `find` by name would still
   * return one entry, the earlier in the table, and the later one would be out of its reach. Three
   * labels, 'Murder', 'Bail' and 'Dishonour of cheque', are also the first topic of their own
   * entry, so a bare string does not tell whether a name or a topic is meant; keep the two apart
   * where both can be searched.
   */
  readonly name: string;
  /**
   * Stated by itself, since acts and parties do not settle it. Matrimonial is civil yet holds
   * `acts.criminalProcedure`; Service and Ports are civil with 'state' among the respondents,
   * while Dishonour of cheque is criminal and has only 'person' and 'company' there. The visible
   * tie is with `proceeding`, which starts with "Criminal" in the three criminal entries and in no
   * civil one, so the two fields have to be changed together. With three criminal entries in
   * thirteen, an even draw over the table would give a criminal matter about 23 times in 100.
   */
  readonly branch: 'civil' | 'criminal';
  /**
   * Has to fit the history told in `facts`. Succession is a 'Second Appeal', and its facts tell of
   * two decisions: the trial court disbelieved the will and the first appellate court believed it.
   * Giving it 'First Appeal' would contradict that sentence. The wording for the parties goes with
   * it too: the two entries whose proceeding ends in 'Petition', Bail and Service, speak of the
   * petitioner, and the others never use that word, though the field for that party is
   * `appellants` everywhere. The thirteen values differ, so a proceeding leads back to one matter
   * as long as that holds.
   */
  readonly proceeding: string;
  /**
   * Not unique across the table: 'Compensation' stands under both Motor accident and Land
   * acquisition, so a search by topic can reach two matters. The strings are display text and not
   * identifiers: they hold spaces, capitals and, under Ports, the ampersand of 'Port & dock dues'.
   * That one has to be escaped in HTML and encoded in a query string, where a bare ampersand would
   * end the value after "Port". Each entry has four or five topics, and its holdings often open
   * with the words of one, as 'Bail' and 'Demurrage' do, so a topic that is renamed should be
   * renamed there as well.
   */
  readonly topics: readonly string[];
  /**
   * Several entries name the same act, `acts.civilProcedure` in four and `acts.criminalProcedure`
   * in four others, so an edit to one of these in its own module reaches all four. Where a matter
   * has an act of its own beside the general ones, as in Succession, its own stands first, which
   * counts for code that takes the first element. The acts are read while this module loads; if
   * their module came to import this one in turn, the table could be built before `acts` is set
   * and loading would fail. No list is empty, and each entry has a question about a $section,
   * which needs an act to belong to.
   */
  readonly acts: readonly Act[];
  /**
   * The kinds of party that may bring the case, as alternatives and not as several parties to one
   * case. The sentences limit what can stand here. In Consumer the facts speak of the appellant's
   * dealer, and in Ports of the appellant's vessel, so both allow only 'company'; in Murder the
   * appellant is the man sentenced to imprisonment for life, so only 'person' fits. The compiler
   * knows nothing of this: adding 'state' to Murder would compile and give a State that argues
   * against its own prosecution. Each list holds one or two kinds, so a random pick always finds
   * one.
   */
  readonly appellants: readonly Side[];
  /**
   * Independent of `appellants`: no field says which pairs belong together, so a kind added here
   * has to make sense against each kind there. Rent and eviction allows 2 × 1 = 2 pairs, person
   * against person and company against person. Where the sentences name the party, the list must
   * agree: Murder and Bail let "The State" answer and hold 'state' alone, and in Arbitration the
   * respondent undertook building work and is a 'company'. The same kind may stand on both sides,
   * as in Succession, so names have to be drawn in a way that does not give both parties the same
   * one.
   */
  readonly respondents: readonly Side[];
  /**
   * Told in order, with later sentences leaning on earlier ones: in Murder "His body was found"
   * needs the deceased from the sentence before, so shuffling the list or dropping its first
   * element breaks the story. Square brackets hold three or four wordings parted by bars, of which
   * one is to be kept, and a space inside belongs to the wording, as in "tin sheet". The first
   * fact of Motor accident has three brackets of three, which makes 3 × 3 × 3 = 27 readings.
   * Brackets are not nested and hold no placeholder, so either kind of mark can be resolved first.
   */
  readonly facts: readonly string[];
  /**
   * Holds no brackets and no placeholders, so these sentences read the same in each report that
   * uses them and must suit whatever the facts turn out to be. In Consumer the goods may be a
   * refrigerator, a sewing machine, a water pump or a two-wheeler, and the argument says only "the
   * machine"; a new alternative in `facts` has to pass the same test. Some arguments rest on one
   * particular fact: the alleged sub-tenant in Rent and eviction is the tradesman found behind the
   * partition. The second of the two may continue the first with "also" or "further", so keep
   * their order.
   */
  readonly appellantSays: readonly string[];
  /**
   * Often replies to `appellantSays` of the same entry and so belongs after it. In Consumer the
   * appellant says that the machine was used in a shop, and the answer is that a man who earns his
   * bread with one machine is no trader in machines; change one and the other has to follow. Rent
   * and eviction holds the one placeholder outside `facts` and `questions`, "no receipt for
   * $months successive months", which code that fills only those two groups would print raw. That
   * entry's facts use $months too, so a single value of 6 would set both the time to vacate and
   * the months without a receipt.
   */
  readonly respondentSays: readonly string[];
  /**
   * Indirect questions that end in a full stop. Nearly all begin with "Whether", but one in Land
   * acquisition and one in Matrimonial begin with "What", so a lead-in must suit both. In each
   * entry exactly one question contains $section, and no other group uses it, so a report that
   * leaves that question out loses the placeholder altogether. The words around it, such as
   * "within $section" and "as $section requires", call for a noun phrase: "section 9" gives "as
   * section 9 requires", while a bare 9 would not read. Rent and eviction and Murder have three
   * questions, the others two.
   */
  readonly questions: readonly string[];
  /**
   * General propositions without brackets or placeholders, ready to print as they stand. Unlike
   * the facts, each makes sense by itself, so a report may use only some of them. Table order is
   * still worth keeping, because Rent and eviction ends with the hardship that "must be weighed
   * last, when need has been proved". An element is a paragraph of one or two sentences, so the
   * length of the list is no count of sentences. Lists run from three in Ports to six in Murder; a
   * loop that draws until it has four different reasons would never end for Ports.
   */
  readonly reasons: readonly string[];
  /**
   * Some are full sentences and some are catchwords joined by an en dash with a space on either
   * side. Splitting 'Reassessment – mere change of opinion on the same facts – notice quashed.' at
   * that mark gives three parts, while a plain sentence gives one. The ordinary hyphen is another
   * character and occurs inside words such as "Fruit-bearing". The holdings of one entry need not
   * favour one side: in Murder one gives the accused the benefit of doubt and another lets a dying
   * declaration carry a conviction. The result stated in a report therefore has to be matched to
   * the holdings chosen for it.
   */
  readonly holdings: readonly string[];
}
/**
 * Exists only for the compiler, so there is no list of the three kinds at run time to loop over.
 * Because `matters` is declared with the `Matter` type, a misspelt kind in the table is a type
 * error. Across the table 'state' stands on one side at most: it may appeal in Land acquisition,
 * Arbitration and Income tax, and may answer in Murder, Bail, Service and Ports. A new entry with
 * 'state' in both lists would let it meet itself. A fourth kind would leave the present entries
 * valid, but code that turns each kind into a party's name would need a case for it.
 */
export type Side = 'person' | 'company' | 'state';

/**
 * A placeholder recurs in several entries, so its value has to read well in all of them. $small
 * and $amount always follow "Rs." and need a figure without a currency mark. $months is a bare
 * count above one, for it precedes months, weeks and, in Land acquisition, acres: 6 gives "6
 * acres". $earlier follows "since", "in" and "the year", which a year alone fits. Ports has no
 * $town, and Motor accident and Consumer have no $earlier. Apostrophes in the text are the curved
 * kind; a straight one would end the string, and a search typed with straight ones misses them
 * unless both are normalised.
 */
export const matters: readonly Matter[] = [
  {
    name: 'Rent and eviction',
    branch: 'civil',
    proceeding: 'Civil Revision',
    topics: ['Eviction', 'Arrears of rent', 'Bona fide need', 'Sub-letting', 'Standard rent'],
    acts: [acts.tenancy, acts.transfer],
    appellants: ['person', 'company'],
    respondents: ['person'],
    facts: [
      'The appellant has held the [ground floor|shop|upper storey|rear portion] of a house in $town as tenant since $earlier, at a monthly rent of Rs. $small.',
      'The landlord served a notice to quit and, when the tenant did not vacate, applied for eviction on the grounds of arrears of rent and his own need of the premises.',
      'The tenant answered that the rent had been tendered by money order every month and had been refused, and that the landlord owned two other vacant rooms in the same street.',
      'The rent judge inspected the premises and found a partition of [brick|plywood|tin sheet] behind which a [tailor|printer|watchmaker] was carrying on his trade.',
      'The first court ordered eviction within $months months; the appellate judge reversed that order because the notice had not named the month with which the tenancy was to end.',
    ],
    appellantSays: [
      'Counsel for the appellant urged that a landlord who refuses rent cannot be heard to complain of arrears, and that need must be proved as a present need and not as a hope for later years.',
      'It was also said that the alleged sub-tenant was a nephew of the tenant, paid no rent, and left the premises each evening with the key in the tenant’s hands.',
    ],
    respondentSays: [
      'For the landlord it was answered that the tenant chose the landlord’s other rooms for him, which no tenant may do, and that exclusive possession by a stranger is enough to show sub-letting.',
      'The landlord further relied on the rent register, which shows no receipt for $months successive months.',
    ],
    questions: [
      'Whether the landlord’s need of the premises is genuine and present within $section.',
      'Whether the tenant was in arrears when the notice to quit was served.',
      'Whether the presence of a third person in a part of the premises amounts to sub-letting.',
    ],
    reasons: [
      'The need of a landlord is neither a mere wish nor a dire necessity. It lies between the two, and a court looks for a need that an honest owner would feel if he stood in the landlord’s place.',
      'Rent that is tendered and refused is not rent in arrears. The tenant who keeps the money order coupons keeps his defence.',
      'Sub-letting is rarely proved by a deed. Where a stranger is found in exclusive possession, the tenant, who alone knows how he came there, must explain it.',
      'A notice to quit is to be read as its receiver would read it. A slip in the name of the month does no harm where the tenant could not have been misled.',
      'The comparative hardship of the parties must be weighed last, when need has been proved, and it must be weighed on evidence and not on sympathy.',
    ],
    holdings: [
      'Landlord’s need of the premises must be genuine and present, but he is the judge of which of his rooms suits him; the tenant cannot choose for him.',
      'Rent tendered by money order and refused by the landlord is not rent in arrears; eviction on that ground cannot be ordered.',
      'Exclusive possession of a part of the premises by a stranger raises a presumption of sub-letting which the tenant must rebut.',
      'Notice to quit is not bad merely because it misnames the month, when the tenant understood it.',
    ],
  },
  {
    name: 'Murder',
    branch: 'criminal',
    proceeding: 'Criminal Appeal',
    topics: [
      'Murder',
      'Circumstantial evidence',
      'Dying declaration',
      'Common intention',
      'Last seen together',
    ],
    acts: [acts.penal, acts.evidence, acts.criminalProcedure],
    appellants: ['person'],
    respondents: ['state'],
    facts: [
      'The prosecution case is that on a [moonless|rainy|winter] night in $earlier the deceased left the village of $town in the company of the accused and was not seen alive again.',
      'His body was found two days later in a [well|dry canal|sugar-cane field], with injuries which the doctor ascribed to a heavy cutting weapon.',
      'On information given by the accused a [sickle|chopper|axe] wrapped in a cloth was recovered from beneath a heap of straw in the presence of two witnesses.',
      'The trial court convicted the accused of murder on circumstantial evidence and sentenced him to imprisonment for life.',
      'Of the eleven witnesses examined, three were declared hostile, and the watchman who was said to have seen the quarrel was never called.',
    ],
    appellantSays: [
      'Learned counsel submitted that the chain of circumstances was broken at its first link, for the witness who last saw the two men together spoke of it only after nine days.',
      'The recovery was attacked as a recovery from an open place, and the blood on the weapon was never shown to be human blood.',
    ],
    respondentSays: [
      'The State answered that the accused offered no account of where he parted from the deceased, though that was a fact within his special knowledge.',
      'It was said for the prosecution that villagers do not keep diaries, and that small differences between the witnesses are a sign of truth rather than of tutoring.',
    ],
    questions: [
      'Whether the circumstances proved form a chain so complete that they leave no reasonable doubt of the guilt of the accused.',
      'Whether the dying declaration can be acted upon without corroboration.',
      'Whether the act was murder or culpable homicide under $section.',
    ],
    reasons: [
      'Where a case rests on circumstantial evidence, each circumstance must first be proved by itself; only then may the court ask whether together they point to the accused and to nobody else.',
      'That two men were last seen together is a weak link when hours pass between that sight and the death, and a strong one when only minutes do.',
      'A dying declaration needs no corroboration if the court is satisfied that the speaker was of sound mind, was not prompted, and had seen his assailant.',
      'Motive may lie hidden in the breast of the accused. Its absence does not destroy direct evidence, but in a case of circumstances it removes a link that the court looks for.',
      'Common intention may be formed on the spot, but it must be formed; mere presence in a crowd, or flight from it, does not prove it.',
      'Suspicion, however grave, is no proof. Between what may be true and what must be true there is a distance that the prosecution alone must travel.',
    ],
    holdings: [
      'Murder – conviction on circumstantial evidence – every link must be proved by itself and the chain must exclude every reasonable hypothesis of innocence.',
      'Dying declaration recorded by a magistrate after the doctor certified a fit state of mind may be the sole basis of conviction.',
      'Last seen together – long interval between the sighting and the death of the deceased – accused entitled to the benefit of doubt.',
      'Common intention must be proved by conduct before or during the assault and cannot be inferred from presence alone.',
    ],
  },
  {
    name: 'Bail',
    branch: 'criminal',
    proceeding: 'Criminal Petition',
    topics: ['Bail', 'Anticipatory bail', 'Delay in trial', 'Cancellation of bail'],
    acts: [acts.criminalProcedure, acts.penal],
    appellants: ['person'],
    respondents: ['state'],
    facts: [
      'The petitioner was arrested in $earlier on a charge of [criminal conspiracy|cheating|house-breaking by night] and has been in custody for $months months.',
      'The police report has been filed, but of forty-one witnesses named in it only two have been examined.',
      'The sessions judge refused bail because the petitioner had once before been absent on the day fixed for his appearance.',
      'The petitioner’s family lives in $town, where he owns a house and a small [flour mill|bicycle shop|printing press].',
    ],
    appellantSays: [
      'It was urged that bail is the rule and custody the exception, and that a trial which does not move cannot be a reason to keep a man in prison.',
      'The petitioner offered to surrender his passport and to report at the police station every week.',
    ],
    respondentSays: [
      'The State opposed bail on the ground that two witnesses live in the same lane as the petitioner and fear him.',
      'It was submitted that the gravity of the offence alone should decide the matter at this stage.',
    ],
    questions: [
      'Whether delay in trial is by itself a ground for bail under $section.',
      'Whether bail once granted may be cancelled without any fresh misconduct.',
    ],
    reasons: [
      'The object of bail is to secure the presence of the accused at the trial. It is neither to punish him before conviction nor to reward him for a good character.',
      'A court that considers bail does not weigh the evidence as at a trial; it asks whether there is a case, whether the accused will appear, and whether witnesses will be safe.',
      'To cancel bail is a graver step than to refuse it. There must be something new: a threat, a flight, or a breach of the conditions.',
      'Where the delay is of the prosecution’s making, each further month in custody speaks more loudly for the accused.',
    ],
    holdings: [
      'Bail – trial delayed without fault of the accused – long custody is a ground for release on conditions.',
      'Cancellation of bail requires fresh misconduct; the court may not merely take another view of the same facts.',
      'Anticipatory bail – apprehension of arrest must rest on facts and not on a vague fear.',
    ],
  },
  {
    name: 'Motor accident',
    branch: 'civil',
    proceeding: 'First Appeal',
    topics: [
      'Compensation',
      'Contributory negligence',
      'Liability of insurer',
      'Loss of dependency',
    ],
    acts: [acts.vehicles],
    appellants: ['company', 'person'],
    respondents: ['person'],
    facts: [
      'On the highway near $town a [lorry|bus|tanker] laden with [cement|timber|onions] struck a scooter from behind and its rider, a [schoolteacher|mason|clerk] aged thirty-four, died on the spot.',
      'The widow and two minor children claimed compensation of Rs. $amount before the accidents tribunal.',
      'The insurer admitted the policy but pleaded that the driver held a licence for light vehicles only.',
      'The tribunal took the monthly income of the deceased at Rs. $small, applied a multiplier of sixteen and held both drivers equally to blame.',
    ],
    appellantSays: [
      'It was argued that the rider had no lamp, that the road was narrow, and that at least half of the loss must be laid at his door as contributory negligence.',
      'The insurer submitted that it had agreed to cover a competent driver and no other.',
    ],
    respondentSays: [
      'The claimants pointed to the skid marks, forty feet long, which only a vehicle driven at great speed could have left.',
      'They submitted that a dependant cannot be asked to prove income by account books which a working man never keeps.',
    ],
    questions: [
      'Whether the insurer can avoid its liability by reason of the driver’s licence.',
      'Whether the compensation awarded is just within $section.',
    ],
    reasons: [
      'Compensation for a death is not a prize and not a penalty. It replaces, as nearly as money can, the support which the dependants have lost.',
      'A breach of the policy by the insured does not defeat the claim of a third party. The insurer pays and may then recover from the owner.',
      'Contributory negligence must be proved by him who alleges it. That a rider could have been more careful does not show that his want of care caused the collision.',
      'One third of the income is commonly deducted for what the deceased would have spent upon himself; in a large family the part is smaller.',
      'Future prospects are to be counted for a salaried worker and, in fairness, for one who lived by his hands as well.',
    ],
    holdings: [
      'Motor accident – defect in the driver’s licence – insurer must first pay the compensation and may recover it from the owner.',
      'Contributory negligence cannot be presumed from the mere absence of a lamp; it must be shown to have caused the collision.',
      'Loss of dependency – future prospects of a self-employed person are to be counted when fixing compensation.',
    ],
  },
  {
    name: 'Service',
    branch: 'civil',
    proceeding: 'Writ Petition',
    topics: [
      'Dismissal from service',
      'Departmental inquiry',
      'Natural justice',
      'Seniority',
      'Pension',
    ],
    acts: [acts.service],
    appellants: ['person'],
    respondents: ['state', 'company'],
    facts: [
      'The petitioner joined the [irrigation|forest|stamps|fisheries] department as a clerk in $earlier and was posted at $town.',
      'He was charged with having passed bills for work that had not been done, and was suspended pending a departmental inquiry.',
      'The inquiry officer examined five witnesses in one morning; the petitioner, who had asked for copies of the measurement books, did not receive them.',
      'The order of dismissal runs to four lines and does not mention the petitioner’s reply.',
    ],
    appellantSays: [
      'The petitioner complained that he had been condemned on papers which he was not allowed to see.',
      'He further submitted that others charged with him were let off with a warning, while he lost his service and his pension.',
    ],
    respondentSays: [
      'The department answered that the petitioner knew the contents of the books, having written them himself.',
      'It was submitted that the court does not sit in appeal over a departmental inquiry.',
    ],
    questions: [
      'Whether the refusal of documents vitiated the inquiry held under $section.',
      'Whether the punishment of dismissal is out of all proportion to the charge.',
    ],
    reasons: [
      'Natural justice is not a fixed form of words. Its core is that a man must know what is said against him and must have a fair chance to answer it.',
      'Not every document withheld makes an inquiry bad; the servant must show that its absence hurt his defence.',
      'An order that takes away a livelihood must give reasons, for without them neither the servant nor the court can know whether his reply was read.',
      'The court does not weigh the evidence of a departmental inquiry afresh, but it does ask whether there was any evidence at all.',
      'A pension is not a bounty. It is earned by long service and cannot be withheld without authority of law.',
    ],
    holdings: [
      'Departmental inquiry – documents relied on by the department not supplied – servant prejudiced in his defence – dismissal set aside.',
      'Order of dismissal without reasons offends natural justice even when the inquiry itself was fair.',
      'Pension is earned by service and cannot be withheld by an executive instruction.',
      'Seniority is reckoned from the date of regular appointment and not from an earlier temporary one.',
    ],
  },
  {
    name: 'Land acquisition',
    branch: 'civil',
    proceeding: 'Civil Appeal',
    topics: ['Compensation', 'Public purpose', 'Market value', 'Reference to court'],
    acts: [acts.acquisition, acts.civilProcedure],
    appellants: ['state', 'person'],
    respondents: ['person'],
    facts: [
      'By a notification of $earlier $months acres of [irrigated|dry|orchard] land at $town were taken for a [canal|bypass road|hospital|grain market].',
      'The collector offered Rs. $small an acre; the owners, dissatisfied, sought a reference to the court.',
      'The reference court relied on two sales of small plots along the main road and raised the compensation fourfold.',
      'No crops were valued, though the record shows ninety-two mango trees in bearing.',
    ],
    appellantSays: [
      'It was said that the price of a house plot by the roadside is no guide to the value of a field behind it.',
      'The validity of the acquisition was also questioned because the declaration did not name the public purpose.',
    ],
    respondentSays: [
      'The owners replied that the land had been ripe for building for years and that the town had already grown around it.',
      'They relied on a sale between strangers made three months before the notification.',
    ],
    questions: [
      'What the market value of the land was on the date of the notification under $section.',
      'Whether the declaration states a public purpose with sufficient clearness.',
    ],
    reasons: [
      'Market value is the price that a willing buyer would pay to a willing seller, neither of them pressed and both of them informed.',
      'Sales of small plots may guide the court in valuing a large tract, but a deduction must be made for roads, drains and the waiting of years.',
      'A public purpose need not serve the whole public. It is enough that a part of the public, and not a private man alone, has the benefit.',
      'The owner whose land is taken against his will should not also be made to bear the cost of delay; hence the interest.',
    ],
    holdings: [
      'Land acquisition – market value – sales of small plots may be relied on after a deduction for development.',
      'Declaration which names no public purpose is void and the acquisition falls with it.',
      'Fruit-bearing trees are to be valued separately from the land where the owner lived by their yield.',
    ],
  },
  {
    name: 'Dishonour of cheque',
    branch: 'criminal',
    proceeding: 'Criminal Revision',
    topics: ['Dishonour of cheque', 'Legally enforceable debt', 'Notice of demand', 'Presumption'],
    acts: [acts.instruments, acts.criminalProcedure],
    appellants: ['person'],
    respondents: ['person', 'company'],
    facts: [
      'The complainant says that he lent Rs. $amount to the accused for [a daughter’s wedding|the repair of a loom|the purchase of a tractor] and received a cheque dated in $earlier.',
      'The bank returned the cheque with the remark “funds insufficient”, and a notice of demand was sent to the address of the accused at $town.',
      'The accused said that he had signed the cheque in blank as security for a chit and that the complainant had filled in the amount.',
      'The magistrate convicted him and imposed a fine of twice the amount of the cheque.',
    ],
    appellantSays: [
      'It was submitted that the complainant, whose yearly income was less than a tenth of the sum, could not have lent it.',
      'The notice of demand, it was said, came back with the endorsement “door locked” and was never served.',
    ],
    respondentSays: [
      'The complainant rested on the presumption in favour of the holder, which a bare denial does not displace.',
      'He pointed out that the accused never replied to the notice and never asked his bank to stop payment.',
    ],
    questions: [
      'Whether the accused has rebutted the presumption raised by $section.',
      'Whether a notice returned because the door was locked is a notice served.',
    ],
    reasons: [
      'The presumption is one of law, but it is rebuttable. The accused need not prove his defence beyond doubt; he need only make it probable.',
      'He who signs a blank cheque and hands it over gives the holder authority to complete it, and cannot afterwards complain that it was completed.',
      'A notice correctly addressed and sent by registered post is taken to be served when the addressee could have received it and did not care to.',
      'The capacity of the complainant to lend becomes material as soon as the accused has questioned it by evidence.',
    ],
    holdings: [
      'Dishonour of cheque – presumption of a legally enforceable debt – accused may rebut it by showing that the complainant had no means to lend.',
      'Notice of demand sent to the correct address and returned as “door locked” is deemed to be served.',
      'Blank cheque signed by the accused – holder may fill in the amount – dishonour is punishable.',
    ],
  },
  {
    name: 'Arbitration',
    branch: 'civil',
    proceeding: 'Arbitration Appeal',
    topics: ['Award', 'Arbitration clause', 'Jurisdiction of arbitrator', 'Works contract'],
    acts: [acts.arbitration, acts.civilProcedure],
    appellants: ['company', 'state'],
    respondents: ['company'],
    facts: [
      'By an agreement of $earlier the respondent undertook to build [a bridge of five spans|a row of godowns|forty quarters for workmen] at $town within $months months.',
      'The work stopped when steel could not be had; each side blamed the other and the dispute went to a sole arbitrator.',
      'The arbitrator awarded Rs. $amount for idle labour and allowed interest from the date of the claim.',
      'The district judge set the award aside in part because it gave no reasons for the third claim.',
    ],
    appellantSays: [
      'Counsel contended that the contract forbids any payment for idle labour and that an arbitrator is a creature of the contract.',
      'It was said that the arbitrator had visited the site with one party in the absence of the other.',
    ],
    respondentSays: [
      'The contractor answered that the prohibition was meant for ordinary delay and not for a delay which the employer had itself caused.',
      'It was submitted that an award is not to be read like a statute.',
    ],
    questions: [
      'Whether the award deals with a matter beyond the arbitration clause.',
      'Whether want of reasons is a ground to set the award aside under $section.',
    ],
    reasons: [
      'Parties who choose their own judge must take his judgment, with its errors of fact and even its errors of law, unless he has gone beyond what was referred to him.',
      'An arbitration clause survives the contract that holds it. It is the last plank on which the parties agreed to stand.',
      'Reasons in an award may be short, but they must let the loser see why he lost.',
      'An arbitrator who hears one party behind the back of the other has ceased to be a judge, however upright his purpose.',
    ],
    holdings: [
      'Award – arbitrator’s reading of the contract is final if it is a possible one; the court does not substitute its own.',
      'Arbitration clause is separable and survives the end of the works contract.',
      'Arbitrator who inspects the site with one party alone misconducts the proceedings; award set aside.',
    ],
  },
  {
    name: 'Income tax',
    branch: 'civil',
    proceeding: 'Tax Appeal',
    topics: ['Reassessment', 'Business expenditure', 'Unexplained credits', 'Capital or revenue'],
    acts: [acts.tax],
    appellants: ['state', 'company'],
    respondents: ['company', 'person'],
    facts: [
      'The assessee carries on business in [cotton yarn|brass lamps|printed cloth] at $town and returned an income of Rs. $amount for the year $earlier.',
      'The assessing officer disallowed the sum paid to a foreign engineer as capital expenditure and added three cash credits to the income.',
      'Four years later the assessment was reopened on the strength of a note found in the premises of another dealer.',
      'The appellate bench deleted the additions, holding that the creditors had been produced and had owned the deposits.',
    ],
    appellantSays: [
      'For the revenue it was contended that a creditor who signs whatever is put before him proves nothing but his willingness to sign.',
      'It was said that the know-how bought from the engineer would serve the assessee for many years.',
    ],
    respondentSays: [
      'The assessee replied that it had disclosed every primary fact and that a change of opinion is no ground for reassessment.',
      'It relied on the practice of eleven earlier years, in which like payments had been allowed.',
    ],
    questions: [
      'Whether the reopening of the assessment under $section rests on a reason to believe or on a mere change of opinion.',
      'Whether the payment is capital or revenue in nature.',
    ],
    reasons: [
      'The duty of the assessee is to disclose the primary facts. What is to be inferred from them is the business of the officer, and his failure to infer is not the assessee’s failure to disclose.',
      'An outlay that keeps a business running is revenue; an outlay that gives it a new root is capital. Between the two there is a belt of cases where only the facts decide.',
      'As to a credit in his books the assessee must show who the creditor is, that he had the means, and that the money truly passed.',
      'The officer must have a reason to believe and not merely a reason to suspect.',
    ],
    holdings: [
      'Reassessment – mere change of opinion on the same facts – notice quashed.',
      'Unexplained credits – identity and means of the creditor proved – addition to income cannot stand.',
      'Capital or revenue – payment for a technical adviser’s short visit is business expenditure.',
    ],
  },
  {
    name: 'Consumer',
    branch: 'civil',
    proceeding: 'Consumer Appeal',
    topics: ['Deficiency in service', 'Defective goods', 'Insurance claim', 'Medical negligence'],
    acts: [acts.consumer],
    appellants: ['company'],
    respondents: ['person'],
    facts: [
      'The complainant bought a [refrigerator|sewing machine|water pump|two-wheeler] from the appellant’s dealer at $town for Rs. $small; it failed within $months weeks.',
      'The dealer replaced a part three times and then declined to attend to it, saying that the warranty had run out.',
      'The district forum ordered the price to be refunded and awarded Rs. $small for harassment.',
      'No expert examined the machine, and the appellant did not ask that one should.',
    ],
    appellantSays: [
      'It was urged that the complainant used the machine in his shop and was therefore no consumer at all.',
      'The appellant complained that a defect had been presumed without the opinion of any laboratory.',
    ],
    respondentSays: [
      'The complainant answered that a man who earns his bread with one machine is not a trader in machines.',
      'Three repairs within the warranty, he said, prove the defect better than a laboratory could.',
    ],
    questions: [
      'Whether the complainant is a consumer within $section.',
      'Whether the goods were defective when they were sold.',
    ],
    reasons: [
      'One who buys goods to earn his livelihood by his own work remains a consumer. What the law leaves out is the purchase for large-scale profit.',
      'A warranty is a promise and not an ornament. Repairs that do not repair are a deficiency in service.',
      'The forum is meant to be quick and plain. Where the facts speak for themselves it need not send for an expert.',
      'A doctor is not negligent because the patient did not recover; he is negligent when he did what no careful doctor would have done.',
    ],
    holdings: [
      'Defective goods – repeated repairs within the warranty – defect proved without expert opinion – refund ordered.',
      'Consumer – purchase for self-employment is not a purchase for a commercial purpose.',
      'Deficiency in service – insurer sat on the claim for a year – interest awarded from the date of the survey report.',
    ],
  },
  {
    name: 'Matrimonial',
    branch: 'civil',
    proceeding: 'Matrimonial Appeal',
    topics: ['Maintenance', 'Divorce', 'Cruelty', 'Custody of child', 'Desertion'],
    acts: [acts.family, acts.criminalProcedure],
    appellants: ['person'],
    respondents: ['person'],
    facts: [
      'The parties were married at $town in $earlier and lived together for $months months; one child was born of the marriage.',
      'The husband sued for divorce on the ground of desertion; the wife replied that she had been turned out of the house one evening in the rains.',
      'The family judge refused the divorce and ordered the husband to pay maintenance of Rs. $small a month.',
      'Attempts at a settlement in chambers failed, though the parties parted courteously.',
    ],
    appellantSays: [
      'It was argued that the wife is a trained nurse and can maintain herself.',
      'The appellant said that a marriage which has been dead for years should be given a decent burial.',
    ],
    respondentSays: [
      'The respondent answered that a capacity to earn is not the same as earnings.',
      'She submitted that nobody can make his own cruelty the ground of another’s desertion.',
    ],
    questions: [
      'Whether desertion for the statutory period has been proved.',
      'What maintenance is just under $section, regard being had to the means of both.',
    ],
    reasons: [
      'Desertion is not the leaving of a place but the leaving of a state of things. The one who goes is not always the one who deserts.',
      'Maintenance should let the wife live neither in luxury nor in want, but in the manner to which the marriage had accustomed her.',
      'In a question of custody the welfare of the child stands first, and the rights of the parents stand behind it.',
      'Cruelty may be of the mind. The court asks whether this spouse, with this history, could reasonably be expected to endure it.',
    ],
    holdings: [
      'Desertion – wife compelled to leave the matrimonial home – husband cannot obtain a divorce on his own wrong.',
      'Maintenance – wife’s capacity to earn is no answer unless she in fact earns enough.',
      'Custody of child – welfare of the child outweighs the legal right of either parent.',
    ],
  },
  {
    name: 'Succession',
    branch: 'civil',
    proceeding: 'Second Appeal',
    topics: ['Partition', 'Proof of will', 'Joint family property', 'Suspicious circumstances'],
    acts: [acts.succession, acts.civilProcedure, acts.evidence],
    appellants: ['person'],
    respondents: ['person'],
    facts: [
      'The suit is between two branches of one family for the partition of [a house and three fields|an oil mill|a coconut garden] at $town.',
      'The defendant set up a will, said to have been executed by the grandfather in $earlier, which gives him the whole.',
      'One attesting witness was dead and the other could not say whether the testator signed before him or had signed already.',
      'The trial court disbelieved the will; the first appellate court believed it and dismissed the suit.',
    ],
    appellantSays: [
      'It was contended that the propounder took a leading part in the making of the will, which also gives him everything, and that he has explained neither fact.',
      'The appellant relied on the family accounts to show that the fields were bought with joint money.',
    ],
    respondentSays: [
      'It was answered that old men often reward the son who stayed.',
      'The respondent submitted that the finding on the will is one of fact and binds the court in a second appeal.',
    ],
    questions: [
      'Whether the will has been proved as $section requires.',
      'Whether the suit property is joint family property.',
    ],
    reasons: [
      'He who propounds a will must satisfy the conscience of the court that it is the last will of a free and capable testator, and must clear away every suspicious circumstance.',
      'There is no presumption that property is joint because the family is joint; but where a nucleus is shown from which it could have been bought, the burden shifts.',
      'An unequal will is not for that reason an unnatural one. A testator may be unjust, so long as he is free.',
      'A partition once fairly made is not reopened because one share has since prospered.',
    ],
    holdings: [
      'Proof of will – propounder took a prominent part and benefits wholly – suspicious circumstances must be removed by him.',
      'Joint family property – existence of a sufficient nucleus shifts the burden to the member who claims the property as his own.',
      'Partition – unequal shares accepted by all adult members cannot be reopened after many years.',
    ],
  },
  {
    name: 'Ports',
    branch: 'civil',
    proceeding: 'Customs Appeal',
    topics: ['Demurrage', 'Port & dock dues', 'Uncleared goods', 'Practice_and_procedure'],
    acts: [acts.ports, acts.civilProcedure],
    appellants: ['company'],
    respondents: ['state', 'company'],
    facts: [
      'In $earlier a cargo of [jute|soda ash|teak logs|newsprint] was landed from the appellant’s vessel and lay in the transit shed for $months weeks.',
      'The port charged demurrage of Rs. $amount and, when it was not paid, advertised the goods for sale.',
      'The importer said that he could not clear the goods because the customs had detained them for a test that lasted two months.',
      'The sheds were crowded after a strike of lightermen, and some bales were stored in the open.',
    ],
    appellantSays: [
      'It was urged that dues are a charge for a service and that no service is rendered to goods which are held back by authority.',
      'The appellant complained that the sale notice was pasted on a wall inside the docks, where no buyer could read it.',
    ],
    respondentSays: [
      'The port answered that its sheds are meant for transit and that demurrage is the only means to keep them so.',
      'It was said that the port had no part in the detention and should not bear its cost.',
    ],
    questions: [
      'Whether demurrage runs while goods are detained by the customs.',
      'Whether the sale of the goods complied with $section.',
    ],
    reasons: [
      'Demurrage is charged for the space that goods occupy and not for the fault of him who leaves them there. It therefore runs even when the owner is blameless.',
      'A power to sell another man’s goods must be exercised strictly as the statute prescribes, and the notice must be one that can reach him.',
      'The board may remit its dues in a hard case, and a power to remit is a power to consider each request honestly.',
    ],
    holdings: [
      'Demurrage is payable for the period during which the goods were detained by the customs; the port may remit it.',
      'Sale of uncleared goods without a notice that could reach the owner is void; port must account for their value.',
      'Port & dock dues are a charge on the cargo and follow it into the hands of a buyer.',
    ],
  },
];
