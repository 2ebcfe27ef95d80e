import { isValid } from '../dates/compareDates';
import { parseDate } from '../dates/parseDate';
import { formatDate } from '../dates/writeDates';
import { endDateToken, isRegexToken, TOKEN_REGISTRY } from './tokenRegistry';

export type TokenData = Readonly<Record<string, string | null | undefined>>;

/** From promotion code to the end of its registration, an ISO date-time. */
export type PromotionEndDates = Readonly<Record<string, string | undefined>>;

const keysByPlaceholder = new Map(
  TOKEN_REGISTRY.filter((token) => !isRegexToken(token)).map(({ placeholder, logicalKey }) => [
    placeholder,
    logicalKey,
  ]),
);

/** Up to the next brace: more may follow in the same text. */
const endDatePattern = new RegExp(endDateToken.regexPattern.replace('.*', '([^}]*)'), 'g');

/** "${endDate" is followed by a promotion's code. */
export const replaceEndDateTokens = (text: string, promotionEndDates: PromotionEndDates): string =>
  text.replace(endDatePattern, (_, code: string) => {
    const date = parseDate((Object.hasOwn(promotionEndDates, code) && promotionEndDates[code]) || '');
    return isValid(date) ? formatDate(date, endDateToken.defaultDateFormat) : '';
  });

/**
 * Fills the tokens of a text. A token without a value leaves nothing; one that we don't know stays as it is written.
 * Values are not searched for further tokens.
 */
export const replaceTokens = (
  text: string | null | undefined,
  tokenData: TokenData = {},
  promotionEndDates: PromotionEndDates = {},
): string => {
  if (!text?.includes('${')) return text ?? '';
  return text.replace(/\$\{[^}]*\}/g, (token) => {
    const key = keysByPlaceholder.get(token);
    return key === undefined ? replaceEndDateTokens(token, promotionEndDates) : (tokenData[key] ?? '');
  });
};
