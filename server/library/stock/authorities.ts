/** How a judgement quotes the statute and deals with earlier cases. */
export const provisions = [
  'Where any question arises to which this section applies, the authority before which it arises shall decide it after giving notice to every person likely to be affected.',
  'No order shall be made under this section unless the person against whom it is sought has had a reasonable opportunity of being heard.',
  'An application under this section shall be made within ninety days of the day on which the cause for it came to the knowledge of the applicant.',
  'Nothing in this section shall affect a right that accrued before the commencement of this Act.',
  'The authority may, for reasons to be recorded in writing, extend the time for doing any act required by this section, whether or not that time has already run out.',
  'In deciding the question regard shall be had to the conduct of the parties, to the length of time that has passed, and to any other circumstance that appears to be material.',
  'An order made under this section shall be final, save as is provided in the chapter on appeals.',
] as const;

/**
 * Like the provisions these are whole paragraphs without a placeholder, but they lean on words
 * that went before. “No such application” needs a text that has already spoken of an application,
 * as the third provision does with its ninety days. The last entry begins with “Explanation” and
 * not with “Provided that”: it fixes the meaning of “served”, a word that the first proviso uses,
 * and has most to explain where that proviso stands beside it.
 */
export const provisos = [
  'Provided that the authority may proceed in the absence of a person who, having been served, does not appear.',
  'Provided that no such application shall be refused merely for a defect of form.',
  'Explanation. – A person is served when the notice is left at the place where he ordinarily lives or carries on business.',
] as const;

/**
 * Each entry ends with a colon and leaves its sentence open, so a passage such as those in quoted
 * has to follow directly. $cited occurs once in each. It is not template syntax but six ordinary
 * characters, which stay in the text until something puts the name of a case in their place. A new
 * entry should keep both the mark and the colon.
 */
export const quoting = [
  'In $cited the same provision was considered, and it was said:',
  'The principle was stated with clarity in $cited, where the court observed:',
  'Reliance was placed on $cited. The passage that bears upon our question reads:',
  'We may usefully recall what was said in $cited:',
] as const;

/**
 * Each entry brings in one case, and $cited stands in it once. The order matters to the reader:
 * the first entry says “The first authority”, the second “Next comes”, and the last “Lastly”.
 * Taken in the order of the list they keep their sense even when some are left out between; a
 * shuffle could let the last authority come before the first.
 */
export const discussing = [
  'The first authority of which much was made is $cited. There the facts were admitted, and the court had only to draw the inference.',
  'Next comes $cited, a decision on a provision that resembles ours in its purpose but not in its words.',
  'In $cited the court was divided. Counsel relied on the opinion of the majority, and in his reply, without a blush, on the other one.',
  'We were also taken to $cited, where the question was raised, argued for two days, and then left open.',
  'The decision in $cited comes closest to the present case. The notice there was as short as the one before us, and its receiver as unwilling to understand it.',
  '$cited was cited for a proposition that its headnote supports and its text does not.',
  'The respondent’s best authority is $cited, and it must be met fairly.',
  'Lastly, we were shown $cited, which neither side had printed in its list.',
] as const;

/**
 * No $cited stands here. The sentences speak of “it”, “that decision” or “that case” and take
 * their subject from what goes before, which has to name the case, as the entries of discussing
 * do. Both lists hold eight entries, but no key ties one to the other. The seventh entry speaks of
 * two decisions and needs a second one in view.
 */
export const distinguishing = [
  'It was decided before the amendment, and the words upon which it turned are no longer there.',
  'We agree with every word of it, but it does not help the party that cites it, for the delay in that case was explained and here it is not.',
  'The principle is sound and has stood for many years. We follow it.',
  'An appeal from that decision was compromised, so that its authority has never been tested; we need not test it today.',
  'What was decisive there was the absence of any document. Here there are more documents than anybody has been able to read.',
  'The observation was not necessary for the decision, but it comes from a bench of great experience and we treat it with respect.',
  'If the two decisions cannot be reconciled, the later one must prevail; but with a little good will they can be.',
  'That case shows how far the rule may be stretched, and we should be sorry to stretch it further.',
] as const;

/**
 * The curly quotation marks belong to the strings, and the straight ones merely delimit them; code
 * that put marks around an entry again would print them twice. No entry names its source, so the
 * sentence that leads in must do it. For example, “We may usefully recall what was said in
 * $cited:” can take any of the ten after its colon, because each is complete in itself and begins
 * with a capital.
 */
export const quoted = [
  '“The law does not ask for certainty, which is given to no human tribunal. It asks for that measure of satisfaction upon which a prudent man would act in his own gravest affairs.”',
  '“A right without a remedy is a lamp without oil. When the statute gives the one it must be taken to have given the other.”',
  '“It is not for the court to improve upon the bargain of the parties. It is for the court to find out what the bargain was.”',
  '“Procedure is the servant of justice. When the servant begins to give orders, the house is in disorder.”',
  '“Words take their colour from those that stand beside them; and a word that stands alone at the end of a list has not escaped from the list.”',
  '“He who seeks the aid of the court must put all his cards upon the table, including those that he would rather have kept in his hand.”',
  '“A court that waits until every doubt has been removed will never sit; a court that sits before any has been removed had better not have risen.”',
  '“Silence may be consent between friends. Between parties who write to each other through counsel it is only silence.”',
  '“The purpose of a limitation is peace. It protects the honest man who has thrown away his receipts, and it must bear the reproach that it sometimes protects the other kind as well.”',
  '“An inference is not a guess in better clothes. It must rest upon facts that have been proved, it must follow from them, and it must be the only one that follows.”',
] as const;

/** A second judge gives his own reasons. */
export const concurring = [
  'I have had the advantage of reading the judgment of my learned brother. I agree with the order that he proposes, but I reach it by a somewhat shorter road.',
  'To my mind the case is decided by the conduct of the parties in the first year. What came later was written with one eye upon the court.',
  'I would not go so far as to say that the finding of the court below was perverse. It was a possible finding upon the evidence that was discussed; the trouble is the evidence that was not.',
  'I prefer to leave aside the wider reading of the statute. It may be right, but the present case can be decided without it, and a court should not travel farther than its errand.',
  'On the authorities I have nothing to add except this, that they were all decided between persons who stood on an equal footing, and that these parties never did.',
  'I have some doubt about the evidence of the last witness, which my learned brother accepts. The doubt does not affect the result, since the documents are enough.',
  'The argument from hardship was addressed to the wrong house. If the provision bears too heavily on people in the position of the appellant, the legislature can lighten it, and it may wish to consider whether it should.',
  'A word is due to the younger counsel on both sides, upon whom the burden of the dates and the documents fell, and who carried it without dropping any.',
] as const;
