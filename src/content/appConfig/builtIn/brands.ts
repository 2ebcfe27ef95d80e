import { settings } from '@/platform/settings/settings';

const thumbnails = '/content/dam/page-thumbnails/brands';

const tavrelInnLogo = {
  path: `${thumbnails}/tavrel-inn.png`,
  type: 'image',
  _dmS7Url: `${settings.imageHost}/is/image/Zandoro/tavrel-inn`,
};
const pressfieldLogo = { path: `${thumbnails}/pressfield.png`, type: 'image', _dmS7Url: null };

const outsideProgramme = { brandNameShort: 'IVRA Suites', brandInZR: false };

/** Code, name, and what differs from the usual. Where a code appears twice, its first row counts. */
const brands: readonly (readonly [string, string, object?])[] = [
  ['gm', 'Glimmet DE'],
  ['cb', 'Corbel House DE'],
  ['vn', 'Vantry Inn DE'],
  ['hv', 'Heartvale Inn by Zandoro'],
  ['uv', 'upvale', { brandLogoWhite: {} }],
  ['ts', 'Tressal Suites by Zandoro'],
  ['cv', 'Calvenly by Zandoro'],
  ['db', 'Demo Brand'],
  ['00', 'Zandoro Heritage'],
  ['ce', 'Caesars Entertainment'],
  ['tv', 'Tavrel Inn by Zandoro'],
  ['dv', 'Dravina Hotels and Resorts by Zandoro'],
  ['gm', 'Glimmet by Zandoro'],
  ['iv', 'IVRA Suites Extended Stay by Zandoro', outsideProgramme],
  ['rl', 'Relumbra by Zandoro'],
  ['kl', 'Kel'],
  ['zg', 'Zandoro Garden'],
  ['zc', 'Zandoro Grand'],
  ['cb', 'Corbel House by Zandoro'],
  ['zh', 'Zandoro'],
  ['vn', 'Vantry Inn'],
  ['vr', 'Vernosa by Zandoro'],
  ['iv', 'ivra', outsideProgramme],
  ['zt', 'Zandoro Totavra'],
  ['hs', 'Hostavia'],
  ['mv', 'Minvelo by Zandoro'],
  ['sn', 'Somnara / Nocterra Hotels'],
  ['bl', 'Belcora by Zandoro', { brandLogoShort: {} }],
  ['lm', 'Ledgermoor Collection'],
  ['sb', 'Sample Brand', { brandLogoWhite: tavrelInnLogo, brandLogoBlack: tavrelInnLogo, brandLogoShort: {} }],
  ['ov', 'Orvo 9 by Zandoro'],
  [
    'pf',
    'Pressfield',
    { brandLogoWhite: pressfieldLogo, brandLogoBlack: pressfieldLogo, brandLogoShort: pressfieldLogo },
  ],
  ['rs', 'Roamstead by Zandoro'],
  ['md', 'Mardrel Collection by Zandoro'],
  ['lh', 'Lindhaven House By Zandoro'],
  ['ty', 'Tolvery Lodge'],
  ['zv', 'Zandoro Vacation Ownership'],
  ['sk', 'Skerrow by Zandoro'],
  ['gw', 'Greetwell Lodges'],
  ['cn', 'Cinevista'],
  ['kv', 'KORV by Zandoro'],
  ['bp', 'Brookpace Extended Stay by Zandoro'],
  ['zn', 'Zandoro'],
  ['sp', 'Surplo Holidays'],
];

export const builtInBrands = brands.map(([code, brandName, differences]) => ({
  brandId: code,
  brandCode: code,
  brandName,
  brandNameShort: null,
  brandInZR: true,
  brandLogoAndroid: null,
  brandLogoIos2x: null,
  brandLogoIos3x: null,
  brandLogoWhite: null,
  brandLogoBlack: null,
  brandLogoShort: null,
  ...differences,
}));
