/*
 * Draws the calendar's back arrow, which does nothing but call goBack. There is no visible text,
 * so a screen reader depends on the accessibility label.
 */
import { StyleSheet } from 'react-native';

import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { CalendarIds } from './CalendarIds';

const ICON_SIZE = 18;

/** Leaves the calendar with the dates as they were. */
export function BackButton() {
  const { t } = useLocale();
  const goBack = useGoBack();
  return (
    <ZANDButton
      accessibilityLabel={t('components.zandButton.accessibilityLabel', { description: t('common.back') })}
      disableDoubleTap
      hitSlop={theme.spacing.sm}
      onPress={goBack}
      style={styles.button}
      testID={CalendarIds.headerNavigationButton}
      variant="icon"
    >
      <ZANDIcons height={ICON_SIZE} icon="chevronLeft" strokeWidth={1.6} width={ICON_SIZE} />
    </ZANDButton>
  );
}

/**
 * Being absolute, the button takes no room in its row, and the dates are laid out as if it weren't
 * there. The negative left moves it out past the row's edge, and zIndex keeps it above its
 * neighbours.
 */
const styles = StyleSheet.create({
  button: { left: -theme.spacing.md, padding: theme.spacing.sm, position: 'absolute', zIndex: 1 },
});
