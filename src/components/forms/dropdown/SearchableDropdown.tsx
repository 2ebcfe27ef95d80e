/*
 * Joins a pressable field to a `DropdownSheet` and holds the one state they share, whether the
 * sheet is open. Every way out of the sheet ends in `close`, so `onBlur` comes last, after any new
 * value and after `onCancel`. The value itself stays with the parent, which gets it through
 * `onValueChange`.
 */
import { useId, useState } from 'react';
import { Keyboard, Pressable } from 'react-native';

import { spacebarPress } from '@/platform/spacebar/spacebarPress';

import { getBrowserStates } from '../browserStates';
import { DropdownFrame, getDropdownStyle } from './DropdownFrame';
import { DropdownSheet } from './DropdownSheet';
import type { ZANDDropdownProps } from './types';
import { useDropdownField } from './useDropdownField';

/** A press on the field opens a sheet that holds the options with a filter above them. */
export function SearchableDropdown(props: ZANDDropdownProps) {
  const { options, value, placeholder, allowEmptySelection = true, readOnly, onValueChange, onBlur } = props;
  const [isOpen, setIsOpen] = useState(false);
  // `isOpen` lets a floating label appear while the choice is still being made.
  const field = useDropdownField(props, isOpen);
  const errorId = useId();
  const listId = useId();
  const describedBy = props.errorMessage ? errorId : undefined;

  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
    props.onOpen?.();
  };
  const close = () => {
    setIsOpen(false);
    onBlur?.();
  };
  // Where an empty selection is not allowed, leaving without a value settles on the first option:
  // with "US" first the calls are "US", cancel, blur. A value that matches no option still counts
  // as a value and is left alone. An empty list, or a first option whose value is empty, reports
  // no value.
  const cancel = () => {
    const [first] = options;
    if (!allowEmptySelection && !value && first?.value) onValueChange?.(first.value);
    props.onCancel?.();
    close();
  };

  return (
    <>
      <Pressable
        accessibilityHint={field.accessibilityHint}
        accessibilityLabel={field.accessibilityLabel}
        accessibilityRole="combobox"
        accessibilityValue={field.selected && { text: field.displayText }}
        aria-expanded={isOpen}
        disabled={readOnly}
        onPress={open}
        style={getDropdownStyle(props)}
        testID={props.testID}
        {...spacebarPress}
        {...getBrowserStates({
          invalid: field.isInvalid,
          required: field.isRequired,
          describedBy,
          controls: isOpen ? listId : undefined,
        })}
      >
        <DropdownFrame errorId={errorId} field={field} onChevronPress={open} props={props} />
      </Pressable>
      <DropdownSheet
        id={listId}
        isOpen={isOpen}
        onCancel={cancel}
        onChoose={(chosen) => {
          // The value must go out before `close` calls `onBlur`, or a form would handle the blur
          // with the old choice.
          onValueChange?.(chosen);
          close();
        }}
        options={options}
        title={placeholder ?? ''}
        value={value}
      />
    </>
  );
}
