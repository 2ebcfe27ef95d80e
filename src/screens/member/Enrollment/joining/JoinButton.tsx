/*
 * Shows the join button together with the one reason why it can't be pressed yet. The watched form
 * values are run through the enrollment schema at each render, and the consents are looked at only
 * when the form itself has no problem. The text found serves as the visible line, as the
 * accessibility hint and as the switch that disables the button. It must be rendered inside the
 * form's provider, from which it takes `control`.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { toPlainText } from '@/content/markup/toPlainText';
import type { LegalCopyItem } from '@/content/types';
import { type Translate, useLocale } from '@/content/useLocale';

import { ENROLLMENT_FIELD_LABELS, type EnrollmentFormValues } from '../form/enrollmentForm';
import { createEnrollmentSchema } from '../form/enrollmentSchema';

interface Consents {
  policies: readonly LegalCopyItem[];
  isLoaded: boolean;
  hasFailed: boolean;
  retry: () => void;
}

interface JoinButtonProps {
  consents: Consents;
  isSubmitting: boolean;
  onPress: () => void;
}

/**
 * The order of the keys in the labels is the order of the messages, so moving a label changes
 * which problem is named first.
 */
const fields = Object.keys(ENROLLMENT_FIELD_LABELS);
/**
 * `firstName` is 0, `country` 2 and `phoneNumber` 10. A field without a label gets -1 and would
 * sort before all others.
 */
const getPlace = ({ path }: { path: PropertyKey[] }) => fields.indexOf(String(path[0]));

/** Of all that is missing, what the guest meets first. */
function findFormProblem(values: EnrollmentFormValues, t: Translate): string | undefined {
  // A form that passes has no issues, and `undefined` then comes out of the function below.
  const issues = createEnrollmentSchema(t).safeParse(values).error?.issues ?? [];
  // Sorting is stable, so two issues of one field keep the schema's order. With last name and
  // phone number both missing, places 1 and 10, the guest reads about the last name.
  return [...issues].sort((one, other) => getPlace(one) - getPlace(other))[0]?.message;
}

/**
 * Gives `undefined` once the policies are loaded and each required one is ticked; optional ones
 * never hold the button back. The name is HTML and is made plain, as it also ends up in the
 * accessibility hint.
 */
function findConsentProblem({ policies, isLoaded }: Consents, t: Translate) {
  if (!isLoaded) return t('common.loading');
  const missing = policies.find(({ makeItRequired, checkboxStatus }) => makeItRequired && !checkboxStatus);
  return missing && `${toPlainText(missing.name?.html ?? '')} (${t('common.required')})`;
}

/** Sleeps until all is there, and says what it waits for: the field may have scrolled out of sight. */
export function JoinButton({ consents, isSubmitting, onPress }: JoinButtonProps) {
  const { t } = useLocale();
  const { control } = useFormContext<EnrollmentFormValues>();
  // The form's own word for its validity lags behind boxes, which write without a check.
  const values = useWatch({ control }) as EnrollmentFormValues;
  // Failed loading outranks everything, even an empty form, because the retry link appears beside
  // it. While policies are still loading, problems of the form are named first.
  const problem = consents.hasFailed
    ? t('enrollment.communicationPreferences.loadFailed')
    : (findFormProblem(values, t) ?? findConsentProblem(consents, t));
  return (
    <View style={styles.column}>
      {problem !== undefined && <ZANDText style={styles.problem}>{problem}</ZANDText>}
      {consents.hasFailed && (
        <ZANDTextLink containerStyle={styles.retry} label={t('common.retry')} onPress={consents.retry} />
      )}
      <ZANDButton
        accessibilityHint={problem}
        accessibilityLabel={t('common.joinNow')}
        accessibilityState={{ busy: isSubmitting }}
        disabled={problem !== undefined || isSubmitting}
        label={t('common.joinNow')}
        onPress={onPress}
      >
        {isSubmitting ? <ActivityIndicator color={color.foreground.default.primaryInverted} /> : undefined}
      </ZANDButton>
    </View>
  );
}

/**
 * Read by the component only when it renders, after the module has run, but by `styles` at once,
 * so it has to stay above that.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { alignSelf: 'center', gap: spacing.sm, maxWidth: 287, width: '100%' },
  retry: { minHeight: 44 },
  problem: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md, textAlign: 'center' },
});
