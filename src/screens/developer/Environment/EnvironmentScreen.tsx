import { ScrollView, StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

import { AssuranceSession } from './assurance/AssuranceSession';
import { CountryOverride } from './countryOverride/CountryOverride';
import { DeviceBuildInfo } from './deviceInfo/DeviceBuildInfo';
import { EnvironmentSwitcher } from './environmentSwitcher/EnvironmentSwitcher';
import { environmentScreenSections as sections } from './environmentScreenSections';
import { PushTokenInfo } from './pushTokens/PushTokenInfo';
import { SsoTest } from './ssoTest/SsoTest';

/** The developer menu. Its texts are for testers and stay English. */
export function EnvironmentScreen() {
  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {sections.environmentSwitcher && <EnvironmentSwitcher />}
        {sections.countryOverrideQa && <CountryOverride />}
        {sections.adobeAssurance && <AssuranceSession />}
        {sections.ssoTest && <SsoTest />}
        {sections.pushTokenInfo && <PushTokenInfo />}
        {sections.deviceBuildInfo && <DeviceBuildInfo />}
      </ScrollView>
    </AboveKeyboard>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.lightest },
  content: { ...formColumn, gap: spacing.lg, padding: spacing.base },
});
