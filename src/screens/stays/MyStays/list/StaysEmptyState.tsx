/*
 * Fills the general empty state with the picture for stays, a button for the next step and, below,
 * the question about a missing stay. It decides nothing itself: texts and actions come from the
 * caller.
 */
import { EmptyState } from '@/components/EmptyState/EmptyState';
import { StaysIds } from '@/screens/stays/shared/StaysIds';

import emptyStatePicture from '../../../../../assets/images/stays-empty-state.png';
import { MissingStay } from './MissingStay';

interface StaysEmptyStateProps {
  headline: string;
  body: string;
  ctaLabel: string;
  onCtaPress: () => void;
  /**
   * Still a key, which `MissingStay` translates, whereas headline, body and button label are shown
   * as they arrive.
   */
  secondaryMessageKey: string;
  onCallMemberServices: () => void;
}

/** Takes the place of a list without stays. */
export function StaysEmptyState({ headline, body, ctaLabel, onCtaPress, ...missingStay }: StaysEmptyStateProps) {
  return (
    <EmptyState
      button={{ label: ctaLabel, onPress: onCtaPress, testID: StaysIds.emptyStateCtaButton }}
      picture={emptyStatePicture}
      testID={StaysIds.emptyStateView}
      text={body}
      title={headline}
    >
      <MissingStay
        missingStayKey={missingStay.secondaryMessageKey}
        onCallMemberServices={missingStay.onCallMemberServices}
        variant="emptyState"
      />
    </EmptyState>
  );
}
