/*
 * Lets one of the stored pushes be picked by a chip and shows it in full, with the outcome of the
 * last link below. The list lives in the store and the choice in local state, so the two can drift
 * apart and are reconciled at each render.
 */
import { useState } from 'react';

import { TEST_IDS } from '@/components/testIds';
import { useAppSelector } from '@/store/hooks';
import { selectNotificationHistory } from '@/store/slices/notificationSlice';

import { DebugChips } from '../parts/DebugChips';
import { DebugSection } from '../parts/DebugSection';
import { DebugText } from '../parts/DebugTexts';
import { LastLinkOutcome } from './LastLinkOutcome';
import { PushPayload } from './PushPayload';

/** What the pushes carried that were pressed last, and what became of the last link. */
export function PushPayloadInspector() {
  const history = useAppSelector(selectNotificationHistory);
  // A place in the list, not a push: when a newer one is put in front, the same place shows
  // another push.
  const [chosen, setChosen] = useState(0);
  const index = chosen < history.length ? chosen : 0; // a sign-out clears the history too
  // With place 3 chosen and one push left, index is 0. With none left, entry is undefined and the
  // text for an empty list shows.
  const entry = history[index];
  return (
    <DebugSection testID={TEST_IDS.environment_screen_push_inspector_panel} title="🕵️ Push Payload Inspector">
      <DebugText>Last {history.length} of 5 received push payloads. Newest first.</DebugText>
      {entry ? (
        <>
          <DebugChips
            choices={history.map((_, place) => ({
              label: place === 0 ? 'Latest' : `-${place}`,
              isChosen: place === index,
              color: 'lightGrey',
              choose: () => setChosen(place),
            }))}
            label="Push payload"
          />
          <PushPayload entry={entry} onClear={() => setChosen(0)} />
        </>
      ) : (
        <DebugText>No push notifications received yet this session.</DebugText>
      )}
      <LastLinkOutcome />
    </DebugSection>
  );
}
