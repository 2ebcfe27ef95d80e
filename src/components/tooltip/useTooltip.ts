/*
 * Lets a component show and dismiss the tooltip, keeping the message in the store and the callback
 * in a module variable beside it.
 */
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  dismissTooltip as dismissHeldTooltip,
  selectTooltip,
  setTooltip,
  type TooltipMessage,
} from '@/store/slices/tooltipSlice';

import { clearAnnouncementCompleteCallback, setAnnouncementCompleteCallback } from './announcementCallback';

/** Raises and reads the one tooltip of the app. It stays until its owner dismisses it. */
export function useTooltip() {
  const dispatch = useAppDispatch();
  const tooltip = useAppSelector(selectTooltip);

  const showTooltip = (message: TooltipMessage, onAnnouncementComplete?: () => void) => {
    // Runs even without a callback, so that one left by an earlier tooltip isn't called for this
    // one.
    setAnnouncementCompleteCallback(onAnnouncementComplete);
    dispatch(setTooltip({ message }));
  };

  const dismissTooltip = () => {
    clearAnnouncementCompleteCallback();
    dispatch(dismissHeldTooltip());
  };

  return { tooltip, showTooltip, dismissTooltip };
}
