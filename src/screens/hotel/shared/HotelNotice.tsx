import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

interface HotelNoticeProps {
  message: string;
  /** For what could not be loaded. */
  onRetry?: () => unknown;
  testID?: string;
}

/** Takes the place of what a hotel doesn't have, or what didn't come. */
export function HotelNotice({ message, onRetry, testID }: HotelNoticeProps) {
  const { t } = useLocale();
  return (
    <View {...useLiveRegion(message)} style={styles.screen} testID={testID}>
      <ZANDText style={styles.message}>{message}</ZANDText>
      {onRetry && <ZANDButton fullWidth={false} label={t('common.retry')} onPress={onRetry} variant="secondary" />}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: { alignItems: 'center', flex: 1, gap: spacing.xl, justifyContent: 'center', padding: spacing.xl },
  message: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    maxWidth: 360,
    textAlign: 'center',
  },
});
