import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { BookScreenTabsIds } from './BookScreenTabsIds';
import { overlayStyle } from './overlayStyle';

export function TravelBundleWidgetErrorState({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  return (
    <View style={overlayStyle} testID={BookScreenTabsIds.error}>
      <ZANDText accessibilityRole="alert" style={styles.message}>
        {t('common.errorOccurred')}
      </ZANDText>
      <ZANDButton fullWidth={false} label={t('common.retry')} onPress={onRetry} variant="secondary" />
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    color: theme.color.foreground.default.primary,
    fontSize: theme.typography.fontSizes.base,
    textAlign: 'center',
  },
});
