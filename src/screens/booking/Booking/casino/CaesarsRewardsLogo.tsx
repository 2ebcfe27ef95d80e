/*
 * Shows the picture at the given address and changes to the name drawn as SVG when the address is
 * empty or the picture reports an error.
 */
import { useState } from 'react';
import Svg, { Text as SvgText } from 'react-native-svg';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

interface CaesarsRewardsLogoProps {
  uri: string;
  width?: number;
  height?: number;
  color?: string;
}

/** The partner's picture, or its name where that doesn't load. */
export function CaesarsRewardsLogo({
  uri,
  width = 140,
  height = 64,
  color = theme.typography.color.black,
}: CaesarsRewardsLogoProps) {
  // Nothing sets this back, so after one failure the drawn name stays until the component is
  // mounted anew, even if the address changes.
  const [hasFailed, setHasFailed] = useState(false);
  if (uri && !hasFailed) {
    return (
      <ZANDImage
        contentFit="contain"
        onImageError={() => setHasFailed(true)}
        source={uri}
        style={{ height, width }}
        testID={BookingIds.caesarsEnrollmentLogoRemote}
      />
    );
  }
  // The text positions are in viewBox units, not in pixels, so the lettering scales with the size:
  // 280 by 128 draws it twice as large as the default.
  return (
    <Svg height={height} testID={BookingIds.caesarsEnrollmentLogoFallback} viewBox="0 0 140 64" width={width}>
      <SvgText fill={color} fontFamily="serif" fontSize={25} textAnchor="middle" x={70} y={34}>
        CAESARS
      </SvgText>
      <SvgText fill={color} fontFamily="serif" fontSize={12} letterSpacing={5} textAnchor="middle" x={72} y={52}>
        REWARDS
      </SvgText>
    </Svg>
  );
}
