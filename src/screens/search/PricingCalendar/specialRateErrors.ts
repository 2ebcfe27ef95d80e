import { SpecialRateType } from '@/content/constants';
import { isSoftCalendarError } from '@/services/availability/calendarErrors';

const PREFIX = 'components.toast.specialRates';

interface ToastText {
  key: string;
  values?: Record<string, string>;
}

/** What to say when prices at a special rate didn't come. Who asked for no special rate isn't told about one. */
export function getSpecialRateErrorToast(
  error: unknown,
  type: SpecialRateType,
  code: string | null,
): ToastText | undefined {
  if (type === SpecialRateType.STANDARD) return undefined;
  if (!isSoftCalendarError(error)) return { key: `${PREFIX}.error` };
  if (type === SpecialRateType.CORPORATE_CODE && code) {
    return { key: `${PREFIX}.corporateCodeUnavailable`, values: { code } };
  }
  return { key: `${PREFIX}.rateUnavailable` };
}
