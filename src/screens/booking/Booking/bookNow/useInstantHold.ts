/*
 * Tells whether the selected rate is an instant hold, going by its plan code.
 */
import { useIsInstantHoldRate } from '@/booking/rates/useIsInstantHoldRate';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedRate } from '@/store/slices/bookingSlice';

export const useIsInstantHoldSelected = (): boolean =>
  useIsInstantHoldRate(useAppSelector(selectSelectedRate)?.ratePlanCode);
