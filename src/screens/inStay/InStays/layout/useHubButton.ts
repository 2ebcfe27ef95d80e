/*
 * Works out the look and the action of the hub's big button. The preset supplies the icon and the
 * words, while the phase decides whether a press opens an info sheet, the check-in or the mobile
 * key.
 */
import { useNavigation } from '@react-navigation/native';

import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import type { getCanaryNavParams } from '../../shared/canary/canaryConfig';
import { InStayTestIds } from '../InStayTestIds';
import type { StayHubPhaseState } from '../phase/types';
import { InStayButtonPresets } from '../pieces/InStayButtonPresets';
import type { InfoSheetPresetKey } from '../pieces/InStayInfoSheetPresets';
import { ensureCameraPermission } from './ensureCameraPermission';

interface HubButtonOptions {
  state: StayHubPhaseState;
  canaryParams: ReturnType<typeof getCanaryNavParams>;
  /** The day from which guests check in. */
  checkInDayLabel: string;
  openInfo: (preset: InfoSheetPresetKey) => void;
}

/** The big button: the next thing that the guest can do. Nothing while there is none. */
export function useHubButton({ state, canaryParams, checkInDayLabel, openInfo }: HubButtonOptions) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { isDisabled, toggleAndDispatch } = useSafePressHandler();
  const { phase, presetKey } = state;
  // Stands after the hooks, because React needs the same hooks on each render.
  if (state.loading || !state.hasCanary || !presetKey) return undefined;

  // The third test is negated, so any phase not named here, a new one included, leads to the
  // mobile key. Check-in asks for the camera first, and without permission the guest stays on the
  // hub.
  const act = async () => {
    if (phase === 'PRE_STAY_LOCKED') openInfo('COME_BACK');
    else if (phase === 'CHECKED_IN') openInfo('CHECKED_IN');
    else if (phase !== 'CHECK_IN_AVAILABLE') navigation.navigate(Screens.CanaryMobileKey, canaryParams);
    else if (await ensureCameraPermission(t)) navigation.navigate(Screens.CanaryCheckIn, canaryParams);
  };
  const { icon, titleKey, subtitleKey, isTappable, showDoubleRings } = InStayButtonPresets[presetKey];
  return {
    icon,
    title: t(titleKey),
    subtitle: subtitleKey ? t(subtitleKey, { date: checkInDayLabel }) : undefined,
    isTappable,
    showDoubleRings,
    // Goes through the press guard, whose isDisabled is returned as disabled below.
    onPress: () => void toggleAndDispatch(act),
    disabled: isDisabled,
    testID: InStayTestIds.hubButton,
  };
}
