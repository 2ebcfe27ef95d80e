import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { Screens } from './screens';

/** What a screen tells the one beneath it when the guest closes it with its own button. */
interface HandedBack {
  [Screens.FocusedImageView]: { currentIndex: number };
  /** Seconds. */
  [Screens.PropertyVideoPlayer]: { position: number };
}

type Sender = keyof HandedBack;

/** It travels as a parameter, for a callback among the parameters would be lost with the first reload. */
type Params = { handedBack?: { from: Sender; value: HandedBack[Sender] } };

/** For the screen on top: goes back to the one beneath and hands it the value. */
export function useGoBackWith<Name extends Sender>(from: Name) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  return (value: HandedBack[Name]) => {
    const { routes } = navigation.getState();
    const beneath = routes[routes.findIndex((route) => route.key === key) - 1];
    if (!beneath) return; // a second press, after the screen has gone
    const params: Params = { handedBack: { from, value } };
    navigation.dispatch(StackActions.popTo(beneath.name, params, { merge: true }));
  };
}

/**
 * For the screen beneath: called once with each value. Nothing comes when the guest leaves the other screen by the
 * device's own way back.
 */
export function useHandedBack<Name extends Sender>(from: Name, onHandedBack: (value: HandedBack[Name]) => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<Record<string, Params | undefined>>>();
  const handedBack = params?.handedBack?.from === from ? params.handedBack : undefined;
  const take = useEffectEvent((value: HandedBack[Name]) => {
    navigation.setParams({ handedBack: undefined });
    onHandedBack(value);
  });
  useEffect(() => {
    if (handedBack) take(handedBack.value as HandedBack[Name]);
  }, [handedBack]);
}
