/*
 * Turns a tooltip's message into runs of text to draw, and those runs into the one string to read
 * out.
 */
import type { TooltipMessage } from '@/store/slices/tooltipSlice';
import type { StyleProp, TextStyle } from 'react-native';

export type TooltipRun = string | { message: string; style?: StyleProp<TextStyle> };
type Translate = (key: string, values?: Record<string, string | number>) => string;

export function resolveTooltipMessage(message: TooltipMessage, t: Translate): TooltipRun | TooltipRun[] {
  // The cast holds as long as no part is itself an array.
  if (Array.isArray(message)) return message.map((part) => resolveTooltipMessage(part, t) as TooltipRun);
  // Only an object with a `key` is translated. Strings are sorted out first, because `in` throws
  // on them.
  if (typeof message === 'string' || !('key' in message)) return message;
  return { message: t(message.key, message.params), style: message.style };
}

/** What is read out: the runs bring their own blanks. */
export function normalizeAccessibilityMessage(resolved: TooltipRun | TooltipRun[]): string {
  return [resolved]
    .flat()
    .map((run) => (typeof run === 'string' ? run : run.message))
    .join('');
}
