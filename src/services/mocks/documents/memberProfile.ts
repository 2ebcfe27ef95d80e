/*
 * Supplies what tests of the member profile need: request parameters, full and empty, the matching
 * cookie, the service's answer and the result that the app makes of it. The parameters are built
 * from parts, so the cookie and the request agree on the tokens. The result spreads the answer and
 * adds the derived fields, so a change to the answer carries over, but the derived values must be
 * adjusted by hand.
 */
import { writeCookie } from './writeCookie';

export const mockBaseUrl = 'https://api.example.com';

export const mockHeaderParams = { refreshToken: '1234567890', accessToken: '1234567890', language: 'en-US' };
export const mockUrlParams = { memberIdentifier: '1234567890', includeRolloverNights: true };
export const mockParams = { ...mockHeaderParams, ...mockUrlParams, seed: 'XXXX-XXXXX-XXXX-8785-XXXXXXX' };
/**
 * Takes the header values and the seed, but not the member's number or the rollover option.
 */
export const mockCookie = writeCookie({ ...mockHeaderParams, seed: mockParams.seed });
export const mockTestParams = { baseUrl: mockBaseUrl, params: mockParams };

export const mockEmptyHeaderParams = { refreshToken: '', accessToken: '', language: '' };
export const mockEmptySearchParams = { memberIdentifier: '' };
/**
 * The keys are present with empty values, which is a different case from missing keys.
 */
export const mockEmptyParams = { ...mockEmptyHeaderParams, ...mockEmptySearchParams };

/**
 * Shared by the current and the projected tier, since a new member stays where she is.
 */
const blue = { tierCode: 'B', description: 'Blue' };
/**
 * Nothing is accrued yet, so the nights needed for the next level are its whole requirement: 5 for
 * Gold.
 */
const describeLevel = (tierCode: string, description: string, requiredAmount: number) => ({
  tierCode,
  typeCode: 'Earned',
  description,
  accruedAmount: 0,
  requiredAmount,
});

/**
 * The tier is read from the last three characters of the code: 'TESSARO-TIER103' gives 103. A code
 * that ends otherwise would give NaN or a wrong number. One price fills both amounts.
 */
const describeAward = (redemptionItemId: number, redemptionItemCode: string, price: number, type: string) => ({
  redemptionItemId,
  typeCode: 'A',
  redemptionItemCode,
  currencyRequired: price,
  nightsRequired: price,
  type,
  tier: Number(redemptionItemCode.slice(-3)),
});

/** A new member: Blue, without points. */
export const mockSuccessResponse = {
  success: true,
  accountNumber: '377941687M',
  firstName: 'Sample',
  lastName: 'Member',
  enrollmentCode: '',
  enrollmentDateTime: '2025-06-27',
  enrollmentDeviceTypeCode: 'Web',
  enrollmentLocation: '',
  enrollmentSourceCode: 'IPRO',
  accountStatusCode: 'A',
  currentTier: { ...blue, startDate: '2025-06-27', endDate: '4000-12-31', rolloverNights: 0 },
  projectedTier: { ...blue, endDate: '4000-12-31' },
  earningTier: {
    tierCode: 'G',
    description: 'Gold',
    counterTypeCode: 'Nights',
    accruedAmount: 0,
    requiredAmount: 5,
  },
  aspirationTiers: [
    describeLevel('G', 'Gold', 5),
    describeLevel('P', 'Platinum', 15),
    describeLevel('D', 'Diamond', 40),
  ],
  redemptionTierInfo: [
    describeAward(132, 'FLEXSRB7-TIER101', 750, 'PAC'),
    describeAward(133, 'FLEXSRB8-TIER101', 1500, 'PAC'),
    describeAward(134, 'TESSARO-TIER103', 6000, 'PAC'),
    describeAward(135, 'NIVARO-TIER101', 7500, 'FNS'),
    describeAward(136, 'NIVARO-TIER102', 15_000, 'FNS'),
    describeAward(137, 'NIVARO-TIER103', 30_000, 'FNS'),
  ],
};

/** The same member as the app knows her. */
export const mockSuccessResult = {
  ...mockSuccessResponse,
  isMilitaryMember: false,
  isZandoroRewardsCorvia: false,
  isPlenorPremier: false,
  isPlenorPlus: false,
  numNivaroNights: 0,
  numTessaroNights: 0,
  pointsInfo: undefined,
  currentTierLevel: 'blue',
  nightsNeeded: 5,
};

export const mockNetworkError = new Error('Network error');
export const mockJsonError = new Error('Invalid JSON');
