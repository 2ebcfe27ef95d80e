/*
 * Sets a sentence from three translated pieces, the middle one an `InlineLink` nested in the same
 * text so that all of it wraps as one paragraph.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { InlineLink } from './InlineLink';

interface PrivacyNoticeProps {
  /**
   * The pieces are joined without spaces, so a space beside the link has to be part of this text
   * or of `after`.
   */
  before: string;
  linkText: string;
  after: string;
  onPress: () => void;
}

/** One sentence at the foot of the forms in which members tell of themselves. */
export const PrivacyNotice = ({ before, linkText, after, onPress }: PrivacyNoticeProps) => (
  <ZANDText style={styles.text}>
    {before}
    <InlineLink label={linkText} onPress={onPress} testID="privacy-notice-link" />
    {after}
  </ZANDText>
);

const { color, typography } = theme;

const styles = StyleSheet.create({
  text: { color: color.foreground.default.tertiary, ...typography.text.body },
});
