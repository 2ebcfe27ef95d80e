/*
 * Draws one three-way setting for each epic flag: follow the configuration, force on or force off.
 * Choices go to the featureFlagDebug slice and come back through its selector.
 */
import { TEST_IDS } from '@/components/testIds';
import { getConfiguredFlag } from '@/content/appConfig/useFeatureFlag';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { EPIC_FLAG_DEFAULTS, type EpicFlagName } from '@/content/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  clearEpicFlagOverrides,
  selectEpicFlagOverrides,
  setEpicFlagOverride,
} from '@/store/slices/featureFlagDebugSlice';

import { DebugActions } from '../parts/DebugActions';
import { DebugSection } from '../parts/DebugSection';
import { DebugSetting } from '../parts/DebugSetting';
import { DebugText } from '../parts/DebugTexts';

/**
 * Derived from the defaults, so a flag added there gets its row here by itself. The cast is needed
 * because Object.keys is typed as returning plain strings.
 */
const flagNames = Object.keys(EPIC_FLAG_DEFAULTS) as EpicFlagName[];

export function FeatureFlagDebug() {
  const dispatch = useAppDispatch();
  const config = useAppConfig();
  const overrides = useAppSelector(selectEpicFlagOverrides);
  return (
    <DebugSection testID={TEST_IDS.environment_screen_feature_flags_panel} title="Feature Flags Debug">
      <DebugText>Override epic flags locally (in-memory; resets on app restart).</DebugText>
      {flagNames.map((key) => {
        const testID = `feature-flags-debug-${key}`;
        // Serves only the label of the default choice. A flag that is configured off but forced on
        // still reads "Default (OFF)", with "On" chosen.
        const configured = getConfiguredFlag(config, key) ? 'ON' : 'OFF';
        // Null and false differ here: null follows the configuration, false forces the flag off.
        // That is why the value falls back with ??, which turns a missing override into null but
        // keeps false; with || a forced "Off" would show as the default.
        return (
          <DebugSetting
            key={key}
            label={key}
            options={[
              { label: `Default (${configured})`, value: null, color: 'lightGrey', testID: `${testID}-default` },
              { label: 'On', value: true, color: 'green', testID: `${testID}-on` },
              { label: 'Off', value: false, color: 'red', testID: `${testID}-off` },
            ]}
            set={(value) => dispatch(setEpicFlagOverride({ key, value }))}
            value={overrides[key] ?? null}
          />
        );
      })}
      <DebugActions
        actions={[
          {
            label: 'Reset Overrides',
            color: 'red',
            run: () => dispatch(clearEpicFlagOverrides()),
            testID: TEST_IDS.environment_screen_feature_flags_reset,
          },
        ]}
      />
    </DebugSection>
  );
}
