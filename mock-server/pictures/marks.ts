import type { Brand } from '../world/brands';

/** What a hotel's sign says: the brand's own word, short enough for a façade. */
const words: Readonly<Record<string, readonly string[]>> = {
  TV: ['TAVREL'],
  OV: ['ORVO 9'],
  CB: ['CORBEL', 'HOUSE'],
  ZG: ['ZANDORO', 'GARDEN'],
  ZC: ['ZANDORO', 'GRAND'],
  ZT: ['ZANDORO', 'TOTAVRA'],
  ZV: ['ZANDORO', 'CLUB'],
  VN: ['VANTRY'],
  HV: ['HEARTVALE'],
  SN: ['SOMNARA'],
  LM: ['LEDGERMOOR'],
};

export const getWords = ({ code, name }: Brand): readonly string[] =>
  words[code] ?? [(name.split(' ')[0] ?? '').toUpperCase()];
