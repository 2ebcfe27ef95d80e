/** Sorts the tokens for whoever looks them up; nothing else depends on it. */
export const TokenCategory = {
  AppSettings: 'App Settings',
  Profile: 'Profile',
  Points: 'Points',
  TierProgress: 'Tier Progress',
  Rewards: 'Rewards',
  Accelerator: 'Accelerator',
  Promotions: 'Promotions',
  Service: 'Service',
  Account: 'Account',
} as const;
export type TokenCategory = (typeof TokenCategory)[keyof typeof TokenCategory];

interface PlainToken {
  /** As authors write it. */
  placeholder: string;
  /** Names its value in the token data. */
  logicalKey: string;
  category: TokenCategory;
}

/** Stands for many tokens, which the pattern finds. */
interface RegexToken extends PlainToken {
  isRegex: true;
  regexPattern: string;
  defaultDateFormat: string;
}

const list = (category: TokenCategory, names: readonly string[]): PlainToken[] =>
  names.map((name) => ({ placeholder: `\${${name}}`, logicalKey: name, category }));

/** Followed by a promotion's code. */
export const endDateToken: RegexToken = {
  placeholder: '${endDate...}',
  logicalKey: 'endDate',
  category: TokenCategory.Promotions,
  isRegex: true,
  regexPattern: '\\$\\{endDate.*\\}',
  defaultDateFormat: 'MM/dd/yyyy',
};

/** The tokens that authors may write in any text. */
export const TOKEN_REGISTRY: readonly (PlainToken | RegexToken)[] = [
  ...list(TokenCategory.AppSettings, ['locale']),
  ...list(TokenCategory.Profile, [
    'memberNumber',
    'memberPoints',
    'memberLevel',
    'memberTier',
    'firstName',
    'lastName',
    'memberSince',
  ]),
  ...list(TokenCategory.Points, [
    'allPointsExpiring',
    'allPointsExpirationDate',
    'nextPointsExpiring',
    'nextPointsExpirationDate',
    'pointsExpiring',
    'pointsExpirationDate',
    'pointsRemaining',
    'pointsEarned',
    'transferredPoints',
  ]),
  ...list(TokenCategory.TierProgress, ['qualifiedNights', 'nextLevelExpirationDate', 'nextLevel', 'nightsToNextLevel']),
  ...list(TokenCategory.Rewards, ['freeAwards', 'redeemBy']),
  ...list(TokenCategory.Accelerator, [
    'acceleratorLevel',
    'acceleratorTotalNights',
    'acceleratorNightsNeeded',
    'acceleratorExpirationDate',
  ]),
  ...list(TokenCategory.Promotions, ['programNightsNeeded', 'promoNightsStayed']),
  endDateToken,
  ...list(TokenCategory.Service, ['memberServicesTelephone']),
  ...list(TokenCategory.Account, ['accountExpirationDate', 'resetEmail']),
];

export const isRegexToken = (token: PlainToken | RegexToken): token is RegexToken => 'isRegex' in token;
