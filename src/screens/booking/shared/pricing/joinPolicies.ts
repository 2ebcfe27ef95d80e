import type { RoomRate } from '@/services/availability/types';

type Policies = Partial<Pick<RoomRate, 'cancelPenaltyDescription' | 'guaranteePolicyDescription'>>;

/** What a rate says of cancellation and guarantee. */
export const joinPolicies = ({ cancelPenaltyDescription, guaranteePolicyDescription }: Policies): string =>
  [cancelPenaltyDescription, guaranteePolicyDescription].filter(Boolean).join('\n\n');
