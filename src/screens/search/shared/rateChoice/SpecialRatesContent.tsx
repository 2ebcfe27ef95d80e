/*
 * Draws a card with one line per rate and places the code field inside the block of the selected
 * one. It holds no state: the rows arrive with `selected` already worked out, a press goes back as
 * the row's index, and typed text goes back through `setCouponState`. A caller with a sheet also
 * passes a text input, a ref and a focus handler.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { isCodeType } from '@/booking/rates/specialRates';
import { theme } from '@/components/theme/theme';
import type { ZANDTextInputProps } from '@/components/forms/textInput/ZANDTextInput';
import { SpecialRateType } from '@/content/constants';

import { CodeField } from './CodeField';
import { RateLine } from './RateLine';
import type { RateRow } from './useRateChoice';

interface SpecialRatesContentProps {
  /**
   * Each row's `rateType` is also its React key, so it must not occur twice.
   */
  ratesState: readonly RateRow[];
  /**
   * Takes the position in `ratesState`, so the handler must look it up in a list of the same
   * order.
   */
  handleSelect: (index: number) => void;
  /**
   * One text for whichever code field is showing, not one per rate.
   */
  couponState: string;
  setCouponState: (code: string) => void;
  /**
   * Filled only while the selected rate needs a code; otherwise no field is mounted.
   */
  codeInputRef?: Ref<TextInput>;
  /** Takes the place of the native text field, for a sheet. */
  codeInput?: ZANDTextInputProps['component'];
  onFocus?: () => void;
  /**
   * Counts only for the corporate code. With a group code selected, true still leaves the field
   * without an error message.
   */
  corporateCodeShowError?: boolean;
  corporateCodeErrorMessage?: string;
}

/** The special rates to choose from; under the chosen one stands the field for its code, where it needs one. */
export function SpecialRatesContent({
  ratesState,
  handleSelect,
  couponState,
  setCouponState,
  codeInputRef,
  codeInput,
  onFocus,
  corporateCodeShowError = false,
  corporateCodeErrorMessage,
}: SpecialRatesContentProps) {
  // Row 0 gets no top border, so three rows have two dividing lines. The field lives under its
  // row's key, so a switch between two rates with codes unmounts one field and mounts another.
  return (
    <View role="radiogroup" style={styles.card}>
      {ratesState.map(({ rateType, label, selected }, index) => (
        <View key={rateType} style={index > 0 && styles.line}>
          <RateLine label={label} onPress={() => handleSelect(index)} rateType={rateType} selected={selected} />
          {selected && isCodeType(rateType) && (
            <View style={styles.field}>
              <CodeField
                code={couponState}
                component={codeInput}
                errorMessage={
                  rateType === SpecialRateType.CORPORATE_CODE && corporateCodeShowError
                    ? corporateCodeErrorMessage
                    : undefined
                }
                onChange={setCouponState}
                onFocus={onFocus}
                rateType={rateType}
                ref={codeInputRef}
              />
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const { color, cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.xs,
  },
  line: { borderTopColor: color.background.default.subtle, borderTopWidth: 1 },
  field: { paddingBottom: spacing.base },
});
