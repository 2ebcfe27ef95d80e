import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useAppDispatch } from '@/store/hooks';

import { writeBookingSeed } from '../shared/actions/writeBookingSeed';

/** Writes the search that the screen was opened with into the store, once. False until it is there. */
export function useBookingSeed(): boolean {
  const dispatch = useAppDispatch();
  const seed = useRoute<RouteProp<RouteParams, typeof Screens.Rooms>>().params?.bookingSeed;
  const given = useRef(seed);
  const [isReady, setIsReady] = useState(seed === undefined);
  useLayoutEffect(() => {
    const stay = given.current;
    if (!stay) return;
    given.current = undefined;
    writeBookingSeed(dispatch, stay);
    setIsReady(true);
  }, [dispatch]);
  return isReady;
}
