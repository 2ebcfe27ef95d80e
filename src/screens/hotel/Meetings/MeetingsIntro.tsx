/*
 * Draws the heading and lead text above the meeting spaces. The strings arrive from MeetingsScreen
 * already turned into plain text, and one that is empty leaves out its own text element.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { MeetingsIds } from './MeetingsIds';

export const MeetingsIntro = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.intro} testID={MeetingsIds.intro}>
    {title !== '' && (
      <ZANDText accessibilityRole="header" style={styles.title}>
        {title}
      </ZANDText>
    )}
    {description !== '' && <ZANDText style={styles.description}>{description}</ZANDText>}
  </View>
);

/**
 * Runs when the module loads, before the component first renders, so the component can refer to
 * styles that are declared below it.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  intro: { gap: spacing.sm, paddingHorizontal: spacing.base, paddingTop: spacing.xl },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    lineHeight: spacing.xl,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.body },
});
