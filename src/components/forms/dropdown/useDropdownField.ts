/*
 * Derives the field's texts and accessibility states from the props, so that the native and the
 * searchable dropdown agree on them.
 */
import { useLocale } from '@/content/useLocale';

import type { ZANDDropdownProps } from './types';

/** What the field shows and says, in both of its kinds. */
export function useDropdownField(props: ZANDDropdownProps, isOpen = false) {
  const { t } = useLocale();
  const { options, value, label, placeholder, readOnly = false, uiState, errorMessage } = props;
  // An option with an empty label does not count as a choice, so the placeholder shows instead.
  const selected = options.find((option) => option.value === value && option.label !== '');
  const name = props.accessibilityLabel ?? label ?? placeholder ?? '';
  const isInvalid = !readOnly && uiState === 'Error';

  // A required "Country" is announced with the translated word for required after a comma;
  // read-only drops that.
  return {
    selected,
    displayText: selected?.label || placeholder || t('common.dropdownSelect'),
    isLabelShown: Boolean(label) && (!props.floatingLabel || selected !== undefined || isOpen),
    isInvalid,
    isRequired: !readOnly && props.accessibilityRequired === true,
    accessibilityLabel: !readOnly && props.accessibilityRequired ? `${name}, ${t('common.required')}` : name,
    accessibilityHint: isInvalid && errorMessage ? errorMessage : undefined,
  };
}

export type DropdownField = ReturnType<typeof useDropdownField>;
