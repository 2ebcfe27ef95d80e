import type { UseTextLines } from './types';

export const useTextLines: UseTextLines = (onLines) => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text, width }) => ({ text, width }))),
});
