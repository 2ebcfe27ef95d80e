/*
 * Prepares the member's session before the claim page may open, and gives the screen its state,
 * the page's source and the two ways to change that state. Gaining focus or a change of member
 * starts a pass; its result is taken only if no newer pass has begun. Leaving the page marks the
 * member's profile and activity as outdated.
 */
import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef, useState } from 'react';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';
import { selectUser } from '@/store/slices/authSlice';

import { buildClaimPointsAddress, getSessionHeaders, prepareSession } from './claimPointsPage';

/** What the page changes on the company's side. */
const changedFamilies = [QueryKeys.GET_MEMBER_PROFILE, QueryKeys.GET_MEMBER_ACTIVITY];

export function useClaimPointsScreen() {
  const queryClient = useQueryClient();
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.ClaimPoints>>();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const [state, setState] = useState<'preparing' | 'ready' | 'failed'>('preparing');
  /** The page's own: with another one it would load anew, and what is typed there be gone. */
  const [accessToken, setAccessToken] = useState('');
  const latestPass = useRef(0);

  const prepare = useCallback(() => {
    // Numbers the passes, since `prepareSession` cannot be cancelled. If pass 1 for one member
    // ends after pass 2 for another has begun, `finish` compares 1 with 2 and drops the result,
    // token included.
    latestPass.current += 1;
    const pass = latestPass.current;
    const finish = (result: 'ready' | 'failed', token = '') => {
      if (pass !== latestPass.current) return;
      setAccessToken(token);
      setState(result);
    };
    setState('preparing');
    prepareSession(memberNumber).then(
      (token) => finish('ready', token),
      () => finish('failed'),
    );
  }, [memberNumber]);

  // With each opening and for each member the page comes anew, with the cookies of now.
  useFocusEffect(
    useCallback(() => {
      prepare();
      // Runs on losing focus and on unmounting, and also when another member makes `prepare` a new
      // function.
      return () => {
        for (const family of changedFamilies) void queryClient.invalidateQueries({ queryKey: [family] });
      };
    }, [prepare, queryClient]),
  );

  const uri = buildClaimPointsAddress(endpoint, params?.voucherNumber);
  return {
    state,
    source: { uri, headers: getSessionHeaders(uri, accessToken) },
    retry: prepare,
    // Needs no pass number: the page that calls it is mounted only when ready, and by then the
    // latest pass is over.
    fail: () => setState('failed'),
  };
}
