/*
 * Supplies the tab groups with their loading state, and the tab that the hero shows. That tab
 * follows late: `showTab` notes the request at once and starts a fade, and `activeTab` changes
 * only when the animation calls `onMidpoint`.
 */
import { useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useAnim } from '@/components/animation/useAnim';

import { createOurBrandsLandingPageViewEvent } from '../shared/ourBrandsEvents';
import { useHotelBrands } from './brands/useHotelBrands';
import { heroFadeAnimation, type HeroFadeState } from './hero/heroFadeAnimation';

const initialState: HeroFadeState = { onMidpoint: () => undefined };

/** The groups of brands, and which of them the hero shows. */
export function useOurBrandsScreen() {
  const { dispatchEvent } = useAnalytics();
  const { tabGroups, isLoading, error, refetch } = useHotelBrands();
  // Read on the first render only: if no groups are there yet, it stays 'hotels' until `showTab`
  // is called with another id.
  const [activeTab, setActiveTab] = useState(tabGroups[0]?.id ?? 'hotels');
  // The tab last asked for, which runs ahead of `activeTab` during a fade. A ref is up to date at
  // once, without a render.
  const lastTab = useRef(activeTab);
  const opacity = useSharedValue(1);
  const { run: fade } = useAnim({ opacity }, heroFadeAnimation, { initialState, replaceRunning: true });

  useEffect(() => dispatchEvent(createOurBrandsLandingPageViewEvent()), [dispatchEvent]);

  return {
    tabGroups,
    isLoading,
    hasFailed: error !== null,
    retry: () => void refetch(),
    activeTab,
    opacity,
    showTab: (id: string) => {
      // Focus on the tab already asked for starts no second fade. Going from A to B and quickly
      // back to A does pass, as the ref then holds B, and the new fade replaces the running one.
      if (id === lastTab.current) return;
      lastTab.current = id;
      void fade({ onMidpoint: () => setActiveTab(id) });
    },
  };
}
