/** Terms of the law with a short explanation of each. */
export const dictionary: Readonly<Record<string, string>> = {
  Admission:
    'A statement by a party that tells against his own case. It may be used against him without further proof, though he may show that it was made by mistake.',
  Amendment:
    'A change made to a statute by the legislature, or to a pleading by leave of the court. The text is read as if it had always stood so only where the amendment says so.',
  Appeal:
    'A request to a higher court to set right a decision of a lower one. It is a right only where a statute gives it.',
  Appellant: 'The party who brings an appeal, whichever side he was on in the court below.',
  Arbitration:
    'The decision of a dispute by persons whom the parties have chosen, in place of a court. Their decision is called an award.',
  Arrears:
    'Money that was payable on a day now past and has not been paid, such as rent, wages or maintenance.',
  Assessee: 'A person whose income is examined in order to fix the tax that he has to pay.',
  Award:
    'The decision of an arbitrator or of a compensation tribunal. It binds as a decree does once the time for objecting to it has run out.',
  Bail: 'The release of an accused person before or during trial, on his promise, with or without security, to appear when called.',
  Bench:
    'The judge or judges who hear a matter together. A larger bench may depart from what a smaller one has held.',
  'Burden of proof':
    'The duty to prove a fact, and the risk of losing if it remains unproved. It lies at first on the party who would fail if no evidence were given at all.',
  'Cause of action':
    'The facts that a claimant must prove, if they are denied, in order to succeed. They also settle where and until when he may sue.',
  'Circumstantial evidence':
    'Evidence of facts from which another fact may be inferred. For a conviction the circumstances must form a chain that leaves no reasonable room for innocence.',
  'Common intention':
    'A plan shared by several persons, formed before or at the moment of the act. Each answers for what any of them does to carry it out.',
  Compensation:
    'Money paid to make good a loss. It looks to what the sufferer has lost and not to what the wrongdoer has gained.',
  Compromise:
    'A settlement in which each side gives up part of what it asked for. Recorded by the court, it has the force of a decree.',
  Conspiracy:
    'An agreement of two or more persons to commit an offence. The agreement is punishable in itself, though nothing more be done.',
  'Contributory negligence':
    'Want of care by the injured person that had a part in his injury. His compensation is reduced by the share for which he answers.',
  Corroboration:
    'Further evidence from another source that makes a statement more likely to be true.',
  Costs:
    'What one party is ordered to pay towards the expense that the other was put to by the case. They usually follow the result.',
  Counsel: 'The advocate who argues a case in court, or the advocates of one side together.',
  'Cross-examination':
    'The questioning of a witness by the side that did not call him. Its purpose is to test what he has said and to bring out what he has left unsaid.',
  Custody:
    'Of a person, his being held by authority; of a child, the right and duty to look after it from day to day.',
  'Deficiency in service':
    'Any shortcoming in a service against what was promised or what the law requires. It is judged by the promise and not by the disappointment.',
  Demurrage:
    'A charge for keeping a ship, a wagon or a place in a shed longer than the time allowed.',
  Dependant:
    'A person who lived wholly or partly on the earnings of another, and who may claim for the loss of them.',
  Desertion:
    'The leaving of a husband or wife without cause and without consent, with the intention not to return.',
  Discretion:
    'A power to choose among lawful courses. It must be used with reasons, and for the purpose for which it was given.',
  Dishonour: 'The refusal by a bank or other person to pay a cheque or bill when it is presented.',
  'Dying declaration':
    'What a person has said about the cause of his own death. It is admitted although he cannot be questioned upon it, and may suffice if it is clear and free from prompting.',
  Endorsement:
    'A writing on the back of a document, by which it is passed on or an event is recorded.',
  Eviction: 'The recovery of premises from a tenant by an order of a court or rent authority.',
  Exhibit:
    'A document or thing that has been admitted in evidence and given a mark by which the record refers to it.',
  Finding:
    'What a court decides upon a question of fact. In a second appeal it stands unless it has no evidence behind it.',
  Headnote:
    'The summary that a law report places before a judgment. It is the work of the editor and no part of what the court has said.',
  'Hostile witness':
    'A witness who shows that he does not wish to tell the truth for the side that called him. That side may then be allowed to cross-examine him.',
  'Inherent powers':
    'Powers that a court has because it is a court, so that it may do justice and prevent abuse where no rule provides. They cannot be used against an express rule.',
  'Interim order':
    'An order that holds matters as they are until the case is decided. It settles nothing for good.',
  'Joint family property':
    'Property that belongs to the members of a family together. Until it is divided no member can point to any part as his own.',
  Jurisdiction:
    'The power of a court to decide a matter, bounded by place, by value and by subject. Consent of the parties cannot create it.',
  Lease:
    'The transfer of a right to enjoy premises for a time, in return for rent. It differs from a licence, which merely permits what would otherwise be a trespass.',
  Liability: 'The state of being answerable in law, whether for money or for an act.',
  Limitation:
    'The time within which a claim must be brought. The right may live on after it, but the court will no longer enforce it.',
  Magistrate:
    'A judicial officer of the criminal courts who tries lesser offences and sends graver ones to the court of sessions.',
  Maintenance:
    'Money paid regularly for the support of a wife or husband, a child or a parent who cannot live on his or her own means.',
  'Market value':
    'The price that a willing buyer would pay to a willing seller, neither being pressed.',
  Negligence:
    'Failure to take the care that the law requires, by which another person is injured. There must be a duty, a breach of it, and harm that follows from the breach.',
  Notice:
    'Information given in the form that the law or a contract requires; also the knowledge that a person has, or would have had if he had looked.',
  Partition:
    'The division of joint property, after which each sharer holds his own part separately.',
  Penalty:
    'A sum or a hardship laid down for a breach. Where a contract names one, the court allows no more than reasonable compensation.',
  Petition: 'A written request to a court or authority for an order that it has power to make.',
  Presumption:
    'A conclusion that the law draws from a proved fact until the contrary is shown. A few, called conclusive, may not be answered at all.',
  Proviso:
    'A clause beginning “provided that”, which takes out of a rule something that would otherwise fall under it. It seldom adds a rule of its own.',
  Receiver:
    'A person appointed by the court to keep and manage property while the right to it is in dispute.',
  Remand:
    'The sending back of a case to the court below, or of an accused person to custody until the next hearing.',
  Respondent: 'The party against whom an appeal or petition is brought.',
  Restitution:
    'The giving back of what was received under an order that has since been set aside, so that the parties stand where they stood.',
  Revision:
    'The power of a higher court to call for a record and correct an error of jurisdiction. It is narrower than an appeal.',
  'Stamp duty':
    'A tax on certain documents. An unstamped document is not void, but it cannot be used in evidence until the duty and the penalty are paid.',
  'Sub-letting':
    'The letting of premises, or part of them, by one who is himself a tenant. Without the consent of the landlord it is a ground for eviction.',
  Suspension:
    'The keeping of a servant from his work while an inquiry is pending. It is not a punishment, and he remains in service.',
  Testator: 'A person who has made a will.',
  Tribunal:
    'A body, other than an ordinary court, set up to decide disputes of one kind. It has the powers that its statute gives and no others.',
  Waiver:
    'The giving up of a right by one who knows that he has it. It may be shown by conduct, but silence alone seldom suffices.',
  Warranty:
    'A promise that stands beside the main purpose of a contract. Its breach gives a claim to compensation but not the right to reject the goods.',
};
