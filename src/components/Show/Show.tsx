import type { ReactNode } from 'react';

type Present<Value> = Exclude<Value, false | 0 | '' | null | undefined>;

type ShowProps<Value> = {
  when: Value;
  /** Content, or a function that is given the value, known to be present. */
  children?: ReactNode | ((value: Present<Value>) => ReactNode);
  fallback?: ReactNode;
};

/** Shows its content when the value is there, else the fallback. */
export function Show<Value>({ when, children, fallback = null }: ShowProps<Value>): ReactNode {
  if (!when) return fallback;
  return typeof children === 'function' ? children(when as Present<Value>) : children;
}
