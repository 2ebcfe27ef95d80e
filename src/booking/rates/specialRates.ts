import { SpecialRateType } from '@/content/constants';
import type { SpecialRatesContent } from '@/content/types';
import { SpecialRateNames } from '@/store/types/rates';

const rows = Object.entries(SpecialRateNames).map(([rateType, label]) => ({ label, rateType }));

/** The special rates to choose from until the content platform has named its own. */
export const FALLBACK_SPECIAL_RATES_DATA: SpecialRatesContent = {
  data: { specialRates: { items: [{ items: rows }] } },
};

/** Rates for which the guest types a code. */
export const isCodeType = (rateType: string | undefined): boolean =>
  rateType === SpecialRateType.CORPORATE_CODE || rateType === SpecialRateType.GROUP_CODE;

export const CORPORATE_CODE_LENGTH = 10;

export const sanitizeCorporateCodeInput = (text: string): string => text.replace(/[^0-9]/g, '');

export const isValidCorporateCode = (code: string): boolean =>
  code.length === CORPORATE_CODE_LENGTH && sanitizeCorporateCodeInput(code) === code;

/** An empty field isn't wrong yet. */
export const isCorporateCodeInvalid = (code: string): boolean => code !== '' && !isValidCorporateCode(code);
