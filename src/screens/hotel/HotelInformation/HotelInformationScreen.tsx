import { StyleSheet, View } from 'react-native';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { ScreenDetails } from '@/components/ScreenDetails/ScreenDetails';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { AwardBadges } from '../shared/awardBadges/AwardBadges';
import { HotelNotice } from '../shared/HotelNotice';
import { HotelInformationScreenIds as ids } from './HotelInformationScreenIds';
import { useHotelInformationScreen } from './useHotelInformationScreen';

/** The hotel's story in full. */
export function HotelInformationScreen() {
  const { t } = useLocale();
  const { badgeImages, title, subtitle, description, isLoading, hasFailed, retry } = useHotelInformationScreen();

  if (isLoading) return <FullscreenLoadingSpinner />;
  return (
    <ScreenDetails scrollable>
      <View style={styles.column} testID={ids.contentContainer}>
        {badgeImages.length > 0 && (
          <View style={styles.awards}>
            <AwardBadges badgeImages={badgeImages} />
          </View>
        )}
        {hasFailed && <HotelNotice message={t('common.errorMessage')} onRetry={retry} />}
        {title !== '' && (
          <ZANDText accessibilityRole="header" style={styles.title} testID={ids.title}>
            {title}
          </ZANDText>
        )}
        {subtitle !== '' && (
          <ZANDText style={styles.subtitle} testID={ids.subtitle}>
            {subtitle}
          </ZANDText>
        )}
        {description !== '' && (
          <ZANDText style={styles.description} testID={ids.description}>
            {description}
          </ZANDText>
        )}
      </View>
    </ScreenDetails>
  );
}

const { color, cornerRadius, letterSpacing, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: spacing.base },
  awards: { backgroundColor: color.container.default.lightest, borderRadius: cornerRadius.md },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    letterSpacing: letterSpacing['016'],
    lineHeight: spacing.xl,
  },
  subtitle: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  description: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    marginTop: -spacing.sm,
  },
});
