import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

import { fromFormat } from './parseDate';

/** Month first comes before day first: "01/02/2025" is the second of January, "13/01/2025" the thirteenth. */
const readableFormats = [
  'MM/dd/yyyy',
  'MM-dd-yyyy',
  'MM.dd.yyyy',
  'yyyy/MM/dd',
  'yyyy-MM-dd',
  'yyyy.MM.dd',
  'dd/MM/yyyy',
  'dd-MM-yyyy',
  'dd.MM.yyyy',
];

/** A date text of any usual order as "yyyy-MM-dd"; one that can't be read comes back as it is. */
export const normalizeDateFormat = (text?: string | null): string => {
  if (!text) return '';
  const trimmed = text.trim();
  if (/^\d{4}-\d{2}-\d{2}$/.test(trimmed)) return trimmed;
  const date = readableFormats.map((pattern) => fromFormat(trimmed, pattern)).find(isValid);
  if (date) return format(date, 'yyyy-MM-dd');
  console.warn(`Could not parse date format: ${text}`);
  return text;
};

/** Hotels write times as "0930" or "09:30"; both become "09:30:00". */
export const normalizeTimeFormat = (text: string): string => text.replace(/^([01]\d|2[0-3]):?([0-5]\d)$/, '$1:$2:00');
