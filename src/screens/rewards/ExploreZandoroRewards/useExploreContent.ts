import { useState } from 'react';

import { useGetAboutZRContent } from '@/content/useGetAboutZRContent';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** The page waits for the editors' texts once. While a guest reads it, it stays, whatever is still on its way. */
export function useExploreContent() {
  const language = useAppSelector(selectLanguage);
  const { data: content, isLoading } = useGetAboutZRContent();
  const [shownLanguage, setShownLanguage] = useState<string>();
  const isShown = shownLanguage === language;
  if (!isLoading && !isShown) setShownLanguage(language);
  return { content, isWaiting: isLoading && !isShown };
}
