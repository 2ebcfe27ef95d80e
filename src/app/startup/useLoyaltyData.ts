import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { getAvailablePoints, parseMemberProfile } from '@/auth/member/memberProfile';
import { getAcceleratorTokenData, useGetAccelerator } from '@/auth/member/useGetAccelerator';
import { useCachedMemberProfile } from '@/auth/member/useGetMemberProfile';
import { buildPromotionEndDateMap, getMemberPromotionsQuery } from '@/auth/member/useGetMemberPromotions';
import { useGetServiceNumber } from '@/auth/member/useGetServiceNumber';
import { buildTokenDataMap } from '@/content/tokens/buildTokenDataMap';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectUser } from '@/store/slices/authSlice';
import * as loyalty from '@/store/slices/loyaltySlice';

/** The points balance, and the member's values for the tokens of texts. */
function useProfileFigures() {
  const dispatch = useAppDispatch();
  const profile = useCachedMemberProfile();
  useEffect(() => {
    if (!profile) return;
    const points = getAvailablePoints(profile);
    if (points !== undefined) dispatch(loyalty.setAvailablePoints(points));
    dispatch(loyalty.setProfileTokenData(buildTokenDataMap(parseMemberProfile(profile))));
  }, [dispatch, profile]);
}

/** How far the member has come in a challenge. */
function useAcceleratorTokenData() {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectLanguage);
  const { accelerator } = useGetAccelerator();
  useEffect(() => {
    dispatch(loyalty.setAcceleratorTokenData(getAcceleratorTokenData(accelerator, language)));
  }, [accelerator, dispatch, language]);
}

/** When the registrations of promotions end. */
function usePromotionEndDates() {
  const dispatch = useAppDispatch();
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const { data: promotions } = useQuery({ ...getMemberPromotionsQuery(memberNumber), enabled: false });
  useEffect(() => {
    if (promotions) dispatch(loyalty.setPromotionEndDates(buildPromotionEndDateMap(promotions)));
  }, [dispatch, promotions]);
}

/**
 * Copies into the store what texts and prices read there before an answer has come, in this run and the next. Started
 * once: the hooks that read the member's data write nothing.
 */
export function useLoyaltyData(): void {
  useProfileFigures();
  useAcceleratorTokenData(); // loads the promotions
  usePromotionEndDates();
  const dispatch = useAppDispatch();
  const { data: telephone } = useGetServiceNumber();
  useEffect(() => {
    dispatch(loyalty.setMemberServicesTelephone(telephone));
  }, [dispatch, telephone]);
}
