/*
 * Lays out four titled sections: a sentence with a phone number to call, the policies of this
 * stay, and fixed texts on payment and on rates. Only the policies come from the lookup of the
 * stay, yet the whole screen waits for it behind a spinner. If the lookup fails, a notice replaces
 * just that section's text and the other three stay readable.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardNotice } from '@/components/Card/CardNotice';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { ScreenDetails } from '@/components/ScreenDetails/ScreenDetails';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { useReservationsPhone } from '../shared/cancel/useReservationsPhone';
import { useCancellationPolicyScreen } from './useCancellationPolicyScreen';

const TEXTS = 'stays.cancellationPolicy.sections';

/** How a stay can be canceled, and until when. */
export function CancellationPolicyScreen() {
  const { t } = useLocale();
  const { isLoading, reservationPolicyBody, hasFailed, retry } = useCancellationPolicyScreen();
  const { explanation, phone, callLabel, call } = useReservationsPhone();
  if (isLoading) return <FullscreenLoadingSpinner />;
  // The number is a link inside the sentence. JSX puts no space between the explanation and the
  // number, so the explanation has to bring its own, and the full stop follows the number
  // directly.
  return (
    <ScreenDetails scrollable testID={TEST_IDS.cancellation_policy_screen}>
      <Section isFirst name="onlineReservations">
        <ZANDText style={styles.text}>
          {explanation}
          <ZANDText accessibilityLabel={callLabel} accessibilityRole="link" onPress={call} style={styles.link}>
            {phone}
          </ZANDText>
          .
        </ZANDText>
      </Section>
      <Section name="reservationPolicies">
        {hasFailed ? (
          <CardNotice message={t(`${TEXTS}.reservationPolicies.failed`)} onRetry={retry} />
        ) : (
          <ZANDText style={styles.text}>{reservationPolicyBody}</ZANDText>
        )}
      </Section>
      <Section name="paymentInformation">
        <ZANDText style={styles.text}>{t(`${TEXTS}.paymentInformation.body`)}</ZANDText>
      </Section>
      <Section name="rateInformation">
        <ZANDText style={styles.text}>{t(`${TEXTS}.rateInformation.body`)}</ZANDText>
      </Section>
    </ScreenDetails>
  );
}

interface SectionProps {
  /**
   * Part of the title's translation key: rateInformation reads
   * stays.cancellationPolicy.sections.rateInformation.title, so a new section needs a title under
   * that path.
   */
  name: string;
  children: ReactNode;
  isFirst?: boolean;
}

function Section({ name, children, isFirst }: SectionProps) {
  const { t } = useLocale();
  // A line is drawn above each section but the first. Where isFirst is left out it is undefined,
  // and the line appears.
  return (
    <View style={[styles.section, !isFirst && styles.rule]}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t(`${TEXTS}.${name}.title`)}
      </ZANDText>
      {children}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.sm, paddingVertical: spacing.lg },
  rule: { borderColor: color.border.default.subtle, borderTopWidth: StyleSheet.hairlineWidth },
  title: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
  },
  text: { color: color.foreground.default.secondary, ...typography.text.body },
  link: { color: color.foreground.brand.highlight },
});
