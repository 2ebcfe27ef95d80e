/*
 * A button that names the view it leads to, not the one on show: over the list it has a pin and
 * the map's label, over the map a list icon and the list's label. It keeps no state; the parent
 * changes isListView in answer to onPress.
 */
import { StyleSheet } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface ViewSwitchProps {
  /**
   * Left out, it counts as true, and the button offers the map.
   */
  isListView?: boolean;
  onPress: () => void;
}

/**
 * Shared by the icon's stroke and the label, so that both keep one colour.
 */
const INK = theme.color.background.default.lightest;

/** Leads from the list to the map, and back. */
export function ViewSwitch({ isListView = true, onPress }: ViewSwitchProps) {
  const { t } = useLocale();
  return (
    <ZANDButton
      fullWidth={false}
      onPress={onPress}
      style={styles.button}
      testID={
        isListView ? TEST_IDS.search_results_screen_toggle_view_button : TEST_IDS.search_results_screen_location_button
      }
    >
      <ZANDIcons height={16} icon={isListView ? 'locationPinMini' : 'list'} stroke={INK} strokeWidth={2} width={16} />
      <ZANDText style={styles.label}>
        {t(isListView ? 'book.searchResults.toggleMapView' : 'book.searchResults.toggleListView')}
      </ZANDText>
    </ZANDButton>
  );
}

const { shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  button: { ...shadows.lg, gap: spacing.sm, height: 36, paddingHorizontal: spacing.lg },
  label: { ...typography.text.label, color: INK },
});
