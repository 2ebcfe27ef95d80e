import { StyleSheet, View } from 'react-native';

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

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'space-evenly' } });
