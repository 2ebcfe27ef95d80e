/** What differs from country to country: money, taxes, how prices are quoted, addresses and telephone numbers. */

export type TaxRule = {
  /**
   * Distinct within one country but not a name for the same tax everywhere: '3' is a city tax in
   * France and a tourist tax in the Netherlands.
   */
  code: string;
  /**
   * Contains the percentage as text. Where a rule is written out by hand, nothing links it to
   * `share`, so change both together.
   */
  name: string;
  /**
   * Decides whether "TPD" would include the charge. The name is no guide: 'Municipality Fee 7%' is
   * a 'TAX'.
   */
  type: 'TAX' | 'FEE';
  /** Thousandths of the price before tax. */
  share?: number;
  /** Hundredths of the currency for each room and night. */
  perNight?: number;
};

/**
 * How a price is quoted: "RRT" before taxes and fees, "TPD" with fees but before taxes, "CMA" with everything.
 * Where the law wants guests to see the full price, the company quotes it.
 */
export type PriceDisplay = 'RRT' | 'TPD' | 'CMA';

/**
 * Money appears here on two scales: `step` counts whole units, while a tax's `perNight` counts
 * hundredths. In Switzerland a step of 1 is one franc, but a city tax of 350 is 3.50 francs.
 */
export type Country = {
  /**
   * The three-letter ISO code. `exchangeRate` and `step` are expressed in this currency, so all
   * three change together.
   */
  currency: string;
  /** Units of the currency for one US dollar. */
  exchangeRate: number;
  /** Prices before discounts are whole multiples of this many units. */
  step: number;
  /** Price level beside the United States. */
  priceLevel: number;
  /**
   * The United States, Canada and the Emirates use "RRT", the other countries "CMA"; no entry uses
   * "TPD".
   */
  priceDisplay: PriceDisplay;
  /**
   * Every rule in the table sets either `share` or `perNight`, though the type doesn't insist on
   * it. Shares all refer to the price before tax, so they add up and don't compound: the American
   * 60, 5 and 60 make 125 thousandths, or 25 dollars on 200.
   */
  taxes: readonly TaxRule[];
  /**
   * Digits without a plus sign. It doesn't identify a country, since the United States and Canada
   * both have '1'.
   */
  dialCode: string;
  /** `#` stands for any digit, `A` for any letter. */
  postalCode: string;
  /**
   * Whole street names without a number. Keep at least one in each list: `pick` in chance.ts
   * throws when it gets an empty one.
   */
  streets: readonly string[];
  /** Whether the house number stands before the street. */
  isNumberFirst: boolean;
  /**
   * An IANA name. One zone stands for the whole country, so Honolulu carries the same one as
   * Manhattan.
   */
  timezone: string;
  /**
   * The offset of standard time, without daylight saving: Berlin has '+01:00' here although its
   * clocks are at +02:00 in July. It isn't derived from `timezone`, so the two must be kept in
   * step by hand.
   */
  gmtOffset: string;
};

/**
 * Builds the label and the rate from one number, so they can't drift apart: 13.5 gives 'Value
 * Added Tax 13.5%' and a share of 135 thousandths. Australia and Japan pass their own name for the
 * tax.
 */
const vat = (percent: number, name = 'Value Added Tax'): TaxRule => ({
  code: '19',
  name: `${name} ${percent}%`,
  type: 'TAX',
  share: percent * 10,
});
/**
 * Takes hundredths, not whole units. At 350, two rooms for three nights cost 6 × 350 = 2100, which
 * is 21.00 francs.
 */
const cityTax = (perNight: number): TaxRule => ({ code: '3', name: 'City Tax', type: 'TAX', perNight });

/**
 * Shared by Great Britain, Ireland and Australia, so an edit shows in all three.
 */
const englishStreets = ['High Street', 'Station Road', 'Mill Lane', 'Orchard Road', 'Quayside', 'Priory Street'];
/**
 * Serves Canada as well as the United States.
 */
const americanStreets = [
  'Maple Avenue',
  'Market Street',
  'Lakeview Drive',
  'Commerce Parkway',
  'Oak Street',
  'Pinecrest Boulevard',
  'Harvest Road',
  'Union Street',
];
/**
 * Serves Germany, Austria and all of Switzerland, Genève included.
 */
const germanStreets = ['Lindenstraße', 'Am Markt', 'Gartenstraße', 'Mühlenweg', 'Bahnhofstraße', 'Rosenweg'];
/**
 * Serves both Spain and Mexico.
 */
const spanishStreets = ['Calle del Olivo', 'Calle Mayor', 'Avenida del Parque', 'Calle de la Fuente', 'Paseo del Sol'];
const frenchStreets = ['Rue des Tilleuls', 'Avenue de la Gare', 'Rue du Moulin', 'Place du Marché', 'Rue des Jardins'];

/**
 * Defaults for the countries that pay in euros. They spread it first, so that their own fields
 * win: Ireland and Portugal replace the offset with '+00:00', Greece with '+02:00'. `as const`
 * keeps 'CMA' a literal; as a plain string it wouldn't fit PriceDisplay.
 */
const europe = { currency: 'EUR', exchangeRate: 0.88, step: 1, priceDisplay: 'CMA', gmtOffset: '+01:00' } as const;

/**
 * `satisfies` checks every entry against Country, so a forgotten field fails to compile, yet the
 * object keeps its exact keys. Annotating it with the index signature instead would lose them, and
 * CountryCode would accept any string.
 */
export const countries = {
  US: {
    currency: 'USD',
    exchangeRate: 1,
    step: 1,
    priceLevel: 1,
    priceDisplay: 'RRT',
    taxes: [
      { code: '15', name: 'State Tax 6%', type: 'TAX', share: 60 },
      { code: '4', name: 'County Tax 0.5%', type: 'TAX', share: 5 },
      { code: '10', name: 'Occupancy Tax 6%', type: 'TAX', share: 60 },
    ],
    dialCode: '1',
    postalCode: '#####',
    streets: americanStreets,
    isNumberFirst: true,
    timezone: 'America/New_York',
    gmtOffset: '-05:00',
  },
  CA: {
    currency: 'CAD',
    exchangeRate: 1.38,
    step: 1,
    priceLevel: 0.9,
    priceDisplay: 'RRT',
    taxes: [
      { code: '13', name: 'Sales Tax 13%', type: 'TAX', share: 130 },
      { code: '10', name: 'Accommodation Tax 4%', type: 'TAX', share: 40 },
    ],
    dialCode: '1',
    postalCode: 'A#A #A#',
    streets: americanStreets,
    isNumberFirst: true,
    timezone: 'America/Toronto',
    gmtOffset: '-05:00',
  },
  MX: {
    currency: 'MXN',
    exchangeRate: 18.4,
    step: 10,
    priceLevel: 0.6,
    priceDisplay: 'CMA',
    taxes: [vat(16), { code: '10', name: 'Lodging Tax 3%', type: 'TAX', share: 30 }],
    dialCode: '52',
    postalCode: '#####',
    streets: spanishStreets,
    isNumberFirst: false,
    timezone: 'America/Mexico_City',
    gmtOffset: '-06:00',
  },
  GB: {
    currency: 'GBP',
    exchangeRate: 0.76,
    step: 1,
    priceLevel: 1.05,
    priceDisplay: 'CMA',
    taxes: [vat(20)],
    dialCode: '44',
    postalCode: 'AA# #AA',
    streets: englishStreets,
    isNumberFirst: true,
    timezone: 'Europe/London',
    gmtOffset: '+00:00',
  },
  IE: {
    ...europe,
    priceLevel: 1.05,
    taxes: [vat(13.5)],
    dialCode: '353',
    postalCode: 'A## AA##',
    streets: englishStreets,
    isNumberFirst: true,
    timezone: 'Europe/Dublin',
    gmtOffset: '+00:00',
  },
  DE: {
    ...europe,
    priceLevel: 0.85,
    taxes: [vat(7)],
    dialCode: '49',
    postalCode: '#####',
    streets: germanStreets,
    isNumberFirst: false,
    timezone: 'Europe/Berlin',
  },
  AT: {
    ...europe,
    priceLevel: 0.85,
    taxes: [vat(10), { code: '3', name: 'Local Tax 3%', type: 'TAX', share: 30 }],
    dialCode: '43',
    postalCode: '####',
    streets: germanStreets,
    isNumberFirst: false,
    timezone: 'Europe/Vienna',
  },
  CH: {
    currency: 'CHF',
    exchangeRate: 0.81,
    step: 1,
    priceLevel: 1.4,
    priceDisplay: 'CMA',
    taxes: [vat(3.8), cityTax(350)],
    dialCode: '41',
    postalCode: '####',
    streets: germanStreets,
    isNumberFirst: false,
    timezone: 'Europe/Zurich',
    gmtOffset: '+01:00',
  },
  FR: {
    ...europe,
    priceLevel: 0.95,
    taxes: [vat(10), cityTax(260)],
    dialCode: '33',
    postalCode: '#####',
    streets: frenchStreets,
    isNumberFirst: true,
    timezone: 'Europe/Paris',
  },
  NL: {
    ...europe,
    priceLevel: 1,
    taxes: [vat(9), { code: '3', name: 'Tourist Tax 7%', type: 'TAX', share: 70 }],
    dialCode: '31',
    postalCode: '#### AA',
    streets: ['Molenstraat', 'Kerkstraat', 'Lindelaan', 'Stationsplein', 'Havenweg'],
    isNumberFirst: false,
    timezone: 'Europe/Amsterdam',
  },
  ES: {
    ...europe,
    priceLevel: 0.75,
    taxes: [vat(10)],
    dialCode: '34',
    postalCode: '#####',
    streets: spanishStreets,
    isNumberFirst: false,
    timezone: 'Europe/Madrid',
  },
  PT: {
    ...europe,
    priceLevel: 0.7,
    taxes: [vat(6), cityTax(400)],
    dialCode: '351',
    postalCode: '####-###',
    streets: ['Rua das Flores', 'Avenida do Parque', 'Rua do Moinho', 'Largo da Fonte'],
    isNumberFirst: false,
    timezone: 'Europe/Lisbon',
    gmtOffset: '+00:00',
  },
  IT: {
    ...europe,
    priceLevel: 0.85,
    taxes: [vat(10), cityTax(450)],
    dialCode: '39',
    postalCode: '#####',
    streets: ['Via dei Tigli', 'Via del Mulino', 'Piazza del Mercato', 'Via della Stazione', 'Viale dei Pini'],
    isNumberFirst: false,
    timezone: 'Europe/Rome',
  },
  GR: {
    ...europe,
    priceLevel: 0.7,
    taxes: [vat(13), cityTax(500)],
    dialCode: '30',
    postalCode: '### ##',
    streets: ['Eleon Street', 'Limani Street', 'Agoras Street', 'Platanou Street'],
    isNumberFirst: false,
    timezone: 'Europe/Athens',
    gmtOffset: '+02:00',
  },
  TR: {
    currency: 'TRY',
    exchangeRate: 42,
    step: 50,
    priceLevel: 0.55,
    priceDisplay: 'CMA',
    taxes: [vat(10), { code: '10', name: 'Accommodation Tax 2%', type: 'TAX', share: 20 }],
    dialCode: '90',
    postalCode: '#####',
    streets: ['Çınar Caddesi', 'Liman Caddesi', 'Bahçe Sokak', 'İstasyon Caddesi'],
    isNumberFirst: false,
    timezone: 'Europe/Istanbul',
    gmtOffset: '+03:00',
  },
  AE: {
    currency: 'AED',
    exchangeRate: 3.67,
    step: 5,
    priceLevel: 1.1,
    priceDisplay: 'RRT',
    taxes: [
      vat(5),
      { code: '10', name: 'Municipality Fee 7%', type: 'TAX', share: 70 },
      { code: '14', name: 'Service Charge 10%', type: 'TAX', share: 100 },
      { code: '3', name: 'Tourism Fee', type: 'FEE', perNight: 1500 },
    ],
    dialCode: '971',
    postalCode: '#####',
    streets: ['Marina Walk', 'Palm Street', 'Creek Road', 'Pearl Street'],
    isNumberFirst: true,
    timezone: 'Asia/Dubai',
    gmtOffset: '+04:00',
  },
  BR: {
    currency: 'BRL',
    exchangeRate: 5.3,
    step: 5,
    priceLevel: 0.55,
    priceDisplay: 'CMA',
    taxes: [{ code: '13', name: 'Service Tax 5%', type: 'TAX', share: 50 }],
    dialCode: '55',
    postalCode: '#####-###',
    streets: ['Rua das Palmeiras', 'Avenida do Sol', 'Rua do Mercado', 'Rua da Praia'],
    isNumberFirst: false,
    timezone: 'America/Sao_Paulo',
    gmtOffset: '-03:00',
  },
  AU: {
    currency: 'AUD',
    exchangeRate: 1.53,
    step: 1,
    priceLevel: 0.95,
    priceDisplay: 'CMA',
    taxes: [vat(10, 'Goods and Services Tax')],
    dialCode: '61',
    postalCode: '####',
    streets: englishStreets,
    isNumberFirst: true,
    timezone: 'Australia/Sydney',
    gmtOffset: '+10:00',
  },
  JP: {
    currency: 'JPY',
    exchangeRate: 150,
    step: 100,
    priceLevel: 0.8,
    priceDisplay: 'CMA',
    taxes: [vat(10, 'Consumption Tax')],
    dialCode: '81',
    postalCode: '###-####',
    streets: ['Sakura-dori', 'Ekimae-dori', 'Hanamizuki-dori', 'Kawabe-dori'],
    isNumberFirst: true,
    timezone: 'Asia/Tokyo',
    gmtOffset: '+09:00',
  },
} satisfies { [code: string]: Country };

/**
 * Grows with the table. Removing a country that a row in cities.ts still names becomes a compile
 * error there.
 */
export type CountryCode = keyof typeof countries;
