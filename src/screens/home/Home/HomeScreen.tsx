import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { useScrollAwareStatusBarStyle } from '@/components/FocusAwareStatusBar/useScrollAwareStatusBarStyle';
import { theme } from '@/components/theme/theme';

import { getHomeCardLeft } from '../shared/hero/heroGeometry';
import { HomeNotices } from './alerts/HomeNotices';
import { HomeCreditCardPlacement } from './cardPlacement/HomeCreditCardPlacement';
import { HomeContentCards } from './contentCards/HomeContentCards';
import { HomeDiscoverMore } from './discoverMore/HomeDiscoverMore';
import { EntranceSection } from './entrance/EntranceSection';
import { useHasSettled } from './entrance/useHasSettled';
import { HomeSectionRevealContext, useHomeSectionRevealCoordinator } from './entrance/useHomeSectionRevealCoordinator';
import { HomePageHeader } from './header/HomePageHeader';
import { HomeHelpSection } from './help/HomeHelpSection';
import { HomeScreenIds } from './HomeScreenIds';
import { HomeMemberIntroCard } from './intro/HomeMemberIntroCard';
import { HomeMemberIntroCardUnauthenticated } from './intro/HomeMemberIntroCardUnauthenticated';
import { HomeQuickActionButtons } from './intro/HomeQuickActionButtons';
import { HomeTakeAnotherLook } from './takeAnotherLook/HomeTakeAnotherLook';
import { HomePropertyCard } from './upcomingStay/HomePropertyCard';
import { useHomeScreen } from './useHomeScreen';

/** The first tab: who the guest is, what comes next, and ways on. */
export function HomeScreen() {
  const { isAuthenticated, hasUpcomingStay, discoverMoreCards, handleDiscoverMoreScreenNavigation } = useHomeScreen();
  const { width } = useWindowDimensions();
  const hasSettled = useHasSettled();
  const statusBar = useScrollAwareStatusBarStyle(useSafeAreaInsets().top);
  return (
    <SafeAreaView edges={['left', 'right']} style={styles.screen}>
      <FocusAwareStatusBar style={statusBar.statusBarStyle} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingHorizontal: getHomeCardLeft(width) }]}
        onScroll={statusBar.onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        testID={HomeScreenIds.scrollView}
      >
        <View onLayout={statusBar.onHeroLayout}>
          <HomePageHeader />
        </View>
        {isAuthenticated ? <HomeMemberIntroCard canPressBelow={hasSettled} /> : <HomeMemberIntroCardUnauthenticated />}
        <HomeSectionRevealContext value={useHomeSectionRevealCoordinator()}>
          <EntranceSection>{!isAuthenticated && <HomeQuickActionButtons />}</EntranceSection>
          <View style={!hasSettled && styles.held}>
            <EntranceSection element="propertyCard">{hasUpcomingStay && <HomePropertyCard />}</EntranceSection>
            <EntranceSection element="takeAnotherLook">
              <HomeTakeAnotherLook />
            </EntranceSection>
            <EntranceSection element="creditCardPlacement">
              <HomeCreditCardPlacement canPressBelow={hasSettled} />
            </EntranceSection>
            <EntranceSection element="contentCards">{hasUpcomingStay && <HomeContentCards />}</EntranceSection>
            <EntranceSection element="discoverMore">
              <HomeDiscoverMore cards={discoverMoreCards} onScreenNavigation={handleDiscoverMoreScreenNavigation} />
            </EntranceSection>
            <EntranceSection element="helpSection">
              <HomeHelpSection />
            </EntranceSection>
          </View>
        </HomeSectionRevealContext>
        <HomeNotices />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  // The splash ends on the same ground.
  screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
  content: { paddingBottom: theme.spacing['2xl'] },
  held: { display: 'none' },
});
