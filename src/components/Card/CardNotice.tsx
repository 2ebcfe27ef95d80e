import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

import { Card } from './Card';

interface CardNoticeProps {
  message: string;
  /** For what couldn't be loaded. */
  onRetry?: () => void;
}

/** Stands where a part of a page is missing. */
export function CardNotice({ message, onRetry }: CardNoticeProps) {
  const { t } = useLocale();
  return (
    <Card containerStyle={styles.card}>
      <ZANDText {...useLiveRegion(message)} style={styles.message}>
        {message}
      </ZANDText>
      {onRetry && <ZANDTextLink containerStyle={styles.retry} label={t('common.retry')} onPress={onRetry} />}
    </Card>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    minHeight: 52,
    paddingVertical: spacing.xs,
    rowGap: 0,
  },
  /** Keeps enough room to be read: a long word beside it moves below. */
  message: {
    color: color.foreground.default.primary,
    flexBasis: 180,
    flexGrow: 1,
    flexShrink: 1,
    ...typography.text.note,
    paddingVertical: spacing.sm,
  },
  retry: { minHeight: 44 },
});
