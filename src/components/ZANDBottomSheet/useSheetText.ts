import { useState } from 'react';

/**
 * The text of a field in a sheet. A sheet is drawn one step after the screen that keeps the text: a field that waited for
 * its own text to come back would lose letters, and the place in which the guest types.
 */
export function useSheetText(kept: string, keep: (text: string) => void) {
  const [text, setText] = useState(kept);
  const [followed, setFollowed] = useState(kept);
  const [underway, setUnderway] = useState<readonly string[]>([]);
  if (kept !== followed) {
    const place = underway.lastIndexOf(kept);
    setFollowed(kept);
    setUnderway(place < 0 ? [] : underway.slice(place + 1));
    if (place < 0) setText(kept); // "Clear All"
  }
  const type = (typed: string) => {
    setText(typed);
    setUnderway((others) => [...others, typed]);
    keep(typed);
  };
  return [text, type] as const;
}
