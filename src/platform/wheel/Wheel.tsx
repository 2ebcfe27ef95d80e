import WheelPicker from '@quidone/react-native-wheel-picker';
import { View } from 'react-native';

import type { WheelProps } from './types';

const steps: Readonly<Record<string, number>> = { increment: 1, decrement: -1 };

/** Screen readers turn it step by step, with swipes up and down. */
export function Wheel({ items, value, onChange, accessibilityLabel, testID }: WheelProps) {
  const index = items.findIndex((item) => item.value === value);
  const turn = (step = 0) => {
    const next = items[index + step];
    if (next) onChange(next.value);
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
        onValueChanged={({ item }) => onChange(item.value)}
        value={value}
        width="100%"
      />
    </View>
  );
}
