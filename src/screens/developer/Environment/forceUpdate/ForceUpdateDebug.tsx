/*
 * Shows the state of the force-update check and lets a tester bend its inputs: whether it runs,
 * the installed version, the deadline, the response and the cache window. Each setting is written
 * to the forceUpdate slice and read back from there, with null meaning that nothing is overridden.
 * The mock version differs, as it has a draft that useForceUpdateDebug holds until it is
 * committed.
 */
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { isForceUpdateEnabled } from '@/services/environments/environments';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';
import {
  DEBUG_SHORT_CACHE_MS,
  selectForceUpdateDebug,
  selectForceUpdateStatus,
  selectLastCheckedAt,
  setDebugAemResponseOverride,
  setDebugCacheWindowMs,
  setDebugDropDeadDatePreset,
  setDebugEnabledOverride,
  setLastCheckedAt,
} from '@/store/slices/forceUpdateSlice';

import { DebugActions } from '../parts/DebugActions';
import { DebugSection } from '../parts/DebugSection';
import { DebugSetting } from '../parts/DebugSetting';
import { DebugText } from '../parts/DebugTexts';
import { MockVersionField } from './MockVersionField';
import { useForceUpdateDebug } from './useForceUpdateDebug';

/** Most settings count from the next check on. */
export function ForceUpdateDebug() {
  const dispatch = useAppDispatch();
  const debug = useAppSelector(selectForceUpdateDebug);
  const status = useAppSelector(selectForceUpdateStatus);
  // Null means no check is on record and is compared strictly, so a timestamp of 0 would still be
  // shown as a time.
  const lastCheckedAt = useAppSelector(selectLastCheckedAt);
  // The environment's own answer, used only to label the default choice. It doesn't change when an
  // override is chosen, so the tester can see what "Default" would go back to.
  const isEnabled = isForceUpdateEnabled(useAppSelector(selectEnvironment));
  // Checking and resetting go through this hook because both concern the unsaved draft. With 1.2.3
  // typed but the field not left, "Trigger Check" stores 1.2.3 first and then asks for the check,
  // while "Reset All" drops it. Dispatching the check straight from here would compare the old
  // version.
  const panel = useForceUpdateDebug();
  // The clear handler is passed only while a version is stored, so a mere draft brings up no clear
  // button. The text "1 Hour" is written by hand beside null and has to be kept in step with the
  // window that applies without an override.
  return (
    <DebugSection testID={TEST_IDS.environment_screen_force_update_panel} title="Force Update Debug">
      <DebugText>
        Status: <DebugText style={theme.typography.fonts.bold.normal}>{status}</DebugText>
      </DebugText>
      <DebugText>
        Last checked: {lastCheckedAt === null ? 'never' : new Date(lastCheckedAt).toLocaleTimeString()}
      </DebugText>
      <DebugSetting
        label="Force Update Enabled"
        options={[
          { label: `Default (${isEnabled ? 'ON' : 'OFF'})`, value: null, color: 'lightGrey' },
          { label: 'Enable', value: true, color: 'green' },
          { label: 'Disable', value: false, color: 'red' },
        ]}
        set={(value) => dispatch(setDebugEnabledOverride(value))}
        value={debug.enabledOverride}
      />
      <MockVersionField
        clear={panel.isVersionMocked ? panel.clearMockVersion : undefined}
        commit={panel.handleMockVersionCommit}
        type={panel.typeMockVersion}
        value={panel.mockVersion}
      />
      <DebugSetting
        label="Drop Dead Date"
        options={[
          { label: 'Real', value: null, color: 'lightGrey' },
          { label: 'Past → blocked', value: 'past', color: 'red' },
          { label: 'Future → warn', value: 'future', color: 'orange' },
        ]}
        set={(value) => dispatch(setDebugDropDeadDatePreset(value))}
        value={debug.dropDeadDatePreset}
      />
      <DebugSetting
        label="AEM Response"
        options={[
          { label: 'Real', value: null, color: 'lightGrey' },
          { label: 'Fallback', value: 'fallback', color: 'orange' },
        ]}
        set={(value) => dispatch(setDebugAemResponseOverride(value))}
        value={debug.aemResponseOverride}
      />
      <DebugSetting
        label="Cache Window"
        options={[
          { label: '1 Hour', value: null, color: 'lightGrey' },
          { label: '10 Seconds', value: DEBUG_SHORT_CACHE_MS, color: 'orange' },
        ]}
        set={(value) => dispatch(setDebugCacheWindowMs(value))}
        value={debug.cacheWindowMs}
      />
      <DebugActions
        actions={[
          {
            label: 'Trigger Check',
            color: 'green',
            run: panel.handleTriggerCheck,
            testID: TEST_IDS.environment_screen_force_update_trigger,
          },
          {
            label: 'Reset Timestamp',
            color: 'orange',
            // Concerns the time of the last check alone, after which the line at the top reads
            // "never".
            run: () => dispatch(setLastCheckedAt(null)),
            testID: TEST_IDS.environment_screen_force_update_reset_timestamp,
          },
          {
            label: 'Reset All',
            color: 'red',
            run: panel.resetAll,
            testID: TEST_IDS.environment_screen_force_update_reset_all,
          },
        ]}
      />
    </DebugSection>
  );
}
