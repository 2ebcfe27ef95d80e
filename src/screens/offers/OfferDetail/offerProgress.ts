import type { OfferDetailContent } from '@/navigation/offerParams';
import { isRegistered, normalizePromotion } from '@/services/member/getMemberPromotions';
import type { MemberPromotion } from '@/services/member/types';

/** What the guest can do next. */
export type OfferDetailFormState = 'unauthenticated' | 'preRegistration' | 'bookNow';

export function getOfferDetailFormState(isAuthenticated: boolean, canBook: boolean): OfferDetailFormState {
  if (!isAuthenticated) return 'unauthenticated';
  return canBook ? 'bookNow' : 'preRegistration';
}

/** Editors and the loyalty service write the same code in different letters. */
export const findPromotion = (promotions: readonly MemberPromotion[], code: string | null) =>
  promotions.find(({ promotionCode }) => promotionCode?.trim().toLowerCase() === code?.toLowerCase());

type MemberSteps = NonNullable<OfferDetailContent['memberSteps']>;

const currentSteps = { unauthenticated: 'signin', preRegistration: 'register', bookNow: 'book' } as const;

/** All steps before the one that the guest is at. */
export const completedStopsForMemberSteps = (steps: MemberSteps, formState: OfferDetailFormState): number =>
  Math.max(
    0,
    steps.findIndex(({ functionalitymapping }) => functionalitymapping?.toLowerCase() === currentSteps[formState]),
  );

export type OfferProgress =
  | { kind: 'counter'; current: number; goal: number }
  | { kind: 'stops'; labels: string[]; completed: number };

/** A registered member's own count where there is one, else the way from signing in to booking. */
export function getOfferProgress(
  content: OfferDetailContent | undefined,
  promotion: MemberPromotion | undefined,
  formState: OfferDetailFormState,
): OfferProgress | null {
  if (content?.disableProgressBar) return null;
  const { progress } = promotion ? normalizePromotion(promotion) : {};
  if (promotion && isRegistered(promotion) && progress)
    return { kind: 'counter', current: progress.complete, goal: progress.total };
  const steps = (content?.memberSteps ?? []).filter(({ label }) => label.trim());
  if (steps.length === 0) return null;
  const isComplete = promotion?.counters?.complete === true || progress?.isComplete;
  const completed = isComplete ? steps.length : completedStopsForMemberSteps(steps, formState);
  return { kind: 'stops', labels: steps.map(({ label }) => label), completed };
}
