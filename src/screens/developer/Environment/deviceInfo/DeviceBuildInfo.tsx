/*
 * Prints each entry of useDevInfo as a "label: value" line; the label is also the React key, so
 * labels have to be unique.
 */
import { TEST_IDS } from '@/components/testIds';

import { DebugSection } from '../parts/DebugSection';
import { DebugText } from '../parts/DebugTexts';
import { useDevInfo } from './useDevInfo';

export const DeviceBuildInfo = () => (
  <DebugSection testID={TEST_IDS.environment_screen_dev_info} title="Device & Build Info">
    {useDevInfo().map(({ label, value }) => (
      <DebugText key={label}>{`${label}: ${value}`}</DebugText>
    ))}
  </DebugSection>
);
