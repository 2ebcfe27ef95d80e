import type { DropdownOption } from '@/components/forms/dropdown/types';
import { getStatesByCountry } from '@/components/forms/states';
import type { Translate } from '@/content/useLocale';

/** The states of a country, by their own codes. Addresses in a country without any say "NA". */
export function getStateOptions(country: string, t: Translate): DropdownOption[] {
  const states = getStatesByCountry(country).map(({ abbrev, state }) => ({ label: state, value: abbrev }));
  if (states.length > 0 || !country) return states;
  return [{ label: t('enrollment.form.notApplicable'), value: 'NA' }];
}
