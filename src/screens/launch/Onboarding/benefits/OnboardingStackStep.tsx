import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { StepText } from '../StepText';
import { BenefitRowContent } from './BenefitRowContent';
import { ONBOARDING_BENEFITS } from './onboardingBenefits';
import { StackItem } from './StackItem';
import { useOnboardingStackStep } from './useOnboardingStackStep';

/** What the app does for a guest in the hotel. */
export function OnboardingStackStep({ isFocused }: { isFocused: boolean }) {
  const { t } = useLocale();
  const { displayedItems, exitingItem, clearExiting } = useOnboardingStackStep({ isFocused });
  return (
    <View style={styles.page}>
      {/* Read out as a whole: cards that come and go would never let a screen reader finish. */}
      <View
        accessibilityLabel={ONBOARDING_BENEFITS.map(({ labelKey }) => t(labelKey)).join(', ')}
        accessibilityRole="image"
        accessible
        style={styles.cards}
      >
        {exitingItem && (
          <StackItem key={`exiting-${exitingItem.id}`} onExitComplete={clearExiting} role="exiting">
            <BenefitRowContent item={exitingItem} label={t(exitingItem.labelKey)} />
          </StackItem>
        )}
        {displayedItems.map((item, index) => (
          <StackItem key={item.id} role={index === displayedItems.length - 1 ? 'bottom' : 'top'}>
            <BenefitRowContent item={item} label={t(item.labelKey)} />
          </StackItem>
        ))}
      </View>
      <StepText body={t('onboarding.body')} heading={t('onboarding.heading')} />
    </View>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  page: { ...formColumn, flex: 1, justifyContent: 'space-evenly' },
  // On the smallest phones the texts take some of its upper part, which is empty most of the time.
  cards: { flexShrink: 1, height: 160, marginBottom: spacing['5xl'], marginHorizontal: spacing['2xl'] },
});
