import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BrandIcon } from '@/components/icons/BrandIcon';
import { theme } from '@/components/theme/theme';

/** A brand's logo, half over the photos and half below them; nothing is seen of it until it has loaded. */
export function BrandBadge({ uri }: { uri?: string | null }) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <BrandIcon
      onImageError={() => setIsLoaded(false)}
      onLoad={() => setIsLoaded(true)}
      style={[styles.badge, !isLoaded && styles.hidden]}
      uri={uri}
    />
  );
}

const styles = StyleSheet.create({
  badge: {
    borderRadius: theme.spacing.sm,
    bottom: -15,
    left: theme.spacing.md,
    overflow: 'hidden',
    pointerEvents: 'none',
    position: 'absolute',
  },
  hidden: { opacity: 0 },
});
