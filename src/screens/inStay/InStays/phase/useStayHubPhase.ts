import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useClockText, useToday } from '@/booking/dates/useCalendarDay';
import { getDayOfStay } from '@/booking/stays/getDayOfStay';
import { useHasPassed } from '@/content/dates/useHasPassed';
import { guestMessaging } from '@/platform/guestMessaging/guestMessaging';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

import { type CanaryStay, useCanaryStay } from '../../shared/canary/useCanaryStay';
import { onCheckInRefresh } from '../../shared/checkInRefresh';
import { computePhase, type StayProgress } from './computePhase';
import type { StayHubPhaseState } from './types';

/** Longer than the vendor's answers take on a slow phone: a guest needn't wait for one who keeps silent. */
const LONGEST_WAIT_MS = 5000;

/**
 * The hotel's offers. An older field of the vendor's counts only where the newer one says nothing. Keys are for members:
 * whoever knows a guest's name and the stay's number can open its hub, and must not open the room.
 */
function readOffers({ hotel }: CanaryStay, isMember: boolean) {
  return {
    hasDigitalKey: isMember && (hotel?.hasMobileKeyRequest ?? hotel?.hasMobileKeyDemo ?? false),
    hasTipping: hotel?.hasTipping ?? hotel?.tipConfiguration?.canBeTipped ?? false,
    hasChat: Object.keys(hotel?.chatChannels ?? {}).length > 0,
  };
}

function readKey({ mobileKeys }: CanaryStay): StayProgress['key'] {
  if (mobileKeys.length === 0) return 'none';
  return mobileKeys.some(({ isActivated }) => isActivated) ? 'active' : 'inactive';
}

/** Half an answer would show a phase for a moment: until all is known, the days alone decide. */
function readProgress(canary: CanaryStay, hasDigitalKey: boolean) {
  const { hotel, reservation, checkInDetails, checkOutDetails, isLoading, hasFailed } = canary;
  const isKnown = !isLoading && !(hasFailed && !checkInDetails);
  return {
    isCheckedIn: Boolean(reservation?.isCheckedIn || (isKnown && checkInDetails?.submittedAt)),
    hasCheckedOut: isKnown && Boolean(checkOutDetails?.completedAt),
    key: isKnown && hasDigitalKey ? readKey(canary) : 'none',
    canCheckInByPhone: hotel?.checkInConfiguration?.hasCheckInMobile !== false,
  } satisfies StayProgress;
}

/** How far the guest is with a stay, by its days and by what the guest-messaging vendor knows. */
export function useStayHubPhase(stay: Reservation): StayHubPhaseState {
  const canary = useCanaryStay(stay);
  useRefresh(canary.refresh);
  const isFirstQuestion = useIsFirstQuestion(stay.confirmationNumber, canary);
  const { checkInDate, checkOutDate } = stay.rooms;
  const offers = readOffers(canary, useAppSelector(selectUser) !== null);
  const progress = readProgress(canary, offers.hasDigitalKey);
  const [today, dayOfStay] = [useToday(), useClockText(() => getDayOfStay(stay))];
  return {
    ...computePhase({ ...progress, checkInDate, checkOutDate, today: progress.hasCheckedOut ? today : dayOfStay }),
    ...offers,
    loading: canary.isLoading,
    isAsking: guestMessaging !== null && isFirstQuestion,
    checkOutSlug: canary.reservation?.checkOut?.slug ?? null,
    hasCanary: Boolean(canary.hotel && canary.reservation),
  };
}

/** What once shows stays, also when a vendor who knew nothing of the stay is asked again. */
function useIsFirstQuestion(confirmationNumber: string, { isLoading, hasFailed }: CanaryStay): boolean {
  const [answered, setAnswered] = useState('');
  const hasWaited = useHasPassed(LONGEST_WAIT_MS);
  const isAnswered = answered === confirmationNumber || !isLoading || hasFailed || hasWaited;
  if (isAnswered && answered !== confirmationNumber) setAnswered(confirmationNumber);
  return !isAnswered;
}

/** Whoever comes back from one of the vendor's views may have checked in, got a key or checked out. */
function useRefresh(refresh: () => Promise<void>) {
  const navigation = useNavigation();
  const onRefresh = useEffectEvent(() => void refresh());
  useEffect(() => navigation.addListener('focus', () => onRefresh()), [navigation]);
  useEffect(() => onCheckInRefresh(() => onRefresh()), []);
}
