/*
 * Draws the form for joining the programme: logo, headline, one text, then the consent and the
 * date of birth. useCaesarsEnrollment holds what the guest enters and fills the ref, while the
 * card passes its values and callbacks on to CaesarsConsent and DateOfBirthField. Each part
 * depends on the one before: a blocked state leaves just the message, and the date field appears
 * once consent is given.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { CaesarsConsent } from './CaesarsConsent';
import { CaesarsRewardsLogo } from './CaesarsRewardsLogo';
import { DateOfBirthField } from './DateOfBirthField';
import { type CaesarsRewardsEnrollmentCardHandle, useCaesarsEnrollment } from './useCaesarsEnrollment';

interface CaesarsRewardsEnrollmentCardProps {
  /**
   * Blocks when it is exactly "MO"; undefined, as before an address is entered, leaves the form
   * open.
   */
  stateProvince?: string;
  ref?: Ref<CaesarsRewardsEnrollmentCardHandle>;
}

/** Lets a guest of the casino partner's hotels join its programme with the booking. */
export function CaesarsRewardsEnrollmentCard({ stateProvince, ref }: CaesarsRewardsEnrollmentCardProps) {
  const { t } = useLocale();
  // The ref goes into the hook, so that the payload is built from the same state that is drawn
  // here. Blocking hides the fields without resetting them: after a change from "MO" to "NV" the
  // earlier consent and date are back.
  const enrollment = useCaesarsEnrollment(stateProvince, ref);
  return (
    <View style={styles.card} testID={BookingIds.caesarsEnrollmentCard}>
      <View accessibilityLabel="Caesars Rewards" accessibilityRole="image" accessible style={styles.logo}>
        <CaesarsRewardsLogo uri={t('caesarsEnrollment.logoUrl')} />
      </View>
      <ZANDText accessibilityRole="header" style={styles.headline}>
        {t('caesarsEnrollment.headline')}
      </ZANDText>
      <ZANDText style={styles.text}>
        {t(`caesarsEnrollment.${enrollment.isBlocked ? 'missouriBlockMessage' : 'description'}`)}
      </ZANDText>
      {!enrollment.isBlocked && (
        <CaesarsConsent isChecked={enrollment.hasConsent} onToggle={enrollment.toggleConsent} />
      )}
      {!enrollment.isBlocked && enrollment.hasConsent && (
        <DateOfBirthField
          error={enrollment.error}
          onBlur={enrollment.validate}
          onChangeText={enrollment.changeDateOfBirth}
          value={enrollment.dateOfBirth}
        />
      )}
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.sm,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.md,
    padding: spacing.base,
  },
  logo: { alignItems: 'center' },
  headline: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  text: {
    color: color.foreground.default.secondary,
    ...typography.text.note,
    textAlign: 'center',
  },
});
