/*
 * Builds the canned list of membership perks once, when the module loads. The first entry of each
 * row is a picture name, which getServicePicture turns into an address before a query for a 64 by
 * 64 PNG is added.
 */
import { getServicePicture } from '@/content/images/getServicePicture';
import type { MembershipPerk } from '@/content/types';

const perks = [
  ['how-to-earn', 'How to Earn', 'Earn 10 points for every dollar that you spend on qualifying stays.'],
  ['free-nights', 'Free Nights', 'Redeem points for free nights at our hotels worldwide.'],
  ['member-rates', 'Member Rates', 'Get exclusive rates whenever you book as a member.'],
  ['points-cash', 'Points + Cash', 'Combine points and cash for your next stay.'],
] as const;

export const mockMembershipPerks: { perks: MembershipPerk[] } = {
  perks: perks.map(([picture, title, description]) => ({
    image: `${getServicePicture(picture)}?fmt=png-alpha&wid=64&hei=64`,
    title,
    description,
  })),
};
