/*
 * Gathers what analytics events share: campaign parameters, sign-in state, member profile, hotel
 * brand, page and locale. Identity, points and the saved card come from the store, while the
 * member's profile and promotions are handed in by the caller. The current page type decides which
 * hotel, if any, is named, so the navigation state has to be up to date before an event is built.
 * Missing values end as an empty string, `null` or 'None', depending on the block.
 */
import { jwtUtils } from '@/auth/jwtUtils';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { getChosenState } from '@/booking/choice/chosenState';
import { findBrandInfoByBrandId } from '@/content/appConfig/brands';
import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { formatDate } from '@/content/dates/writeDates';
import { aemLocaleKey } from '@/content/localeCodes';
import type { MemberPromotion } from '@/services/member/types';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectIdToken, selectUser, type IdentityClaims } from '@/store/slices/authSlice';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';
import { selectChannel, selectTrackingParam } from '@/store/slices/deeplinkSlice';
import { selectAvailablePoints } from '@/store/slices/loyaltySlice';
import { selectSavedCard } from '@/store/slices/paymentSlice';
import { store } from '@/store/store';
import type { SelectedProperty } from '@/store/types/selection';

import { getCurrentNavigationState } from './navigationTracking';
import { AnalyticsPageType } from './pages/AnalyticsPageType';

/** What every event tells besides its own data. All of it is read from the store at the moment of the call. */

interface UserProfileData {
  zandoroRewardsId: string;
  zandoroRewardsLevel: string;
  zandoroMemberProgression: string;
  zandoroCorvia: boolean;
  pointsBalance: string;
  pointsExpiration: string;
  rewardLockStatus: '' | 'Active' | 'Locked';
  paymentTypeStored: 'Yes' | 'No';
  userAttribute: string;
}

/**
 * One shared object is returned for every signed-out call, so a caller must copy it before writing
 * to it; getGlobalEventData spreads it. `rewardLockStatus` is blank only here, as a signed-in
 * member gets 'Active' or 'Locked'.
 */
const EMPTY_USER_PROFILE: UserProfileData = {
  zandoroRewardsId: '',
  zandoroRewardsLevel: '',
  zandoroMemberProgression: '',
  zandoroCorvia: false,
  pointsBalance: '',
  pointsExpiration: '',
  rewardLockStatus: '',
  paymentTypeStored: 'No',
  userAttribute: '',
};

/** Only on these pages does an event name the hotel's own brand. */
const BRAND_PAGE_TYPES: ReadonlySet<AnalyticsPageType> = new Set([
  AnalyticsPageType.PROPERTY_OVERVIEW,
  AnalyticsPageType.PROPERTY_IMAGE_GALLERY,
  AnalyticsPageType.PROPERTY_IMAGE_VIEWER,
  AnalyticsPageType.PROPERTY_MAP_DETAIL,
  AnalyticsPageType.PROPERTY_REVIEWS,
  AnalyticsPageType.PROPERTY_VIDEO_PLAYER,
  AnalyticsPageType.ROOMS_AND_RATES,
]);

/** On these it is the hotel of the chosen room, whatever was looked at since. */
const BOOKING_PAGE_TYPES: ReadonlySet<AnalyticsPageType> = new Set([
  AnalyticsPageType.BOOKING_FLOW,
  AnalyticsPageType.BOOKING_CONFIRMATION,
]);

/**
 * The same selector runs on one of two states: on booking pages on what getChosenState makes of
 * the state, on brand pages on the live state. On other pages the result is `null`, even if a
 * hotel is still selected.
 */
function getShownProperty(): SelectedProperty | null {
  const { currentPageType } = getCurrentNavigationState();
  const state = store.getState();
  if (BOOKING_PAGE_TYPES.has(currentPageType)) return selectSelectedProperty(getChosenState(state));
  return BRAND_PAGE_TYPES.has(currentPageType) ? selectSelectedProperty(state) : null;
}

/**
 * `||` makes an empty parameter count as absent and gives `null`; `??` would let the empty string
 * through.
 */
const readTrackingParam = (name: string): string | null => selectTrackingParam(store.getState(), name) || null;

export const getMarketingChannel = (): string => selectChannel(store.getState());

export const getIATACode = (): string | null => readTrackingParam('IATA');

/**
 * A `null` in `cid` or `icid` isn't final here, since enrichEventData may still fill it from the
 * stored parameters.
 */
export const getCampaignInfo = () => ({
  cid: readTrackingParam('CID'),
  icid: readTrackingParam('ICID'),
  derbysoft: { clickId: null, campaignId: null },
  groupCode: readTrackingParam('groupCode'),
  corpCode: readTrackingParam('corpCode'),
});

/**
 * The user in the store wins, and the token is decoded only when there is none. With neither, the
 * result is `null`, which the other functions take as signed out.
 */
function getSignedInUser(): IdentityClaims | null {
  const state = store.getState();
  const idToken = selectIdToken(state);
  return selectUser(state) ?? (idToken ? jwtUtils.decode(idToken) : null);
}

export const getAuthenticationStatus = (): 'True' | 'False' => (getSignedInUser() ? 'True' : 'False');

/**
 * Flags that are false or missing drop out before the join: a military member with Premier gives
 * 'Military, Premier', and no flag at all gives an empty string and so 'None'.
 */
const getUserAttribute = (profile: MemberProfile): string =>
  [
    profile.isMilitaryMember && 'Military',
    profile.isZandoroRewardsCorvia && 'Corvia',
    profile.isPlenorPremier && 'Premier',
  ]
    .filter(Boolean)
    .join(', ') || 'None';

/**
 * A signed-in member whose profile isn't there yet still gets a full record, with the progression
 * reading ' - '. With 5 nights needed and tier code 'G' it reads '5 - G', and `??` keeps a count
 * of 0 as '0'.
 */
export function getUserProfileData(profile: MemberProfile = {}): UserProfileData {
  const user = getSignedInUser();
  if (!user) return EMPTY_USER_PROFILE;
  const state = store.getState();
  return {
    zandoroRewardsId: user.membership_number || profile.accountNumber || '',
    zandoroRewardsLevel: profile.currentTierLevel || profile.currentTier?.description || '',
    zandoroMemberProgression: `${profile.nightsNeeded ?? ''} - ${profile.projectedTier?.tierCode ?? ''}`,
    zandoroCorvia: profile.isZandoroRewardsCorvia === true,
    pointsBalance: String(selectAvailablePoints(state)),
    pointsExpiration: profile.pointExpiryInfo?.expirationDate ?? '',
    rewardLockStatus: profile.accountStatusCode === 'LOCKED' ? 'Locked' : 'Active',
    paymentTypeStored: selectSavedCard(state) ? 'Yes' : 'No',
    userAttribute: getUserAttribute(profile),
  };
}

/**
 * Each entry is rebuilt from two fields, so other details of a promotion don't go out with the
 * event.
 */
export const getPromoProgressData = (promotions: readonly MemberPromotion[] = []) =>
  promotions
    .filter(({ registered }) => registered === true)
    .map(({ promotionCode }) => ({ promotionCode, registered: true }));

/**
 * 'None' stands both for a page without a hotel and for a brand that the configuration lookup
 * doesn't yield. getBrandValue compares with this exact word, so the two must change together.
 */
export function getBrandInfo(): { brand: string; brandId: string } {
  const property = getShownProperty();
  const info = property && findBrandInfoByBrandId(getAppConfigSnapshot().brandInfo, property.brand);
  return { brand: info?.brandName ?? 'None', brandId: info?.brandId ?? 'None' };
}

export function getNavigationInfo() {
  const page = getCurrentNavigationState();
  return {
    pageTitle: page.currentPageName,
    pageUrl: page.currentPageUrl,
    pageType: page.currentPageType,
    previousPageName: page.previousPageName,
    previousPageUrl: page.previousPageUrl,
    breadcrumbs: page.breadcrumbs,
  };
}

/**
 * A key such as 'en_us' becomes 'en-us' and splits into 'en' and 'us'. Without a separator the
 * country stays empty, and a third part would show only in `locale`.
 */
export function getLocaleInfo() {
  const locale = aemLocaleKey(selectLanguage(store.getState())).replaceAll('_', '-');
  const [language = '', country = ''] = locale.split('-');
  return { language, country, locale };
}

/**
 * The date is taken at each call, so `pagePublishDate` is the day on which the event is built.
 */
export const getBuildDate = (): string => formatDate(new Date());
