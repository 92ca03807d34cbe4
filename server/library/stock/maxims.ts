/** Maxims with their meaning in plain words and what they are used for. */
export const maxims: Readonly<Record<string, readonly [meaning: string, use: string]>> = {
  'Actio personalis moritur cum persona': [
    'A personal action dies with the person.',
    'A claim for a purely personal wrong, such as an insult, cannot be taken up by the heirs. Claims that touch the estate survive.',
  ],
  'Actus curiae neminem gravabit': [
    'An act of the court shall harm nobody.',
    'Where a party has suffered by a mistake or a delay of the court itself, the court puts him back where he would have been.',
  ],
  'Actus non facit reum nisi mens sit rea': [
    'The act does not make a person guilty unless the mind is guilty as well.',
    'A criminal statute is read as requiring a guilty mind unless its words or purpose exclude it.',
  ],
  'Allegans contraria non est audiendus': [
    'One who says contrary things is not to be heard.',
    'A party may not take a benefit on one footing and then resist a burden on the opposite one.',
  ],
  'Audi alteram partem': [
    'Hear the other side.',
    'No order should go against a person who has not been told of the case against him and given a fair chance to answer it.',
  ],
  'Caveat emptor': [
    'Let the buyer beware.',
    'A buyer who can examine goods takes them as they are. Statutes on the sale of goods have left little of the rule where the seller is a trader.',
  ],
  'Cessante ratione legis cessat ipsa lex': [
    'When the reason of a law ceases, the law itself ceases.',
    'Used to confine a rule made by courts to the cases for which it was made. It does not repeal a statute.',
  ],
  'Communis error facit jus': [
    'A common error makes law.',
    'Where a reading has long been acted upon and titles rest on it, a court is slow to disturb it although it may have been wrong at first.',
  ],
  'Damnum sine injuria': [
    'Loss without legal wrong.',
    'A trader who loses custom to an honest rival has suffered loss, but no right of his has been touched, and he has no claim.',
  ],
  'De minimis non curat lex': [
    'The law does not concern itself with trifles.',
    'A departure too small to matter to anyone is left out of account.',
  ],
  'Delegatus non potest delegare': [
    'One to whom a power has been entrusted cannot hand it on.',
    'An officer chosen to decide must decide for himself, though others may gather the material for him.',
  ],
  'Ex dolo malo non oritur actio': [
    'No action arises from fraud.',
    'A court will not help a person who must rely on his own deceit in order to make out his claim.',
  ],
  'Ex nudo pacto non oritur actio': [
    'No action arises from a bare promise.',
    'A promise for which nothing was given or undertaken in return cannot, as a rule, be enforced.',
  ],
  'Expressio unius est exclusio alterius': [
    'To mention one thing is to exclude the other.',
    'Where a statute lists some of a class, the rest may be taken to be left out. It is a guide to meaning and a poor master.',
  ],
  'Falsus in uno falsus in omnibus': [
    'False in one thing, false in everything.',
    'Not a rule in our courts: evidence is sifted, and the part that can be trusted is acted upon.',
  ],
  'Fiat justitia ruat caelum': [
    'Let justice be done though the heavens fall.',
    'Said where a court is asked to refuse a right because many might claim it.',
  ],
  'Generalia specialibus non derogant': [
    'General provisions do not take away from special ones.',
    'A later general statute leaves an earlier one on a particular subject in force unless it clearly says otherwise.',
  ],
  'Ignorantia juris non excusat': [
    'Ignorance of the law is no excuse.',
    'A mistake of fact may show that there was no guilty mind. A mistake as to the law does not.',
  ],
  'In pari delicto potior est conditio defendentis': [
    'Where both are equally at fault, the defendant is in the better position.',
    'The court leaves the parties to an unlawful bargain where it finds them.',
  ],
  'Injuria sine damno': [
    'Legal wrong without loss.',
    'Where a right is infringed a claim lies although no money has been lost, as when a qualified voter is turned away.',
  ],
  'Interest reipublicae ut sit finis litium': [
    'It is in the interest of the State that lawsuits should end.',
    'The reason behind time limits and behind the rule that what has been decided may not be tried again.',
  ],
  'Leges posteriores priores contrarias abrogant': [
    'Later laws repeal earlier ones that contradict them.',
    'Applied only when the two cannot stand together, for a repeal by implication is not lightly found.',
  ],
  'Lex non cogit ad impossibilia': [
    'The law does not compel the impossible.',
    'A duty is excused while its performance is out of the power of the person bound, if he did not bring that about himself.',
  ],
  'Nemo dat quod non habet': [
    'Nobody gives what he does not have.',
    'A buyer gets no better title than the seller had, save where a statute protects him.',
  ],
  'Nemo debet bis vexari pro una et eadem causa': [
    'Nobody should be troubled twice for one and the same cause.',
    'It bars a second trial for the same offence and a second suit on the same claim.',
  ],
  'Nemo judex in causa sua': [
    'Nobody should be judge in his own cause.',
    'A decision falls if the judge had an interest in it, or if a fair-minded person would fear that he was not impartial.',
  ],
  'Noscitur a sociis': [
    'It is known by its companions.',
    'A doubtful word takes its colour from the words that stand beside it.',
  ],
  'Nullus commodum capere potest de injuria sua propria': [
    'Nobody can take advantage of his own wrong.',
    'One who has prevented a condition from being met cannot rely on its not having been met.',
  ],
  'Omnia praesumuntur rite esse acta': [
    'All things are presumed to have been rightly done.',
    'Official acts are taken to be regular until the contrary is shown.',
  ],
  'Pacta sunt servanda': [
    'Agreements are to be kept.',
    'That a bargain has become dear to one side is no reason to release him from it.',
  ],
  'Qui facit per alium facit per se': [
    'One who acts through another acts himself.',
    'A principal answers for what his agent does within his authority.',
  ],
  'Qui prior est tempore potior est jure': [
    'He who is earlier in time is stronger in right.',
    'Among claims of equal worth to the same property the first prevails.',
  ],
  'Qui sentit commodum sentire debet et onus': [
    'He who takes the benefit must also bear the burden.',
    'A person who accepts a gift under a will must give effect to the conditions tied to it.',
  ],
  'Quicquid plantatur solo solo cedit': [
    'Whatever is fixed to the soil goes with the soil.',
    'A building follows the land on which it stands, unless custom or contract keeps them apart.',
  ],
  'Res ipsa loquitur': [
    'The thing speaks for itself.',
    'Where an accident does not ordinarily happen without want of care, and the defendant had control, it is for him to explain it.',
  ],
  'Res judicata pro veritate accipitur': [
    'A thing decided is accepted as the truth.',
    'What has been finally decided between two parties cannot be raised between them again.',
  ],
  'Respondeat superior': [
    'Let the master answer.',
    'An employer is liable for a wrong that his servant does in the course of his work.',
  ],
  'Salus populi suprema lex': [
    'The welfare of the people is the highest law.',
    'Cited where private right has to give way to a public need, upon terms that the law lays down.',
  ],
  'Sic utere tuo ut alienum non laedas': [
    'Use your own so that you do not harm what is another’s.',
    'The foundation of the law of nuisance between neighbours.',
  ],
  'Ubi jus ibi remedium': [
    'Where there is a right there is a remedy.',
    'A right that a statute grants without naming a remedy may be enforced in the ordinary courts.',
  ],
  'Ut res magis valeat quam pereat': [
    'That the thing may have effect rather than perish.',
    'Of two readings the court prefers the one under which the document does something.',
  ],
  'Vigilantibus non dormientibus jura subveniunt': [
    'The law helps the watchful and not the sleeping.',
    'Long and unexplained delay may cost a party relief that lies in the discretion of the court.',
  ],
  'Volenti non fit injuria': [
    'No wrong is done to one who consents.',
    'A person who knew of a risk and freely took it cannot complain when it befalls him. Knowledge alone is not consent.',
  ],
};
