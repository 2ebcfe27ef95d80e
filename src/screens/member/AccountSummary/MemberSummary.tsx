import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { theme } from '@/components/theme/theme';
import type { AccountContentItem } from '@/content/accountContent';

import { CreditCardPromoBanner } from '../shared/CreditCardPromoBanner';
import { AccountNavigationTiles } from '../shared/navigationTiles/AccountNavigationTiles';
import { AccountSections } from './AccountSections';
import { AccountHero } from './hero/AccountHero';
import { MemberLevelCard } from './levelCard/MemberLevelCard';
import { MembershipBottomSheet } from './membership/MembershipBottomSheet';
import { AccountInfo } from './menus/AccountInfo';
import { ExploreMore } from './menus/ExploreMore';
import { HelpSupport } from './menus/HelpSupport';
import { Notifications } from './Notifications';
import { RewardsCard } from './RewardsCard';
import { RolloverNightsBottomSheet } from './sheet/RolloverNightsBottomSheet';
import { SignOutButton } from './SignOutButton';
import { useAccountNavigationTiles } from './tiles/useAccountNavigationTiles';

interface MemberSummaryProps {
  member: MemberProfile;
  content: readonly AccountContentItem[];
  onHeroLayout: (event: LayoutChangeEvent) => void;
}

/** The account's first page for members. */
export function MemberSummary({ member, content, onHeroLayout }: MemberSummaryProps) {
  const membershipSheet = useRef<BottomSheetModal>(null);
  const rolloverSheet = useRef<BottomSheetModal>(null);
  const tiles = useAccountNavigationTiles(content);
  return (
    <>
      <View onLayout={onHeroLayout}>
        <AccountHero onRolloverNightsPress={() => rolloverSheet.current?.present()} />
      </View>
      <AccountSections style={styles.overHero}>
        <MemberLevelCard member={member} openMembershipSheet={() => membershipSheet.current?.present()} />
        <RewardsCard member={member} />
        <AccountNavigationTiles tiles={tiles} />
        <CreditCardPromoBanner />
        <AccountInfo />
        <ExploreMore />
        <HelpSupport />
        <Notifications member={member} />
        <SignOutButton />
      </AccountSections>
      <MembershipBottomSheet member={member} ref={membershipSheet} />
      <RolloverNightsBottomSheet ref={rolloverSheet} />
    </>
  );
}

/** The level's card lies over the hero's lower edge. */
const styles = StyleSheet.create({ overHero: { marginTop: -theme.spacing['2xl'], paddingTop: 0 } });
