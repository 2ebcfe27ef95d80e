import { iconList, type IconKey } from './iconList';
import type { IconProps } from './types';

interface ZANDIconsProps extends IconProps {
  icon: IconKey;
}

/** Draws an icon by its name. Sizes and colours that aren't given are the icon's own. */
export function ZANDIcons({ icon, variant, ...rest }: ZANDIconsProps) {
  // Names from content are checked by their callers; one that slips through still gets a drawing.
  const Icon = Object.hasOwn(iconList, icon) ? iconList[icon] : iconList.information;
  return <Icon {...rest} {...(variant ? { variant } : undefined)} />;
}
