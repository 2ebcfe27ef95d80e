import { useState } from 'react';

/**
 * The text of a field in a sheet. A sheet is drawn one step after the screen that keeps the text: a field that waited for
 * its own text to come back would lose the place in which the guest types.
 */
export function useSheetText(kept: string, keep: (text: string) => void) {
  const [text, setText] = useState(kept);
  const [followed, setFollowed] = useState(kept);
  if (kept !== followed) {
    setFollowed(kept);
    setText(kept);
  }
  const type = (typed: string) => {
    setText(typed);
    keep(typed);
  };
  return [text, type] as const;
}
