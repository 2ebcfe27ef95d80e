/*
 * Renders the optional texts of a section in a fixed order: disclaimer, exclusions, terms, further
 * reading. Each part checks its own texts and disappears without them, so the same component
 * serves members and guests, who get different sets. Links go through openLink.
 */
import { StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

import type { RedeemSectionProps } from './useRedeemSectionProps';

/**
 * Picked from the section's props, so a renamed or retyped field there shows up here as a type
 * error.
 */
type SectionNotesProps = Pick<
  RedeemSectionProps,
  | 'disclaimer'
  | 'exclusionsHeading'
  | 'exclusionsBody'
  | 'termsLabel'
  | 'termsUrl'
  | 'learnMoreLabel'
  | 'learnMoreUrl'
  | 'testID'
>;

/** The small print of a section, and where to read more. */
export function SectionNotes({
  disclaimer,
  exclusionsHeading,
  exclusionsBody,
  termsLabel,
  termsUrl,
  learnMoreLabel,
  learnMoreUrl,
  testID,
}: SectionNotesProps) {
  // The conditions end in null and don't use &&, because an empty string would then be left as
  // bare text inside a View, which React Native doesn't accept. The exclusions' body depends on
  // their heading: without a heading it isn't shown either.
  return (
    <View style={styles.notes}>
      {disclaimer ? (
        <ZANDText style={styles.text} testID={`${testID}-disclaimer`}>
          {disclaimer}
        </ZANDText>
      ) : null}
      {exclusionsHeading ? (
        <View testID={`${testID}-exclusions`}>
          <ZANDText style={[styles.text, styles.heading]}>{exclusionsHeading}</ZANDText>
          {exclusionsBody ? <ZANDText style={styles.text}>{exclusionsBody}</ZANDText> : null}
        </View>
      ) : null}
      <NoteLink label={termsLabel} testID={`${testID}-terms`} url={termsUrl} />
      <NoteLink label={learnMoreLabel} testID={`${testID}-learn-more`} url={learnMoreUrl} />
    </View>
  );
}

/**
 * A link needs both a label and an address, and an empty string counts as missing. The hook runs
 * before the early return, since hooks must be called in the same order on each render.
 */
function NoteLink({ label, url, testID }: { label?: string; url?: string; testID: string }) {
  const { openLink } = useOpenExternalLink();
  if (!label || !url) return null;
  return (
    <ZANDTextLink
      accessibilityLabel={label}
      accessibilityRole="link"
      containerStyle={styles.link}
      label={label}
      onPress={() => openLink(url)}
      testID={testID}
    />
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  notes: { gap: spacing.sm },
  text: { color: color.foreground.default.secondary, ...typography.text.note },
  heading: typography.fonts.semiBold.normal,
  link: { alignSelf: 'flex-start', marginVertical: -spacing.sm, minHeight: 44 },
});
