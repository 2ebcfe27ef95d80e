import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLiveRegion } from '@/navigation/useLiveRegion';

interface SearchNoticeProps {
  message: string;
  action?: { label: string; onPress: () => void };
}

/** Something to know of all that is shown below, and the way on. */
export const SearchNotice = ({ message, action }: SearchNoticeProps) => (
  <View {...useLiveRegion(message)} role="alert" style={styles.notice}>
    <ZANDText style={styles.message}>{message}</ZANDText>
    {action && <ZANDTextLink {...action} containerStyle={styles.action} />}
  </View>
);

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.md,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.md,
    marginHorizontal: spacing.sm,
    minHeight: 44,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
  },
  message: { color: color.foreground.default.primary, flex: 1, ...typography.text.note },
  action: { minHeight: 44 },
});
