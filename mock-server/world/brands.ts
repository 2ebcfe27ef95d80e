/**
 * Every hotel brand. Names and the order of tier brands are the company's; the codes are invented and must be the
 * ones that the app's configuration names.
 */

export type BrandClass = 'economy' | 'midscale' | 'upscale' | 'luxury' | 'extended' | 'resort' | 'casino';

export type Brand = {
  code: string;
  /** The name that stands before a hotel's own. */
  name: string;
  kind: BrandClass;
  /** The brand's colour, for logos and pictures. */
  colour: string;
  /** Tier brands have content of their own under their own code. */
  isTier?: true;
  /** The only brand outside the loyalty programme. */
  isOutsideProgramme?: true;
  /** The hotel itself changes its stays, whatever their rate allows. */
  isChangedByHotelOnly?: true;
};

export const brands: readonly Brand[] = [
  { code: 'TV', name: 'Tavrel Inn by Zandoro', kind: 'midscale', colour: '#0a5c7a' },
  { code: 'OV', name: 'Orvo 9 by Zandoro', kind: 'economy', colour: '#c8371f' },
  { code: 'SK', name: 'Skerrow by Zandoro', kind: 'midscale', colour: '#22577a' },
  { code: 'VR', name: 'Vernosa by Zandoro', kind: 'midscale', colour: '#3c7a3b' },
  { code: 'MV', name: 'Minvelo by Zandoro', kind: 'economy', colour: '#e07a1f' },
  { code: 'CV', name: 'Calvenly by Zandoro', kind: 'midscale', colour: '#8a4fbf' },
  { code: 'BL', name: 'Belcora by Zandoro', kind: 'upscale', colour: '#8c1c3a' },
  { code: 'RS', name: 'Roamstead by Zandoro', kind: 'economy', colour: '#2f6f9f' },
  { code: 'CB', name: 'Corbel House by Zandoro', kind: 'economy', colour: '#b5502d' },
  { code: 'BP', name: 'Brookpace Extended Stay by Zandoro', kind: 'extended', colour: '#2a7f86' },
  { code: 'KV', name: 'KORV by Zandoro', kind: 'upscale', colour: '#20242c' },
  { code: 'TS', name: 'Tressal Suites by Zandoro', kind: 'upscale', colour: '#57497a' },
  { code: 'ZG', name: 'Zandoro Garden', kind: 'upscale', colour: '#2e7d5b', isTier: true },
  { code: 'ZH', name: 'Zandoro', kind: 'upscale', colour: '#004b87', isTier: true },
  { code: 'ZC', name: 'Zandoro Grand', kind: 'luxury', colour: '#7a5c1e', isTier: true },
  { code: 'GM', name: 'Glimmet by Zandoro', kind: 'upscale', colour: '#b8860b', isTier: true },
  { code: 'RL', name: 'Relumbra by Zandoro', kind: 'luxury', colour: '#3d3a5c', isTier: true },
  { code: 'DV', name: 'Dravina Hotels and Resorts by Zandoro', kind: 'resort', colour: '#008a8a' },
  { code: 'MD', name: 'Mardrel Collection by Zandoro', kind: 'luxury', colour: '#5a2a4a' },
  {
    code: 'IV',
    name: 'IVRA Suites Extended Stay by Zandoro',
    kind: 'extended',
    colour: '#d0457a',
    isOutsideProgramme: true,
  },
  { code: 'VN', name: 'Vantry Inn', kind: 'economy', colour: '#4d6b2f' },
  { code: 'HV', name: 'Heartvale Inn by Zandoro', kind: 'economy', colour: '#b33951' },
  { code: 'UV', name: 'upvale', kind: 'upscale', colour: '#4a5568' },
  { code: 'ZT', name: 'Zandoro Totavra', kind: 'luxury', colour: '#0f4c5c' },
  { code: 'HS', name: 'Hostavia', kind: 'economy', colour: '#e0533d' },
  { code: 'SN', name: 'Somnara / Nocterra Hotels', kind: 'midscale', colour: '#2b3a67' },
  { code: 'LM', name: 'Ledgermoor Collection', kind: 'luxury', colour: '#3b3b3b' },
  { code: 'PF', name: 'Pressfield', kind: 'midscale', colour: '#6b705c' },
  { code: 'LH', name: 'Lindhaven House By Zandoro', kind: 'upscale', colour: '#7b8f3a' },
  { code: 'TY', name: 'Tolvery Lodge', kind: 'midscale', colour: '#6f4518' },
  { code: 'GW', name: 'Greetwell Lodges', kind: 'midscale', colour: '#386641' },
  { code: 'CN', name: 'Cinevista', kind: 'upscale', colour: '#9d0208' },
  { code: 'SP', name: 'Surplo Holidays', kind: 'resort', colour: '#f08a24' },
  {
    code: 'ZV',
    name: 'Zandoro Vacation Ownership',
    kind: 'resort',
    colour: '#00798c',
    isChangedByHotelOnly: true,
  },
  { code: 'CE', name: 'Caesars Entertainment', kind: 'casino', colour: '#8d6b1f' },
];

/** Brands above the tier brands, and entries that only stand in the configuration: they need a logo, not hotels. */
export const brandsWithoutHotels: readonly Brand[] = [
  { code: 'ZN', name: 'Zandoro', kind: 'upscale', colour: '#00599c' },
  { code: 'KL', name: 'Kel', kind: 'upscale', colour: '#6d597a' },
  { code: '00', name: 'Zandoro', kind: 'midscale', colour: '#666666' },
  { code: 'DB', name: 'Demo Brand', kind: 'midscale', colour: '#666666' },
  { code: 'SB', name: 'Sample Brand', kind: 'midscale', colour: '#666666' },
];

const byCode = new Map([...brands, ...brandsWithoutHotels].map((brand) => [brand.code, brand]));

export const findBrand = (code: string): Brand | undefined => byCode.get(code.trim().toUpperCase());

export const makeSlug = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replaceAll('&', 'and')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
