/*
 * Draws a pressable label as text with the link role and colour. Being text rather than a view, it
 * can be nested in another text and wrap along with the sentence around it.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface InlineLinkProps {
  label: string;
  onPress: () => void;
  testID: string;
}

/** A link within a sentence. */
export const InlineLink = ({ label, ...props }: InlineLinkProps) => (
  <ZANDText {...props} accessibilityRole="link" style={styles.link}>
    {label}
  </ZANDText>
);

const styles = StyleSheet.create({
  link: { ...theme.typography.fonts.semiBold.normal, color: theme.color.foreground.brand.link },
});
