import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { BookIds } from '@/booking/criteria/BookIds';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { Row } from './Row';
import type { SelectDestination } from './types';
import { usePickCurrentLocation } from './usePickCurrentLocation';

/** Searches around the guest. Looking for the place takes a moment, in which the row can't be pressed again. */
export function CurrentLocation({ onSelectDestination }: { onSelectDestination: SelectDestination }) {
  const { t } = useLocale();
  const { isLocating, pickCurrentLocation } = usePickCurrentLocation(onSelectDestination);
  const label = t('book.search.section.currentLocation');
  return (
    <Row
      accessibilityLabel={label}
      accessibilityState={{ busy: isLocating, disabled: isLocating }}
      disabled={isLocating}
      disabledCustomStyle={styles.busy}
      onPress={pickCurrentLocation}
      style={styles.row}
      testID={BookIds.currentLocation}
    >
      <View style={styles.icon}>
        {isLocating ? (
          <ActivityIndicator color={theme.color.foreground.brand.primary} size="small" />
        ) : (
          <ZANDIcons height={20} icon="shareLocation" width={20} />
        )}
      </View>
      <ZANDText style={styles.label}>{label}</ZANDText>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: theme.spacing.md,
    justifyContent: 'flex-start',
    paddingLeft: 0,
  },
  busy: { opacity: 0.6 },
  icon: { alignItems: 'center', height: 20, justifyContent: 'center', width: 20 },
  label: { color: theme.color.foreground.brand.link, fontSize: theme.typography.fontSizes.base },
});
