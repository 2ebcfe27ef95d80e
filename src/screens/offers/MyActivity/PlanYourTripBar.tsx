/*
 * Pins a button to the bottom of the screen that leads to the booking tab. It lies over the list
 * and takes no room in the layout, so the list's footer has to leave space for it, as
 * MissingPoints does. A press reports the click first and navigates afterwards.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@/analytics/useAnalytics';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import { createMyActivityButtonClickDataEvent } from './myActivityEvents';
import { MyActivityIds } from './MyActivityIds';

/** Leads whoever has no activity to a hotel. */
export function PlanYourTripBar() {
  const { t } = useLocale();
  // The larger of this inset and the theme's spacing is used, so the button keeps its distance
  // from the edge on devices without an inset.
  const { bottom } = useSafeAreaInsets();
  const { navigate } = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const plan = () => {
    dispatchEvent(createMyActivityButtonClickDataEvent({ buttonText: 'Explore Stays' }));
    // With pop, navigation returns to the tabs already in the stack instead of putting a second
    // set on top.
    navigate(Screens.Tabs, { screen: Screens.Book }, { pop: true });
  };
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, theme.spacing['2xl']) }]}>
      <View style={styles.column}>
        <ZANDButton label={t('activity.planYourTripButton')} onPress={plan} testID={MyActivityIds.planYourTripButton} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...theme.shadows.applyButton,
    backgroundColor: theme.color.background.default.lightest,
    bottom: 0,
    left: 0,
    paddingTop: theme.spacing.md,
    position: 'absolute',
    right: 0,
  },
  column: { ...formColumn, paddingHorizontal: theme.spacing.base },
});
