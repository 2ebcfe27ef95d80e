import { getImageSource } from '@/content/images/getImageSource';

/** The full address of a slide's picture: content names some by their path alone. */
export function getPictureAddress(picture?: string | null): string {
  const source = getImageSource(picture ?? '');
  return typeof source === 'string' ? source : source.uri;
}
