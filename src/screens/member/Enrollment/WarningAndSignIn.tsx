/*
 * Shows a notice about processing and, below it, a sign-in link for guests who are already
 * members. The link only reports the press through handleSignInPress, so where it leads is up to
 * the parent. The row may wrap, which lets the link move to a line of its own when a translation
 * is long.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

interface WarningAndSignInProps {
  handleSignInPress: () => void;
  /**
   * Blocks the link and greys its text. While it is false, textColor is undefined and the colour
   * is left to ZANDTextLink.
   */
  disabled?: boolean;
}

export function WarningAndSignIn({ handleSignInPress, disabled = false }: WarningAndSignInProps) {
  const { t } = useLocale();
  return (
    <View style={styles.section}>
      <ZANDText style={styles.text}>{t('enrollment.warning.processingMessage')}</ZANDText>
      <View style={styles.row}>
        <ZANDText style={styles.text}>{t('enrollment.warning.alreadyMember')}</ZANDText>
        <ZANDTextLink
          containerStyle={styles.link}
          disabled={disabled}
          label={t('common.signIn')}
          onPress={handleSignInPress}
          textColor={disabled ? color.foreground.default.disabled : undefined}
        />
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.sm },
  text: { color: color.foreground.default.secondary, ...typography.text.body },
  row: {
    alignItems: 'center',
    columnGap: spacing.sm,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  link: { minHeight: 44 },
});
