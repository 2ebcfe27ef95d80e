/*
 * Renders the text unseen and without a line limit of its own, so that onLines hears of every
 * line. Pinned left and right, it wraps at the parent's width, and its absolute position keeps it
 * from adding height there.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { TextLine } from '@/platform/textLines/types';
import { useTextLines } from '@/platform/textLines/useTextLines';

interface HiddenCopyProps {
  children: string;
  style?: StyleProp<TextStyle>;
  onLines: (lines: TextLine[]) => void;
}

/** The whole text, laid out to see how it falls into lines. */
export function HiddenCopy({ children, style, onLines }: HiddenCopyProps) {
  return (
    <ZANDText aria-hidden {...useTextLines(onLines)} style={[style, styles.copy]}>
      {children}
    </ZANDText>
  );
}

/**
 * Applied after the caller's style, so that style can change the font but not make the copy
 * visible.
 */
const styles = StyleSheet.create({
  copy: { left: 0, opacity: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
});
