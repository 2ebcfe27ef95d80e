/*
 * Joins a stay's data to the hero picture and to the reports of what is pressed there. A press on
 * the picture is only reported here, one on the heart is reported and carried out.
 */
import type { StayType } from '../events/staysEvents';
import { StayDetailsHero } from './StayDetailsHero';
import type { StayDetailsData } from './useStayDetails';
import { useStayReports } from './useStayReports';

/** The picture at the head of a stay's page. */
export function StayHero({ stay, stayType }: { stay: StayDetailsData; stayType: StayType }) {
  const { reportHeart, reportPicture } = useStayReports(stay, stayType);
  return (
    <StayDetailsHero
      brandIconUrl={stay.brandIconUrl ?? ''}
      handleWishlistPress={() => {
        // Sends the opposite of `stay.isFavorite`, the state that this press leads to.
        reportHeart();
        stay.handleWishlistPress();
      }}
      isFavorite={stay.isFavorite}
      onHeroImagePressAnalytics={reportPicture}
      propertyImageUrl={stay.propertyImageUrl}
    />
  );
}
