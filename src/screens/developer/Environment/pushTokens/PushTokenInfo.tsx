/*
 * Prints the three identifiers from usePushIdentifiers as selectable text, so a tester can copy
 * them. Until they are read, the hook's placeholder stands in each row.
 */
import { DebugSection } from '../parts/DebugSection';
import { DebugText } from '../parts/DebugTexts';
import { usePushIdentifiers } from './usePushIdentifiers';

export function PushTokenInfo() {
  const { deviceId, sfmcDeviceId, fcmToken } = usePushIdentifiers();
  return (
    <DebugSection title="Push Token Info">
      <DebugText selectable>{`Device ID:\n${deviceId}`}</DebugText>
      <DebugText selectable>{`Salesforce Device Identifier:\n${sfmcDeviceId}`}</DebugText>
      <DebugText selectable>{`FCM Token:\n${fcmToken}`}</DebugText>
    </DebugSection>
  );
}
