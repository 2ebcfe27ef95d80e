import type { GetAdjustableProps } from './types';

export const getAdjustableProps: GetAdjustableProps = ({
  label,
  hint,
  count,
  valueText,
  incrementLabel,
  decrementLabel,
  onIncrement,
  onDecrement,
  onActivate,
}) => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityLabel: label,
  accessibilityHint: hint,
  accessibilityState: { disabled: count === 0 },
  accessibilityValue: valueText === undefined ? undefined : { text: valueText },
  accessibilityActions: [
    { name: 'increment', label: incrementLabel },
    { name: 'decrement', label: decrementLabel },
    ...(onActivate ? [{ name: 'activate' }] : []),
  ],
  onAccessibilityAction: ({ nativeEvent: { actionName } }) => {
    if (actionName === 'increment') onIncrement();
    if (actionName === 'decrement') onDecrement();
    if (actionName === 'activate') onActivate?.();
  },
});
