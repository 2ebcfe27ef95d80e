import { SpecialRateType } from '@/content/constants';
import { writeId } from '@/content/records';
import { chooseSpecialRate, clearPropertyDates } from '@/store/slices/bookingSlice';
import { type AppDispatch, store } from '@/store/store';
import { SpecialRateNames } from '@/store/types/rates';

import { isCodeType } from '../rates/specialRates';

type LinkParams = Readonly<Record<string, unknown>>;

/** The special rates that a link may ask for by a word of its own. */
export const SPECIAL_RATE_TYPE_BY_CODE: Readonly<Record<string, SpecialRateType | undefined>> = {
  AAA: SpecialRateType.AAA,
  AARP: SpecialRateType.AARP_AFFILIATE,
  GOVT: SpecialRateType.GOVERNMENT_PER_DIEM,
  MILITARY: SpecialRateType.VETERAN_MILITARY,
  SENIOR: SpecialRateType.SENIOR,
};

interface Choice {
  type: SpecialRateType;
  name?: string;
  coupon?: string;
}

const isKnownType = (type: string): type is SpecialRateType => Object.hasOwn(SpecialRateNames, type);

function findChoice(params: LinkParams, tracking: LinkParams): Choice {
  const read = (name: string): string => writeId(params[name]) || writeId(tracking[name]);
  const corporateCode = read('corpCode') || read('corporateId');
  if (corporateCode) return { type: SpecialRateType.CORPORATE_CODE, coupon: corporateCode };
  const groupCode = read('groupCode');
  if (groupCode) return { type: SpecialRateType.GROUP_CODE, coupon: groupCode };
  const name = read('specialRate');
  const type = Object.hasOwn(SPECIAL_RATE_TYPE_BY_CODE, name) ? SPECIAL_RATE_TYPE_BY_CODE[name] : undefined;
  if (type) return { type, name };
  // A stay that another guest has shared names its rate as the store does.
  const [sharedType, coupon] = [read('specialRateType'), read('coupon')];
  if (isKnownType(sharedType)) {
    if (!isCodeType(sharedType)) return { type: sharedType };
    if (coupon) return { type: sharedType, coupon };
  }
  return { type: SpecialRateType.STANDARD };
}

/**
 * Writes the special rate that a link asks for, or the standard one, for the search and the pricing calendar. What was
 * applied on the calendar of the hotel before would otherwise count in its place.
 */
export function applySpecialRateContext(
  params: LinkParams,
  trackingParams: LinkParams | null = null,
  dispatch: AppDispatch = store.dispatch,
): void {
  const { type, name = SpecialRateNames[type], coupon = '' } = findChoice(params, trackingParams ?? {});
  dispatch(chooseSpecialRate({ target: 'both', specialRate: name, specialRateType: type, coupon }));
  dispatch(clearPropertyDates());
}
