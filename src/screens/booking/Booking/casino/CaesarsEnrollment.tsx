/*
 * Decides whether the casino partner's enrollment card is shown, and passes it the guest's state
 * or province. The selected hotel's brand code is looked up in the app config, and the brand's
 * name settles the matter.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMemberData } from '@/auth/member/useMemberData';
import { theme } from '@/components/theme/theme';
import { findBrandInfoByBrandId } from '@/content/appConfig/brands';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import { selectGuestInformation, selectSelectedProperty } from '@/store/slices/bookingSlice';

import { CaesarsRewardsEnrollmentCard } from './CaesarsRewardsEnrollmentCard';
import type { CaesarsRewardsEnrollmentCardHandle } from './useCaesarsEnrollment';

/** Whether a brand belongs to the casino partner. */
const useIsCaesarsProperty = (brandCode: string | undefined): boolean =>
  /^\s*caesars\b/i.test(findBrandInfoByBrandId(useAppConfig().brandInfo, brandCode)?.brandName ?? '');

/** Shown at the partner's hotels to everyone who isn't in its programme yet; elsewhere `ref` stays empty. */
export function CaesarsEnrollment({ ref }: { ref?: Ref<CaesarsRewardsEnrollmentCardHandle> }) {
  // The name must begin with the whole word, whatever its case or leading spaces: "CAESARS Palace"
  // fits, "Caesarsville" doesn't. An unknown brand counts as an empty name and fails.
  const isPartnerHotel = useIsCaesarsProperty(useAppSelector(selectSelectedProperty)?.brand);
  const stateProvince = useAppSelector(selectGuestInformation)?.stateProvince;
  const { isCaesarsRewardsMember } = useMemberData().memberProfile;
  // Only an explicit true hides the card, so an unknown membership still shows it. The return
  // stands below the hooks because React needs them to run in every render.
  if (!isPartnerHotel || isCaesarsRewardsMember === true) return null;
  return (
    <View style={styles.section}>
      <CaesarsRewardsEnrollmentCard ref={ref} stateProvince={stateProvince} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingHorizontal: theme.spacing.md } });
