import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useIsInTime } from '@/navigation/useIsInTime';
import { useIsOnline } from '@/store/useIsOnline';

import { getHomeMemberCardOverlap } from '../../shared/hero/heroGeometry';
import { MemberCard } from '../../shared/memberCard/MemberCard';
import { HomeScreenIds } from '../HomeScreenIds';
import { MemberBadges } from './MemberBadges';
import { MemberMessage } from './MemberMessage';
import { useHomeMemberIntroCard } from './useHomeMemberIntroCard';

/** As high as the known ones, so that nothing moves when they come. */
const NOTHING = '\u00A0';
const unknownFigures = { points: NOTHING, memberLevel: NOTHING, freeNights: NOTHING, color: 'transparent' };

interface HomeMemberIntroCardProps {
  /** Whether the sections below can be pressed: a message that comes later waits for the next look at the page. */
  canPressBelow: boolean;
}

/** Greets the member over the lower edge of the hero. */
export function HomeMemberIntroCard({ canPressBelow }: HomeMemberIntroCardProps) {
  const { t } = useLocale();
  const { card, isLoading } = useHomeMemberIntroCard();
  const isCutOff = !useIsOnline() && !card;
  const isMessageInTime = useIsInTime(Boolean(card?.memberCardOffer), canPressBelow);
  if (!card && !isLoading) return null;
  const { figures = unknownFigures, memberCardOffer } = card ?? {};
  const greeting = card
    ? t('homeScreen.memberIntroCard.welcomeBack', { firstName: card.firstName })
    : t('splash.authenticated.title');
  return (
    <View style={styles.card} testID={HomeScreenIds.memberIntroCard}>
      <MemberCard figures={isCutOff ? undefined : figures} greeting={greeting}>
        {isCutOff && <ZANDText style={styles.trouble}>{t('book.search.emptyScreen.noNetworkDescription')}</ZANDText>}
        {card && <MemberBadges {...card} />}
        {memberCardOffer && isMessageInTime && <MemberMessage color={figures.color} offer={memberCardOffer} />}
      </MemberCard>
    </View>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  card: { marginTop: -getHomeMemberCardOverlap() },
  // As high as the figures.
  trouble: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    paddingVertical: 10,
    textAlign: 'center',
  },
});
