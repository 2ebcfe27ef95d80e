import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { SheetTextField } from '@/platform/sheetTextField/SheetTextField';

import { ProfileIds } from '../ProfileIds';

const TEXTS = 'profile.phoneVerification';
const CODE_LENGTH = 6;
/** A field that takes the focus while its sheet still comes up would move it. */
const FOCUS_DELAY_MS = 300;

export function CodeForm({ onSubmit }: { onSubmit: (code: string) => void }) {
  const { t } = useLocale();
  const [code, setCode] = useState('');
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const typed = code.trim();
  const submit = () => {
    if (!typed) return;
    setCode('');
    onSubmit(typed);
  };
  return (
    <>
      <ZANDText style={styles.note} testID={ProfileIds.otpDescription}>
        {t(`${TEXTS}.codeSent`)}
      </ZANDText>
      <ZANDTextInput
        accessibilityLabel={t(`${TEXTS}.codePlaceholder`)}
        autoComplete="one-time-code"
        component={SheetTextField}
        inputStyle={styles.code}
        keyboardType="number-pad"
        maxLength={CODE_LENGTH}
        onChangeText={setCode}
        onSubmitEditing={submit}
        placeholder={t(`${TEXTS}.codePlaceholder`)}
        ref={input}
        testID={ProfileIds.otpInput}
        textContentType="oneTimeCode"
        uiState={code ? 'Completed' : 'Default'}
        value={code}
      />
      <ZANDButton disabled={!typed} label={t(`${TEXTS}.verify`)} onPress={submit} testID={ProfileIds.otpVerifyButton} />
    </>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  note: { color: color.foreground.default.secondary, ...typography.text.body },
  code: { fontSize: typography.fontSizes.lg, textAlign: 'center' },
});
