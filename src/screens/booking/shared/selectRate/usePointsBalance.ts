/*
 * Answers whether a member's points cover a stay, and opens an alert when they don't or when the
 * balance can't be had. The balance in the store is tried first; if it falls short, a reload
 * decides. State is read from the store at the moment it is needed, not subscribed to, so steps
 * that run after a wait see current values.
 */
import { createRoomsAndRatesButtonClickEvent } from '@/analytics/events/roomsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { reloadPointsBalance } from '@/auth/member/reloadPointsBalance';
import { getMemberNumber, hasMemberLeft } from '@/auth/session/session';
import { formatPointsString } from '@/content/money/formatPointsString';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppStore } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';
import { selectAvailablePoints } from '@/store/slices/loyaltySlice';

const TEXTS = 'book.roomsAndRates.insufficientPoints';

/** Compares what a stay takes with the member's points, and says why a stay can't be paid. */
export function usePointsBalance() {
  const { t } = useLocale();
  const store = useAppStore();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();

  // Without a hotel name the alert's title becomes the header. An empty name is kept, since ??
  // replaces only null and undefined.
  const reportPress = (button: 'ok' | 'buyPoints', hotelName?: string) => {
    const headerText = hotelName ?? t(`${TEXTS}.title`);
    const buttonUrl = button === 'ok' ? null : 'app://rooms_and_rates/rooms';
    dispatchEvent(createRoomsAndRatesButtonClickEvent({ headerText, buttonText: t(`${TEXTS}.${button}`), buttonUrl }));
  };

  // One press sends two events, one headed by the hotel's name and one by the alert's title,
  // before the link opens. The balance is reloaded only if openLink reports success, so that
  // points just bought can count at the next check.
  const buyPoints = async () => {
    reportPress('buyPoints', selectSelectedProperty(store.getState())?.hotelName ?? '');
    reportPress('buyPoints');
    if (await openLink(t(`${TEXTS}.buyPointsUrl`))) await reloadPointsBalance();
  };

  const sayInsufficient = (required: number, available: number) => {
    const language = selectLanguage(store.getState());
    const requiredPoints = formatPointsString(language, required);
    const availablePoints = formatPointsString(language, available);
    showAlert(t(`${TEXTS}.title`), t(`${TEXTS}.message`, { requiredPoints, availablePoints }), [
      { text: t(`${TEXTS}.ok`), style: 'cancel', onPress: () => reportPress('ok') },
      { text: t(`${TEXTS}.buyPoints`), onPress: () => void buyPoints() },
    ]);
  };

  // The check has already answered false when this alert is pressed, so a retry has to start the
  // caller's whole step again.
  const sayUnknown = (retry: () => void) =>
    showAlert(t(`${TEXTS}.unknownTitle`), t(`${TEXTS}.unknownMessage`), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('common.retry'), onPress: retry },
    ]);

  /** False once the guest has been told why not. Before a member reads of too few points, they are counted anew. */
  const canPay = async (required: number, retry: () => void): Promise<boolean> => {
    // Exactly enough will do: 45,000 points cover a stay of 45,000, and nothing is reloaded.
    if (selectAvailablePoints(store.getState()) >= required) return true;
    // Noted before the wait, so that a balance arriving after this member has left neither opens
    // an alert nor lets the stay through.
    const memberNumber = getMemberNumber();
    const available = await reloadPointsBalance();
    if (hasMemberLeft(memberNumber)) return false;
    // Undefined means the balance is unknown and offers a retry, while 0 is a real balance and
    // leads to the offer to buy points. If 45,000 are needed and the reload finds 30,000, the
    // guest reads both figures; if it finds 45,000, no alert opens.
    if (available === undefined) sayUnknown(retry);
    else if (available < required) sayInsufficient(required, available);
    return available !== undefined && available >= required;
  };
  return { canPay };
}
