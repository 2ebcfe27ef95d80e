import { StyleSheet, View } from 'react-native';

import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { MFA_METHODS } from '../form/enrollmentForm';
import { questionSection, QuestionRow } from '../QuestionRow';

/** How the code comes that proves the new account's telephone. */
export function AccountVerify({ disabled = false }: { disabled?: boolean }) {
  const { t } = useLocale();
  const title = t('enrollment.accountVerify.title');
  return (
    <View accessibilityLabel={title} accessibilityRole="radiogroup" style={questionSection}>
      <ZANDText style={styles.title}>{title}</ZANDText>
      <View>
        {MFA_METHODS.map((method) => {
          const text = t(`enrollment.accountVerify.${method}`);
          return (
            <QuestionRow key={method} text={text}>
              <ZANDForm.RadioButton
                accessibilityLabel={text}
                disabled={disabled}
                fieldValue={method}
                name="mfaMethod"
              />
            </QuestionRow>
          );
        })}
      </View>
    </View>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
});
