import { Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface ConsentLink {
  label: string;
  onPress: () => void;
  testID?: string;
}

/** Texts and links that read as one. */
export type ConsentParts = (string | ConsentLink)[];

const isLink = (part: ConsentParts[number] | undefined) => typeof part === 'object';

/** What follows a link without a blank. */
const isMark = (word: string | ConsentLink | undefined): word is string =>
  typeof word === 'string' && /^[,;:.!?]/.test(word);

const splitWords = (text: string, followsLink: boolean): string[] => {
  const words = text.split(' ').filter(Boolean);
  return words.map((word, index) => `${index === 0 && followsLink && !isMark(word) ? ' ' : ''}${word} `);
};

const getWords = (parts: ConsentParts): (string | ConsentLink)[] =>
  parts.flatMap<string | ConsentLink>((part, place) =>
    typeof part === 'string' ? splitWords(part, isLink(parts[place - 1])) : part,
  );

/** The sentence as screen readers say it. */
export const readSentence = (parts: ConsentParts): string =>
  getWords(parts)
    .map((word) => (typeof word === 'string' ? word : word.label))
    .join('')
    .trim();

/**
 * Each word is a box of its own, so that a link is a target of its own for fingers, keyboards and screen readers. These
 * hear the words with the checkbox, not one by one.
 */
export function ConsentSentence({ parts, testID }: { parts: ConsentParts; testID?: string }) {
  const words = getWords(parts);
  return (
    <View style={styles.sentence} testID={testID}>
      {words.map((word, place) => {
        const next = words[place + 1];
        if (typeof word === 'object') return <Link key={place} link={word} mark={isMark(next) ? next : ''} />;
        return isMark(word) && isLink(words[place - 1]) ? null : <Word key={place}>{word}</Word>;
      })}
    </View>
  );
}

const Word = ({ children }: { children: string }) => (
  <ZANDText accessible={false} style={styles.word}>
    {children}
  </ZANDText>
);

/** Holds on to its comma or full stop: neither begins a line. */
const Link = ({ link, mark }: { link: ConsentLink; mark: string }) => (
  <View style={styles.marked}>
    <Pressable
      accessibilityRole="link"
      hitSlop={theme.spacing.md}
      onPress={link.onPress}
      style={styles.pressable}
      testID={link.testID}
    >
      <ZANDText style={[styles.word, styles.link]}>{link.label}</ZANDText>
    </Pressable>
    {mark !== '' && <Word>{mark}</Word>}
  </View>
);

const { color, typography } = theme;

const styles = StyleSheet.create({
  sentence: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  marked: { alignItems: 'flex-end', flexDirection: 'row', maxWidth: '100%' },
  pressable: { flexShrink: 1 },
  word: {
    color: color.foreground.default.tertiary,
    fontSize: typography.fontSizes.subtitle,
    lineHeight: 18,
  },
  link: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.link },
});
