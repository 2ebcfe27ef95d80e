import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

/** Stands in for a screen that is not built yet: its name, and the way back. */
export function EmptyRoom() {
  const { t } = useLocale();
  const { name } = useRoute();
  const navigation = useNavigation();
  const isFirst = useNavigationState((state) => state.index === 0 || state.type === 'tab');
  return (
    <View style={styles.room}>
      <ZANDText accessibilityRole="header" style={styles.name}>
        {name.replace(/Main$/, '') /* the first room behind a tab */}
      </ZANDText>
      {!isFirst && <ZANDTextLink label={t('common.back')} onPress={() => navigation.goBack()} />}
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    alignItems: 'center',
    backgroundColor: theme.color.background.default.lightest,
    flex: 1,
    gap: theme.spacing.md,
    justifyContent: 'center',
  },
  name: {
    ...theme.typography.fonts.light.normal,
    color: theme.color.foreground.brand.primary,
    fontSize: theme.typography.fontSizes['4xxl'],
  },
});
