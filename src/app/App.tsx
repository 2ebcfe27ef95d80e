import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useAdobeSDK } from '@/analytics/useAdobeSDK';
import { useQuantumMetric } from '@/analytics/useQuantumMetric';
import { toIntlLocale } from '@/content/localeCodes';
import { useFluentSDK } from '@/deeplinks/engagement/useFluentSDK';
import { useIdentitySync } from '@/deeplinks/engagement/useIdentitySync';
import { useMarketingCloudPush } from '@/deeplinks/engagement/useMarketingCloudPush';
import { useMedalliaSDK } from '@/deeplinks/engagement/useMedalliaSDK';
import { useNotifications } from '@/deeplinks/notifications/useNotifications';
import { setPageLanguage } from '@/platform/locales/setPageLanguage';
import { setNavigationBarStyle } from '@/platform/navigationBar/navigationBar';
import { isEnvironmentConfigValid } from '@/services/environments/environmentConfig';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import { AppTree } from './AppTree';
import { useForceUpdateCheck } from './forceUpdate/useForceUpdateCheck';
import { StartupContext } from '@/navigation/startup';
import { useAppInitialize } from './startup/useAppInitialize';
import { useInactivityTimer } from './startup/useInactivityTimer';
import { useLanguageAvailabilityCheck } from './startup/useLanguageAvailabilityCheck';

/** Starts everything that runs as long as the app does, in this order, and shows the app once it is configured. */
export function App() {
  const startup = useAppInitialize();
  useForceUpdateCheck();
  useLanguageAvailabilityCheck();
  const { recordActivity } = useInactivityTimer();
  useAdobeSDK();
  useEffect(() => setNavigationBarStyle('dark'), []);
  const language = useAppSelector(selectLanguage);
  useEffect(() => setPageLanguage(toIntlLocale(language)), [language]);
  useIdentitySync();
  useMarketingCloudPush();
  useMedalliaSDK();
  useFluentSDK();
  useNotifications();
  useQuantumMetric();

  const isConfigured = isEnvironmentConfigValid(useAppSelector(selectEnvironmentConfig));
  if (!isConfigured) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" />
      </View>
    );
  }
  return (
    <StartupContext value={startup}>
      <AppTree recordActivity={recordActivity} />
    </StartupContext>
  );
}

const styles = StyleSheet.create({ loading: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
