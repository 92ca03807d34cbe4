/** Sentences that any judgement may hold, whatever it is about. */
export const openings = [
  'This appeal is directed against the judgment of the court below dated in $earlier, by which the claim of the appellant was refused.',
  'The short question that we have to decide has come before this court in several forms, and the bar has asked us to settle it.',
  'The facts lie within a narrow compass, though the record that holds them fills three volumes.',
  'We have heard counsel on both sides at length and have been taken through the whole of the evidence.',
  'The matter comes before us on a certificate, the judges below having differed.',
  'This is the second time that these parties have come to this court, and we hope that it will be the last.',
] as const;

/**
 * Stock paragraphs for the body of a judgment, each complete in itself. A few, such as the one
 * that begins “At the same time”, lean on something said before and read badly as the first
 * paragraph. The dollar names are literal text in these strings, and TypeScript does not fill
 * them. A value for $section has to be a singular phrase that fits mid-sentence: “section 12”
 * gives “in the first part of section 12”. $months stands before “years” here, so it has to be a
 * bare count above one. The bracketed months are alternatives parted by bars, of which the
 * sentence needs exactly one.
 */
export const general = [
  'It is necessary to begin with the words of the statute. They are the first guide of the court and, where they are plain, the last one as well.',
  'Learned counsel invited us to read $section together with the provision that follows it. We see no harm in doing so, but we find nothing in the second that takes away what the first has given.',
  'The argument is attractive, and it was put attractively; but it proves too much. If it were right, the proviso would have no work to do.',
  'We were referred to a number of decisions. Most of them turn upon their own facts, and it would serve no purpose to set them out one by one.',
  'A decision is an authority for what it decides and not for what may seem to follow from it. The observation on which counsel relied was made in passing.',
  'The court below wrote a careful judgment, and we differ from it with some hesitation on the first point and with none on the second.',
  'It was said that the point was not taken in the trial court. A pure question of law may be raised at any stage, provided that no further fact need be found.',
  'Findings of fact are not lightly disturbed in appeal. The judge who saw the witnesses had an advantage which no printed record can give to us.',
  'At the same time a finding that overlooks a material document is no finding at all, and it is the duty of an appellate court to say so.',
  'Much was made of the delay. Delay defeats the sleeping and not the patient; the letters on the record show that the appellant was patient.',
  'We do not think it proper to express any opinion on the wider question that was canvassed at the bar. It does not arise, and it had better be left until it does.',
  'The statement of objects was also read to us. It may be looked at to see what the mischief was, but not to cut down clear words by which the mischief was met.',
  'The burden of proof seldom matters once both sides have led all their evidence. Here, however, the evidence stops halfway, and the burden decides.',
  'Counsel fairly conceded that the earlier view can no longer be supported. The concession was rightly made and saves us the labour of examining it.',
  'There is another way of looking at the matter. Had the parties been asked on the day of their agreement what should happen in such an event, both would have given the same answer.',
  'The respondent cannot be allowed to approve of the order so far as it helps him and to reject the rest. He must take it whole or leave it.',
  'Hard cases have been said to make bad law. This is not a hard case; it only looked like one until the dates were put side by side.',
  'It follows that the two provisions can live together. One speaks of the right and the other of the road by which the right is to be reached.',
  'An authority that is given a discretion must use it, and must use it for the purpose for which it was given. It may neither surrender it nor lock it into a rule of thumb.',
  'The record shows that the notice was drawn in haste. Haste is no crime, but those who act in haste must bear the consequence of what they leave out.',
  'We have considered whether the matter should be sent back. After so many years that would be a cruelty to both sides, and the material before us is enough.',
  'The plea of hardship was pressed with feeling. Courts are not deaf to it, but they can relieve it only within the law and not against it.',
  'The documents were admitted without objection, and their contents can no longer be shut out because a better form of proof might have been insisted upon.',
  'An admission is the best evidence against the person who makes it, yet it is not conclusive, and he may show that it was made under a mistake.',
  'The rule invoked by the respondent rests on fairness. It cannot be turned into an instrument of unfairness by one who himself concealed the facts.',
  'We would add a word about the manner in which the record was prepared. Exhibits were bound out of order, and much time was lost that should have been given to the argument.',
  'This construction is fortified by the history of the provision, which stood in narrower words until the legislature widened it.',
  'Nor are we impressed by the submission that a contrary view would open the gates to a flood of suits. A right is not lost because many may have it.',
  'Two readings of the clause were offered. On the first it is a condition; on the second it is a mere direction. The consequences that the statute attaches to a breach leave us in no doubt that it is a condition.',
  'It would be strange if the legislature had given a remedy in the first part of $section only to take it back, without a word of warning, in the second.',
  'The correspondence between the parties fills the gap. In the letter of [March|June|November], written before anybody thought of a suit, the respondent put the matter exactly as the appellant puts it today.',
  'We were pressed with the inconvenience of this view. Inconvenience may help to choose between two meanings, but it cannot supply a third one which the words do not bear.',
  'Oral evidence given after $months years must be received with caution. Memory is honest for a while and obliging ever after.',
  'The objection as to jurisdiction was raised late and half-heartedly. It has no substance: the cause of action arose, at least in part, at $town.',
  'What the parties did after their agreement is often the best commentary upon it. For years both acted as though the liability lay where the appellant now says that it lies.',
  'There remains the question of limitation. Time began to run when the right was denied, and not when it was first whispered that it might be.',
  'The certified copy was produced from proper custody. Its age, its paper and its regular signature all speak for it, and nothing but suspicion speaks against it.',
  'The power that the court below used is a wide one, and it is wide because it is meant for cases that nobody foresaw. This was not such a case, for $section provides for it in terms.',
  'One submission may be disposed of shortly. That a provision is beneficial does not mean that it must benefit the party who happens to invoke it.',
  'Both sides relied on the same document. The appellant read its first page and the respondent its last; read as a whole it supports neither as far as he would wish.',
  'We have looked into the register ourselves. The entry of which so much was said is in another hand and in another ink, and the court below was right to leave it out of account.',
  'An officer who hears must decide, and an officer who decides must have heard. The order does not show that this simple rule was kept.',
  'The costs of this long dispute must by now exceed its value. We mention it because a settlement was twice within reach and was twice allowed to slip away.',
  'In a matter of this kind the conduct of the parties cannot be left out of view. The appellant came promptly, disclosed everything and asked for no more than the law allows.',
] as const;

/**
 * Lead-ins to a quotation. Each ends in a colon, so the quoted words have to follow directly; a
 * lead-in left on its own breaks off in the middle of a thought. $cited occurs once in each and
 * always after “in” or “on”, so its value has to read as a noun phrase within a sentence. What
 * comes after it differs: a space, a comma, a full stop or a colon. A value that brought its own
 * closing full stop would therefore double it in the third entry and put a stray one before the
 * comma or colon in the others.
 */
export const quoting = [
  'In $cited the same provision was considered, and it was said:',
  'The principle was stated with clarity in $cited, where the court observed:',
  'Reliance was placed on $cited. The passage that bears upon our question reads:',
  'We may usefully recall what was said in $cited:',
] as const;

/**
 * Passages to set after a lead-in that ends in a colon. They hold no dollar names and mention no
 * case, so each of the six fits each of the four lead-ins, which makes 24 pairs. The curly
 * quotation marks are part of the text, so whatever prints a passage must not add its own pair.
 * They also differ from the straight quotes that delimit the strings and need no escaping. A
 * straight apostrophe inside a passage would end the string early and has to be escaped or written
 * as the curly one.
 */
export const quoted = [
  '“The law does not ask for certainty, which is given to no human tribunal. It asks for that measure of satisfaction upon which a prudent man would act in his own gravest affairs.”',
  '“A right without a remedy is a lamp without oil. When the statute gives the one it must be taken to have given the other.”',
  '“It is not for the court to improve upon the bargain of the parties. It is for the court to find out what the bargain was.”',
  '“Procedure is the servant of justice. When the servant begins to give orders, the house is in disorder.”',
  '“Words take their colour from those that stand beside them; and a word that stands alone at the end of a list has not escaped from the list.”',
  '“He who seeks the aid of the court must put all his cards upon the table, including those that he would rather have kept in his hand.”',
] as const;

/**
 * Closing paragraphs, grouped by the outcome that they announce. The key has to agree with the
 * wording, since the text itself says whether the appeal succeeds, fails, succeeds in part or goes
 * back. Costs do not follow from the key: under “allowed” the first entry grants them and the
 * second makes no order. $months occurs only in the first “remanded” entry and is followed by the
 * word “months”, so its value is the count alone: “six” gives “within six months”, while “six
 * months” would repeat the unit. With “as const” the four keys form an exact type, so a misspelt
 * outcome fails to compile.
 */
export const reliefs = {
  allowed: [
    'For these reasons the appeal succeeds. The order of the court below is set aside and the claim of the appellant is allowed with costs.',
    'In the result we allow the appeal, set aside the judgment under challenge and restore the order of the first court. There will be no order as to costs.',
  ],
  dismissed: [
    'For these reasons we see no ground to interfere. The appeal fails and is dismissed with costs.',
    'The appeal is without merit and is accordingly dismissed. Any interim order stands vacated.',
  ],
  partly: [
    'The appeal therefore succeeds in part. The order below is modified to the extent stated above and is otherwise affirmed.',
    'We allow the appeal to this extent only, and leave each side to bear its own costs.',
  ],
  remanded: [
    'The judgment is set aside and the matter is sent back to the court below, which will decide it afresh within $months months after hearing both sides.',
    'We remand the matter for a finding on the second question. All contentions on that question are left open.',
  ],
} as const;
