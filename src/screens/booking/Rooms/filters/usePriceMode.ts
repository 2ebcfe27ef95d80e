import { useEffect, useEffectEvent, useState } from 'react';

import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useLocale } from '@/content/useLocale';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppSelector } from '@/store/hooks';
import { selectBookWithPoints, selectRoomCount, selectSelectedProperty } from '@/store/slices/bookingSlice';

const TEXTS = 'book.roomsAndRates.bookWithPointsRoomCountAlert';

/** Whether the rooms show their rates in points. Begins as the search says, and changes nothing of it. */
export function usePriceMode(isChangingStay: boolean) {
  const { t } = useLocale();
  const [isWanted, setIsWanted] = useState(useAppSelector(selectBookWithPoints));
  const hasOneRoom = useAppSelector(selectRoomCount) <= 1;
  const isZRParticipant = useIsZRParticipant(useAppSelector(selectSelectedProperty)?.brand);
  const isFocused = useSafeIsFocused();
  const canUsePoints = isZRParticipant && !isChangingStay;

  const sayOneRoomOnly = () => showAlert(t(`${TEXTS}.title`), t(`${TEXTS}.message`), [{ text: t(`${TEXTS}.ok`) }]);
  const [refusals, setRefusals] = useState(0);
  // The guest has asked for more rooms since, on another screen, and may take that back there.
  if (canUsePoints && isWanted && !hasOneRoom && isFocused) {
    setIsWanted(false);
    setRefusals(refusals + 1);
  }
  const sayRefusal = useEffectEvent(sayOneRoomOnly);
  useEffect(() => {
    if (refusals > 0) sayRefusal();
  }, [refusals]);

  return {
    bookWithPoints: canUsePoints && isWanted && hasOneRoom,
    isZRParticipant,
    /** False when it is refused. */
    selectBookWithPoints: (value: boolean): boolean => {
      const isAllowed = !value || hasOneRoom;
      if (isAllowed) setIsWanted(value);
      else sayOneRoomOnly();
      return isAllowed;
    },
  };
}
