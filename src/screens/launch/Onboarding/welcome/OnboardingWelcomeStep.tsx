/*
 * Shows the animated map above the welcome texts and spreads the free height evenly around both;
 * the animation is left entirely to WelcomeMap.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { useLocale } from '@/content/useLocale';

import { StepText } from '../StepText';
import { WelcomeMap } from './WelcomeMap';

export function OnboardingWelcomeStep() {
  const { t } = useLocale();
  return (
    <View style={styles.page}>
      <WelcomeMap />
      <StepText body={t('onboarding.welcomeBody')} heading={t('onboarding.welcomeHeading')} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { ...formColumn, flex: 1, justifyContent: 'space-evenly' } });
