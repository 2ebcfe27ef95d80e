import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { Marker } from '@/platform/maps/Marker';
import type { Coordinate } from '@/platform/maps/types';

interface HotelMapPinProps {
  coordinate: Coordinate;
  hotelName: string;
  /** The brand's logo in white, if there is one. */
  logoUrl?: string;
  onPress: () => void;
  testID: string;
}

const TIP = { x: 0.5, y: 1 };
const BELOW_TIP = { x: 0.5, y: 0 };

/** Where the guest stays. A press shows the hotel's name, another hides it. */
export function HotelMapPin({ coordinate, hotelName, logoUrl, onPress, testID }: HotelMapPinProps) {
  const [logo, setLogo] = useState<'awaited' | 'shown' | 'failed'>('awaited');
  const [isNamed, setIsNamed] = useState(false);
  return (
    <>
      <Marker
        accessibilityLabel={hotelName}
        anchor={TIP}
        coordinate={coordinate}
        identifier={testID}
        look={logo}
        onPress={() => {
          setIsNamed(!isNamed);
          onPress();
        }}
        zIndex={1}
      >
        <View style={styles.pin} testID={testID}>
          <View style={styles.circle}>
            {logoUrl && logo !== 'failed' ? (
              <ZANDImage
                contentFit="contain"
                onDisplay={() => setLogo('shown')}
                onImageError={() => setLogo('failed')}
                source={logoUrl}
                style={styles.logo}
                testID={`${testID}-logo`}
              />
            ) : (
              <ZANDIcons fill="none" height={20} icon="hotel" stroke={INK} width={20} />
            )}
          </View>
          <View style={styles.triangle} />
        </View>
      </Marker>
      {isNamed && (
        <Marker anchor={BELOW_TIP} coordinate={coordinate} look={hotelName} zIndex={2}>
          <View style={styles.label}>
            <ZANDText style={styles.name}>{hotelName}</ZANDText>
          </View>
        </Marker>
      )}
    </>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;
const INK = color.foreground.default.primaryInverted;
const GROUND = color.container.brand.primary;
const SIZE = 44;

const styles = StyleSheet.create({
  pin: { alignItems: 'center' },
  circle: {
    ...shadows.mapPin,
    alignItems: 'center',
    backgroundColor: GROUND,
    borderColor: INK,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    height: SIZE,
    justifyContent: 'center',
    overflow: 'hidden',
    width: SIZE,
  },
  logo: { height: 34, width: 34 },
  triangle: {
    borderLeftColor: 'transparent',
    borderLeftWidth: 6,
    borderRightColor: 'transparent',
    borderRightWidth: 6,
    borderTopColor: GROUND,
    borderTopWidth: 8,
    height: 0,
    width: 0,
  },
  label: { alignItems: 'center', paddingTop: spacing.xs, width: 200 },
  name: {
    ...typography.text.labelSmall,
    backgroundColor: GROUND,
    borderRadius: cornerRadius.sm,
    color: INK,
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    textAlign: 'center',
  },
});
