/*
 * Stands in for a stay that can't be shown, with one of two messages. The caller chooses by
 * passing `onRetry` or not: with it guests can load again, without it they get a way to the list
 * of stays.
 */
import { useNavigation } from '@react-navigation/native';

import { TroubleMessage } from '@/components/NoConnection/TroubleMessage';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';

const TEXTS = 'stays.upcomingStayDetails';

/** The member's stays couldn't be loaded, or this one isn't among them. */
export function StayTrouble({ onRetry }: { onRetry?: () => void }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const isMember = useAppSelector(selectUser) !== null;
  // Returns only after the hooks above, which must run in the same order on each render.
  if (onRetry) return <LoadTrouble onRetry={onRetry} title={t(`${TEXTS}.notLoaded`)} />;
  // The tab may begin with another stay.
  const lists = isMember ? ({ screen: Screens.MyStaysMain, params: undefined, pop: true } as const) : undefined;
  // `pop` goes back to a screen already in the stack instead of pushing a second one.
  const seeAllStays = () =>
    navigation.navigate(Screens.Tabs, { screen: Screens.MyStays, params: lists }, { pop: true });
  return (
    <TroubleMessage
      description={t(`${TEXTS}.notFound.description`)}
      title={t(`${TEXTS}.notFound.title`)}
      wayOut={{ label: t('stays.inStays.seeAllStaysButton'), onPress: seeAllStays }}
    />
  );
}
