import countryNames from 'i18n-iso-countries';
import german from 'i18n-iso-countries/langs/de.json';

/** What people who read German call towns, regions and countries. Other names are the same in both languages. */

countryNames.registerLocale(german);

export const germanTowns: readonly (readonly [german: string, name: string, countryCode: string])[] = [
  ['München', 'Munich', 'DE'],
  ['Wien', 'Vienna', 'AT'],
  ['Genf', 'Genève', 'CH'],
  ['Rom', 'Rome', 'IT'],
  ['Mailand', 'Milan', 'IT'],
  ['Florenz', 'Florence', 'IT'],
  ['Venedig', 'Venice', 'IT'],
  ['Neapel', 'Naples', 'IT'],
  ['Genua', 'Genoa', 'IT'],
  ['Nizza', 'Nice', 'FR'],
  ['Straßburg', 'Strasbourg', 'FR'],
  ['Luxemburg', 'Luxembourg', 'LU'],
  ['Brüssel', 'Brussels', 'BE'],
  ['Brügge', 'Brugge', 'BE'],
  ['Den Haag', 'The Hague', 'NL'],
  ['Lissabon', 'Lisbon', 'PT'],
  ['Athen', 'Athens', 'GR'],
  ['Prag', 'Prague', 'CZ'],
  ['Warschau', 'Warsaw', 'PL'],
  ['Krakau', 'Kraków', 'PL'],
  ['Danzig', 'Gdańsk', 'PL'],
  ['Breslau', 'Wrocław', 'PL'],
  ['Kopenhagen', 'Copenhagen', 'DK'],
  ['Bukarest', 'Bucharest', 'RO'],
  ['Belgrad', 'Belgrade', 'RS'],
  ['Moskau', 'Moscow', 'RU'],
  ['Sankt Petersburg', 'Saint Petersburg', 'RU'],
  ['Kiew', 'Kyiv', 'UA'],
  ['Kairo', 'Cairo', 'EG'],
  ['Kapstadt', 'Cape Town', 'ZA'],
  ['Havanna', 'Havana', 'CU'],
  ['Mexiko-Stadt', 'Mexico City', 'MX'],
  ['Tokio', 'Tokyo', 'JP'],
  ['Peking', 'Beijing', 'CN'],
  ['Singapur', 'Singapore', 'SG'],
];

const regions: Readonly<Record<string, string>> = {
  'DE Baden-Wurttemberg': 'Baden-Württemberg',
  'DE Bavaria': 'Bayern',
  'DE Hesse': 'Hessen',
  'DE Lower Saxony': 'Niedersachsen',
  'DE North Rhine-Westphalia': 'Nordrhein-Westfalen',
  'DE Saxony': 'Sachsen',
  'DE Saxony-Anhalt': 'Sachsen-Anhalt',
  'DE State of Berlin': 'Berlin',
  'DE Thuringia': 'Thüringen',
  'AT Carinthia': 'Kärnten',
  'AT Lower Austria': 'Niederösterreich',
  'AT Styria': 'Steiermark',
  'AT Tyrol': 'Tirol',
  'AT Upper Austria': 'Oberösterreich',
  'AT Vienna': 'Wien',
  'CH Geneva': 'Genf',
  'CH Grisons': 'Graubünden',
  'CH Lucerne': 'Luzern',
  'CH Ticino': 'Tessin',
  'CH Valais': 'Wallis',
  'CH Zurich': 'Zürich',
  'IT Apulia': 'Apulien',
  'IT Lazio': 'Latium',
  'IT Liguria': 'Ligurien',
  'IT Lombardy': 'Lombardei',
  'IT Piedmont': 'Piemont',
  'IT Sardinia': 'Sardinien',
  'IT Sicily': 'Sizilien',
  'IT Trentino-Alto Adige': 'Trentino-Südtirol',
  'IT Tuscany': 'Toskana',
  'IT Veneto': 'Venetien',
  'ES Andalusia': 'Andalusien',
  'ES Balearic Islands': 'Balearen',
  'ES Basque Country': 'Baskenland',
  'ES Canary Islands': 'Kanarische Inseln',
  'ES Catalonia': 'Katalonien',
  'FR Brittany': 'Bretagne',
  'FR Corsica': 'Korsika',
  'FR Normandy': 'Normandie',
  'GR Attica': 'Attika',
  'GR Crete': 'Kreta',
  'PT Azores': 'Azoren',
  'PT Lisbon': 'Lissabon',
  'US California': 'Kalifornien',
  'MX Mexico City': 'Mexiko-Stadt',
  'JP Tokyo': 'Tokio',
};

const towns = new Map(germanTowns.map(([own, name, countryCode]) => [`${countryCode} ${name}`, own]));

export const nameTownInGerman = (countryCode: string, name: string): string =>
  towns.get(`${countryCode} ${name}`) ?? name;

export const nameRegionInGerman = (countryCode: string, name: string): string =>
  regions[`${countryCode} ${name}`] ?? name;

/** Those that addresses use, and every other that was looked up. */
const countries = new Map([['US', 'USA']]);

export function nameCountryInGerman(countryCode: string): string {
  const name = countries.get(countryCode) ?? countryNames.getName(countryCode, 'de') ?? countryCode;
  countries.set(countryCode, name);
  return name;
}
