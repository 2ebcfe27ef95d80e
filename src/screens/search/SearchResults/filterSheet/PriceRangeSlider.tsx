/*
 * Draws the range slider for price or points, with the two chosen amounts written below it. It
 * holds no state: the limits set both the track and the thumbs, and a drag goes to the parent
 * through onChange, whose new limits then move the thumbs and the texts.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { ViewByOptionEnum } from '../filters/options';
import { RangeSlider } from '../rangeSlider/RangeSlider';
import { FilterIds } from './FilterIds';
import type { Limits } from './limits';

interface PriceRangeSliderProps {
  viewMode: ViewByOptionEnum;
  /**
   * The lowest and highest are the ends of the track, min and max the positions of the thumbs.
   * PriceRange draws the slider only if isRange accepts them.
   */
  limits: Limits;
  /**
   * Used by the slider and for the texts below, so both give an amount in the same form.
   */
  formatValue: (value: number) => string;
  /**
   * Gets both ends at once, which lets the parent store them in a single update.
   */
  onChange: (min: number, max: number) => void;
}

/**
 * Looked up by view mode without a fallback, so a new mode needs its texts here; otherwise reading
 * its hint would throw during render.
 */
const texts = {
  [ViewByOptionEnum.Price]: {
    label: 'book.filter.priceFilter.priceRange',
    hint: 'book.filter.priceFilter.adjustPriceRangeHint',
  },
  [ViewByOptionEnum.Points]: {
    label: 'book.filter.priceFilter.pointsRange',
    hint: 'book.filter.priceFilter.adjustPointsRangeHint',
  },
};

export function PriceRangeSlider({ viewMode, limits, formatValue, onChange }: PriceRangeSliderProps) {
  const { t } = useLocale();
  return (
    <View>
      <RangeSlider
        accessibilityHint={t(texts[viewMode].hint)}
        accessibilityLabel={t(texts[viewMode].label)}
        formatValue={formatValue}
        maximumTrackTintColor={color.border.default.subtle}
        maximumValue={limits.highest}
        maxValue={limits.max}
        minimumTrackTintColor={color.container.brand.secondary}
        minimumValue={limits.lowest}
        minValue={limits.min}
        onValueChange={onChange}
        testID={FilterIds.priceFilterSlider}
        thumbTintColor={color.foreground.brand.link}
      />
      {/* The slider speaks the range itself. */}
      <View aria-hidden style={styles.values}>
        <ZANDText style={styles.value} testID={FilterIds.priceFilterMinDisplay}>
          {formatValue(limits.min)}
        </ZANDText>
        <ZANDText style={styles.value} testID={FilterIds.priceFilterMaxDisplay}>
          {formatValue(limits.max)}
        </ZANDText>
      </View>
    </View>
  );
}

/**
 * Declared after the component that uses it, which works because the component reads it only when
 * it renders, after the module has loaded.
 */
const { color, typography } = theme;

const styles = StyleSheet.create({
  values: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md },
});
