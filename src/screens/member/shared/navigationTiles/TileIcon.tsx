/*
 * Picks what stands in a tile's circle, falling back step by step: the tile's own picture, a
 * drawing built in for its id, the icon it names, a spare icon for its id, and last a general one.
 * All share the same box, so a fallback doesn't shift the layout.
 */
import { type ReactElement, useState } from 'react';

import { CorviaIcon } from '@/components/icons/CorviaIcon';
import { AccountStarIcon, EarnIcon, SignInIcon } from '@/components/icons/drawings/plainIcons';
import { type IconKey, isIconKey } from '@/components/icons/iconList';
import { RedeemIcon } from '@/components/icons/RedeemIcon';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

import type { NavigationTileData } from './NavigationTile';

const box = { height: 24, width: 24 };
const BLUE = theme.color.foreground.brand.link;

/**
 * Keys are in lower case, because the lookup lowers the id first. The elements are made once, when
 * the module loads, and reused for each tile that asks.
 */
const drawings = new Map<string, ReactElement>([
  ['sign-in', <SignInIcon {...box} key="sign-in" stroke={BLUE} />],
  ['zr-corvia', <AccountStarIcon {...box} key="zr-corvia" stroke={BLUE} />],
  ['redeem', <RedeemIcon {...box} key="redeem" />],
  ['earn', <EarnIcon {...box} key="earn" stroke={BLUE} />],
  ['benefits', <AccountStarIcon {...box} key="benefits" stroke={BLUE} />],
  ['corvia', <CorviaIcon {...box} key="corvia" />],
]);

/** For tiles without a drawing of their own. */
const spareIcons = new Map<string, IconKey>([
  ['rewards', 'star'],
  ['points', 'star'],
  ['account', 'lock'],
  ['profile', 'lock'],
]);

/** The tile's picture, or the drawing that is built in for it. */
export function TileIcon({ id, iconUri, iconSource, iconName }: NavigationTileData) {
  const [hasFailed, setHasFailed] = useState(false);
  // An empty address counts as none and gives way to the bundled image.
  const picture = iconUri || iconSource;
  if (picture && !hasFailed) {
    return <ZANDImage contentFit="contain" onImageError={() => setHasFailed(true)} source={picture} style={box} />;
  }
  // A picture that failed to load ends up here too. The id 'Sign-In' becomes 'sign-in' and finds
  // its drawing.
  const key = id.toLowerCase();
  const drawing = drawings.get(key);
  if (drawing) return drawing;
  // A name that isn't a known icon is passed over. A tile 'Points' without a valid name thus gets
  // 'star', and an id in neither map gets 'information'.
  const icon = isIconKey(iconName) ? iconName : (spareIcons.get(key) ?? 'information');
  return <ZANDIcons {...box} fill={BLUE} icon={icon} />;
}
