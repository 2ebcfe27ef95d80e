/*
 * Asks whether a stay is missing and offers a link for calling member services. It serves both
 * under a filled list and inside the empty state, and the variant decides the spacing and the
 * colours.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { StaysIds } from '@/screens/stays/shared/StaysIds';

interface MissingStayProps {
  /**
   * A translation key, not a finished text: it is translated here.
   */
  missingStayKey: string;
  onCallMemberServices: () => void;
  /** "emptyState" is read on a dark picture. */
  variant?: 'default' | 'emptyState';
}

/** Whom to ask when a list lacks a stay. */
export function MissingStay({ missingStayKey, onCallMemberServices, variant = 'default' }: MissingStayProps) {
  const { t } = useLocale();
  const isInverted = variant === 'emptyState';
  // The variant's name is also the name of its style, so a further variant needs an entry of the
  // same name in `styles`. Without inversion `textColor` is undefined, which leaves the link's
  // colour to the link.
  return (
    <View style={styles[variant]}>
      <ZANDText style={[styles.question, isInverted && styles.inverted]}>{t(missingStayKey)}</ZANDText>
      <ZANDTextLink
        label={t('account.membership.assistance.description')}
        onPress={onCallMemberServices}
        testID={StaysIds.emptyStateCallMemberServicesLink}
        textColor={isInverted ? color.foreground.brand.linkInverted : undefined}
      />
    </View>
  );
}

/**
 * Used inside the component above as well, which works because that runs only after the module has
 * loaded.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  default: { alignItems: 'center', paddingVertical: spacing['2xl'] },
  emptyState: { alignItems: 'center', paddingTop: spacing.xl },
  question: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    textAlign: 'center',
  },
  inverted: { color: color.foreground.default.primaryInverted },
});
