import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useDialogBehavior } from '@/platform/dialog/useDialogBehavior';

import { AppInfoIds } from './AppInfoIds';

interface PasswordCardProps {
  errorMessage: string | undefined;
  onSubmit: (code: string) => void;
  onCancel: () => void;
}

const TITLE = 'Enter Dev Menu Password';

export function PasswordCard({ errorMessage, onSubmit, onCancel }: PasswordCardProps) {
  const [code, setCode] = useState('');
  const submit = () => onSubmit(code);
  const ref = useDialogBehavior(onCancel, TITLE);
  return (
    <View aria-label={TITLE} aria-modal role="dialog" style={StyleSheet.absoluteFill}>
      <AboveKeyboard style={styles.scrim}>
        <View ref={ref} style={styles.center}>
          <View style={styles.card}>
            <ZANDText style={styles.title}>{TITLE}</ZANDText>
            <ZANDTextInput
              autoCapitalize="none"
              autoCorrect={false}
              autoFocus
              blurOnSubmit={false} // a wrong code is corrected
              errorMessage={errorMessage}
              onChangeText={setCode}
              onSubmitEditing={submit}
              placeholder="Password"
              secureTextEntry
              testID={AppInfoIds.devMenuPasswordInput}
              uiState={errorMessage ? 'Error' : 'Default'}
              value={code}
              variant="form"
            />
            <ZANDButton label="Submit" onPress={submit} testID={AppInfoIds.devMenuPasswordSubmit} />
            <ZANDButton
              buttonStyle={styles.cancel}
              label="Cancel"
              onPress={onCancel}
              testID={AppInfoIds.devMenuPasswordCancel}
              variant="secondary"
            />
          </View>
        </View>
      </AboveKeyboard>
    </View>
  );
}

const { color, cornerRadius, global, spacing, typography } = theme;

const styles = StyleSheet.create({
  scrim: { backgroundColor: global.black['50%'] },
  center: { flex: 1, justifyContent: 'center', padding: spacing.lg },
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.base,
    padding: spacing.lg,
  },
  title: { ...typography.fonts.bold.normal, fontSize: typography.fontSizes.lg, textAlign: 'center' },
  cancel: { backgroundColor: color.background.default.lightest, borderWidth: 0, minHeight: 44 },
});
