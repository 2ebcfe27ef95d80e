/*
 * Puts a topic's title, optional subtitle and cards into a snapping row, closed by a card that
 * leads on to the topic's own screen. The cards come from useRewardsCards, which merges the
 * editors' block with the topic, and the steps for swiping and moving on come from useTopicSteps.
 * A topic without words gets picture cards, a low closing card and the app's own title.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { ScreenContainer } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { SectionTitle } from '../SectionTitle';
import { BrandCard } from './BrandCard';
import { ExploreSnapCarousel } from './ExploreSnapCarousel';
import { MoreCard } from './MoreCard';
import { RewardsCard } from './RewardsCard';
import type { Topic } from './topics';
import { useRewardsCards } from './useRewardsCards';
import { useTopicSteps } from './useTopicSteps';

interface ExploreRewardsCarouselProps {
  /**
   * Must be the topic that the block belongs to, since the editors' cards are matched to the app's
   * through its content ids.
   */
  topic: Topic;
  /** What editors have written on it. */
  block: ScreenContainer | null;
  testID: string;
}

/** A topic of the programme as a row of cards. */
export function ExploreRewardsCarousel({ topic, block, testID }: ExploreRewardsCarouselProps) {
  const { t } = useLocale();
  const cards = useRewardsCards(topic, block);
  // Both steps can do nothing: swipes of a topic without a report name go unreported, as with the
  // brands.
  const { reportSlide, showMore } = useTopicSteps(topic);
  const { texts, more, hasNoWords = false } = topic;
  // Both components take the same card and test id, so the row below needs no second branch.
  const Card = hasNoWords ? BrandCard : RewardsCard;
  // Drops just the editors' heading for a topic without words; their cards were already read from
  // the block above.
  const words = hasNoWords ? undefined : block;
  // An empty subtitle leaves out its line altogether. That happens for topics without words, and
  // also when editors send an empty string, which ?? keeps.
  const subtitle = hasNoWords ? '' : (words?.subtitle?.plaintext ?? t(`${texts}.subtitle`));
  return (
    <View style={styles.section} testID={testID}>
      <View style={styles.header}>
        <SectionTitle>{words?.title?.plaintext ?? t(`${texts}.title`)}</SectionTitle>
        {subtitle ? <ZANDText style={styles.subtitle}>{subtitle}</ZANDText> : null}
      </View>
      <ExploreSnapCarousel
        accessibilityLabel={t(`${texts}.a11y.carouselLabel`)}
        onSlideChange={reportSlide}
        testID={`${testID}-snap`}
      >
        {cards.map((card) => (
          <Card card={card} key={card.id} testID={testID} />
        ))}
        {more && (
          <MoreCard
            isLow={hasNoWords}
            label={t(`${texts}.${more.text}`)}
            onPress={showMore}
            testID={`${testID}-more-ways`}
          />
        )}
      </ExploreSnapCarousel>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.lg },
  header: { gap: spacing.xs, paddingHorizontal: spacing.base },
  subtitle: { color: color.foreground.default.secondary, ...typography.text.body },
});
