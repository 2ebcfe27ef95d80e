import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

interface NoticeProps {
  title: string;
  message: string;
  onRetry?: () => void;
}

/** Why there is no place to choose. */
export function Notice({ title, message, onRetry }: NoticeProps) {
  const { t } = useLocale();
  return (
    <View {...useLiveRegion(title, message)} style={styles.notice}>
      <ZANDText style={styles.title}>{title}</ZANDText>
      <ZANDText style={styles.message}>{message}</ZANDText>
      {onRetry && <ZANDButton fullWidth={false} label={t('common.retry')} onPress={onRetry} variant="secondary" />}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  notice: { alignItems: 'flex-start', gap: spacing.sm, paddingLeft: 20 + spacing.md, paddingVertical: spacing.base },
  title: {
    ...typography.text.label,
    color: color.foreground.default.primary,
  },
  message: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.base },
});
