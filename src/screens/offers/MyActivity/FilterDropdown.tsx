/*
 * Shows one filter as a dropdown and turns a choice into two calls to its owner. The options come
 * in as pairs of value and text key, and are translated on each render for the dropdown. A choice
 * comes back as a plain string, which pick looks up among the same pairs to recover the typed
 * value. The chosen value is held by the owner, not here.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDDropdown } from '@/components/forms/dropdown/ZANDDropdown';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

interface FilterDropdownProps<Value extends string> {
  label: string;
  /** Values with the keys of their texts. */
  options: readonly (readonly [value: Value, labelKey: string])[];
  value: Value;
  onChange: (value: Value) => void;
  onOpen: () => void;
  /** After the change, with the text that was picked. */
  onSelect: (label: string) => void;
  testID: string;
}

export function FilterDropdown<Value extends string>({
  options,
  onChange,
  onSelect,
  ...props
}: FilterDropdownProps<Value>) {
  const { t } = useLocale();
  const pick = (picked: string) => {
    // Without a match the empty array leaves both names undefined, so the next line returns and
    // neither callback runs.
    const [value, labelKey] = options.find(([option]) => option === picked) ?? [];
    if (!value || !labelKey) return;
    // The owner takes the new value first; onSelect then gets the translated text, not the key.
    onChange(value);
    onSelect(t(labelKey));
  };
  return (
    <View style={styles.half}>
      <ZANDDropdown
        {...props}
        allowEmptySelection={false}
        chevronColor={brandColor}
        dropdownIconColor={brandColor}
        hideNativePickerDisplay
        onValueChange={pick}
        options={options.map(([value, labelKey]) => ({ value, label: t(labelKey) }))}
        placeholder={props.label}
      />
    </View>
  );
}

const brandColor = theme.color.foreground.brand.primary;

// Side by side where its texts fit.
const styles = StyleSheet.create({ half: { flexBasis: 200, flexGrow: 1 } });
