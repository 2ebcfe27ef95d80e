import { useEffect, useEffectEvent, useRef } from 'react';
import type { Text } from 'react-native';

import type { TextLine, UseTextLines } from './types';

/** Browsers don't tell of lines, but where each character stands. */
export const useTextLines: UseTextLines = (onLines) => {
  const ref = useRef<Text>(null);
  const report = useEffectEvent((element: HTMLElement) => onLines(readLines(element)));

  useEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!element) return;
    // Told at once, and again when the typeface has come or the width has changed.
    const observer = new ResizeObserver(() => {
      // Taken off the page or hidden, a text has no lines.
      if (element.getClientRects().length > 0) report(element);
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);

  return { ref };
};

/** The text of a plain element, cut where the next character stands lower than the one before. */
function readLines(element: HTMLElement): TextLine[] {
  const node = element.firstChild;
  const text = node?.nodeType === Node.TEXT_NODE ? (node.textContent ?? '') : '';
  const range = document.createRange();
  const lines: (TextLine & { left: number; top: number })[] = [];
  Array.from(text).reduce((start, character) => {
    const end = start + character.length;
    range.setStart(node!, start);
    range.setEnd(node!, end);
    const box = range.getBoundingClientRect();
    const line = lines.at(-1);
    if (line && (box.height === 0 || box.top < line.top + box.height / 2)) {
      line.text += character;
      line.width = Math.max(line.width, box.right - line.left);
    } else lines.push({ text: character, width: box.width, left: box.left, top: box.top });
    return end;
  }, 0);
  return lines.map((line) => ({ text: line.text, width: line.width }));
}
