import { createInStayCardClickEvent, inStayAnalyticsHeaders, inStayCardUrl } from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';

import type { StayHubPhase } from '../phase/types';
import { IconCardPresets, type IconCardPresetKey } from './IconCardPresets';
import { getPhasePresets, type QuickActionHandlers } from './phasePresets';

interface Offers {
  hasDigitalKey?: boolean;
  hasTipping?: boolean;
}

export type QuickAction = ReturnType<typeof useQuickActions>[number];

/** What the guest can do at this point of the stay, as far as the hotel offers it. */
export function useQuickActions(
  phase: StayHubPhase,
  handlers: QuickActionHandlers,
  { hasDigitalKey = true, hasTipping = true }: Offers = {},
) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const offered: Partial<Record<IconCardPresetKey, boolean>> = {
    DIGITAL_KEY: hasDigitalKey,
    DIGITAL_TIPPING: hasTipping,
  };
  return getPhasePresets(phase)
    .filter(({ presetKey }) => offered[presetKey] ?? true)
    .map(({ presetKey, handlerKey, locked = false }) => {
      const { id, icon, titleKey, subtitleKey } = IconCardPresets[presetKey];
      const title = t(titleKey);
      return {
        id,
        icon,
        title,
        subtitle: t(subtitleKey),
        isLocked: locked,
        onPress: () => {
          const headerText = inStayAnalyticsHeaders.tiles;
          dispatchEvent(createInStayCardClickEvent({ headerText, cardText: title, cardUrl: inStayCardUrl(id) }));
          handlers[handlerKey]();
        },
      };
    });
}
