import { useAppSelector } from '@/store/hooks';
import { selectApiClientsReady, selectLanguage, selectUuid } from '@/store/slices/appSlice';
import { selectAccessToken, selectRefreshToken, selectUser } from '@/store/slices/authSlice';

/** The signed-in member, and whether the member's data can be asked for. An expired token is no reason to wait. */
export function useReadyMember() {
  const memberNumber = useAppSelector(selectUser)?.membership_number ?? '';
  const needed = [
    useAppSelector(selectApiClientsReady),
    useAppSelector(selectAccessToken),
    useAppSelector(selectRefreshToken),
    useAppSelector(selectUuid),
    useAppSelector(selectLanguage),
    memberNumber,
  ];
  return { memberNumber, isReady: needed.every(Boolean) };
}
