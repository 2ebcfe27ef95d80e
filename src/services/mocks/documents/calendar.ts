/*
 * Builds the availability calendar of one hotel for a six-day range, with each night range
 * carrying its own price.
 */
import type { CalendarAvailability, CalendarRetrieveData } from '@/services/availability/types';

/**
 * The price to display is the one after tax, so '56.41' rather than '41.25'.
 */
const openNights = (
  startDate: string,
  endDate: string,
  amountBeforeTax: string,
  amountAfterTax: string,
): CalendarAvailability => ({
  quantity: '',
  status: 'Open',
  endDate,
  startDate,
  priceDisplayType: 'CMA',
  tpdCmaOverride: true,
  amountAfterTax,
  amountBeforeTax,
  amountToDisplay: amountAfterTax,
});

/**
 * The ranges include both ends and meet without gap or overlap, from November 25 to 30.
 */
export const calendarDocument: CalendarRetrieveData = {
  hotelCode: '09745',
  stayDateRangeStart: '11-25-2025',
  stayDateRangeEnd: '11-30-2025',
  currencyCode: 'USD',
  adultCount: 1,
  childCount: '',
  roomTypeNumberOfUnits: 1,
  ratePlanCode: '',
  promotionCode: '',
  hotelStayAvailability: [
    openNights('11/25/2025', '11/27/2025', '41.25', '56.41'),
    openNights('11/28/2025', '11/29/2025', '48.75', '64.84'),
    openNights('11/30/2025', '11/30/2025', '41.25', '56.41'),
  ],
};
