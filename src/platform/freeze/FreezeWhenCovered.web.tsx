import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactNode, Suspense, use, useEffect, useState } from 'react';

/** Phones let the old tab fade away first. */
const TAB_DELAY_MS = 200;

const never = new Promise<never>(() => undefined);

/** React hides what waits, and draws nothing new in it. Two that threw their promise would wake each other without end. */
function Freeze({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (isFrozen) use(never);
  return children;
}

/**
 * Freezes the screens that phones freeze: every tab but the chosen one, and what lies below the two top pages of a stack.
 * They draw nothing and learn nothing until they are back; then their layout effects run again.
 */
export function FreezeWhenCovered({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  // Who comes back must be thawed in the same drawing, before anybody hears of the focus.
  const isFocused = useIsFocused();
  const isTab = useNavigationState(({ type }) => type === 'tab');
  const depth = useNavigationState(({ index, routes }) => index - routes.findIndex((route) => route.key === key));
  const isCovered = !isFocused && (isTab ? depth !== 0 : depth > 1);

  const [isFrozen, setIsFrozen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsFrozen(isCovered), isTab ? TAB_DELAY_MS : 0);
    return () => clearTimeout(timer);
  }, [isCovered, isTab]);
  return (
    <Suspense>
      <Freeze isFrozen={isCovered && isFrozen}>{children}</Freeze>
    </Suspense>
  );
}
