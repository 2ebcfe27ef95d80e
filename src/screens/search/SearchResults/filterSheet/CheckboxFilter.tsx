/*
 * Draws a list of checkboxes for a set of chosen values, either bare or inside an accordion
 * section with a count in its title. The lists hold no state: a press hands the value to
 * selectItem, and the caller works out the next set, usually with toggle, and passes it back as
 * selected.
 */
import { StyleSheet } from 'react-native';
import type { ComponentType } from 'react';

import { theme } from '@/components/theme/theme';

import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { CheckboxRow } from '@/components/forms/choice/CheckboxRow';
import { FilterSection } from './FilterSection';

export interface CheckboxFilterItem<Value> {
  /**
   * Has to be unique within a list, as it is also the row's React key.
   */
  value: Value;
  label: string;
  /**
   * Concerns pressing only: a value that is already chosen stays in the selected set when its item
   * becomes disabled.
   */
  disabled: boolean;
}

interface CheckboxListProps<Value> {
  items: readonly CheckboxFilterItem<Value>[];
  selected: ReadonlySet<Value>;
  selectItem: (value: Value) => void;
  /** Draws the labels in their own way. */
  RowLabel?: ComponentType<RowLabelProps>;
}

type RowLabelProps = Pick<CheckboxFilterItem<unknown>, 'label' | 'disabled'>;

const PlainLabel = ({ label, disabled }: RowLabelProps) => (
  <ZANDText style={[styles.label, disabled && styles.disabledLabel]}>{label}</ZANDText>
);

/**
 * Returns a copy and leaves the given set alone, so state that holds the old set sees a new
 * reference. Set.delete tells whether the value was there: from {a, b}, toggling b gives {a}, and
 * toggling c gives {a, b, c}.
 */
export function toggle<Value>(selected: ReadonlySet<Value>, value: Value): ReadonlySet<Value> {
  const changed = new Set(selected);
  if (!changed.delete(value)) changed.add(value);
  return changed;
}

/** Any number of choices. */
export function CheckboxList<Value extends string | number>(props: CheckboxListProps<Value>) {
  const { items, selected, selectItem, RowLabel = PlainLabel } = props;
  return items.map((item) => (
    <CheckboxRow
      accessibilityLabel={item.label}
      isDisabled={item.disabled}
      isSelected={selected.has(item.value)}
      key={item.value}
      onPress={() => selectItem(item.value)}
    >
      <RowLabel disabled={item.disabled} label={item.label} />
    </CheckboxRow>
  ));
}

/** The same under a header that tells how many are chosen. */
export function CheckboxFilter<Value extends string | number>({
  title,
  ...list
}: CheckboxListProps<Value> & { title: string }) {
  const { t } = useLocale();
  // Counts the whole set, not the rows on show, so a chosen value that is no longer among the
  // items still counts in the title.
  const count = list.selected.size;
  return (
    <FilterSection
      accessibilityLabel={count > 0 ? t('book.filter.selectedCountAccessibility', { title, count }) : title}
      title={count > 0 ? t('book.filter.titleWithCount', { title, count }) : title}
    >
      <CheckboxList {...list} />
    </FilterSection>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  label: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.base },
  disabledLabel: { color: color.foreground.default.disabled },
});
