/*
 * Works out which values a build still lacks. While the module loads, a table pairs each name with
 * the value this build got, so a later change of the environment doesn't show. Where the fallback
 * in the settings is empty or looks like a placeholder, the table takes the setting itself. Where
 * the fallback would pass for a real value, as `000000000` does for the store id, it reads the
 * variable directly. `listMissing` then keeps the names whose value is empty or matches the
 * placeholder pattern, in the table's order.
 */
import { settings } from './settings';

const { errorReporting, experiencePlatform, helpCentre, identity, mapPlatform, videoPlatform, webDomains, webFonts } =
  settings;

/** What a release needs, by the variable that brings it, or by its place in the settings. The README says what each is for. */
const needs = {
  EXPO_PUBLIC_COMPANY_DOMAIN: settings.companyDomain,
  EXPO_PUBLIC_CONTENT_DOMAIN: settings.contentDomain,
  EXPO_PUBLIC_IDENTITY_DOMAIN: identity.production.domain,
  'identity.production.tenantHost': identity.production.tenantHost,
  webDomains: Object.values(webDomains).join(' '),
  EXPO_PUBLIC_APP_ID: settings.storeIds.android,
  EXPO_PUBLIC_APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID,
  EXPO_PUBLIC_MAP_KEY_ANDROID: mapPlatform.androidKey,
  EXPO_PUBLIC_MAP_KEY_IOS: mapPlatform.iosKey,
  EXPO_PUBLIC_MAP_KEY_PLACES: mapPlatform.key,
  EXPO_PUBLIC_PLACES_SERVICE: process.env.EXPO_PUBLIC_PLACES_SERVICE,
  GOOGLE_SERVICES_FILE: process.env.GOOGLE_SERVICES_FILE,
  EXPO_PUBLIC_EXPERIENCE_HOST: experiencePlatform.edgeHost,
  EXPO_PUBLIC_EXPERIENCE_PRODUCTION_ID: process.env.EXPO_PUBLIC_EXPERIENCE_PRODUCTION_ID,
  EXPO_PUBLIC_EXPERIENCE_STAGING_ID: process.env.EXPO_PUBLIC_EXPERIENCE_STAGING_ID,
  EXPO_PUBLIC_EXPERIENCE_DEVELOPMENT_ID: process.env.EXPO_PUBLIC_EXPERIENCE_DEVELOPMENT_ID,
  EXPO_PUBLIC_MONITORING_HOST: errorReporting.intakeHost,
  EXPO_PUBLIC_MONITORING_TOKEN: errorReporting.clientToken,
  EXPO_PUBLIC_MONITORING_APPLICATION: errorReporting.applicationId,
  EXPO_PUBLIC_HELP_HOST: helpCentre.production.host,
  EXPO_PUBLIC_HELP_PAGE: helpCentre.production.pageUrl,
  EXPO_PUBLIC_HELP_CLIENT: helpCentre.production.clientId,
  EXPO_PUBLIC_HELP_SECRET: process.env.EXPO_PUBLIC_HELP_SECRET,
  EXPO_PUBLIC_MEMBER_SERVICES_NUMBER: settings.memberServicesNumber,
  EXPO_PUBLIC_MEMBER_SERVICES_FAX: settings.memberServicesFax,
  EXPO_PUBLIC_MEMBER_SERVICES_ADDRESS: process.env.EXPO_PUBLIC_MEMBER_SERVICES_ADDRESS,
  EXPO_PUBLIC_RESERVATIONS_NUMBER: settings.reservationsNumber,
  EXPO_PUBLIC_CARD_ISSUER_DOMAIN: settings.cardIssuerDomain,
  EXPO_PUBLIC_CARD_ISSUER_CARD_TYPES: process.env.EXPO_PUBLIC_CARD_ISSUER_CARD_TYPES,
  EXPO_PUBLIC_CANADA_CARD_TYPES: process.env.EXPO_PUBLIC_CANADA_CARD_TYPES,
  EXPO_PUBLIC_PREMIER_CARD_TYPE: process.env.EXPO_PUBLIC_PREMIER_CARD_TYPE,
  EXPO_PUBLIC_PLUS_CARD_TYPE: process.env.EXPO_PUBLIC_PLUS_CARD_TYPE,
  EXPO_PUBLIC_TIER_BRANDS: process.env.EXPO_PUBLIC_TIER_BRANDS,
  EXPO_PUBLIC_CASINO_DOMAIN: settings.casinoPartnerDomain,
  EXPO_PUBLIC_RESTAURANT_DOMAIN: settings.restaurantPartnerDomain,
  EXPO_PUBLIC_GREEN_BADGE_PICTURE: process.env.EXPO_PUBLIC_GREEN_BADGE_PICTURE,
  EXPO_PUBLIC_VIDEO_MEDIA_ENDPOINT: videoPlatform.mediaEndpoint,
  EXPO_PUBLIC_FONT_STYLES_HOST: webFonts.stylesHost,
  EXPO_PUBLIC_FONT_FILES_HOST: webFonts.filesHost,
};

/** A domain that nobody can own, or a number that nobody has. Names of apps begin with the domain's end. */
const placeholder = /\bexample\b|555-?01\d\d$/;

/** What an app still lacks before it is ready for guests. */
export const listMissing = (): string[] =>
  Object.entries(needs).flatMap(([name, value]) => (!value || placeholder.test(value) ? name : []));
