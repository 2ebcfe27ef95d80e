/*
 * Supplies the parameters, cookie and answers for tests of a member's promotions: a full list, an
 * empty one, a refusal and two thrown errors.
 */
import { writeCookie } from './writeCookie';

export const mockUrlParams = { accountNumber: '377941687M' };
export const mockParams = {
  refreshToken: 'ocko-omzmteq-pzoll',
  accessToken: 'koul-juusft-bqnme',
  language: 'en-US',
  ...mockUrlParams,
  seed: 'test-seed',
};
export const mockEmptyParams = { refreshToken: '', accessToken: '', language: '', accountNumber: '', seed: '' };
/**
 * Made from the complete parameters, account number included.
 */
export const mockCookie = writeCookie(mockParams);
export const mockTestParams = { params: mockParams, emptyParams: mockEmptyParams };

/**
 * Only the first promotion has a counter, and the second doesn't register members by itself, so
 * both cases can be tested.
 */
export const mockSuccessResponse = {
  success: true,
  data: [
    {
      promotionCode: 'SUMMER2025',
      registerStartDateTime: '2025-06-01T00:00:00Z',
      registerEndDateTime: '2025-08-31T23:59:59Z',
      autoRegister: true,
      counter: 'summer_promo_001',
    },
    {
      promotionCode: 'REWARDS100',
      registerStartDateTime: '2025-05-01T00:00:00Z',
      registerEndDateTime: '2025-12-31T23:59:59Z',
      autoRegister: false,
    },
    {
      promotionCode: 'WEEKEND15',
      registerStartDateTime: '2025-01-01T00:00:00Z',
      registerEndDateTime: '2025-12-31T23:59:59Z',
      autoRegister: true,
    },
  ],
};

/**
 * Having no promotions is still a success.
 */
export const mockEmptyPromotionsResponse = { success: true, data: [] };
/**
 * A refusal arrives as an ordinary answer without data, whereas the errors below are there to be
 * thrown.
 */
export const mockErrorResponse = {
  success: false,
  message: 'Failed to fetch promotions',
  errorCode: 'PROMOTIONS_ERROR',
};
export const mockNetworkError = new Error('Network error');
export const mockJsonError = new Error('Invalid JSON');
