/*
 * Switches a stored flag that makes onboarding come back at each cold start. The chips show the
 * stored value and write a new one through the same hook, so this panel keeps no state of its own.
 */
import { TEST_IDS } from '@/components/testIds';
import { ONBOARDING_FORCE_EVERY_LAUNCH_KEY } from '@/screens/launch/shared/onboardingFlags';
import { useStoredFlag } from '@/store/useStoredValue';

import { DebugSection } from '../parts/DebugSection';
import { DebugSetting } from '../parts/DebugSetting';
import { DebugText } from '../parts/DebugTexts';

export function OnboardingDebug() {
  // As long as nothing is stored the value is undefined, which counts as false, so the Off chip is
  // shown as chosen.
  const [isForced = false, setForced] = useStoredFlag(ONBOARDING_FORCE_EVERY_LAUNCH_KEY);
  return (
    <DebugSection testID={TEST_IDS.environment_screen_onboarding_panel} title="Onboarding (QA)">
      <DebugText>
        When enabled, onboarding appears after every cold start (after the startup splash), even if it was completed
        before. Turn Off when you are done testing.
      </DebugText>
      <DebugSetting
        label="Replay every launch"
        options={[
          { label: 'Off', value: false, color: 'lightGrey', testID: TEST_IDS.environment_screen_onboarding_force_off },
          { label: 'On', value: true, color: 'orange', testID: TEST_IDS.environment_screen_onboarding_force_on },
        ]}
        set={setForced}
        value={isForced}
      />
    </DebugSection>
  );
}
