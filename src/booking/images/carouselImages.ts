/*
 * Turns a hotel's pictures into numbered carousel items. For each picture one variation is chosen
 * by the width of the device, and its url is resolved against the endpoint that the store holds.
 * Pictures that end up without an address drop out, films move to the front, and only then are the
 * places counted.
 */
import { AssetType } from '@/content/constants';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import type { CarouselImage, PropertyImage } from '@/content/images/types';
import { store } from '@/store/store';

const deviceWidths = { mobile: 768, tablet: 1024, desktop: 1200 } as const;
export type ImageDevice = keyof typeof deviceWidths;

export const getWebServiceAddress = (): string => store.getState().app.environmentConfig.endpoint;

/** The largest variation, provided that it fills the device; the smallest when none does. */
function chooseSource({ src, variations }: PropertyImage, device: ImageDevice): string | null | undefined {
  // Copied first, because sorting works in place and would reorder the caller's variations.
  const largestFirst = [...(variations ?? [])].sort((a, b) => b.breakpoint - a.breakpoint);
  // For a tablet, 320, 1024 and 1280 give 1280; 320 and 640 both miss 1024, so the last one, 320,
  // is taken.
  const chosen = largestFirst.find(({ breakpoint }) => breakpoint >= deviceWidths[device]) ?? largestFirst.at(-1);
  // An empty url falls back to `src` as well, which `??` would not do.
  return chosen?.url || src;
}

/** The absolute address of a picture in the size for the device. */
export const getImageAddress = (image: PropertyImage, device: ImageDevice = 'mobile'): string | undefined =>
  resolveAssetUrl(chooseSource(image, device), getWebServiceAddress());

type UnplacedImage = Omit<CarouselImage, 'position'>;

function toCarouselImage(image: PropertyImage, device: ImageDevice): UnplacedImage | undefined {
  const address = getImageAddress(image, device);
  if (!address) return undefined;
  const still = { _dmS7Url: address, type: AssetType.IMAGE, path: address };
  const texts = { altText: image.altText || '', title: image.title || image.altText || '' };
  if (!image.jwpId) return { asset: still, ...texts, videoKeyFrameImage: null };
  const film = { ...still, type: AssetType.MULTIMEDIA };
  return { asset: film, ...texts, videoKeyFrameImage: still, jwpId: image.jwpId };
}

/** Films come first. Pictures without an address are left out. */
export function transformSearchImagesToCarouselItems(
  images: readonly PropertyImage[] | null | undefined,
  device: ImageDevice = 'mobile',
): CarouselImage[] {
  // The empty array flattens to nothing, which removes the pictures without an address.
  const items = (images ?? []).flatMap((image) => toCarouselImage(image, device) ?? []);
  const ordered = [...items.filter(({ jwpId }) => jwpId), ...items.filter(({ jwpId }) => !jwpId)];
  return ordered.map((item, index) => ({ ...item, position: String(index + 1) }));
}
