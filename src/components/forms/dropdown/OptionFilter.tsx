/*
 * Draws the sheet's content: a title, a text input and the options that match what was typed. The
 * typed text is the only state. On each render it is simplified and compared with every option's
 * label and alias, simplified the same way, so case and accents do not matter. A press on a row
 * hands the option's value to `onChoose`, and the parent does the rest.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, TextInput, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { textFieldRing } from '@/platform/fieldRing/fieldRing';

import type { DropdownOption } from './types';

interface OptionFilterProps {
  /**
   * Set on the outermost View, so that the field which opened the sheet can name it as the element
   * it controls.
   */
  id: string;
  title: string;
  options: readonly DropdownOption[];
  value?: string;
  onChoose: (value: string) => void;
}

/** Guests type "mexico", "osterreich" and "italya". */
const simplify = (text: string): string =>
  text.normalize('NFD').replaceAll(/\p{M}/gu, '').toLowerCase().replaceAll('ı', 'i').replaceAll('ß', 'ss');

/** The options, and a text that narrows them. It lives as long as the sheet is open, so each opening begins anew. */
export function OptionFilter({ id, title, options, value, onChoose }: OptionFilterProps) {
  const { t } = useLocale();
  const [text, setText] = useState('');
  // Blanks alone become an empty string, which every label includes, so the full list shows. "
  // KOREA " becomes "korea" and is found in "south korea".
  const wanted = simplify(text.trim());

  // The line break between label and alias keeps a match from running across both: without it
  // "chau" would find "osterreichaustria". Values serve as row keys, so they must be unique within
  // the list. "handled" lets a row take the first press while the keyboard is up, instead of
  // losing it to closing the keyboard.
  return (
    <View id={id}>
      <View style={[styles.header, styles.line]}>
        <ZANDText accessibilityRole="header" style={styles.title}>
          {title}
        </ZANDText>
      </View>
      <View {...textFieldRing} style={styles.filter}>
        <TextInput
          accessibilityLabel={t('book.search.title')}
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={setText}
          placeholder={t('book.search.title')}
          placeholderTextColor={theme.color.foreground.default.tertiary}
          style={styles.input}
          value={text}
        />
      </View>
      <FlatList
        data={options.filter(({ label, alias = '' }) => simplify(`${label}\n${alias}`).includes(wanted))}
        keyExtractor={(option) => option.value}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<ZANDText style={styles.nothing}>{t('book.search.section.noResults')}</ZANDText>}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            accessibilityState={{ selected: item.value === value }}
            onPress={() => onChoose(item.value)}
            style={[styles.row, styles.line]}
          >
            <ZANDText numberOfLines={1} style={styles.label}>
              {item.label}
            </ZANDText>
          </Pressable>
        )}
        style={styles.list}
      />
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The list scrolls beyond 300 and keeps at least 100, so the sheet does not collapse when few or
 * no options match.
 */
const styles = StyleSheet.create({
  header: { padding: spacing.base },
  line: { borderBottomColor: color.border.default.subtle, borderBottomWidth: 1 },
  title: {
    ...typography.text.labelLarge,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  filter: { borderRadius: cornerRadius.sm, marginHorizontal: spacing.sm, marginVertical: spacing.xs },
  input: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.md,
  },
  list: { maxHeight: 300, minHeight: 100 },
  row: { justifyContent: 'center', minHeight: spacing['4xl'], paddingHorizontal: spacing.base },
  label: { color: color.foreground.default.primary, fontSize: typography.fontSizes.md },
  nothing: { color: color.foreground.default.tertiary, padding: spacing.base, textAlign: 'center' },
});
