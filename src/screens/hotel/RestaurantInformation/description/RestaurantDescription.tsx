/*
 * Renders an editor's HTML as native text: parseDescription turns it into paragraphs of lines of
 * runs, and each level becomes one level of elements here. The runs of a line are nested in one
 * text, so that they wrap together as a sentence. Indexes are enough as keys, since the pieces
 * hold no state.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { parseDescription } from './parseDescription';

/** What editors write keeps its paragraphs, its lines and what they stress. */
export const RestaurantDescription = ({ html }: { html: string }) => (
  <View style={styles.paragraphs}>
    {parseDescription(html).map((lines, paragraph) => (
      <View key={paragraph} style={styles.lines}>
        {lines.map((runs, line) => (
          <ZANDText key={line} style={styles.text}>
            {runs.map(({ text, face }, place) => (
              <ZANDText key={place} style={[styles.text, faces[face]]}>
                {text}
              </ZANDText>
            ))}
          </ZANDText>
        ))}
      </View>
    ))}
  </View>
);

const { color, letterSpacing, spacing, typography } = theme;

const styles = StyleSheet.create({
  paragraphs: { gap: spacing.sm },
  lines: { gap: spacing.xs },
  text: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
    letterSpacing: letterSpacing['016'],
    lineHeight: 20,
  },
});

/**
 * Keyed by the face values of TextRun; a new face there needs an entry here.
 */
const faces = StyleSheet.create({
  regular: typography.fonts.regular.normal,
  italic: typography.fonts.regular.italic,
  semiBold: typography.fonts.semiBold.normal,
});
