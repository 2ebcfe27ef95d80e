/*
 * Lists the consents of the chosen country under one introductory line. It keeps no state: the
 * ticks arrive in policies, a press goes up as the policy's id, and the box changes once the
 * parent passes policies again.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { LegalCopyItem } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { EnrollmentIds } from '../EnrollmentIds';
import { ConsentItem } from './ConsentItem';

interface CommunicationPreferencesProps {
  /** In the order in which they are shown, each with the guest's tick. */
  policies?: readonly LegalCopyItem[];
  isLoading: boolean;
  handlePolicyCheckboxChange: (id: string) => void;
  /** Told before the link opens. */
  onPolicyLinkPress: (linkText: string) => void;
  disabled?: boolean;
}

/** What a guest of the chosen country may agree to, and must in order to join. */
export function CommunicationPreferences({
  policies = [],
  isLoading,
  handlePolicyCheckboxChange,
  onPolicyLinkPress,
  disabled = false,
}: CommunicationPreferencesProps) {
  const { t } = useLocale();
  // Without this the introduction would stand over an empty list. The default for policies brings
  // undefined to the same result.
  if (isLoading || policies.length === 0) return null;
  return (
    <View style={styles.section} testID={EnrollmentIds.communicationPreferencesContainer}>
      <ZANDText style={styles.intro}>{t('enrollment.communicationPreferences.intro')}</ZANDText>
      {policies.map((policy, place) => {
        // An id may be missing here, although useConsents fills in the place for those it returns.
        // The test ID then ends in the place, and the key uses the place throughout, so that
        // siblings differ even when ids are missing or repeated.
        const id = policy.id?.html ?? '';
        return (
          <ConsentItem
            disabled={disabled}
            key={place}
            onLinkPress={onPolicyLinkPress}
            onPress={() => handlePolicyCheckboxChange(id)}
            policy={policy}
            testID={`${EnrollmentIds.communicationPreferencesContainerItem}-${id || place}`}
          />
        );
      })}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.xl },
  intro: { color: color.foreground.default.primary, ...typography.text.body },
});
