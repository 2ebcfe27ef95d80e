/*
 * Describes the content answers that the rest of the app reads. These are types alone: nothing
 * here checks an answer at run time, so a member declared as required is still only a promise.
 * Many answers nest their list as `data`, then a named member, then `items`, and `ContentList`
 * stands for that last step. Members marked both optional and nullable can be missing in two ways,
 * and readers have to cope with both.
 */
import type { AssetType } from './constants';

/** Answers of the content platform, as the app reads them and the local company writes them. */

export interface RichText {
  /**
   * Up to three forms, and each may be missing: an object that is there need not hold any text.
   */
  plaintext?: string | null;
  markdown?: string | null;
  html?: string | null;
}

export interface ContentImage {
  path?: string | null;
  _path?: string | null;
  /**
   * The address that `getSplashScreenImageUrl` reads; null or an empty text gives no picture
   * there, even if `path` is filled. The built-in guest picture sets both for that reason.
   */
  _dmS7Url?: string | null;
  _dynamicUrl?: string | null;
}

export interface ContentAsset extends ContentImage {
  /**
   * With `AssetType.MULTIMEDIA` the still picture is preferred to the asset's own address.
   */
  type: AssetType;
}

/**
 * `getAuthSplashImageFromCarousel` tells this wrapper from a bare array by the presence of
 * `items`.
 */
export interface ContentList<T> {
  items: T[];
}

/**
 * Shares `asset` and `videoKeyFrameImage` with `SplashScreenItem`, so the same picture helpers
 * serve both. `position` has to become a number before sorting: as text, "10" comes before "9".
 */
export interface HeroCarouselContentItem {
  title?: string;
  altText?: string;
  /** A whole number as text: the order of the slides. */
  position: string;
  /**
   * Declared as required, yet an item can arrive without it. `keepPictured` drops such items and
   * has to run before anything reads `asset.type`.
   */
  asset: ContentAsset;
  /**
   * When a film has none, `getSplashScreenImageUrl` falls back on the asset's own address.
   */
  videoKeyFrameImage?: ContentImage | null;
  jwpId?: string;
  caption?: RichText;
  linkUrl?: string;
  linkLabel?: string;
}
export type HeroCarouselContent = ContentList<HeroCarouselContentItem>;

export interface SplashScreenItem {
  /**
   * `isSplashItemUnauthenticated` looks here for the guests' tag; an item without tags counts as
   * not meant for guests.
   */
  _tags: string[];
  title?: string;
  asset: ContentAsset;
  videoKeyFrameImage?: ContentImage | null;
}
export interface SplashScreenContent {
  data: { splashScreen: ContentList<SplashScreenItem> };
}

export interface TabNavigationItem {
  key: string;
  title: string;
  altTitle?: string | null;
  screen: string;
  visible: boolean;
  activeIcon: { path: string };
  inactiveIcon: { path: string };
}

export interface TravelBundleTab {
  tabId: string;
  label: string;
  enabled: boolean;
  /**
   * A number, unlike the carousel's `position`, so it can be compared directly.
   */
  order: number;
}
export interface TravelBundleContent {
  data: { travelBundleTabs: ContentList<TravelBundleTab> };
}

export interface SpecialRate {
  label: string;
  rateType: string;
}
export interface SpecialRatesContent {
  /**
   * Lists within a list: the first rate is at `data.specialRates.items[0].items[0]`.
   */
  data: { specialRates: ContentList<ContentList<SpecialRate>> };
}

export interface ScreenCta {
  /**
   * The fixed text tells the members of `ScreenItem` apart: once `type` is compared, the compiler
   * knows which fields exist.
   */
  type: 'MobileScreenGenericCtaModel';
  tags: string[];
  id: string;
  image?: ContentImage | null;
  /**
   * May be null but not left out, so an object built without a title doesn't compile.
   */
  title: RichText | null;
  subtitle?: RichText | null;
  url?: string | null;
  screen?: string | null;
}

export interface ScreenCard {
  type: 'MobileScreenGenericCardModel';
  tags: string[];
  id: string;
  title: RichText | null;
  subtitle?: RichText | null;
  description?: RichText | null;
  image?: ContentImage | null;
  iconName?: string | null;
  primaryCta?: ScreenCta | null;
  secondaryCta?: ScreenCta | null;
  authPartnerURL?: string | null;
  unauthPartnerURL?: string | null;
  partnerId?: string | null;
}

export interface ScreenContainer {
  type: 'MobileScreenGenericContainerModel';
  tags: string[];
  id: string;
  title?: RichText | null;
  subtitle?: RichText | null;
  modelAfter?: string | null;
  /**
   * Containers may hold further containers, so reading all cards takes a recursive walk.
   */
  items: ScreenItem[];
}

export type ScreenItem = ScreenCta | ScreenCard | ScreenContainer;

export interface MobileScreenContent {
  /**
   * The top level holds containers alone; cards and single actions are found within their `items`.
   */
  data: { mobileScreenGenericContainerList: ContentList<ScreenContainer> };
}

export interface DealStep {
  multisteplabel?: string | null;
  buttonCtaText?: string | null;
  /**
   * Can be of any shape and must be narrowed before use, for instance with `asText` or `getIn`.
   */
  buttonCtaPath?: unknown;
  buttonCtaUrl?: string | null;
  functionalitymapping?: string | null;
  memberOffers?: { memberdescriptionkey?: string; memberdescriptiondetail?: RichText | null }[];
}

/** A deal's own content. Editors leave most of it empty. */
export interface DealContent {
  cardDisclaimerText?: string | null;
  cardEyebrowText?: string | null;
  landingPageEyebrow?: string | null;
  shortheadlinehead?: RichText | null;
  /**
   * A different member from `shortheadlineText`, by one capital. Both have the same type, so the
   * compiler won't notice a mix-up.
   */
  shortheadlinetext?: RichText | null;
  shortheadlineText?: RichText | null;
  shortheadlineCopy?: RichText | null;
  longheadlineText?: RichText | null;
  longheadlineSubhead?: RichText | null;
  longheadlineCopy?: RichText | null;
  termsandconditions?: { name?: RichText | null; description?: RichText | null } | null;
  startDate?: string | null;
  endDate?: string | null;
  buttonCtaText?: string | null;
  buttonCtaUrl?: string | null;
  /**
   * Text here, but unknown in `DealStep`: a step's path can't stand in for this one without a
   * check.
   */
  buttonCtaPath?: string | null;
  isDetailPageRequired?: boolean | null;
  campaignid?: string | null;
  passcode?: string | null;
  kestropromocode?: string | null;
  dealsRegistration?: string | null;
  minLengthStay?: number | null;
  disableProgressBar?: boolean | null;
  cardImage?: ContentImage | null;
  shorticonImage?: ContentImage | null;
  dealcarousel2icon?: ContentImage | null;
  shortImage?: ContentImage | null;
  longiconImage?: ContentImage | null;
  longImage?: ContentImage | null;
  authPartnerURL?: string | null;
  unauthPartnerURL?: string | null;
  partnerId?: string | null;
  overlayRequired?: boolean | null;
  overlayIcon?: ContentImage | null;
  overlayHeadline?: RichText | null;
  overlayLongText?: RichText | null;
  ledraAuthPartnerURL?: string | null;
  ledraUnauthPartnerURL?: string | null;
  /** "key=value|key=value" */
  ledraRequestPostParams?: string | null;
  memberstep?: DealStep[] | null;
}

/**
 * `dealsShow` is text, so compare it with "yes": a plain truth test would let "no" through.
 */
export interface Deal {
  /** Shown only when it is "yes". */
  dealsShow?: string;
  dealstype?: string | null;
  placement?: string | null;
  productName?: string | null;
  title?: string | null;
  /**
   * The deal's content lies one level down and may be missing altogether, leaving just the few
   * members above.
   */
  dealPath?: DealContent | null;
}

export interface DealsContent {
  /**
   * Each entry of the list has its own `deals`, so the first deal is at
   * `data.orderdealList.items[0].deals[0]`.
   */
  data: { orderdealList: ContentList<{ title?: string; locale?: string; deals: Deal[] }> };
}

export interface EnhanceYourStayCard {
  title: string;
  description: string;
  link?: string | null;
  ctaText?: string | null;
  ctaLink?: string | null;
  image?: string | null;
}
export interface EnhanceYourStayContent {
  /**
   * Directly at the top, without the `data` and `items` steps that many other answers have.
   */
  cards: EnhanceYourStayCard[];
}

export interface ApplebeesInterstitialItem {
  title?: string | null;
  subtitle?: string | null;
  body?: RichText | null;
  primaryCta__text?: string | null;
  primaryCta__href?: unknown;
  secondaryCta__text?: string | null;
  secondaryCta__href?: unknown;
}
export interface ApplebeesInterstitialContent {
  data: { applebeesInterstitial: ContentList<ApplebeesInterstitialItem> };
}

export interface FilterOption {
  name: string;
  value: string;
}
/**
 * Names with a hyphen need brackets, as in `filters['distance-options']`. The two optional lists
 * may be absent.
 */
export interface SearchFiltersContent {
  amenities: FilterOption[];
  'distance-options': FilterOption[];
  'hotel-brands': FilterOption[];
  'points-tiers'?: FilterOption[];
  'hotel-types'?: FilterOption[];
}

export interface LegalCopyItem {
  _tags?: string[];
  id?: RichText | null;
  name?: RichText | null;
  title?: RichText | null;
  subTitle?: RichText | null;
  description?: RichText | null;
  /** Country codes: shown there only. */
  showOn?: string[] | null;
  /** Country codes: hidden there. */
  hideOn?: string[] | null;
  /**
   * Needs a substitute before sorting: subtracting with undefined gives NaN, which is no usable
   * order.
   */
  order?: number | null;
  /** Joining needs this consent. */
  makeItRequired?: boolean | null;
  /** Whether its box is ticked. */
  checkboxStatus?: boolean | null;
}
export interface LegalCopyContent {
  data: { legalCopy: ContentList<LegalCopyItem> };
}

export interface PerkContent {
  icon?: ContentImage | null;
  title?: string | null;
  description?: RichText | null;
}

/**
 * Plain texts that must all be there, so a `PerkContent`, with its rich description and missing
 * parts, can't be passed as one.
 */
export interface MembershipPerk {
  image: string;
  title: string;
  description: string;
}

/** A banner of the search results. */
export interface SearchAlertBanner {
  type: string;
  headline: string;
  description?: string;
  userState?: string[];
  image?: { src: string; altText?: string };
  primaryCta?: { href: string; text: string };
}
export interface SearchAlertContent {
  banners: SearchAlertBanner[];
}

export interface BrandPicture {
  src: string;
  altText?: string;
  /**
   * Required but possibly empty, so a first variation can't be counted on.
   */
  variations: { url: string }[];
}

export interface HotelBrandContent {
  brandCode: string;
  title: string;
  categoryId: string;
  logo?: string;
  images: BrandPicture[];
  /** HTML */
  description: string;
  /** "TV:00123" */
  featuredHotels?: string[];
}

/** One tab of the brands screen. */
export interface BrandGroupContent {
  id: string;
  label: string;
  description: string;
  image?: BrandPicture;
  /**
   * Optional, while a brand's `categoryId` is not: a brand may name a category that has no label
   * here.
   */
  categories?: { categoryId: string; label: string }[];
  brands: HotelBrandContent[];
}

export interface SurfaceIdContent {
  _path: string;
  surfaceId: string;
  componentId?: string | null;
}

export interface OurBrandsHeroContent {
  tab: string;
  title: string;
  description: string;
  backgroundImage?: ContentImage | null;
}

/** A site-wide alert as editors write it. */
export interface AlertContent {
  alertId?: string | null;
  alertBrands?: string | null;
  title?: string | null;
  alertMessage?: RichText | null;
  textIsRich?: boolean | null;
  alertType?: string | null;
  backgroundImage?: ContentImage | null;
  startDate?: string | null;
  endDate?: string | null;
  buttonLink__text?: string | null;
  /**
   * The address is wrapped in an object that may be null, and so may its `_path`.
   */
  buttonLink__href?: { _path?: string | null } | null;
  secondaryLink__text?: string | null;
  secondaryLink__href?: { _path?: string | null } | null;
}

/** One language that the content platform knows. */
export interface MobileLanguage {
  language: string;
  languageLabel?: string;
  enabled: boolean;
}

export interface CardOfferMapping {
  country?: string | null;
  isDebitCard?: boolean | null;
  debitCardCpcCode?: string | null;
  cardCpcCode?: string | null;
  ipsOfferId?: string | null;
  fullAppOfferId?: string | null;
  upsellIpsOfferId?: string | null;
  upsellFullAppOfferId?: string | null;
  upsellOfferApplicable?: boolean | null;
  upsellOfferingCardCpcCode?: string | null;
  /**
   * Either a bare text or a picture object. Test for null as well as for the type, since `typeof
   * null` is 'object' too.
   */
  cardImage?: string | ContentImage | null;
  cardTitleText?: string | null;
  cardSubtitleText?: string | null;
  cardStatementcreditamount?: number | null;
  cardDescription?: string | null;
  /**
   * As an object it has just `path`, so it can't be read like a `ContentImage` with its several
   * addresses.
   */
  termsAndConditionsLink?: string | { path?: string | null } | null;
  offerDetails?: string | RichText | null;
  cardDisclaimertext?: string | null;
  /** Beside the rates of the card's holders. */
  eyebrowLeft?: string | null;
  eyebrowRight?: string | null;
  redemptionEyebrowLeft?: string | null;
  redemptionEyebrowRight?: string | null;
}

/**
 * These settings lie beside the `items` of a list entry, not within the single mappings.
 */
export interface ApplyFlowSettings {
  barclaysUrl?: string | null;
  barclaysRedirectUrl?: string | null;
  barclaysEncryptionType?: string | null;
  defaultBarclaysCardCpcCode?: string | null;
  defaultBarclaysCardIpsOfferId?: string | null;
  defaultBarclaysCardFullAppOfferId?: string | null;
  defaultExternalBankCardCpcCode?: string | null;
  debitButtonUrl?: string | null;
  externalBankCardUrl?: string | null;
  neoUrl?: string | null;
}

export interface CardOfferMappingsContent {
  /**
   * Each outer entry is both settings and a list: `items[0].barclaysUrl` is a setting,
   * `items[0].items[0].cardCpcCode` belongs to a mapping.
   */
  data: { creditCardOfferMappings: ContentList<ApplyFlowSettings & ContentList<CardOfferMapping>> };
}
