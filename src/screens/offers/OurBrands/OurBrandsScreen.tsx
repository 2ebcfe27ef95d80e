/*
 * Puts the hero above one of three things: the tabs, a spinner or a message with a retry. The hook
 * holds what they share: the navigator reports a change of tab through showTab, and the hero gets
 * the active tab and the opacity of its texts from the same hook.
 */
import { StyleSheet, View } from 'react-native';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { BrandsHero } from './hero/BrandsHero';
import { BrandsExploreIds, OurBrandsIds } from './OurBrandsIds';
import { OurBrandsTabNavigator } from './tabs/OurBrandsTabNavigator';
import { useOurBrandsScreen } from './useOurBrandsScreen';

/** The company's brands, a tab for each group. */
export function OurBrandsScreen() {
  const { t } = useLocale();
  // The groups are looked at first, so tabs that are there stay during a reload or after a failed
  // one. The spinner comes next, and the failure shows only when there are no groups and nothing
  // is loading.
  const { tabGroups, isLoading, hasFailed, retry, activeTab, opacity, showTab } = useOurBrandsScreen();
  return (
    <View style={styles.screen} testID={BrandsExploreIds.brandsPageContainer}>
      <FocusAwareStatusBar style="dark" />
      <BrandsHero opacity={opacity} tab={activeTab} />
      {tabGroups.length > 0 ? (
        <View style={styles.rest} testID={BrandsExploreIds.tabsContainer}>
          <OurBrandsTabNavigator onTabChange={showTab} tabGroups={tabGroups} />
        </View>
      ) : isLoading ? (
        <View style={styles.rest} testID={OurBrandsIds.hotelsTabLoading}>
          <FullscreenLoadingSpinner />
        </View>
      ) : (
        hasFailed && <LoadTrouble onRetry={retry} title={t('ourBrands.screenTitle')} />
      )}
    </View>
  );
}

/**
 * The hero takes the height it needs, and the part below fills what is left.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
  rest: { flex: 1 },
});
