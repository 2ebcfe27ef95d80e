import { toPlainText } from '@/content/markup/toPlainText';
import type { RichText } from '@/content/types';

export function cardDescriptionToPlainText(text?: RichText | null): string {
  return text?.plaintext?.trim() || text?.markdown?.trim() || toPlainText(text?.html ?? '');
}
