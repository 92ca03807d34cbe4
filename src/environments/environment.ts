/** Within the server that the app came from, or a full address. */
type HttpsAddress = `/${string}` | `https://${string}`;
type HttpsServer = '/' | `https://${string}/`;

/**
 * The app's settings, all fixed when it is built. To use real servers, change the addresses and
 * keys here. The values below belong to the development server; none of them is a secret.
 */
export const environment = {
  /**
   * Base address of the main server, "https://…/": phones refuse plain "http://". "/" is the server
   * that the app came from.
   */
  origin: '/',
  /** Base address of the shop, written alike. */
  shopOrigin: '/',
  /** The name under which the shop keeps its orders. */
  storeName: 'Mervanto',
  /** Shared with the main server: sign-in passwords and bank details travel encrypted with it. */
  passPhrase: 'development-only-pass-phrase-0123456789-abcdefghijklmnopqrstuvwx',
  analyticsId: 'development',
  paymentKeys: { library: 'development', shop: 'development' },
  /** The shop's word to the payment gateway. */
  secureHash: 'developmentonly',
  /** The page of the e-filing service. */
  efilingSite: '/dev/efiling',

  solr_code: 'err_solr',
  solr_title: 'Server Down',
  solr_down:
    'We are getting our best minds to work on this and will get back as soon as possible. \n We apologise for the inconvenience caused.',
  inviterefferalmsg:
    'I am inviting you to register yourself for Mervanto Mobile App through Referral Program. Please use the below link to register and activate your account. Try out all features with full access to the journals for 7 days on a Mobile App.',

  office: {
    name: 'Mervanto',
    locality: 'Lindenhof, Northgate',
    address: [
      'Flat No. 12, Second Floor',
      'Quill House',
      'Old Registry Road',
      'Lindenhof, Northgate 400099',
      'Westmarch',
      'India',
    ],
    latitude: 19.07,
    longitude: 72.87,
    phones: ['022-5550-0101', '022-5550-0102'],
    mobiles: ['90000-00101', '90000-00102'],
    tollFree: '1800-000-0100',
    hours: ['Monday to Saturday', '10 a.m. to 6 p.m.'],
    email: 'support@mervanto.example',
  },
} satisfies {
  origin: HttpsServer;
  shopOrigin: HttpsServer;
  efilingSite: HttpsAddress;
  [setting: string]: unknown;
};
