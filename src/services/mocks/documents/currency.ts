/**
 * The position of a language here is the position of its name in each currency's list, so a
 * language added in the middle needs a name at the same place in all the lists.
 */
const languages = ['en-us', 'fr-ca', 'de-de', 'es-xl', 'pt-br', 'zh-cn', 'ko-kr', 'tr-tr', 'el-gr'];

/**
 * Rates are strings, relative to the US dollar at 1. The const assertion keeps the codes literal,
 * so that each can index the names.
 */
const rates = [
  ['USD', 'US', '1.000000', '2025-11-08'],
  ['EUR', 'EU', '0.864603', '2025-11-07'],
  ['GBP', 'GB', '0.759763', '2025-11-07'],
  ['ARS', 'AR', '1420.236800', '2025-11-10'],
  ['MXN', 'MX', '18.393200', '2025-11-10'],
  ['BRL', 'BR', '5.301000', '2025-11-10'],
  ['CNY', 'CN', '7.25', '2025-11-10'],
] as const;

/** In the order of the languages. */
const names = {
  USD: 'US Dollar, Dollar américain, US-Dollar, Dólar estadounidense, Dólar americano, 美元, 미국 달러, ABD Doları, Δολάριο ΗΠΑ',
  EUR: 'Euro, Euro, Euro, Euro, Euro, 欧元, 유로, Euro, Ευρώ',
  GBP: 'British Pound, Livre sterling, Britisches Pfund, Libra esterlina, Libra esterlina, 英镑, 영국 파운드, İngiliz Sterlini, Λίρα Αγγλίας',
  ARS: 'Argentine Peso, Peso argentin, Argentinischer Peso, Peso argentino, Peso argentino, 阿根廷比索, 아르헨티나 페소, Arjantin Pesosu, Πέσο Αργεντινής',
  MXN: 'Mexican Peso, Peso mexicain, Mexikanischer Peso, Peso mexicano, Peso mexicano, 墨西哥比索, 멕시코 페소, Meksika Pesosu, Πέσο Μεξικού',
  BRL: 'Brazilian Real, Réal brésilien, Brasilianischer Real, Real brasileño, Real brasileiro, 巴西雷亚尔, 브라질 헤알, Brezilya Reali, Ρεάλ Βραζιλίας',
  CNY: 'Chinese Yuan, Yuan chinois, Chinesischer Yuan, Yuan chino, Yuan chinês, 人民币, 중국 위안, Çin Yuanı, Γουάν Κίνας',
};

/**
 * Splitting pairs each name with the language at its index: the second name of USD goes under
 * 'fr-ca'. A comma followed by a space within a name would shift those after it.
 */
export const currencyDocument = {
  status: 'OK',
  errmsg: null,
  statusCode: null,
  errorCode: null,
  errorMessage: null,
  currencies: rates.map(([code, country, rate, day]) => ({
    currency_code: code,
    country_code: country,
    exchange_rate: rate,
    last_modified_bloomberg_date: day,
    in_language_value: Object.fromEntries(names[code].split(', ').map((name, index) => [languages[index], name])),
  })),
};
