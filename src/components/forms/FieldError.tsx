import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLiveRegion } from '@/navigation/useLiveRegion';

/** The message under a field. Screen readers speak it when it comes. */
export function FieldError({ id, children }: { id?: string; children: string }) {
  return (
    <ZANDText {...useLiveRegion(children)} id={id} role="alert" style={styles.message}>
      {children}
    </ZANDText>
  );
}

const styles = StyleSheet.create({
  message: {
    ...theme.typography.fonts.regular.normal,
    color: theme.color.foreground.system.error,
    fontSize: theme.typography.fontSizes.sm,
  },
});
