import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { isFlavor } from '@/services/environments/flavor';

/** The partner's form lies over this. Where the app has no partner, the page says so instead of staying blank. */
export function BundleCategory() {
  const { t } = useLocale();
  return (
    <View style={styles.page}>
      {isFlavor('mock') && <ZANDText style={styles.text}>{t('common.unavailable')}</ZANDText>}
    </View>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  page: { alignItems: 'center', backgroundColor: color.background.default.subtle, flex: 1, justifyContent: 'center' },
  text: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.lg },
});
