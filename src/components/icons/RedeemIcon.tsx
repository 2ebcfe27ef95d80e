import moneyBag from '../../../assets/images/moneyBag.png';
import { BitmapIcon, type BitmapIconProps } from './BitmapIcon';

/** A money bag, for spending points. */
export function RedeemIcon({ width, height }: Pick<BitmapIconProps, 'width' | 'height'>) {
  return <BitmapIcon source={moneyBag} size={24} width={width} height={height} />;
}
