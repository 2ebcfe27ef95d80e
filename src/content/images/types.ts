import type { AssetType } from '../constants';

interface Picture {
  /** The absolute address, twice: two kinds of readers look for it. */
  _dmS7Url: string;
  path: string;
}

/** A photo or film of a picture strip. */
export interface CarouselImage {
  asset: Picture & { type: AssetType };
  altText: string;
  title: string;
  /** The place in the strip as text, from "1". */
  position: string;
  /** The still of a film. */
  videoKeyFrameImage: (Picture & { type: AssetType }) | null;
  /** The film's id at the video service. */
  jwpId?: string;
}

export interface ImageVariation {
  url?: string | null;
  /** Pixels. */
  breakpoint: number;
  width?: number;
}

/** A picture as the content platform describes it. */
export interface PropertyImage {
  src?: string | null;
  variations?: ImageVariation[] | null;
  altText?: string | null;
  title?: string | null;
  category?: string | null;
  /** Films only. */
  jwpId?: string | null;
}

export interface BadgeImage {
  /** Absolute; empty for a badge without a picture. */
  url: string;
  title: string;
  altText: string;
}
