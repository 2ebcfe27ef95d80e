import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { createShadow } from '@/components/theme/createShadow';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { CIRCLE_SIZE, PULSE_RING_A, PULSE_RING_B, PulseRing } from './PulseRing';

export const PULSE_ANCHOR_TEST_ID_SUFFIX = '-pulse-anchor';
const SECOND_RING_DELAY_MS = 600;

interface InStayButtonProps {
  icon: IconKey;
  title: string;
  subtitle?: string;
  isTappable?: boolean;
  disabled?: boolean;
  /** Calls for attention. */
  showDoubleRings?: boolean;
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** The round button that shows what comes next. */
export function InStayButton({
  showDoubleRings = false,
  disabled = false,
  isTappable = true,
  ...props
}: InStayButtonProps) {
  const { icon, title, subtitle, onPress, testID, accessibilityLabel, style } = props;
  const shared = { accessibilityLabel, style: [styles.outer, style], testID };
  const text = [styles.text, showDoubleRings && styles.glow];
  const disc = (
    <View style={[styles.disc, showDoubleRings ? styles.light : styles.dark]}>
      <ZANDIcons aria-hidden height={32} icon={icon} stroke={INK} width={32} />
      <View>
        <ZANDText style={[text, styles.title]}>{title}</ZANDText>
        {subtitle ? <ZANDText style={text}>{subtitle}</ZANDText> : null}
      </View>
    </View>
  );
  const content = showDoubleRings ? (
    <View testID={testID && testID + PULSE_ANCHOR_TEST_ID_SUFFIX}>
      <PulseRing delayMs={0} {...PULSE_RING_A} />
      <PulseRing delayMs={SECOND_RING_DELAY_MS} {...PULSE_RING_B} />
      {disc}
    </View>
  ) : (
    disc
  );
  if (!onPress || !isTappable) return <View {...shared}>{content}</View>;
  return (
    <Pressable {...shared} accessibilityRole="button" disabled={disabled} onPress={onPress}>
      {content}
    </Pressable>
  );
}

const { cornerRadius, global, spacing, typography } = theme;
const INK = global.white['100%'];

const SPACE_ABOVE = 67;

export const IN_STAY_BUTTON_HEIGHT = SPACE_ABOVE + CIRCLE_SIZE + spacing.base;

const styles = StyleSheet.create({
  outer: {
    alignItems: 'center',
    paddingBottom: spacing.base,
    paddingHorizontal: spacing['4xl'],
    paddingTop: SPACE_ABOVE,
  },
  disc: {
    alignItems: 'center',
    borderColor: theme.color.border.default.subtleInverted,
    borderRadius: cornerRadius.xlg,
    borderWidth: 1.4,
    gap: spacing.sm,
    height: CIRCLE_SIZE,
    justifyContent: 'center',
    overflow: 'hidden',
    width: CIRCLE_SIZE,
  },
  light: {
    ...createShadow(theme.color.foreground.default.primary, 0, 8, 0.15, 20),
    backgroundColor: global.white['20%'],
    padding: spacing.xl,
  },
  dark: { backgroundColor: global.black['20%'], padding: spacing.lg },
  text: { color: INK, ...typography.text.note, textAlign: 'center' },
  title: typography.text.bodyStrong,
  glow: { textShadowColor: '#00000099', textShadowOffset: { width: 0, height: 0 }, textShadowRadius: 50 },
});
