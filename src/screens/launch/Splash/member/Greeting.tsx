import { useMemberData } from '@/auth/member/useMemberData';
import { useLocale } from '@/content/useLocale';
import { useHomeCreditCardPlacement } from '@/screens/home/shared/cardPlacement/useHomeCreditCardPlacement';
import { getMemberFigures } from '@/screens/home/shared/memberCard/getMemberFigures';
import { MemberCard } from '@/screens/home/shared/memberCard/MemberCard';
import { useMemberMessage } from '@/screens/home/shared/memberCard/useMemberMessage';

/** The home page's card, as far as the member is known by now. */
export function Greeting() {
  const { t } = useLocale();
  const { memberProfile, isLoading, isError } = useMemberData();
  const { accountNumber, firstName } = memberProfile;
  // Asked for ahead: the home page shows no late ones.
  useMemberMessage(accountNumber ? memberProfile : undefined);
  useHomeCreditCardPlacement();
  if (isLoading || isError || !firstName) return <MemberCard greeting={t('splash.authenticated.title')} />;
  const greeting = t('homeScreen.memberIntroCard.welcomeBack', { firstName });
  return <MemberCard figures={getMemberFigures(memberProfile)} greeting={greeting} />;
}
