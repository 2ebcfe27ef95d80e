/** The slide nearest the middle. */
export function getCenteredIndex(progress: number, length: number): number {
  'worklet';
  return length > 0 ? Math.max(0, Math.min(length - 1, Math.round(progress))) : 0;
}
