/*
 * Puts benefit cards on a stack by timer while isFocused is true, and starts over after the last
 * one. Every new card pushes the oldest of two into exitingItem, where it stays until the caller
 * reports the end of its exit through clearExiting. Losing focus or unmounting stops the timer and
 * empties the stack.
 */
import { useEffect, useState } from 'react';

import { ONBOARDING_BENEFITS, type OnboardingBenefit } from './onboardingBenefits';

const FIRST_CARD_MS = 400;
const NEXT_CARD_MS = 1500;

interface CardStack {
  /** At most two, the older one first. */
  displayedItems: OnboardingBenefit[];
  exitingItem?: OnboardingBenefit;
}

const noCards: CardStack = { displayedItems: [] };

/**
 * With A and B shown, adding C gives B and C, and A becomes exitingItem. With fewer than two shown
 * nobody leaves.
 */
const addCard =
  (item: OnboardingBenefit) =>
  ({ displayedItems, exitingItem }: CardStack): CardStack => ({
    displayedItems: [...displayedItems, item].slice(-2),
    exitingItem: displayedItems.length === 2 ? displayedItems[0] : exitingItem,
  });

/** Goes through the benefits, card after card, as long as the page is seen. */
export function useOnboardingStackStep({ isFocused }: { isFocused: boolean }) {
  const [stack, setStack] = useState(noCards);

  useEffect(() => {
    if (!isFocused) return;
    let count = 0;
    let timer: ReturnType<typeof setTimeout>;
    const showNext = () => {
      const item = ONBOARDING_BENEFITS[count % ONBOARDING_BENEFITS.length];
      count += 1;
      if (item) setStack(addCard(item));
      timer = setTimeout(showNext, NEXT_CARD_MS);
    };
    timer = setTimeout(showNext, FIRST_CARD_MS);
    return () => {
      clearTimeout(timer);
      setStack(noCards);
    };
  }, [isFocused]);

  // Works on the current stack, so a card that was added during the exit is kept.
  const clearExiting = () => setStack(({ displayedItems }) => ({ displayedItems }));
  return { ...stack, clearExiting };
}
