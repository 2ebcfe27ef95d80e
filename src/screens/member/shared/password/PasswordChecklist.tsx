/*
 * Shows the password rules as a list of read-only checkboxes, ticked anew on each render from the
 * password alone. The first two lines compare the length and the number of met criteria with their
 * minimums; the lines indented below them test one pattern each. Both the minimums and the
 * patterns come from `passwordCriteria`, which the form's schema uses as well, so the list and the
 * validation can't drift apart.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { CheckIcon } from './CheckIcon';
import { countMetCriteria, MIN_MET_CRITERIA, PASSWORD_CRITERIAS, PASSWORD_MIN_LENGTH } from './passwordCriteria';

const TEXTS = 'enrollment.password';

interface PasswordChecklistProps {
  password: string;
  /** Only brings the list up: what it says is about the password. */
  confirmation: string;
  testID?: string;
}

/** Which rules the new password meets, letter by letter, from the first one that is typed. */
export function PasswordChecklist({ password, confirmation, testID }: PasswordChecklistProps) {
  const { t } = useLocale();
  // Either field brings up the list. With "" and "A" it stands there with no tick at all, since
  // the confirmation is never tested.
  if (!password && !confirmation) return null;
  return (
    <View style={styles.box} testID={testID}>
      <ZANDText style={styles.title}>{t(`${TEXTS}.criteriaTitle`)}</ZANDText>
      <Line isMet={password.length >= PASSWORD_MIN_LENGTH} text={t(`${TEXTS}.criteria.minLength`)} />
      <Line isMet={countMetCriteria(password) >= MIN_MET_CRITERIA} text={t(`${TEXTS}.criteria.atLeastThree`)} />
      <View style={styles.criteria}>
        {PASSWORD_CRITERIAS.map(({ id, key, pattern }) => (
          <Line isMet={pattern.test(password)} key={id} text={t(key)} />
        ))}
      </View>
    </View>
  );
}

/** Screen readers say "checked" where others see green. */
const Line = ({ isMet, text }: { isMet: boolean; text: string }) => (
  <View
    accessible
    aria-checked={isMet}
    aria-disabled
    aria-label={text}
    role="checkbox"
    style={styles.line}
    tabIndex={-1} // nothing to press
  >
    <CheckIcon met={isMet} />
    <ZANDText style={[styles.text, isMet && styles.met]}>{text}</ZANDText>
  </View>
);

/**
 * Read when the module loads, before any component renders, so the components above can use
 * `styles` though it is defined below them.
 */
const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  box: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.md,
    padding: spacing.base,
  },
  title: {
    ...typography.text.label,
    color: color.foreground.default.primary,
  },
  criteria: { gap: spacing.md, paddingLeft: spacing['2xl'] },
  line: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  text: {
    color: color.foreground.default.primary,
    flex: 1,
    ...typography.text.body,
  },
  met: { color: color.foreground.system.positive },
});
