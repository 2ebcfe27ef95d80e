import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { AreaAttractionsIds } from './AreaAttractionsIds';

export function AttractionsHeader() {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  return (
    <View style={[styles.band, { paddingTop: top }]} testID={AreaAttractionsIds.header}>
      <View style={styles.row}>
        <Pressable
          accessibilityLabel={t('common.back')}
          accessibilityRole="button"
          onPress={() => navigation.goBack()}
          style={styles.side}
          testID={AreaAttractionsIds.backButton}
        >
          <ZANDIcons height={20} icon="chevronLeft" width={20} />
        </Pressable>
        <ZANDText accessibilityRole="header" numberOfLines={2} style={styles.title}>
          {t('stays.inStays.areaAttractions.screenTitle')}
        </ZANDText>
        <View style={styles.side} />
      </View>
    </View>
  );
}

const { color, typography } = theme;
const HEIGHT = 44;

const styles = StyleSheet.create({
  band: { backgroundColor: color.background.default.lightest },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: HEIGHT },
  side: { alignItems: 'center', height: HEIGHT, justifyContent: 'center', width: HEIGHT },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    flex: 1,
    fontSize: typography.fontSizes.lg,
    lineHeight: 20,
    textAlign: 'center',
  },
});
