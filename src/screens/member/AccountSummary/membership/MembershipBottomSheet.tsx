/*
 * Fills a bottom sheet with the member's card and perks in a scrolling part, and keeps a line on
 * getting help fixed below it. The owner holds the ref, which is passed through to the sheet, so
 * the sheet is controlled from outside. The card's data comes from three places: the member passed
 * in gives the last name and joining date, the profile hook the first name and level, and the
 * credentials the number.
 */
import { type BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@/analytics/useAnalytics';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { useCallMemberServices } from '@/auth/member/useCallMemberServices';
import { useCredentials } from '@/auth/useCredentials';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { createAccountHomeLinkClickDataEvent } from '../accountEvents';
import { AccountSheet } from '../sheet/AccountSheet';
import { useMemberProfileData } from '../useMemberProfileData';
import { MembershipBenefits } from './MembershipBenefits';
import { MembershipCard } from './MembershipCard';

interface MembershipBottomSheetProps {
  /**
   * Taken as an ordinary prop and handed on; it may hold null, so the owner has to check before
   * using it.
   */
  ref: RefObject<BottomSheetModal | null>;
  member: MemberProfile;
}

/** The member's card, what its level brings, and who helps. */
export function MembershipBottomSheet({ ref, member }: MembershipBottomSheetProps) {
  const { t } = useLocale();
  const { currentLevel, firstName } = useMemberProfileData();
  const { user } = useCredentials();
  const { dispatchEvent } = useAnalytics();
  const callMemberServices = useCallMemberServices(); // what stands in the sheet itself is outside the navigation
  // This text and the next are both shown in the footer and sent with the event, so the report
  // matches what was on screen.
  const headerText = t('account.membership.assistance.title');
  const linkText = t('account.membership.assistance.description');
  // The press is reported first, so it is sent whether or not the call goes through.
  const call = () => {
    dispatchEvent(createAccountHomeLinkClickDataEvent({ headerText, linkText }));
    callMemberServices();
  };
  // The fallbacks matter because the card writes plain strings: without one, a missing last name
  // would appear as the word 'undefined'.
  return (
    <AccountSheet height="90%" ref={ref} title={t('account.membership.title')}>
      <BottomSheetScrollView contentContainerStyle={styles.body}>
        <MembershipCard
          joinedDate={member.enrollmentDateTime ?? ''}
          level={currentLevel}
          name={`${firstName} ${member.lastName ?? ''}`}
          number={user?.membership_number ?? ''}
        />
        <MembershipBenefits level={currentLevel} />
      </BottomSheetScrollView>
      <Assistance link={linkText} onPress={call} title={headerText} />
    </AccountSheet>
  );
}

/**
 * Standing outside the scroll view, it doesn't move with the perks. The bottom inset is added to
 * the padding to keep the link clear of the system's own bar; with an inset of 0 the padding alone
 * remains. The hook sits inside the style but still runs on every render, as hooks must.
 */
const Assistance = ({ title, link, onPress }: { title: string; link: string; onPress: () => void }) => (
  <View style={[styles.footer, { paddingBottom: useSafeAreaInsets().bottom + theme.spacing.lg }]}>
    <ZANDText style={styles.question}>{title}</ZANDText>
    <ZANDTextLink label={link} onPress={onPress} />
  </View>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  body: { ...formColumn, gap: spacing.xl, padding: spacing.base },
  footer: { alignItems: 'center', paddingTop: spacing.md },
  question: { color: color.foreground.default.secondary, ...typography.text.body },
});
