import type { StayType } from '../events/staysEvents';
import { StayDetailsPropertyContact } from './StayDetailsPropertyContact';
import type { StayDetailsData } from './useStayDetails';
import { useStayReports } from './useStayReports';

/** Where the hotel of a stay is, and how to reach it. */
export function StayContact({ stay, stayType }: { stay: StayDetailsData; stayType: StayType }) {
  const { reportCall, reportMessage } = useStayReports(stay, stayType);
  return (
    <StayDetailsPropertyContact
      hotelAddressLine={stay.propertyAddress}
      hotelCity={stay.propertyCity}
      hotelCountryCode={stay.propertyCountryCode}
      hotelName={stay.propertyName}
      hotelPostalCode={stay.propertyPostalCode}
      hotelState={stay.propertyState}
      latitude={stay.propertyLatitude}
      longitude={stay.propertyLongitude}
      onPhonePressAnalytics={reportCall}
      onTextPressAnalytics={reportMessage}
      phone={stay.propertyPhone}
      shouldShowTextButton
    />
  );
}
