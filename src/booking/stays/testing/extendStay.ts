import { DateUtils } from '@/content/dates/DateUtils';
import { bookingService } from '@/services/bookingService';
import type { Reservation } from '@/services/reservations/types';

import { type Company, findRate, getRates } from '../../../../mock-server/testing/guests';

/** One night more, on another device. Gives the new day of departure. */
export async function extendStay(company: Company, { confirmationNumber, rooms }: Reservation): Promise<string> {
  const checkOutDate = DateUtils.formatDate(DateUtils.add(rooms.checkOutDate, { days: 1 }));
  const [from, to] = [rooms.checkInDate, checkOutDate].map((day) => DateUtils.formatDate(day, 'MM-dd-yyyy'));
  const adultCount = rooms.noOfAdults;
  const rates = await getRates(company, rooms.propertyCode, from ?? '', to ?? '', { adultCount });
  const rate = findRate(rates, rooms.ratePlan ?? '', rooms.roomType);
  await bookingService.modifyReservation({
    confirmation: confirmationNumber,
    customerFirstName: rooms.firstName,
    customerLastName: rooms.lastName,
    checkInDate: DateUtils.formatDate(rooms.checkInDate, 'MM/dd/yyyy'),
    checkOutDate: DateUtils.formatDate(checkOutDate, 'MM/dd/yyyy'),
    noOfRooms: 1,
    noOfAdults: adultCount,
    noOfChildren: rooms.noOfChildren,
    hotelId: rooms.propertyCode,
    ratePlanCode: rate.ratePlanCode,
    roomTypeCode: rate.roomTypeCode,
    totalAfterTax: rate.totalAmountAfterTax,
  });
  return checkOutDate;
}
