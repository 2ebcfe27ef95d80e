/** The languages that the services know. */
export const SupportedLanguages = {
  EN_US: 'en-US',
  ES_LA: 'es-LA',
  DE_DE: 'de-DE',
  TR_TR: 'tr-TR',
  EN_CA: 'en-CA',
  FR_CA: 'fr-CA',
  ZH_CN: 'zh-CN',
} as const;

export type SupportedLanguage = (typeof SupportedLanguages)[keyof typeof SupportedLanguages];

/** Offered, not called yet. */
export const toSupportedLanguage = (code: string): SupportedLanguage | undefined =>
  Object.values(SupportedLanguages).find((language) => language === code);

/** Lets a phone into the development environments. */
export const X_ZAN_MDEV_HEADER_NAME = 'X-ZAN-MDEV';

/** Who asks: the content services answer the company's web site and this app differently. */
export const callerOptions = ['app', 'web'] as const;
export type Caller = (typeof callerOptions)[number];

export const MemberChannel = { RESPONSIVE: 'responsive', MOBILE: 'mobile' } as const;
export type MemberChannel = (typeof MemberChannel)[keyof typeof MemberChannel];

export const PageType = { BOOKING: 'booking' } as const;
export const UserType = { AUTHENTICATED: 'authenticated', UNAUTHENTICATED: 'unauthenticated' } as const;
