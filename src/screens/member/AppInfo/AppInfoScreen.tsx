import { ScrollView, StyleSheet } from 'react-native';

import { createAppInfoSubNavigationSelectionDataEvent } from '@/analytics/events/appInfoEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { AppInfoRow } from './AppInfoRow';
import { AppVersion } from './AppVersion';
import { DevMenuPasswordModal } from './DevMenuPasswordModal';
import { useAppInfoRows } from './useAppInfoRows';
import { useDevMenuEntry } from './useDevMenuEntry';

/** What guests can tell the makers of the app, its terms and settings, and which version this is. */
export function AppInfoScreen() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const rows = useAppInfoRows();
  const { recordVersionPress, prompt } = useDevMenuEntry();
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false} style={styles.screen}>
      {rows.map(({ name, hasSubtitle, variant, testID, open }) => (
        <AppInfoRow
          key={name}
          onPress={() => {
            dispatchEvent(createAppInfoSubNavigationSelectionDataEvent(variant));
            open();
          }}
          subtitle={hasSubtitle ? t(`account.appInfoScreen.${name}Subtitle`) : undefined}
          testID={testID}
          title={t(`account.appInfoScreen.${name}`)}
        />
      ))}
      <AppVersion onPress={recordVersionPress} />
      <DevMenuPasswordModal {...prompt} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
  content: { ...formColumn, paddingHorizontal: theme.spacing.base },
});
