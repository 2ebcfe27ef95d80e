/*
 * Edits one end of a price or points range as text. The local entry exists only while the field
 * has focus: focus fills it with the bare number, each change cleans and stores the text and
 * reports the amount read from it, and blur drops it. After that the field shows the formatted
 * value from its parent again, including any limit the parent has put on it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { SheetTextField } from '@/platform/sheetTextField/SheetTextField';

import { cleanEntry, readEntry } from './limits';

interface AmountFieldProps {
  /** Which end of the range this is; names its texts. */
  end: 'min' | 'max';
  /**
   * Shown formatted at rest; on focus its plain digits become the text to edit.
   */
  value: number;
  formatValue: (value: number) => string;
  /** Called with each change: on phones Apply can be pressed while the field is still being edited. */
  onChange: (value: number) => void;
  testID: string;
}

const texts = {
  min: {
    heading: 'book.filter.priceFilter.min',
    label: 'book.filter.priceFilter.minAccessibilityLabel',
    hint: 'book.filter.priceFilter.minAccessibilityHint',
    editing: 'book.filter.priceFilter.editingMinValue',
  },
  max: {
    heading: 'book.filter.priceFilter.max',
    label: 'book.filter.priceFilter.maxAccessibilityLabel',
    hint: 'book.filter.priceFilter.maxAccessibilityHint',
    editing: 'book.filter.priceFilter.editingMaxValue',
  },
};

/** Shows an amount as it is written, and takes bare digits while it is edited. */
export function AmountField({ end, value, formatValue, onChange, testID }: AmountFieldProps) {
  const { t } = useLocale();
  // Undefined means at rest. An empty string is still an edit, one with everything deleted, so
  // compare with undefined and don't test for truthiness.
  const [entry, setEntry] = useState<string>();
  const isEditing = entry !== undefined;
  const heading = t(texts[end].heading);
  // The visible heading is hidden from screen readers, so at rest this label has to carry both the
  // heading and the formatted value.
  const spoken = isEditing
    ? { accessibilityLabel: t(texts[end].editing) }
    : {
        accessibilityHint: t(texts[end].hint),
        accessibilityLabel: t(texts[end].label, { label: heading, value: formatValue(value) }),
      };
  // The entry keeps what was typed, not what the parent makes of it. If the parent cuts a minimum
  // of 400 to 249, the field still reads 400 until blur and then shows 249; writing the cut amount
  // back at once would disturb the typing.
  const edit = (text: string) => {
    const cleaned = cleanEntry(text);
    setEntry(cleaned);
    onChange(readEntry(cleaned));
  };
  return (
    <View style={styles.field}>
      <ZANDText aria-hidden style={styles.heading}>
        {heading}
      </ZANDText>
      <SheetTextField
        {...spoken}
        allowFontScaling={false}
        inputMode="decimal"
        onBlur={() => setEntry(undefined)}
        onChangeText={edit}
        onFocus={() => setEntry(String(value))}
        returnKeyType="done"
        selectTextOnFocus
        style={styles.input}
        testID={testID}
        value={entry ?? formatValue(value)}
      />
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  field: { flex: 1, gap: spacing.xs },
  heading: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md },
  input: {
    ...typography.fonts.regular.normal,
    borderColor: color.border.default.strong,
    borderRadius: cornerRadius.md,
    borderWidth: 1,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    height: 48,
    paddingHorizontal: spacing.md,
    width: '100%',
  },
});
