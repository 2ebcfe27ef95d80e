import type { DropdownOption } from '@/components/forms/dropdown/types';
import { getStatesByCountry } from '@/components/forms/states';
import type { Translate } from '@/content/useLocale';

/** The states of a country, by their own codes. Addresses without any say "NA", as most do in China. */
export function getStateOptions(country: string, t: Translate): DropdownOption[] {
  const states = getStatesByCountry(country).map(({ abbrev, state }) => ({ label: state, value: abbrev }));
  if (country !== 'CN' && (states.length > 0 || !country)) return states;
  return [{ label: t('enrollment.form.notApplicable'), value: 'NA' }, ...states];
}
