/*
 * Tells that no room is available and, if a handler is given, offers a link to the price calendar.
 * Without the handler the message stands alone.
 */
import { Pressable } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { TEST_IDS } from '@/services/mocks/testIds';

import { styles } from './styles';

/**
 * The handler decides whether the link exists at all, so no dead link is drawn. The link's hitSlop
 * widens the area that takes a press beyond the small text.
 */
export function NoAvailability({ onPriceCalendarPress }: { onPriceCalendarPress?: () => void }) {
  const { t } = useLocale();
  return (
    <>
      <ZANDText style={styles.words} testID={TEST_IDS.sticky_footer_no_availability_text}>
        {t('book.search.noAvailability')}
      </ZANDText>
      {onPriceCalendarPress && (
        <Pressable
          accessibilityRole="button"
          hitSlop={theme.spacing.sm}
          onPress={onPriceCalendarPress}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          testID={TEST_IDS.sticky_footer_price_calendar_link}
        >
          <ZANDText style={styles.linkText}>{t('book.search.priceCalendar')}</ZANDText>
        </Pressable>
      )}
    </>
  );
}
