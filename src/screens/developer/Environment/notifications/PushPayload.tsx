/*
 * Shows one entry of the notification history as selectable text and offers to copy its link, copy
 * it whole or clear the history. The entry comes from the parent, which also keeps the choice of
 * entry, so clearing has to tell both the store and the parent.
 */
import { TEST_IDS } from '@/components/testIds';
import { copyText } from '@/platform/clipboard/clipboard';
import { useAppDispatch } from '@/store/hooks';
import { clearNotificationHistory, type NotificationHistoryEntry } from '@/store/slices/notificationSlice';

import { type DebugAction, DebugActions } from '../parts/DebugActions';
import { DebugText } from '../parts/DebugTexts';

interface PushPayloadProps {
  entry: NotificationHistoryEntry;
  onClear: () => void;
}

const print = (value: object) => JSON.stringify(value, null, 2);
/**
 * A copy that fails is dropped silently, so a press never leaves an unhandled rejection.
 */
const copy = (text: string) => void copyText(text).catch(() => undefined);

export function PushPayload({ entry, onClear }: PushPayloadProps) {
  const { timestamp, source, title, body, data = {}, extractedUrl, extractedUrlKey } = entry;
  const dispatch = useAppDispatch();
  // Without a link there is no such action, and the row of buttons has two instead of three.
  const copyUrl: DebugAction | undefined = extractedUrl
    ? {
        label: 'Copy URL',
        color: 'orange',
        run: () => copy(extractedUrl),
        testID: TEST_IDS.environment_screen_push_inspector_copy_url,
      }
    : undefined;
  // The rows serve as their own React keys; their different opening words keep them distinct.
  const rows = [
    `Received: ${new Date(timestamp).toLocaleTimeString()}  (${source})`,
    `Title: ${title || '(none)'}\nBody: ${body || '(none)'}`,
    `Extracted deep link URL:\n${extractedUrl ? `${extractedUrl} (key: ${extractedUrlKey})` : '❌ None found in payload'}`,
    `Raw payload:\n${print(data)}`,
  ];
  return (
    <>
      {rows.map((row) => (
        <DebugText key={row} selectable>
          {row}
        </DebugText>
      ))}
      <DebugActions
        actions={[
          {
            label: 'Copy Payload',
            color: 'green',
            // Copies the whole entry, with title, time and link, while the row above prints just
            // its data.
            run: () => copy(print(entry)),
            testID: TEST_IDS.environment_screen_push_inspector_copy_payload,
          },
          ...(copyUrl ? [copyUrl] : []),
          {
            label: 'Clear',
            color: 'red',
            run: () => {
              // Empties the stored list, then lets the parent go back to the first place, so that
              // the next push isn't met by an old choice.
              dispatch(clearNotificationHistory());
              onClear();
            },
            testID: TEST_IDS.environment_screen_push_inspector_clear,
          },
        ]}
      />
    </>
  );
}
