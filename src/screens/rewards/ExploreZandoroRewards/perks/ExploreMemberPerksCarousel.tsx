import type { ScreenContainer } from '@/content/types';

import { PerksPager } from './PerksPager';
import { type PerksViewer, usePerksSlides } from './usePerksSlides';

interface ExploreMemberPerksCarouselProps extends PerksViewer {
  cmsData: ScreenContainer | null;
  testID: string;
}

/** What every level brings, opened at the member's own. */
export function ExploreMemberPerksCarousel({ cmsData, testID, ...viewer }: ExploreMemberPerksCarouselProps) {
  const { slides, startIndex } = usePerksSlides(cmsData, viewer);
  // A profile that comes late brings another start: the row then begins anew, without a ride past the other levels.
  return <PerksPager key={startIndex} slides={slides} startIndex={startIndex} testID={testID} />;
}
