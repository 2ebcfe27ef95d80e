import WheelPicker from '@quidone/react-native-wheel-picker';
import { useState } from 'react';
import { View } from 'react-native';

import type { WheelProps } from './types';

const steps: Readonly<Record<string, number>> = { increment: 1, decrement: -1 };

/** Screen readers turn it step by step, with swipes up and down. */
export function Wheel({ items, value, onChange, accessibilityLabel, testID }: WheelProps) {
  // While the wheel still turns, each item that passes its middle is reported: whoever presses "Done" now means this one.
  // The wheel itself hears only where it has come to rest, or it would stop at each.
  const [restingValue, setRestingValue] = useState(value);
  const index = items.findIndex((item) => item.value === value);
  const rest = (chosen: number) => {
    setRestingValue(chosen);
    onChange(chosen);
  };
  const turn = (step = 0) => {
    const next = items[index + step];
    if (next) rest(next.value);
  };
  return (
    <View
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="adjustable"
      accessibilityValue={{ text: items[index]?.label }}
      accessible
      onAccessibilityAction={({ nativeEvent: { actionName } }) => turn(steps[actionName])}
      testID={testID}
    >
      <WheelPicker
        data={items}
        enableScrollByTapOnItem
        onValueChanged={({ item }) => rest(item.value)}
        onValueChanging={({ item }) => onChange(item.value)}
        value={restingValue}
        width="100%"
      />
    </View>
  );
}
