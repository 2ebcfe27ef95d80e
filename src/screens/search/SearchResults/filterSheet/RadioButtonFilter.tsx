/*
 * Shows one filter as an accordion section of radio rows, with an optional line above them and
 * optional stars in each row. The choice isn't kept here: the selected prop marks a row, and a
 * press only reports its value through onSelect.
 */
import { StyleSheet } from 'react-native';

import { StarRating } from '@/components/StarRating/StarRating';
import { theme } from '@/components/theme/theme';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { FilterSection } from './FilterSection';
import { RadioRow } from '@/components/forms/choice/RadioRow';

export interface RadioButtonFilterItem<Value> {
  /**
   * Serves as the React key and is compared with selected by ===, so it has to be unique and of
   * the same type: the number 5 doesn't match the string "5".
   */
  value: Value;
  label: string;
  accessibilityLabel?: string;
  /** So many stars stand before the label. */
  rating?: number;
}

interface RadioButtonFilterProps<Value> {
  title: string;
  items: readonly RadioButtonFilterItem<Value>[];
  /**
   * Undefined, or a value that no item has, leaves all rows unmarked.
   */
  selected?: Value;
  onSelect: (value: Value) => void;
  /** A line above the choices. */
  prefixText?: string;
  defaultExpanded?: boolean;
  accordionTestID?: string;
  /** Each choice adds its value. */
  optionTestID?: string;
}

/** One of several choices. */
export function RadioButtonFilter<Value extends string | number>(props: RadioButtonFilterProps<Value>) {
  // An option's test ID joins the prefix and the value, so "option" and 4 give "option-4"; without
  // a prefix the rows get none. A missing rating ends in null, so the row is drawn without stars.
  const { title, items, selected, onSelect, prefixText, defaultExpanded, accordionTestID, optionTestID } = props;
  return (
    <FilterSection defaultExpanded={defaultExpanded} testID={accordionTestID} title={title}>
      {prefixText && <ZANDText style={styles.prefix}>{prefixText}</ZANDText>}
      {items.map(({ value, label, accessibilityLabel, rating }) => (
        <RadioRow
          accessibilityLabel={accessibilityLabel}
          isSelected={value === selected}
          key={value}
          label={label}
          onSelect={() => onSelect(value)}
          radioTestID={optionTestID && `${optionTestID}-${value}`}
        >
          {rating ? <StarRating rating={rating} size={24} /> : null}
        </RadioRow>
      ))}
    </FilterSection>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  prefix: {
    ...typography.text.label,
    color: color.foreground.default.secondary,
  },
});
