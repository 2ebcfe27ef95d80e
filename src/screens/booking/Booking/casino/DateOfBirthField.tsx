/*
 * Draws the input for the date of birth with the age notice below it. It keeps no state: typed
 * text goes out through onChangeText and comes back as the value. The two errors show in different
 * places, a malformed date as a message at the input and a guest too young by the colour of the
 * notice.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import type { CaesarsDobError } from './caesarsEnrollment';

interface DateOfBirthFieldProps {
  value: string;
  error: CaesarsDobError | null;
  /**
   * Gets the text as typed; the hook masks it, so "07041980" returns as "07/04/1980".
   */
  onChangeText: (text: string) => void;
  onBlur: () => void;
}

export function DateOfBirthField({ value, error, onChangeText, onBlur }: DateOfBirthFieldProps) {
  const { t } = useLocale();
  const name = t('caesarsEnrollment.dobPlaceholder');
  const ageNotice = t('caesarsEnrollment.dobHelperText');
  // The notice already names the age, so this error brings no second message. A change of colour
  // can't be heard, which is why the notice then also becomes the accessibility hint.
  const isUnderage = error === 'underage';
  return (
    <View style={styles.field}>
      <ZANDTextInput
        accessibilityHint={isUnderage ? ageNotice : undefined}
        accessibilityLabel={name}
        errorMessage={error === 'invalidDate' ? t('caesarsEnrollment.dobFormatError') : undefined}
        keyboardType="number-pad"
        label={name}
        maxLength={10}
        onBlur={onBlur}
        onChangeText={onChangeText}
        placeholder={name}
        testID={BookingIds.caesarsEnrollmentDob}
        uiState={error ? 'Error' : undefined}
        value={value}
        variant="form"
      />
      <ZANDText style={[styles.notice, isUnderage && styles.error]}>{ageNotice}</ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  field: { gap: spacing.xs },
  notice: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.subtitle, lineHeight: 18 },
  error: { color: color.foreground.system.error },
});
