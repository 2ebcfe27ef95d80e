import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { EnvironmentLabel } from '@/screens/search/shared/destination/EnvironmentLabel';
import { DestinationField } from '@/screens/search/shared/searchForm/DestinationField';
import { VoiceButton } from '@/screens/search/shared/searchForm/VoiceButton';

import { getHomeCardLeft } from '../../shared/hero/heroGeometry';
import { useHomeEntrance } from '../entrance/useHomeEntrance';
import { HomeScreenIds } from '../HomeScreenIds';

/** Lies over the hero's upper edge, and opens the search. */
export function HomeSearchBox() {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const side = getHomeCardLeft(useWindowDimensions().width);
  return (
    <Animated.View
      entering={useHomeEntrance('searchBar')}
      style={[styles.box, { left: side, right: side, top: top + SEARCH_BOX_TOP }]}
    >
      <DestinationField
        accessibilityLabel={t('book.search.title')}
        onPress={() => navigation.navigate(Screens.SearchFocus)}
        rightIcon={
          <VoiceButton
            onPress={() => navigation.navigate(Screens.SearchFocus, { autoStartVoice: true })}
            testID={HomeScreenIds.pageHeaderSearchVoice}
          />
        }
        testID={HomeScreenIds.pageHeaderSearchBox}
        value=""
        valueSuffix={<EnvironmentLabel testID={HomeScreenIds.pageHeaderEnvironment} />}
      />
    </Animated.View>
  );
}

const { spacing } = theme;

/** Below the status bar. */
const SEARCH_BOX_TOP = spacing.base;
const SEARCH_BOX_HEIGHT = spacing['4xl'];
/** Where the hero is free below the box. */
export const SEARCH_BOX_END = SEARCH_BOX_TOP + SEARCH_BOX_HEIGHT + spacing.base;

const styles = StyleSheet.create({ box: { position: 'absolute' } });
