/*
 * Renders the dropdown over the platform's `Picker`, laid into the shared `DropdownFrame`.
 * `useDropdownField` works out the texts and states, the picker reports a choice to `pick`, and
 * the chevron opens the list through the picker's ref. A read-only field has no picker at all, so
 * the outer View takes over its role for screen readers.
 */
import { useId, useRef } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

import { listFieldRing } from '@/platform/fieldRing/fieldRing';
import { Picker } from '@/platform/picker/Picker';
import type { PickerHandle } from '@/platform/picker/types';

import { usePickerTexts } from '../usePickerTexts';
import { DropdownFrame, getDropdownStyle } from './DropdownFrame';
import type { ZANDDropdownProps } from './types';
import { useDropdownField } from './useDropdownField';

/** The system's own list lies over the field. Where it has no choice yet it still reports a pick of the first option. */
export function NativeDropdown(props: ZANDDropdownProps) {
  const { options, value, allowEmptySelection = true, readOnly, onValueChange, onBlur, onOpen } = props;
  const field = useDropdownField(props);
  const texts = usePickerTexts();
  const picker = useRef<PickerHandle>(null);
  const errorId = useId();

  // The value goes out before `onBlur`, so a form that reacts to the blur already holds the new
  // choice.
  const pick = (picked: string) => {
    Keyboard.dismiss();
    onValueChange?.(picked);
    onBlur?.();
  };
  // Runs for the chevron. A press on the picker itself does not pass here, so it does not call
  // `onOpen`.
  const openList = () => {
    picker.current?.open();
    onOpen?.();
  };

  // An empty string reaches the picker as no value. `startValue` is set only when an empty
  // selection is not allowed, and stays undefined for an empty list.
  return (
    <View
      {...listFieldRing}
      {...(readOnly && getReadOnlyProps(field))}
      style={getDropdownStyle(props)}
      testID={props.testID}
    >
      <DropdownFrame errorId={errorId} field={field} onChevronPress={openList} props={props}>
        {!readOnly && (
          <Picker
            accessibilityHint={field.accessibilityHint}
            accessibilityLabel={field.accessibilityLabel}
            describedBy={props.errorMessage ? errorId : undefined}
            iconColor={props.dropdownIconColor ?? 'transparent'}
            iconRippleColor={props.dropdownIconRippleColor ?? 'transparent'}
            isHidden={props.hideNativePickerDisplay}
            isInvalid={field.isInvalid}
            isRequired={field.isRequired}
            items={options}
            onPick={pick}
            ref={picker}
            startValue={allowEmptySelection ? undefined : options[0]?.value}
            texts={texts}
            value={value || undefined}
          />
        )}
      </DropdownFrame>
    </View>
  );
}

/**
 * Describes the whole field as one disabled combobox: with "KR" chosen it is read as "Country"
 * with the value "South Korea".
 */
const getReadOnlyProps = ({ accessibilityLabel, displayText }: ReturnType<typeof useDropdownField>): ViewProps => ({
  accessible: true,
  accessibilityLabel,
  accessibilityRole: 'combobox',
  accessibilityState: { disabled: true },
  accessibilityValue: { text: displayText },
  'aria-disabled': true,
  'aria-expanded': false,
});
