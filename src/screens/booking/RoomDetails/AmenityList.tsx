import { StyleSheet, View } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { AccessibleAmenity } from '@/store/types/selection';

interface AmenityListProps {
  title: string;
  amenities?: readonly AccessibleAmenity[];
  icon?: IconKey;
}

/** Amenities by their names; nothing when there are none. */
export function AmenityList({ title, amenities = [], icon }: AmenityListProps) {
  if (amenities.length === 0) return null;
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        {icon && <ZANDIcons aria-hidden height={ICON_SIZE} icon={icon} width={ICON_SIZE} />}
        <ZANDText accessibilityRole="header" style={styles.title}>
          {title}
        </ZANDText>
      </View>
      {amenities.map(({ name }, index) => (
        <View key={`${name}-${index}`} style={styles.line}>
          <ZANDText aria-hidden style={styles.text}>
            •
          </ZANDText>
          <ZANDText style={[styles.text, styles.name]}>{name}</ZANDText>
        </View>
      ))}
    </View>
  );
}

const ICON_SIZE = 18;
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.sm, paddingTop: spacing.sm },
  titleRow: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  title: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
  },
  line: { flexDirection: 'row', gap: spacing.sm },
  text: { color: color.foreground.default.secondary, ...typography.text.body },
  name: { flex: 1 },
});
