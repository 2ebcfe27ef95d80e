import type { UseFormReturn } from 'react-hook-form';

import { resolveBarclaysIpsMapping } from '@/booking/preScreen/resolveBarclaysIpsMapping';
import { useBarclaysUnauthTrigger } from '@/booking/preScreen/useBarclaysUnauthTrigger';
import { useGetCreditCardOfferMappings } from '@/content/offers/useGetCreditCardOfferMappings';
import type { GuestForm } from '@/store/types/guest';

const askedFields = ['firstName', 'lastName', 'email', 'address', 'city', 'stateProvince', 'zipCode'] as const;

/**
 * Asks the card partner about a guest as soon as the form says who that is, and that they live where the card is offered. To
 * be told of each field that is left.
 */
export function useAskCardPartner({ getFieldState, getValues, trigger }: UseFormReturn<GuestForm>) {
  const { data } = useGetCreditCardOfferMappings();
  const { triggerPreScreenIfReady } = useBarclaysUnauthTrigger({
    offerId: resolveBarclaysIpsMapping(data)?.mapping.ipsOfferId ?? '',
  });
  return async (left: keyof GuestForm) => {
    await trigger(left);
    if (askedFields.some((field) => getFieldState(field).error)) return;
    const { address: address1, stateProvince: state, zipCode: zip, ...guest } = getValues();
    if (guest.country === 'US') triggerPreScreenIfReady({ ...guest, address1, state, zip });
  };
}
