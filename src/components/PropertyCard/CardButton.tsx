import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

interface CardButtonProps {
  label: string;
  isDisabled: boolean;
  testID: string;
  onPress: () => void;
  /** Missing on cards without prices. */
  onPriceCalendarPress?: () => void;
}

/**
 * Lies under the card's texts, which let presses through. Buttons inside a button couldn't be reached with a screen
 * reader, so the price calendar and the share button lie beside it.
 */
export function CardButton({ label, isDisabled, testID, onPress, onPriceCalendarPress }: CardButtonProps) {
  const { t } = useLocale();
  return (
    <Pressable
      accessibilityActions={[
        { name: 'activate' },
        ...(onPriceCalendarPress ? [{ name: 'openPriceCalendar', label: t('book.search.priceCalendar') }] : []),
      ]}
      accessibilityHint={t('book.searchResults.viewPropertyDetails')}
      accessibilityLabel={label}
      accessibilityRole="button"
      disabled={isDisabled}
      onAccessibilityAction={({ nativeEvent: { actionName } }) => {
        if (isDisabled) return;
        if (actionName === 'openPriceCalendar') onPriceCalendarPress?.();
        else onPress();
      }}
      onPress={onPress}
      style={({ pressed }) => [StyleSheet.absoluteFill, styles.button, pressed && styles.pressed]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  button: { borderBottomLeftRadius: theme.cornerRadius.md, borderBottomRightRadius: theme.cornerRadius.md },
  pressed: { backgroundColor: theme.color.container.default.midtoneHovered },
});
