import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

import { PoweredBy } from '../PoweredBy';

interface MapStatusProps {
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

/** Above the map: who knows the places, and whether they have come. */
export function MapStatus({ isLoading, hasFailed, onRetry }: MapStatusProps) {
  const { t } = useLocale();
  const trouble = t('stays.inStays.areaAttractions.loadFailed');
  const region = useLiveRegion(hasFailed && trouble);
  return (
    <View style={styles.column}>
      <View style={[styles.box, styles.credit]}>
        <PoweredBy />
      </View>
      {isLoading && (
        <Animated.View style={[styles.box, styles.spinner, motion.late]}>
          <LoadingSpinner variant="light" />
        </Animated.View>
      )}
      {hasFailed && (
        <View {...region} style={[styles.box, styles.trouble]}>
          <ZANDText style={styles.text}>{trouble}</ZANDText>
          <ZANDTextLink containerStyle={styles.retry} label={t('common.retry')} onPress={onRetry} />
        </View>
      )}
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: spacing.sm,
    left: spacing.base,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: spacing.base,
    top: spacing.sm,
  },
  box: { ...shadows.md, backgroundColor: color.container.default.lightest, borderRadius: cornerRadius.md },
  credit: { paddingHorizontal: spacing.sm, paddingVertical: spacing.xs, pointerEvents: 'none' },
  spinner: { borderRadius: cornerRadius.full, padding: spacing.sm, pointerEvents: 'none' },
  trouble: { alignItems: 'center', maxWidth: 360, paddingHorizontal: spacing.base, paddingTop: spacing.md },
  retry: { alignItems: 'center', justifyContent: 'center', minHeight: 44, minWidth: 120 },
  text: { color: color.foreground.default.primary, fontSize: typography.fontSizes.base, textAlign: 'center' },
});

/** Most answers are there before anybody would look for them. */
const motion = css.create({
  late: {
    animationDelay: '500ms',
    animationDuration: '200ms',
    animationFillMode: 'backwards',
    animationName: { from: { opacity: 0 } },
  },
});
