import corvia from '../../../assets/images/corvia.png';
import { BitmapIcon, type BitmapIconProps } from './BitmapIcon';

/** The badge of the paid subscription. */
export function CorviaIcon(props: BitmapIconProps) {
  return <BitmapIcon {...props} source={corvia} size={28} />;
}
