import type { Ref } from 'react';
import type { Text, TextProps } from 'react-native';

export interface TextLine {
  /** With the blank that ends it. */
  text: string;
  width: number;
}

/** Gives what a text element needs to tell how its text falls into lines. */
export type UseTextLines = (
  onLines: (lines: TextLine[]) => void,
) => Pick<TextProps, 'onTextLayout'> & { ref?: Ref<Text> };
