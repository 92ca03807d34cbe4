/**
 * Pools of names for people, companies and places, built once when the module loads. Three of them
 * are written as one long text and cut at every single space, so an entry can be one word only;
 * the company names contain spaces and are therefore listed one by one. The space before each
 * closing quote matters where two pieces are joined: without it “Radha” and “Samir” would become
 * the single entry “RadhaSamir”, and a doubled space would add an empty name.
 */
export const firstNames = (
  'Anand Bhavna Chetan Damini Eshan Farida Govind Hema Ishaan Jyoti Karan Lalita Mohan Nalini Om Padma Qasim Radha ' +
  'Samir Tulsi Uday Vasudha Wasim Yamini Zubin Arif Beena Dinesh Gita Harish Indu Joseph Kamala Lakshman Meera Naresh ' +
  'Prema Rustom Savita Thomas Usha Vinod Amrit Balwant Charu Devika'
).split(' ');

/**
 * Because split returns an ordinary string[], the compiler does not stop an importer from sorting
 * or emptying this shared array; work on a copy when the order has to change.
 */
export const surnames = (
  'Adhvaryam Belgaonkar Chandorey Dhanraji Elavarthi Fernandel Gopalvar Hiremani Inamdari Jagirdal Kolhatra Lokhandil ' +
  'Mudaliyan Nagarwal Oberhati Palshikan Qureshan Rathodia Sambrani Tilakwar Upadhyan Vaidyal Wadhaval Yelgaonti ' +
  'Zaveriya Ambalkar Bhattarin Chitnavir Deshmane Ganguri Hazarin Jhaveral Karandil Mahapatri Naidoran Patwardil ' +
  'Raychandra Sengaptal Thakorel Varghesan'
).split(' ');

/**
 * Several names end in an abbreviation with its full stop, so a sentence that closes on one gets
 * two if another is added. Ampersands and an equals sign occur as well, which matters wherever the
 * text goes into markup or into key and value pairs.
 */
export const companies = [
  'Amberi Spinning Mills Ltd.',
  'Blue Heron Shipping Company',
  'Deccan Plains Transport Corporation',
  'Eastern Lantern Assurance Co. Ltd.',
  'Girivanam Electricity Board',
  'Kotmala Sugar Works Ltd.',
  'Malabari & Sons',
  'Northern Granary Co-operative Society',
  'Palm Grove Housing Society',
  'Red Fort Cement Ltd.',
  'Silver Oak Bank Ltd.',
  'Tungavati River Navigation Company',
  'Watt = Light Lamp Makers & Co.',
  'Vasantgiri Tea Estates',
] as const;

/**
 * One word for each town, as the cut at spaces demands; a name of two words would turn into two
 * towns.
 */
export const towns = (
  'Ashtapur Bandhera Chikmore Dhupgaon Erandwadi Falgunpet Gomtidih Hastinagar Ichalmere Jambusari Khairpali Lonipet ' +
  'Manikhera Neralgaon Odhapur Pipalkot Rangmahal Shivtala Tekrigaon Umbarpada Varunpet Wadgiri'
).split(' ');
