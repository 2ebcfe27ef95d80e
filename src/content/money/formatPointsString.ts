import { getAmountFormatter } from './numberFormatters';

/** Points as the language groups them: "12,500" or "12 500". */
export const formatPointsString = (locale: string, value: number | string): string =>
  getAmountFormatter(locale).format(Number(value));
