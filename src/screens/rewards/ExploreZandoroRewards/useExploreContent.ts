import { useState } from 'react';

import { useHasPassed } from '@/content/dates/useHasPassed';
import { useGetAboutZRContent } from '@/content/useGetAboutZRContent';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

const LONGEST_WAIT_MS = 5000;

/**
 * The page waits for the editors' texts once, and not for long: it has its own. While a guest reads it, it stays, whatever
 * is still on its way.
 */
export function useExploreContent() {
  const language = useAppSelector(selectLanguage);
  const { data: content, isLoading } = useGetAboutZRContent();
  const [shownLanguage, setShownLanguage] = useState<string>();
  const isShown = shownLanguage === language;
  const hasWaited = useHasPassed(LONGEST_WAIT_MS, isLoading);
  const isWaiting = isLoading && !isShown && !hasWaited;
  if (!isWaiting && !isShown) setShownLanguage(language);
  return { content, isWaiting };
}
