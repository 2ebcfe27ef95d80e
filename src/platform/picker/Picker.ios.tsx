import { Picker as Wheel } from '@react-native-picker/picker';
import { useImperativeHandle, useState } from 'react';
import { Button, Modal, Pressable, StyleSheet, View } from 'react-native';

import type { PickerProps } from './types';

/**
 * This system has no drop-down list: its wheel comes up from the bottom. "Done" reports the item that the wheel stands on,
 * even if it was never turned.
 */
export function Picker({ ref, items, value, startValue, enabled = true, onPick, texts, ...props }: PickerProps) {
  const [turned, setTurned] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    // The wheel stands on its first item when what it is given isn't among them.
    const start = items.find((item) => item.value === (value ?? startValue)) ?? items[0];
    setTurned(start?.value);
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  useImperativeHandle(ref, () => ({ open }));

  const finish = () => {
    close();
    if (turned !== undefined) onPick(turned);
  };

  return (
    <>
      <Pressable
        accessibilityHint={props.accessibilityHint}
        accessibilityLabel={props.accessibilityLabel}
        accessibilityRole="combobox"
        accessibilityState={{ disabled: !enabled, expanded: isOpen }}
        accessibilityValue={{ text: items.find((item) => item.value === value)?.label }}
        disabled={!enabled}
        onPress={open}
        style={StyleSheet.absoluteFill}
        testID={props.testID}
      />
      <Modal animationType="slide" onRequestClose={close} transparent visible={isOpen}>
        <Pressable accessibilityLabel={texts.cancel} accessibilityRole="button" onPress={close} style={styles.rest} />
        <View accessibilityViewIsModal style={styles.sheet}>
          <View style={styles.buttons}>
            <Button onPress={close} title={texts.cancel} />
            <Button onPress={finish} title={texts.done} />
          </View>
          <Wheel onValueChange={(picked: string) => setTurned(picked)} selectedValue={turned} testID="picker-wheel">
            {items.map((item) => (
              <Wheel.Item color="#000000" key={item.value} label={item.label} value={item.value} />
            ))}
          </Wheel>
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
  sheet: { backgroundColor: '#ffffff', borderTopColor: '#bec9d8', borderTopWidth: 1, paddingBottom: 24 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8, paddingTop: 4 },
});
