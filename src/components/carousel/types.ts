import type { ContentAsset, ContentImage, RichText } from '@/content/types';

/** One slide. Callers may add fields of their own, which come back with presses. */
export type HeroCarouselItem = {
  /** A whole number as text: the order of the slides. */
  position: string;
  asset: ContentAsset;
  videoKeyFrameImage?: ContentImage | null;
  title?: string;
  altText?: string;
  caption?: RichText | null;
  /** The slide's film on the video platform. */
  jwpId?: string;
};

/** Translation keys for what is read out, and the values that go into all of them. */
export type CarouselAccessibilityKeys = {
  accessibilityLabelKey?: string;
  accessibilityHintKey?: string;
  containerAccessibilityLabelKey?: string;
  containerAccessibilityHintKey?: string;
  noImagesAvailableKey?: string;
  videoAccessibilityLabelKey?: string;
  counterAccessibilityLabelKey?: string;
  interpolationParams?: Record<string, string | number>;
};

/** What the film of a slide is doing, for a screen that goes on with it elsewhere. */
export type VideoState = { getCurrentTime: () => number; isPlaying: () => boolean };
