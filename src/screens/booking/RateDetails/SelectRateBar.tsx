import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { hasPrice } from '@/booking/rates/rateCost';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import type { OfferedRateParams } from '@/navigation/bookingParams';

import { useSelectRate } from '../shared/selectRate/useSelectRate';

type SelectRateBarProps = Pick<OfferedRateParams, 'rate' | 'room' | 'stay' | 'modifyStayConfirmationNumber'>;

/** Stays at the screen's lower edge: takes the rate. */
export function SelectRateBar({ rate, room, stay, modifyStayConfirmationNumber }: SelectRateBarProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { isSelecting, selectRate } = useSelectRate(modifyStayConfirmationNumber);
  return (
    <LinearGradient
      colors={FADE}
      locations={[0, 0.5]}
      style={[styles.bar, { paddingBottom: Math.max(bottom, spacing.base) }]}
    >
      <ZANDButton
        disabled={isSelecting || !hasPrice(rate)}
        label={t('book.roomsAndRates.selectThisRoomAndRate')}
        onPress={() => selectRate({ rate, room, stay })}
        style={styles.button}
      />
    </LinearGradient>
  );
}

const { color, spacing } = theme;
/** So that texts don't look out from under the button. */
const FADE = [`${color.background.default.subtle}00`, color.background.default.subtle] as const;

const styles = StyleSheet.create({
  bar: {
    bottom: 0,
    left: 0,
    paddingHorizontal: spacing.base,
    paddingTop: spacing.xl,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
  },
  button: { ...formColumn, maxWidth: formColumn.maxWidth - 2 * spacing.base },
});
