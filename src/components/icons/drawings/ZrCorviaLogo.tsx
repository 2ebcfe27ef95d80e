import { SvgXml } from 'react-native-svg';

import type { IconProps } from '../types';
import { zrCorviaDocument } from './zrCorviaDocument';

/** The subscription's logo, which can't be recoloured. */
export function ZrCorviaLogoIcon({ width, height, ...rest }: IconProps) {
  return <SvgXml {...rest} xml={zrCorviaDocument} width={width ?? 152} height={height ?? 50} />;
}
