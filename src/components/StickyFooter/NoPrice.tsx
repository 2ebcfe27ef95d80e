/*
 * Shows one message and at most one link, both chosen by whether a retry handler is given. With
 * it, the text says that prices weren't loaded and the link tries again; without it, the text says
 * that nothing is available and the link opens the price calendar.
 */
import { Pressable } from 'react-native';

import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { styles } from './styles';

interface NoPriceProps {
  onPriceCalendarPress?: () => void;
  /** The price is unknown, not the rooms taken. */
  onRetry?: () => void;
}

/** Why no price is shown, and what may help. */
export function NoPrice({ onPriceCalendarPress, onRetry }: NoPriceProps) {
  const { t } = useLocale();
  // Retry wins when both handlers are given. The texts and test IDs below also depend on onRetry,
  // so the words and the action stay in step.
  const help = onRetry ?? onPriceCalendarPress;
  return (
    <>
      <ZANDText style={styles.words} testID={onRetry ? undefined : TEST_IDS.sticky_footer_no_availability_text}>
        {t(onRetry ? 'book.search.pricesNotLoaded' : 'book.search.noAvailability')}
      </ZANDText>
      {help && (
        <Pressable
          accessibilityRole="button"
          hitSlop={theme.spacing.sm}
          onPress={help}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          testID={onRetry ? undefined : TEST_IDS.sticky_footer_price_calendar_link}
        >
          <ZANDText style={styles.linkText}>{t(onRetry ? 'common.retry' : 'book.search.priceCalendar')}</ZANDText>
        </Pressable>
      )}
    </>
  );
}
