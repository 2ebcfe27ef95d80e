/*
 * Feeds two made-up pushes to the app, either as received in the foreground or as tapped, and
 * shows the stored payloads in an inspector below the buttons. The inspector takes nothing from
 * here: it reads the notification history from the store.
 */
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';

import { DebugSection } from '../parts/DebugSection';
import { DebugText } from '../parts/DebugTexts';
import { ToolButton } from '../parts/ToolButton';
import { PushPayloadInspector } from './PushPayloadInspector';
import { DEBUG_AJO_NOTIFICATION, DEBUG_SFMC_NOTIFICATION, useSimulatedPushes } from './simulatedPushes';

export function NotificationDebug() {
  // The flag is text, so nothing but the exact string 'true' turns it on. With 'TRUE' or no value
  // the row says OFF and both taps pass false.
  const isJourneyTold = useAppConfig().featureFlags.sendAdobeJourneyData === 'true';
  const { receive, tap } = useSimulatedPushes();
  return (
    <DebugSection title="🔔 Notification Debug">
      <DebugText>sendAdobeJourneyData flag: {isJourneyTold ? '✅ ON' : '❌ OFF'}</DebugText>
      <ToolButton label="Foreground (AJO)" onPress={() => receive(DEBUG_AJO_NOTIFICATION)} />
      <ToolButton label="Foreground (SFMC)" onPress={() => receive(DEBUG_SFMC_NOTIFICATION)} />
      <ToolButton
        label={`Tap: AJO (flag ${isJourneyTold ? 'ON' : 'OFF'})`}
        onPress={() => tap(DEBUG_AJO_NOTIFICATION, isJourneyTold)}
      />
      <ToolButton label="Tap: SFMC" onPress={() => tap(DEBUG_SFMC_NOTIFICATION, isJourneyTold)} />
      <PushPayloadInspector />
    </DebugSection>
  );
}
