import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldPair } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';

import { getFieldProps } from '../../shared/getFieldProps';

export interface NameSectionProps {
  /** What the screen scrolls. */
  scrollContentRef: RefObject<View | null>;
  /** To a height within the content. */
  scrollToInput: (y: number) => void;
  /** Runs once, when the keyboard has appeared. Only the latest counts. */
  registerScrollOnKeyboardShow: (scroll: () => void) => void;
  editable?: boolean;
}

const SPACE_ABOVE = 100;

/** The names, brought into view once the keyboard has taken its part of the screen. */
export function NameSection(props: NameSectionProps) {
  const { scrollContentRef, scrollToInput, registerScrollOnKeyboardShow, editable = true } = props;
  const { t } = useLocale();
  const row = useRef<View>(null);
  const hasFocus = useRef(false);

  const scrollHere = () => {
    const content = scrollContentRef.current;
    // With the keyboard up already, this waits for its next appearance: by then the guest may be elsewhere.
    if (!content || !hasFocus.current) return;
    row.current?.measureLayout(content, (_left, top) => scrollToInput(top - SPACE_ABOVE));
  };
  const getProps = (name: 'firstName' | 'lastName') => ({
    ...getFieldProps(name, t(`enrollment.form.${name}Placeholder`)),
    accessibilityRequired: true,
    autoCapitalize: 'words' as const,
    autoCorrect: false,
    containerStyle: styles.name,
    editable,
    onBlur: () => {
      hasFocus.current = false;
    },
    onFocus: () => {
      hasFocus.current = true;
      registerScrollOnKeyboardShow(scrollHere);
    },
    spellCheck: false,
    variant: 'form' as const,
  });
  return (
    <View collapsable={false} ref={row}>
      <FieldPair>
        <ZANDForm.Input {...getProps('firstName')} autoComplete="given-name" />
        <ZANDForm.Input {...getProps('lastName')} autoComplete="family-name" />
      </FieldPair>
    </View>
  );
}

// As high as its neighbour, whose message may be longer.
const styles = StyleSheet.create({ name: { flexGrow: 1 } });
