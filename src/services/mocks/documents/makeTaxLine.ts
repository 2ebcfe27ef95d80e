/*
 * Turns whole cents into the two-decimal string of a tax line, so 379 becomes '3.79', and starts
 * and ends it on one day.
 */
import type { RateTax } from '@/services/availability/types';

type Tax = Pick<RateTax, 'code' | 'name'> &
  Partial<Pick<RateTax, 'type' | 'chargeFrequency'>> & { cents: number; day: string };

/** A tax of one night, unless it says otherwise. */
export const makeTaxLine = ({ cents, day, code, name, chargeFrequency = '1', type = 'TAX' }: Tax): RateTax => ({
  code,
  amount: (cents / 100).toFixed(2),
  percent: '',
  frequency: '',
  effectiveDate: day,
  expireDate: day,
  chargeFrequency,
  type,
  name,
});
