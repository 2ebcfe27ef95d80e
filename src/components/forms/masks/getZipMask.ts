import type { Mask } from './masks';

const zipMasks: Record<string, Mask> = {
  US: ['00000', '00000-0000'],
  CA: 'A0A 0A0',
  BR: '00000-000',
  AR: ['0000', 'A0000AAA'],
};

/** How a country writes its postal codes; "" where any text may be one. */
export const getZipMask = (countryCode?: string): Mask =>
  countryCode !== undefined && Object.hasOwn(zipMasks, countryCode) ? (zipMasks[countryCode] ?? '') : '';
