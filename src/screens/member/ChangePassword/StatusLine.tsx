import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

import { ChangePasswordIds } from './ChangePasswordIds';

interface StatusLineProps {
  hasMismatch: boolean;
  hasFailed: boolean;
}

/** What keeps the password as it was. Screen readers speak it when it comes. */
export function StatusLine({ hasMismatch, hasFailed }: StatusLineProps) {
  const { t } = useLocale();
  const problem = hasMismatch ? 'mismatch' : hasFailed && 'changeFailed';
  const message = problem && t(`changePassword.errors.${problem}`);
  const region = useLiveRegion(message);
  if (!message) return null;
  return (
    <ZANDText
      {...region}
      role="alert"
      style={styles.text}
      testID={hasMismatch ? ChangePasswordIds.mismatchError : ChangePasswordIds.error}
    >
      {message}
    </ZANDText>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  text: { color: color.foreground.system.error, ...typography.text.body },
});
