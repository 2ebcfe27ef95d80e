/*
 * Shares through the browser's own sheet, or copies the text where the browser has none.
 */
import { setStringAsync } from 'expo-clipboard';

import type { ShareContent, ShareOutcome } from './types';

export async function share({ message, url, title }: ShareContent): Promise<ShareOutcome> {
  if (typeof navigator.share !== 'function') {
    await setStringAsync(url ? `${message}\n${url}` : message);
    return 'copied';
  }
  try {
    await navigator.share({ text: message, url, title });
    return 'shared';
  } catch (error) {
    // Closing the sheet rejects with `AbortError`; other failures go to the caller.
    if (error instanceof Error && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
}
