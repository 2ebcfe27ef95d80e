import { createContext, useEffect, useState } from 'react';

import { createSectionRevealCoordinator, type SectionRevealCoordinator } from './sectionReveal';

export const HomeSectionRevealContext = createContext<SectionRevealCoordinator | null>(null);

/** One for as long as the home page is there. */
export function useHomeSectionRevealCoordinator(): SectionRevealCoordinator {
  const [coordinator] = useState(() => createSectionRevealCoordinator());
  useEffect(() => () => coordinator.dispose(), [coordinator]);
  return coordinator;
}
