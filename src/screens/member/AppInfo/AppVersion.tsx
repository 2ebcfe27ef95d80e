import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { getManifestVersion } from '@/platform/appInfo/buildExtras';

import { AppInfoIds } from './AppInfoIds';
import { useAppLastUpdated } from './useAppLastUpdated';

/** What guests are asked for when they need help with the app. Presses are the testers' secret: nothing tells of them. */
export function AppVersion({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  const lastUpdated = useAppLastUpdated();
  return (
    <Pressable accessible={false} onPress={onPress} tabIndex={-1} style={styles.lines} testID={AppInfoIds.versionText}>
      <Line label={t('account.appInfoScreen.appVersion')} value={getManifestVersion()} />
      {lastUpdated !== null && <Line label={t('account.appInfoScreen.lastUpdated')} value={lastUpdated} />}
    </Pressable>
  );
}

const Line = ({ label, value }: { label: string; value: string }) => (
  <ZANDText style={styles.line}>
    <ZANDText style={styles.label}>{label}</ZANDText> {value}
  </ZANDText>
);

const { color, spacing, typography } = theme;
const text = { color: color.foreground.default.secondary, fontSize: typography.fontSizes.subtitle };

const styles = StyleSheet.create({
  lines: { gap: spacing.xs, paddingVertical: spacing.lg, userSelect: 'none' },
  line: text,
  label: { ...typography.fonts.semiBold.normal, ...text },
});
