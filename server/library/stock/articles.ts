/**
 * Gives the form of an essay and holds the essays themselves as fixed data, written out in full in
 * the order of the array. There is no logic here: an entry is complete in itself, and whatever
 * shows it has to interpret the heading mark in its paragraphs.
 */
export interface Article {
  /**
   * An essay has no id of its own, so apart from its place in the array the title is what tells it
   * from the others. The titles are all different at present, and a new one should be too. They
   * contain question marks, colons and commas, so a title needs encoding before it can go into a
   * URL.
   */
  readonly title: string;
  /**
   * A free string and not a fixed set of values, so the compiler won't notice a misspelt category;
   * it would simply become a new one. Essays of one category don't always stand together:
   * "Property" comes before "Writing" and again after "Criminal practice". Code that groups them
   * has to collect by value and can't just compare neighbours.
   */
  readonly category: string;
  /**
   * A single name as it is to be shown, with no reference to an account or to any other record.
   */
  readonly author: string;
  /**
   * In reading order, with a heading as an entry of its own and not as part of the text below it.
   * "Counting days" has eight entries, of which three are headings and five are text. The mark is
   * the sign together with the space, so two characters have to come off before a heading is
   * shown. Each essay opens with text and not with a heading. Quotation marks and apostrophes are
   * typographic characters, not HTML entities, so the output needs an encoding such as UTF-8 that
   * can carry them.
   */
  readonly paragraphs: readonly string[];
}

/** Short essays on the reading and practice of law. A paragraph that begins with "# " is a heading. */
export const articles: readonly Article[] = [
  {
    title: 'How to read a headnote, and when to stop',
    category: 'Reading the law',
    author: 'Meera Thakorel',
    paragraphs: [
      'A headnote is a map drawn by someone who has walked the road. It saves hours, and it is nobody’s authority. The editor who wrote it had to choose what mattered, and chose without knowing your case.',
      'Use it first to discard. If the question decided is not yours, put the report away. If it is, leave the headnote at once and look for the paragraph from which the sentence was taken.',
      '# Three things that a headnote hides',
      'The first is the concession. A court may seem to hold what counsel had simply agreed to. The second is the fact on which everything turned, often a date or a signature, which a summary smooths away. The third is the word “ordinarily”, which judges use with care and summaries drop for want of space.',
      'When you cite, cite the paragraph of the judgment. The day the other side asks you to read on is the day on which you will be glad to have done so already.',
    ],
  },
  {
    title: 'What exactly does a precedent bind?',
    category: 'Reading the law',
    author: 'Joseph Varghesan',
    paragraphs: [
      'A decision binds for the reason without which it would have gone the other way. Everything else that the court said, however well, persuades but does not bind.',
      'A simple test helps. Write the proposition down, turn it into its opposite, and ask whether the result would still follow. If it would, the proposition was not needed, and the court was thinking aloud.',
      '# When two decisions disagree',
      'Look first at the size of the benches, for the larger one prevails. Between equal benches the earlier decision should have been followed or the question referred; a later bench that did neither may have been unaware of it. Before you say so, make sure that the two really answer the same question. Most conflicts disappear once the facts are laid side by side.',
      'Finally, look forward. A case that has been explained four times now means what the explanations say.',
    ],
  },
  {
    title: 'The proviso: an exception that wants to be a rule',
    category: 'Reading the law',
    author: 'Dinesh Palshikan',
    paragraphs: [
      'A proviso takes something out of the clause before it. Read alone, it nearly always seems to say more than it does, so begin with the clause and ask what would have followed without the exception.',
      'If the proviso removes a case that the clause never covered, one of three things has happened. The draftsman was being careful; or the clause is wider than you thought; or, now and then, the proviso is a rule of its own that was put in the wrong place. Courts accept the third only when the first two fail.',
      'In drafting, the lesson is short. A separate rule deserves a separate sentence. Nobody ever complained that a section was too easy to find.',
    ],
  },
  {
    title: 'Counting days',
    category: 'Procedure',
    author: 'Usha Naidoran',
    paragraphs: [
      'More good cases are lost to the calendar than to the other side. The arithmetic is simple, and it goes wrong in the same few places.',
      '# Which day comes first',
      'The day on which the thing happened is usually left out, and the count begins with the next. If an order is made on 3 April and thirty days are allowed, the last day is 3 May; had it been made on 3 May, the last day would be 2 June.',
      '# What may be left out',
      'Time spent in obtaining a certified copy is commonly excluded, but only the time that the office needed and not the time during which the copy lay waiting to be collected. Note both dates on the file while you still can.',
      '# When the office is closed',
      'If the last day is a holiday, the next working day will do. This helps with a period fixed for filing; it does not lengthen a period within which an authority may look back.',
      'Write the last day on the cover of the file, and a day one week earlier beside it. Work to the second.',
    ],
  },
  {
    title: 'A witness who says too much',
    category: 'Evidence',
    author: 'Savita Deshmane',
    paragraphs: [
      'The witness who remembers nothing does little harm. The one who remembers everything can sink a case that was safe without him.',
      'Memory keeps a few fixed points and fills the space between them. An honest witness, pressed for detail, will fill it for you, and cross-examination will then dig up the filling and hold it out as the foundation.',
      'Before the hearing, therefore, find out what the witness saw, and what he was told afterwards. Ask how he knows. Let him practise the three words that do more for a witness than any preparation: “I don’t remember.”',
      'In court, ask for the event and not for the story. When he has given what the case needs, sit down. The urge to let a good witness go on is the most expensive pleasure in the profession.',
    ],
  },
  {
    title: 'Circumstantial evidence as a chain, and as a rope',
    category: 'Evidence',
    author: 'Rustom Wadhaval',
    paragraphs: [
      'Lawyers like to speak of a chain of circumstances. The picture suits a case in which each fact leads to the next: if one link fails, nothing hangs from it any more.',
      'Other cases are better seen as a rope. No strand would bear the weight alone, and the loss of one does not let it fall. A borrowed vehicle, an unexplained sum, a call at an odd hour: each has an innocent explanation, and it is the number of explanations needed that convinces.',
      'The difference matters when you argue. Against a chain, look for the weakest link and spend your hour there. Against a rope, show that several strands come from one source; ten statements that go back to a single rumour are one statement.',
    ],
  },
  {
    title: 'Documents that prove themselves',
    category: 'Evidence',
    author: 'Farida Kolhatra',
    paragraphs: [
      'A document in court must answer two questions. Is it what it claims to be? And is what it says true? The second is never settled by the first.',
      'Some papers answer the first question by themselves. Certified copies of public records do; so, within limits, do very old documents that come from the place where one would expect to find them. For all others somebody has to speak: the writer, a person who saw the signature, or one who knows the hand.',
      'Objections are due when the paper is tendered. One who lets a copy go in without a word cannot say in appeal that the original should have been called for. One who objects to the contents is in no such danger, for no silence makes a false statement true.',
    ],
  },
  {
    title: 'Notice to quit: five ways to get it wrong',
    category: 'Property',
    author: 'Harish Gopalvar',
    paragraphs: [
      'A notice that ends a tenancy is among the shortest documents that an office produces, and among those most often fought over.',
      'The first mistake is the date. The notice should end the tenancy together with a month of it, and a month begins on the day on which it was agreed to begin. The second is the sender: where there are several landlords, say for whom you write. The third is the receiver, since heirs of a tenant hold together and one of them can usually be written to for all, but only if the notice says so.',
      'The fourth is the description of the premises. “The shop” will do until it turns out that there are two. The fifth is to say too much. A landlord who gives one reason and later relies on another will be asked which was true.',
      'Send it by a way that leaves a trace, and keep the trace.',
    ],
  },
  {
    title: 'What a boundary dispute is really about',
    category: 'Property',
    author: 'Kamala Inamdari',
    paragraphs: [
      'Measured in money, a strip of land one foot wide is worth less than the first hearing about it. Those who sue over it know this. They are suing about a wall, a tree, or something said at a wedding.',
      'That does not make the legal questions easier. Begin with the deeds and see whether they give measurements or neighbours. Where both are given and disagree, fixed marks on the ground prevail over figures, and figures over the area stated at the end. Then look at who has used the strip, openly, and for how long.',
      'Have one survey made by a person whom both sides accept, before anybody has sworn to anything. It costs a fraction of two rival surveys, and once the line is on paper a good half of these disputes can be settled by moving a gate.',
    ],
  },
  {
    title: 'Why landlords win on need and lose on arrears',
    category: 'Property',
    author: 'Eshan Chitnavir',
    paragraphs: [
      'Arrears look like the simplest ground for eviction. The rent was due and was not paid. Yet the tenant is commonly allowed to pay late, with interest, and stay; and the landlord who refused a money order will find that he has created the arrears himself.',
      'Need looks harder, because it concerns the future and a state of mind. But it has a great advantage: the landlord is the best witness of it, and the court does not ask whether he could manage otherwise. It asks whether he honestly wants the premises for the use he names, and whether a sensible person might.',
      'What defeats need is not another house but another story. A son who is to open a shop should be able to say what he will sell in it.',
    ],
  },
  {
    title: 'Drafting an agreement that nobody has to read twice',
    category: 'Writing',
    author: 'Lalita Oberhati',
    paragraphs: [
      'An agreement is read with goodwill once, on the day it is signed. After that it is read only by people who want something out of it.',
      '# Say who does what by when',
      'Every promise needs a person, an act and a time. “Delivery shall be effected” has none of the three. “The seller shall deliver the looms at the mill by 1 March” has them all and is shorter.',
      '# One word, one thing',
      'In letters we vary our words to please the reader. In a contract each new word is an invitation to find a new meaning. If it is “the goods” in clause 2, let it be “the goods” in clause 20.',
      '# Plan for the quarrel',
      'Settle where notices go, which courts or arbitrators will decide, and what happens to money already paid. The parties will never again be in so good a mood to agree on it.',
    ],
  },
  {
    title: 'The one-page brief',
    category: 'Writing',
    author: 'Thomas Fernandel',
    paragraphs: [
      'Before you write twenty pages, write one. Put on it the order you want, the single fact that should make a judge wish to give it, and the rule that allows it. If they do not fit, the case is not yet understood.',
      'The page is not a summary, since there is nothing yet to sum up. It is a test. A weak point that can hide in the fourteenth paragraph of a long brief has nowhere to go on a single sheet.',
      'Afterwards the long brief almost writes itself: each sentence of the page becomes a heading, and whatever finds no place under a heading can be left out. Keep the sheet and take it to court. When the judge asks what the case is about, you will be the one person in the room who can say it in a minute.',
    ],
  },
  {
    title: 'Plain words in grave matters',
    category: 'Writing',
    author: 'Nalini Bhattarin',
    paragraphs: [
      'It is sometimes said that the law needs its old phrases because their meaning has been settled. For a few that is true. Most have never been decided upon by anybody, and survive because the last document had them.',
      'Try striking out “hereinafter”, “the said” and “aforesaid” and see what is lost. Where “the said premises” becomes “the premises”, nothing is. Where the meaning does become doubtful, it was doubtful before, and you have just found out in time.',
      'Clients can tell the difference. A will that its maker is able to read aloud and explain to his daughters is harder to attack than one he signed on trust.',
    ],
  },
  {
    title: 'Bail hearings: the four questions',
    category: 'Criminal practice',
    author: 'Balwant Rathodia',
    paragraphs: [
      'A bail hearing is short, and the time goes quickly if it is spent on whether the accused did it. That is for the trial. Four other questions decide the day.',
      'Will he come back? Show roots: a home, work, a family, an earlier case at which he never missed a date. Will he touch the evidence? Say what has already been seized and who has already been heard. Will he do it again? Here the nature of the charge matters most. And how long will the trial take? Nothing persuades like a list of witnesses with nobody examined.',
      'Offer conditions before they are imposed. A surety who is present, a passport already in an envelope, a promise to sign at the station each Monday: these turn a request into a plan.',
    ],
  },
  {
    title: 'Reading a station diary',
    category: 'Criminal practice',
    author: 'Govind Karandil',
    paragraphs: [
      'The diary of a police station is written for nobody, which is its great merit. Entries follow each other by the hour, and it is hard to slip in a new one without disturbing its neighbours.',
      'Read a full day, not the one line on which you rely. See who left, in which vehicle, and when he returned. An officer who recorded a statement in the village at noon should not be found at noon receiving stores.',
      'Note also what is missing. News of a grave offence makes work: men are sent, messages go out, somebody asks for a photographer. If the diary is quiet for three hours after the report is said to have been made, ask where the report was during those hours.',
    ],
  },
  {
    title: 'Sentencing is not arithmetic',
    category: 'Criminal practice',
    author: 'Yamini Lokhandil',
    paragraphs: [
      'After conviction there is a pause in which the most useful advocacy of the whole case can be done, and in which it is often left undone. The court has heard for weeks about one hour of a person’s life. It now has to judge the rest.',
      'Bring facts and not adjectives. A letter from an employer who is ready to take him back says more than “the accused is a respectable man”. If harm has been made good, show the receipt. If there is an illness, show the record of treatment.',
      'Parity is the strongest argument and needs the most care. Two who acted together should not be treated very differently without a reason; but come with the earlier order in your hand, or the reason may be found in it.',
    ],
  },
  {
    title: 'Valuing land that nobody is selling',
    category: 'Property',
    author: 'Om Hazarin',
    paragraphs: [
      'Compensation for acquired land rests on a sale that never took place, between a buyer and a seller who do not exist. The whole art lies in finding the real sales that come nearest to it.',
      'Take sales from before the first notice, since prices move once the project is known. Prefer those close by, of like soil and like access. Then adjust: down for a small plot, because small plots fetch more by the foot; up for a road that yours has and the other had not; and for the months that lie between the dates.',
      'One honest sale, well explained, is worth more than twenty in a table. A court that is given an average will wonder which of them you did not like.',
    ],
  },
  {
    title: 'The multiplier, and what it cannot measure',
    category: 'Compensation',
    author: 'Padma Elavarthi',
    paragraphs: [
      'When a person who supported others is killed, the law replaces the support. It takes what he earned, takes away what he spent upon himself, and multiplies the rest by a number that falls with age.',
      'The number is smaller than the years he would have worked. It has to be, because the family receives at once what would have come month by month, and because no working life is certain.',
      'The method is rough on purpose. Without it like cases would end in unlike sums. Yet everything depends upon the first figure, and this is where the work lies: a tailor with no books has customers, a field hand has neighbours who were paid the same, and one who kept house did work that would cost money to replace.',
    ],
  },
  {
    title: 'When a cheque comes back',
    category: 'Commerce',
    author: 'Arif Jhaveral',
    paragraphs: [
      'A returned cheque starts a clock. The holder must demand payment in writing within a fixed time; the drawer then has some days to pay; only when these have passed is there an offence, and only for a further fixed time can it be brought to court.',
      'Each step has its own proof. Keep the slip from the bank, the letter, and the record of its posting. A notice sent to the right address is taken to have arrived, whatever the drawer did with the envelope.',
      'For the defence, the signature is not the end. The law presumes a debt, but the drawer may show that it was unlikely. He need not give evidence himself; the holder’s own accounts, if they do not mention so large a loan, may do it for him.',
    ],
  },
  {
    title: 'Choosing an arbitrator without regret',
    category: 'Commerce',
    author: 'Vasudha Mahapatri',
    paragraphs: [
      'Parties spend weeks on the price and a minute on the clause that says who will decide if they fall out over it. The usual result is a formula copied from elsewhere, naming an institution that has moved or an officer whose post no longer exists.',
      'Decide first whether you want one person or three. One is quicker and costs a third. Three are harder to surprise. Then say what kind of person: an engineer will understand a bridge, a lawyer a guarantee.',
      'Do not name somebody who depends on one of the parties. It will be challenged, and rightly. And say where the hearings are to be held, for that settles which courts may be asked for help.',
    ],
  },
  {
    title: 'Is it a repair or a new asset?',
    category: 'Tax',
    author: 'Indu Adhvaryam',
    paragraphs: [
      'Money spent in keeping a thing as it was is an expense of the year. Money spent in getting something new is capital. Between the two lies most of what a business actually does.',
      'Ask what the business had on the day before and on the day after. If a mill replaces a worn boiler by one of the same power, it still has a mill. If the new boiler lets it run a second line, it has more than it had, and part at least of the cost is capital.',
      'The name in the books does not decide, nor does the size of the sum. What helps is a note made at the time, saying why the work was done. Written afterwards, it will be read as an argument. Written before, it is evidence.',
    ],
  },
  {
    title: 'Custody: listening to a child',
    category: 'Family',
    author: 'Hema Sambrani',
    paragraphs: [
      'The rule is easily said: what counts is the welfare of the child, and not the rights of the parents. To apply it, a judge has to learn in an hour what a family has lived for years.',
      'Many speak with the child alone, away from the robes. A good conversation starts with school and friends and does not ask “Whom do you choose?” No child should have to carry the answer. The way in which a day is described, who wakes her, who knows the name of her teacher, says enough.',
      'Parents do best by showing how the child will see the other one. A plan for holidays and telephone calls is the strongest evidence of fitness that there is, and the rarest.',
    ],
  },
  {
    title: 'Suspicious circumstances around a will',
    category: 'Family',
    author: 'Anand Zaveriya',
    paragraphs: [
      'A will speaks when its maker no longer can. The court therefore asks those who bring it forward to clear away whatever would trouble a careful mind.',
      'What troubles it is well known: a shaking signature under a firm text, a large gift to the person who fetched the writer, a child passed over in silence, witnesses who were strangers to the family. None of these is fatal. Each wants an explanation, and the best one is found in the will itself.',
      'So when you draft, let the testator give his reasons. “My eldest son has had his share in the shop” is ten words long and may save ten years. Have it read to him, have him say that he has understood, and choose witnesses younger than he is.',
    ],
  },
  {
    title: 'Natural justice in an ordinary office',
    category: 'Service',
    author: 'Wasim Yelgaonti',
    paragraphs: [
      'Most inquiries against employees fail for reasons that have nothing to do with the charge. The officer was fair in his own mind, and left no sign of it on paper.',
      'A charge should say what was done, on which day, and which rule forbids it. The documents relied upon go with it, not after it. The person charged is asked for an answer and the answer is dealt with, point by point, by someone who did not bring the charge.',
      'If a report has been made, he must see it before a penalty is fixed, since the last word that reaches the decision-maker must not be one that he never heard. All this takes about three weeks. Doing it again, after a court has sent it back, takes three years.',
    ],
  },
  {
    title: 'Demurrage: who pays for waiting?',
    category: 'Commerce',
    author: 'Zubin Ganguri',
    paragraphs: [
      'Goods that stand in a port shed cost money every day, and every day somebody has a reason why it should not be his money. The ship was early, the papers were late, the examiner was ill.',
      'The port’s claim rests upon its tariff and not upon blame. It has given the space and may ask for the charge from whoever claims the goods. Whether that person can pass it on is a question between him and the one who kept him waiting.',
      'An importer should therefore do two things on the first day: ask in writing for the goods to be examined, and note the answer. If the port itself caused the delay, most tariffs allow the charge to be remitted, but only on a request made in time and with a date to show for it.',
    ],
  },
];
