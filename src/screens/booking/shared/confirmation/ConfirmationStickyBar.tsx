import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { ConfirmationIds } from '../ConfirmationIds';

const { color, spacing } = theme;
/** What scrolls beneath the button fades away before it. */
const FADE = [`${color.background.default.subtle}00`, color.background.default.subtle] as const;

/** Lies over the lower edge of the confirmation and leads to the stay. */
export function ConfirmationStickyBar({ onViewReservationDetails }: { onViewReservationDetails: () => void }) {
  const { t } = useLocale();
  const side = spacing.md + useGutter();
  const bottom = useSafeAreaInsets().bottom + spacing.sm;
  return (
    <>
      <LinearGradient colors={FADE} locations={[0, 0.4]} style={[styles.fade, { height: bottom + spacing['7xl'] }]} />
      <View style={[styles.bar, { bottom, left: side, right: side }]} testID={ConfirmationIds.stickyBottomBar}>
        <ZANDButton
          label={t('book.search.confirmation.viewReservationDetails')}
          onPress={onViewReservationDetails}
          testID={ConfirmationIds.viewReservationDetails}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute' },
  fade: { bottom: 0, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
});
