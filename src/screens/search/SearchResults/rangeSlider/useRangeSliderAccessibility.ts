/*
 * Presents the slider to assistive technology as one adjustable control. Each action moves one end
 * by a step, stops at the limit, passes the whole range to onChange and then announces the moved
 * end.
 */
import { useLocale } from '@/content/useLocale';
import { getAdjustableProps } from '@/platform/adjustable/getAdjustableProps';
import { announce } from '@/platform/screenReader/announce';

import type { ChangeRange, Range } from './geometry';

interface Speech {
  accessibilityLabel?: string;
  accessibilityHint?: string;
  formatValue: (value: number) => string;
}

/** Without touch the range can only be widened here: up raises its end, down lowers its start. */
export function useRangeSliderAccessibility(range: Range, speech: Speech, onChange: ChangeRange) {
  const { t } = useLocale();
  const { minValue, maxValue, minimumValue, maximumValue } = range;
  const { formatValue, accessibilityLabel, accessibilityHint } = speech;
  // A hundredth of the span, but at least 1: limits of 100 and 300 give 2, while a span of 40
  // would round to 0 and leave the actions without effect.
  const step = Math.max(1, Math.round((maximumValue - minimumValue) / 100));
  const ends = { min: formatValue(minValue), max: formatValue(maxValue) };
  const limits = { min: formatValue(minimumValue), max: formatValue(maximumValue) };
  // A label from the caller replaces the sentence that names the limits; the current range is
  // added to either.
  const name = accessibilityLabel ?? t('book.filter.rangeSlider.rangeSliderFromTo', limits);

  return getAdjustableProps({
    label: `${name}, ${t('book.filter.rangeSlider.currentRange', ends)}`,
    hint: accessibilityHint ?? t('book.filter.rangeSlider.swipeHint'),
    value: minValue,
    minimum: minimumValue,
    count: maximumValue,
    valueText: t('book.filter.rangeSlider.rangeText', ends),
    incrementLabel: t('book.filter.rangeSlider.increaseMaxLabel'),
    decrementLabel: t('book.filter.rangeSlider.decreaseMinLabel'),
    // At the limit the value stays, but onChange and the announcement still run.
    onIncrement: () => {
      const value = Math.min(maximumValue, maxValue + step);
      onChange(minValue, value);
      announce(t('book.filter.rangeSlider.maximumValueAnnounce', { value: formatValue(value) }));
    },
    onDecrement: () => {
      const value = Math.max(minimumValue, minValue - step);
      onChange(value, maxValue);
      announce(t('book.filter.rangeSlider.minimumValueAnnounce', { value: formatValue(value) }));
    },
  });
}
