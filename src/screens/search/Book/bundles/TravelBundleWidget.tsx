import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { useGetAppConfig } from '@/content/appConfig/useGetAppConfig';
import { isMockEnvironment } from '@/services/environments/environments';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

import { BookScreenTabsIds } from './BookScreenTabsIds';
import type { SearchRecord } from './parseWidgetSearchUrl';
import type { TravelBundleTabKey } from './travelBundleTabs';
import { WidgetView } from './WidgetView';

/** The bar of categories is this high; the widget begins below it. */
export const CATEGORIES_TOP_BAR_HEIGHT = 50;

/** The address of the partner's script. A configuration that lacks it meanwhile changes nothing. */
function useScriptPath(): string {
  const { data } = useGetAppConfig();
  const [lastPath, setLastPath] = useState('');
  const path = data?.glacivaWidgetURL;
  if (path && path !== lastPath) setLastPath(path);
  return path ?? lastPath;
}

interface TravelBundleWidgetProps {
  activeTab: TravelBundleTabKey;
  /** Out of sight, out of touch and unspoken, but there: its page loads ahead. */
  isHidden: boolean;
  onSearchSubmit: (search: SearchRecord) => void;
}

/** The travel-bundle partner's search form, over the Book tab. The local hotel company has no such partner. */
export function TravelBundleWidget({ activeTab, isHidden, onSearchSubmit }: TravelBundleWidgetProps) {
  const isMock = isMockEnvironment(useAppSelector(selectEnvironment));
  const scriptPath = useScriptPath();
  if (isMock) return null;
  return (
    <View
      accessibilityElementsHidden={isHidden}
      aria-hidden={isHidden}
      collapsable={false} // or the page would leave the window for a moment whenever it is hidden or comes back
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
      style={[styles.area, isHidden && styles.hidden]}
      testID={BookScreenTabsIds.travelBundleWidget}
    >
      <AboveKeyboard isWebPage>
        <WidgetView activeTab={activeTab} key={activeTab} onSearchSubmit={onSearchSubmit} scriptPath={scriptPath} />
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { bottom: 0, left: 0, position: 'absolute', right: 0, top: CATEGORIES_TOP_BAR_HEIGHT },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
