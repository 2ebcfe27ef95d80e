import type { GuestForm } from '@/store/types/guest';

/** Who comes, in the order in which the reservation service reads it. */
export const describeGuest = (guest: Partial<GuestForm> | null | undefined) => ({
  customerFirstName: guest?.firstName ?? '',
  customerLastName: guest?.lastName ?? '',
  customerAddress: guest?.address ?? '',
  customerCity: guest?.city ?? '',
  customerStateCode: guest?.stateProvince ?? '',
  customerCountryCode: guest?.country ?? '',
  customerPostalCode: guest?.zipCode ?? '',
  customerEmail: guest?.email ?? '',
  customerPhone: guest?.phone ?? '',
});
