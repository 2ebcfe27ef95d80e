/*
 * Stacks the developer tools in one scrolling column, each drawn only while its entry in
 * environmentScreenSections is true. The screen keeps no state and hands the tools no props: they
 * read the store or their own hooks. So a section can be moved or switched off without touching
 * its neighbours.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

import { AssuranceSession } from './assurance/AssuranceSession';
import { CountryOverride } from './countryOverride/CountryOverride';
import { DeviceBuildInfo } from './deviceInfo/DeviceBuildInfo';
import { EnvironmentSwitcher } from './environmentSwitcher/EnvironmentSwitcher';
import { environmentScreenSections as sections } from './environmentScreenSections';
import { FeatureFlagDebug } from './featureFlags/FeatureFlagDebug';
import { ForceUpdateDebug } from './forceUpdate/ForceUpdateDebug';
import { NotificationDebug } from './notifications/NotificationDebug';
import { OnboardingDebug } from './onboarding/OnboardingDebug';
import { PushTokenInfo } from './pushTokens/PushTokenInfo';
import { SsoTest } from './ssoTest/SsoTest';

/** The developer menu. Its texts are for testers and stay English. */
export function EnvironmentScreen() {
  // With keyboardShouldPersistTaps set to "handled", a tap on a button works at once while the
  // keyboard is open. With React Native's default the first tap would only close the keyboard,
  // which would be a nuisance for tools that pair a text field with a button.
  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {sections.environmentSwitcher && <EnvironmentSwitcher />}
        {sections.countryOverrideQa && <CountryOverride />}
        {sections.adobeAssurance && <AssuranceSession />}
        {sections.ssoTest && <SsoTest />}
        {sections.notificationDebug && <NotificationDebug />}
        {sections.pushTokenInfo && <PushTokenInfo />}
        {sections.deviceBuildInfo && <DeviceBuildInfo />}
        {sections.onboardingQa && <OnboardingDebug />}
        {sections.forceUpdateDebug && <ForceUpdateDebug />}
        {sections.featureFlagsDebug && <FeatureFlagDebug />}
      </ScrollView>
    </AboveKeyboard>
  );
}

const { color, spacing } = theme;

/**
 * formColumn is spread first, so that the gap and padding given here win over any it may bring.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.lightest },
  content: { ...formColumn, gap: spacing.lg, padding: spacing.base },
});
