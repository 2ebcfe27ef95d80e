import { StyleSheet } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';

interface FieldButtonProps {
  icon: IconKey;
  color: string;
  label: string;
  isBusy?: boolean;
  onPress: () => void;
}

/** An icon at the end of the text field. It can be pressed well beyond its drawing. */
export const FieldButton = ({ icon, color, label, isBusy, onPress }: FieldButtonProps) => (
  <ZANDButton
    accessibilityLabel={label}
    accessibilityState={{ busy: isBusy }}
    onPress={onPress}
    style={styles.button}
    variant="icon"
  >
    <ZANDIcons height={20} icon={icon} stroke={color} width={20} />
  </ZANDButton>
);

const styles = StyleSheet.create({ button: { margin: -theme.spacing.md, padding: theme.spacing.md } });
