/** What witnesses and papers tell, in sentences that fit any dispute. */

/** Each ends a sentence that begins "Witness 3 was". */
export const witnesses = [
  'a [clerk|messenger] of the municipal office at $town.',
  'the schoolmaster of the village.',
  'a [tea seller|cobbler] whose stall faces the place.',
  'the retired [surveyor|postmaster] of the district.',
  'a cousin of the first witness.',
  'the bank officer who kept the ledger.',
  'the doctor in charge of the dispensary.',
  'a [carter|boatman] from $town.',
  'the stamp vendor.',
  'the head constable who wrote the station diary.',
  'a partner in the firm of accountants.',
  'the village headman.',
  'a neighbour on the northern side.',
  'the scribe who drew up the paper.',
] as const;

/**
 * “He”, “His” and “According to him” refer back to the sentence that says who the witness was, so
 * a statement cannot come first. Square brackets with bars hold alternatives: “[three|five|nine]
 * weeks” stands for three, five or nine weeks. The noun outside is fixed in the plural, and an
 * option of one would not agree with it. The brackets are ordinary characters of the string and
 * must be resolved before the text is printed.
 */
export const statements = [
  'He spoke of a meeting held on the evening before, at which both sides were present and at which, he said, nobody raised his voice.',
  'His evidence was that he had seen the document signed and had himself been asked to put his name below the others.',
  'He had known both parties since childhood, and he told the court that the quarrel began over a wall and not over money.',
  'He produced a pocket book in which the payments were entered, each with its date and each in the same blue pencil.',
  'He said that he was called from his bed before dawn, and that by the time he reached the place a crowd had gathered.',
  'He deposed that the letter had been read aloud to him twice, and that the second reading had left out a sentence which he remembered from the first.',
  'He gave the distance as forty paces and, when taken to the place by the commissioner, pointed to a spot more than a hundred paces away.',
  'According to him the parcel lay unopened in the office for [three|five|nine] weeks, because nobody would sign for it.',
  'He remembered the day by the weekly market, and the market by the price of onions, which had doubled.',
  'He said that he had carried three messages between the parties, and that each reply was shorter than the one before it.',
  'His account of the conversation was given word for word, which is more than most of us could do for a conversation of last week.',
  'He admitted that the register was written up at the end of each month, but maintained that it was written up from slips made on the day.',
  'He described the state of the premises room by room, and his description agrees with the plan on the record except for one window.',
  'He stated that he had been offered a sum of money to stay away, though he could not say by whom.',
] as const;

/**
 * These presuppose a statement: “this” in the first entry means what the witness has just told.
 * That entry is also the only one here with alternatives in brackets. The third names the
 * appellant, and so fits a matter in which there is one.
 */
export const crossExamination = [
  'In cross-examination he agreed that he had first told this to anybody [two|three|six] years later.',
  'Pressed about the hour, he said that he owned no watch and had gone by the evening train.',
  'He was asked whether he owed the appellant money, and answered that everybody did.',
  'Cross-examination did not shake him, and in the end counsel left the subject.',
  'He could not explain why his name is missing from the list that was made on the same day.',
  'He conceded that the light was poor, but added that he knew the man by his walk.',
  'When his earlier statement was put to him he accepted the first half of it and disowned the second.',
  'It was suggested that he had been tutored; he replied that at his age nobody had the patience.',
  'He denied that he had any share in the business, and then described its profits with surprising exactness.',
  'Asked by the court whether he was sure, he asked for time and came back the next morning less sure.',
] as const;

/**
 * The opinions run from full belief to leaving the witness out altogether, and only the wording
 * tells them apart; neither the position nor a flag says whether he was believed. The voice is
 * that of a higher court, for which “the judge who heard him” and “the trial court” are somebody
 * else.
 */
export const assessments = [
  'The judge who heard him thought him truthful, and nothing in the printed record leads us to another view.',
  'We place little weight upon this evidence, which was fitted to the documents after they had been produced.',
  'Where he is supported by the papers we accept him; where he stands alone we prefer to do without him.',
  'His evidence cuts both ways, and each side has quoted the half that suits it.',
  'He is an independent witness, and he gains nothing by the result.',
  'The trial court dismissed this witness in one line. He deserved at least a paragraph, for on the question of notice he is the only one who was there.',
  'A relation is not an untruthful witness because he is a relation. He is to be heard with care, and he was.',
  'The exaggerations are plain, but when they are taken away a core remains which was never challenged.',
  'We leave him out of account altogether.',
  'His evidence proves that the paper existed. It does not prove what the paper said.',
] as const;

/**
 * Titles and not sentences: each begins with a capital and has no full stop at its end. They carry
 * no number or placeholder, so the mark by which a remark refers to an exhibit has to be given to
 * them from outside.
 */
export const papers = [
  'Agreement between the parties, on stamped paper',
  'Notice of demand, with postal receipt',
  'Reply to the notice, unsigned',
  'Extract from the register of the sub-registrar',
  'Plan of the place, drawn to scale',
  'Ledger of the appellant, in two volumes',
  'Report of the local commissioner',
  'Letter produced by the respondent',
  'Certified copy of the earlier order',
  'Receipts, fourteen in number',
  'Statement recorded at the spot',
  'Photographs, with the negatives',
  'Minutes of the meeting of creditors',
  'Certificate of the medical officer',
] as const;

/**
 * $exhibit stands once in each entry. The sixth has a second placeholder, $amount, and would show
 * it raw if $exhibit alone were replaced. “Rs.” is already in the text before it, so the value
 * should be the bare figure: 4,500 gives “a balance of Rs. 4,500.”
 */
export const paperRemarks = [
  'Exhibit $exhibit was attacked as an afterthought. It bears the stamp of the post office, and the stamp bears a date; a forger would have needed the help of the postal department.',
  'The thumb mark on exhibit $exhibit was compared by an expert, who found eight points of likeness and would have liked twelve. We do not build upon it.',
  'Exhibit $exhibit is a copy of a copy. It was received without objection, but to receive a document is one thing and to believe it is another.',
  'Much turns upon the interlineation in exhibit $exhibit. It is in the hand of the scribe, it is initialled by both sides, and it cannot now be called a later addition.',
  'In exhibit $exhibit the respondent describes himself as “holding for the others until the account is taken”. No clearer admission could be wished for.',
  'The account in exhibit $exhibit closes with a balance of Rs. $amount. Neither side could show us how that figure was reached, and both rely upon it.',
  'Exhibit $exhibit came from the custody of a person who had every reason to lose it. That he kept it speaks in its favour.',
  'The dates in exhibit $exhibit do not follow one another, which is what one expects of a book that was truly kept from day to day by a busy man.',
] as const;

/**
 * Twelve steps in order of time. The position in the array is the only record of that order, since
 * no step has a date or a number. Leaving steps out keeps a true sequence, but moving them does
 * not: the refusal at index 2 answers the demand at index 1.
 */
export const civilCourse = [
  'The parties sign their agreement',
  'First demand in writing',
  'The demand is refused',
  'Notice through counsel',
  'Proceedings are instituted',
  'Interim order',
  'Points in dispute are settled',
  'Evidence of the first witness',
  'Inspection by the local commissioner',
  'Decision of the first court',
  'Appeal to the court below',
  'Judgment under challenge',
] as const;

/**
 * This has the length of the civil course and the same last step, at index 11, but the steps
 * between do not correspond: “Evidence of the first witness” stands at index 7 there and at 8
 * here. An index found in one list must not be used in the other.
 */
export const criminalCourse = [
  'The occurrence',
  'First report at the police station',
  'Inspection of the place',
  'The accused is arrested',
  'Articles are recovered',
  'Report of the chemical examiner',
  'The charge-sheet is laid',
  'Charges are framed',
  'Evidence of the first witness',
  'Statement of the accused',
  'Decision of the trial court',
  'Judgment under challenge',
] as const;
