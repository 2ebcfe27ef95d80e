import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';

/** A round button with an icon. */
export const ContactButton = (props: ZANDButtonProps) => (
  <ZANDButton {...props} disabledCustomStyle={styles.disabled} style={styles.button} variant="icon" />
);

const { color, cornerRadius, shadows } = theme;

const styles = StyleSheet.create({
  button: {
    ...shadows.sm,
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.full,
    borderWidth: 1,
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
  disabled: { opacity: 0.4 },
});
