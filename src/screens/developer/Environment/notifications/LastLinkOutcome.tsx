/*
 * Tells how the latest deep link ended, as two or three lines of selectable text, or that none has
 * run yet.
 */
import { useAppSelector } from '@/store/hooks';
import { type DeepLinkOutcome, selectLastDeepLinkOutcome } from '@/store/slices/notificationSlice';

import { DebugLabel, DebugText } from '../parts/DebugTexts';

function describeOutcome({ timestamp, url, errors, ...outcome }: DeepLinkOutcome): string {
  // The optional fields get defaults, so that "undefined" never shows up in the text; a fallback
  // without a known outcome reads "unknown".
  const { resolved, destinationType = '', destinationScreen = '', fallbackOutcome = 'unknown' } = outcome;
  const end = resolved ? `✅ Resolved → ${destinationType} ${destinationScreen}` : `❌ Fell back → ${fallbackOutcome}`;
  // Gives "MatchPath: NO_MATCH" for a single error and an empty string for none, which leaves out
  // the errors line.
  const failures = errors.map(({ step, message }) => `${step}: ${message}`).join('; ');
  return [
    `${new Date(timestamp).toLocaleTimeString()}  ${end}`,
    `URL: ${url}`,
    ...(failures ? [`Errors: ${failures}`] : []),
  ].join('\n');
}

export function LastLinkOutcome() {
  const outcome = useAppSelector(selectLastDeepLinkOutcome);
  return (
    <>
      <DebugLabel>Last Deep Link Pipeline Outcome</DebugLabel>
      {outcome ? (
        <DebugText selectable>{describeOutcome(outcome)}</DebugText>
      ) : (
        <DebugText>No deep link has run through the pipeline yet this session.</DebugText>
      )}
    </>
  );
}
