import { isValid } from '../dates/compareDates';
import { parseDate } from '../dates/parseDate';
import { formatDate } from '../dates/writeDates';

/** The tokens that authors may write, as in "${firstName}". */
export const TOKEN_REGISTRY = new Set([
  'locale',
  // The member's profile
  'memberNumber',
  'memberPoints',
  'memberLevel',
  'memberTier',
  'firstName',
  'lastName',
  'memberSince',
  // Points
  'allPointsExpiring',
  'allPointsExpirationDate',
  'nextPointsExpiring',
  'nextPointsExpirationDate',
  'pointsExpiring',
  'pointsExpirationDate',
  'pointsRemaining',
  'pointsEarned',
  'transferredPoints',
  // The way to the next level
  'qualifiedNights',
  'nextLevelExpirationDate',
  'nextLevel',
  'nightsToNextLevel',
  // Rewards and promotions
  'freeAwards',
  'redeemBy',
  'acceleratorLevel',
  'acceleratorTotalNights',
  'acceleratorNightsNeeded',
  'acceleratorExpirationDate',
  'programNightsNeeded',
  'promoNightsStayed',
  // Service and account
  'memberServicesTelephone',
  'accountExpirationDate',
  'resetEmail',
]);

export type TokenData = Readonly<Record<string, string | null | undefined>>;

/** From promotion code to the end of its registration, an ISO date-time. */
export type PromotionEndDates = Readonly<Record<string, string | undefined>>;

const END_DATE = 'endDate';

const writeEndDate = (code: string, endDates: PromotionEndDates): string => {
  const date = parseDate((Object.hasOwn(endDates, code) && endDates[code]) || '');
  return isValid(date) ? formatDate(date, 'MM/dd/yyyy') : '';
};

/** "${endDate" is followed by a promotion's code. */
export const replaceEndDateTokens = (text: string, promotionEndDates: PromotionEndDates): string =>
  text.replace(/\$\{endDate([^}]*)\}/g, (_, code: string) => writeEndDate(code, promotionEndDates));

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
  return text.replace(/\$\{([^}]*)\}/g, (token, name: string) => {
    if (TOKEN_REGISTRY.has(name)) return tokenData[name] ?? '';
    return name.startsWith(END_DATE) ? writeEndDate(name.slice(END_DATE.length), promotionEndDates) : token;
  });
};
