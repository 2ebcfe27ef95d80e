import { theme } from '@/components/theme/theme';
import type { TextLine } from '@/platform/textLines/types';

interface Space {
  numberOfLines: number;
  containerWidth: number;
  /** Of what follows the cut text: 0 for nothing. */
  endWidth: number;
}

/** Characters at the end of a line may be narrower than the line's average. */
const NARROW_SHARE = 0.85;

/** The text that leaves room on its last line for "... " and what follows, or nothing when the whole text fits. */
export function cutText(text: string, lines: readonly TextLine[], space: Space): string | undefined {
  if (lines.length <= space.numberOfLines) return undefined;
  const kept = lines.slice(0, space.numberOfLines);
  const last = kept.at(-1) ?? { text: '', width: 0 };
  const characterWidth = last.width / (last.text.length || 1);

  const free = Math.max(0, space.containerWidth - last.width);
  const needed = space.endWidth + 4 * characterWidth + theme.spacing.xs;
  const shortfall = Math.max(0, needed - free);
  const removed = Math.ceil(shortfall / (NARROW_SHARE * characterWidth) || 0) + 1;

  const keptLength = kept.reduce((sum, line) => sum + line.text.length, 0);
  return text.slice(0, Math.max(0, keptLength - removed)).trim();
}
