/*
 * Gives a function that opens the order page in a web view screen. The environment is read from
 * the store on render and picks the restaurant's host, while em is handed in with each call. The
 * stay travels along as a route parameter.
 */
import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

import { buildApplebeesOrderUrl } from './applebeesOrder';

/** Opens the restaurant's own page. Closing it leads back to the stay. */
export function useLaunchApplebeesOrder(stay: Reservation) {
  const navigation = useNavigation();
  const environment = useAppSelector(selectEnvironment);
  return (em: string | undefined) =>
    navigation.navigate(Screens.ApplebeesOrderWebView, {
      url: buildApplebeesOrderUrl({ environment, em }),
      reservation: stay,
    });
}
