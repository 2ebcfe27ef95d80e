import { Children, type ReactNode, type Ref } from 'react';
import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { getTextHighlight } from '@/components/richText/getTextHighlight';
import { theme } from '@/components/theme/theme';
import { useReplaceTokens } from '@/content/tokens/useReplaceTokens';

export type ZANDTextProps = TextProps & {
  ref?: Ref<Text>;
  /** Shown in bold wherever it occurs, whatever its case. Only for content that is one text. */
  highlightText?: string;
  highlightStyle?: StyleProp<TextStyle>;
};

/** The app's text: its typeface, and tokens such as `${firstName}` filled from the member's data. */
export function ZANDText({ children, style, highlightText, highlightStyle, ...props }: ZANDTextProps) {
  return (
    <Text allowFontScaling={false} {...props} style={[styles.text, style]}>
      {highlightText && typeof children === 'string' ? (
        <Highlighted style={highlightStyle} term={highlightText} text={children} />
      ) : Array.isArray(children) ? (
        Children.map(children, fillTokens)
      ) : (
        fillTokens(children)
      )}
    </Text>
  );
}

/** A screen shows hundreds of texts: only the few with tokens follow the member's data. */
const fillTokens = (part: ReactNode) =>
  typeof part === 'string' && part.includes('${') ? <FilledText text={part} /> : part;

function FilledText({ text }: { text: string }) {
  return useReplaceTokens()(text);
}

function Highlighted({ text, term, style }: { text: string; term: string; style?: StyleProp<TextStyle> }) {
  return highlight(useReplaceTokens()(text), term, style);
}

function highlight(text: string, term: string, style: StyleProp<TextStyle>) {
  let offset = 0;
  return getTextHighlight(text, term).map((piece) => {
    const key = offset;
    offset += piece.length;
    if (piece.toLowerCase() !== term.toLowerCase()) return piece;
    return (
      <Text key={key} style={[styles.highlight, style]}>
        {piece}
      </Text>
    );
  });
}

const styles = StyleSheet.create({
  text: { color: theme.typography.color.black, ...theme.typography.fonts.regular.normal },
  highlight: theme.typography.fonts.bold.normal,
});
