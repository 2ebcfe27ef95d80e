import { Picker as SystemPicker } from '@react-native-picker/picker';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { PickerProps } from './types';

/** Android's drop-down list, anchored to the field that it covers. It reports each pick, the first item's too. */
export function Picker({
  ref,
  items,
  value,
  startValue,
  isHidden = true,
  enabled = true,
  onPick,
  ...props
}: PickerProps) {
  const picker = useRef<SystemPicker<string>>(null);
  useImperativeHandle(ref, () => ({ open: () => picker.current?.focus() }));
  return (
    <SystemPicker
      accessibilityHint={props.accessibilityHint}
      accessibilityLabel={props.accessibilityLabel}
      dropdownIconColor={props.iconColor}
      dropdownIconRippleColor={props.iconRippleColor}
      enabled={enabled}
      mode="dropdown"
      onValueChange={(picked) => onPick(picked)}
      ref={picker}
      selectedValue={value ?? startValue}
      style={[styles.cover, isHidden && styles.hidden]}
      testID={props.testID}
    >
      {items.map((item) => (
        <SystemPicker.Item key={item.value} label={item.label} value={item.value} />
      ))}
    </SystemPicker>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, height: '100%', width: '100%' },
  hidden: { opacity: 0 },
});
