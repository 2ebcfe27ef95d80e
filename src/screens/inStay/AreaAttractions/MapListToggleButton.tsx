import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { AreaAttractionsIds } from './AreaAttractionsIds';

const { color, cornerRadius, shadows, spacing, typography } = theme;

export const TOGGLE_BUTTON_HEIGHT = 44;
/** Above the device's own edge. */
export const TOGGLE_BUTTON_BOTTOM_OFFSET = spacing.xl;

const INK = color.foreground.default.primaryInverted;

interface MapListToggleButtonProps {
  /** What shows now: the button leads to the other. */
  mode: 'map' | 'list';
  onToggle: () => void;
}

export function MapListToggleButton({ mode, onToggle }: MapListToggleButtonProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const label = t(`stays.inStays.areaAttractions.${mode === 'map' ? 'toggleList' : 'toggleMap'}`);
  return (
    <View
      style={[styles.band, { bottom: bottom + TOGGLE_BUTTON_BOTTOM_OFFSET }]}
      testID={AreaAttractionsIds.toggleContainer}
    >
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="button"
        onPress={onToggle}
        style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
        testID={AreaAttractionsIds.toggle}
      >
        <ZANDIcons height={16} icon={mode === 'map' ? 'list' : 'locationPinOutline'} stroke={INK} width={16} />
        <ZANDText maxFontSizeMultiplier={1.4} style={styles.label}>
          {label}
        </ZANDText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', left: 0, pointerEvents: 'box-none', position: 'absolute', right: 0 },
  pill: {
    ...shadows.lg,
    alignItems: 'center',
    backgroundColor: color.container.brand.primary,
    borderRadius: cornerRadius.full,
    flexDirection: 'row',
    gap: spacing.sm,
    height: TOGGLE_BUTTON_HEIGHT,
    justifyContent: 'center',
    width: 120,
  },
  pressed: { opacity: 0.9 },
  label: { ...typography.text.label, color: INK },
});
