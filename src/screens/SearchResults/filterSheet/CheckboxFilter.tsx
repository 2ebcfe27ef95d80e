/*
 * Draws choices as checkbox rows, either bare or inside an accordion. Neither form keeps the
 * selection: a press passes the row's value to selectItem, and the owner must send back a new set
 * before the row changes. The accordion form passes all props but its title on to the bare list.
 */
import { StyleSheet } from 'react-native';
import type { ReactNode } from 'react';

import { theme } from '@/components/theme/theme';
import { ZANDAccordion } from '@/components/ZANDAccordion/ZANDAccordion';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { CheckboxRow } from './CheckboxRow';

export interface CheckboxFilterItem<Value> {
  /**
   * Doubles as the React key of the row, so it must be unique within the list.
   */
  value: Value;
  label: string;
  disabled: boolean;
}

interface CheckboxListProps<Value> {
  items: readonly CheckboxFilterItem<Value>[];
  selected: ReadonlySet<Value>;
  selectItem: (value: Value) => void;
  /** Draws the label in the row's own way. */
  customRowLabel?: (item: CheckboxFilterItem<Value>) => ReactNode;
}

/** Any number of choices. */
export function CheckboxList<Value extends string | number>(props: CheckboxListProps<Value>) {
  const { items, selected, selectItem, customRowLabel } = props;
  // The same callback serves ticking and unticking, so the owner has to toggle. A custom label
  // that returns null or undefined falls back to the plain text.
  return items.map((item) => (
    <CheckboxRow
      accessibilityLabel={item.label}
      isDisabled={item.disabled}
      isSelected={selected.has(item.value)}
      key={item.value}
      onPress={() => selectItem(item.value)}
    >
      {customRowLabel?.(item) ?? (
        <ZANDText style={[styles.label, item.disabled && styles.disabledLabel]}>{item.label}</ZANDText>
      )}
    </CheckboxRow>
  ));
}

/** The same under a header that tells how many are chosen. */
export function CheckboxFilter<Value extends string | number>({
  title,
  ...list
}: CheckboxListProps<Value> & { title: string }) {
  const { t } = useLocale();
  // Counts the whole set, including a value that has no row in items. With 0 the bare title is
  // shown, with 2 both the visible and the spoken title carry the 2.
  const count = list.selected.size;
  return (
    <ZANDAccordion
      accessibilityLabel={count > 0 ? t('book.filter.selectedCountAccessibility', { title, count }) : title}
      title={count > 0 ? t('book.filter.titleWithCount', { title, count }) : title}
    >
      <CheckboxList {...list} />
    </ZANDAccordion>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  label: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.base },
  disabledLabel: { color: color.foreground.default.disabled },
});
