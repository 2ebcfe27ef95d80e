/*
 * Lays out one offer from top to bottom: picture, card with headline, progress and texts, then the
 * terms and the main button. The offer's state is fetched once here and handed down, the button
 * getting all of it, so that card and button go by the same form state. Without content the page
 * still stands, with the app's own texts in place of the editors'.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { useLocale } from '@/content/useLocale';

import { JoinInvitation } from './JoinInvitation';
import { OfferButton } from './action/OfferButton';
import { OfferDetailHero } from './OfferDetailHero';
import { OfferDetailIds } from './OfferDetailIds';
import { OfferHeadline } from './OfferHeadline';
import { OfferTexts } from './OfferTexts';
import { ProgressTrackerNumeric } from './progress/ProgressTrackerNumeric';
import { ProgressTrackerWithStops } from './progress/ProgressTrackerWithStops';
import { TermsAndConditions } from './TermsAndConditions';
import { useOfferDetailScreen } from './useOfferDetailScreen';

/** One offer in full, with the next step for whoever reads it: sign in, register or book. */
export function OfferDetailScreen() {
  const { t } = useLocale();
  // The larger of this inset and theme.spacing.md pads the end of the page, so a device with an
  // inset of 0 still has a gap under the button.
  const { bottom } = useSafeAreaInsets();
  const offer = useOfferDetailScreen();
  // The kind of progress picks one of the two trackers. Without progress neither is drawn.
  const { content, formState, progress } = offer;
  // The invitation and the button get this resolved headline too, so their analytics events name
  // what the reader saw, even when it is the fallback.
  const headline = content?.heroHeadline.trim() || t('offerDetail.fallback.headline');
  return (
    <>
      <FocusAwareStatusBar style="light" />
      <ScrollView
        bounces={false}
        contentContainerStyle={{ paddingBottom: Math.max(bottom, theme.spacing.md) }}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        style={styles.screen}
        testID={OfferDetailIds.offerDetailScreen}
      >
        <OfferDetailHero content={content} />
        <View style={styles.card}>
          <OfferHeadline endDate={offer.endDate} eyebrow={content?.heroEyebrow} headline={headline} />
          <ZANDDivider />
          {progress?.kind === 'counter' && (
            <ProgressTrackerNumeric
              currentValue={progress.current}
              goalValue={progress.goal}
              label={t('offerDetail.progress.label')}
            />
          )}
          {progress?.kind === 'stops' && (
            <ProgressTrackerWithStops completedStops={progress.completed} stopLabels={progress.labels} />
          )}
          <OfferTexts content={content} />
          {formState === 'unauthenticated' && (
            <JoinInvitation content={content} headline={headline} promotionCode={offer.promotionCode} />
          )}
        </View>
        <TermsAndConditions
          body={content?.termsBody || t('offerDetail.termsAndConditions.body')}
          title={content?.termsTitle?.trim()}
        />
        <OfferButton headline={headline} offer={offer} />
      </ScrollView>
    </>
  );
}

const { color, cornerRadius, spacing } = theme;

/**
 * The card's negative top margin pulls it up over the lower edge of the picture. formColumn is
 * spread first, so the card's own entries win where both set the same property.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  card: {
    ...formColumn,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.lg,
    marginTop: -spacing.xl,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xl,
  },
});
