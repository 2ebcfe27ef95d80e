import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink, type ZANDTextLinkProps } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLiveRegion } from '@/navigation/useLiveRegion';

interface Action {
  label: string;
  onPress: () => void;
}

export interface TroubleMessageProps {
  title: string;
  description: string;
  /** What may help. */
  remedy?: Action & Pick<ZANDButtonProps, 'variant' | 'disableDoubleTap' | 'testID'>;
  /** Leads elsewhere. */
  wayOut?: Action & Pick<ZANDTextLinkProps, 'accessibilityLabel' | 'accessibilityHint' | 'testID'>;
  testID?: string;
}

/** Takes the place of what can't be shown: says why, and leads on. */
export function TroubleMessage({ title, description, remedy, wayOut, testID }: TroubleMessageProps) {
  return (
    <View {...useLiveRegion(title, description)} style={styles.screen} testID={testID}>
      <View style={styles.texts}>
        <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
          {title}
        </ZANDText>
        <ZANDText style={styles.text}>{description}</ZANDText>
      </View>
      {(remedy ?? wayOut) && (
        <View style={styles.actions}>
          {remedy && <ZANDButton fullWidth={false} {...remedy} style={styles.remedy} />}
          {wayOut &&
            (remedy ? <ZANDTextLink {...wayOut} /> : <ZANDButton fullWidth={false} {...wayOut} variant="secondary" />)}
        </View>
      )}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    flexGrow: 1, // on a low screen it scrolls with what holds it
    gap: spacing['5xl'],
    justifyContent: 'center',
    padding: spacing.xl,
  },
  texts: { gap: spacing.md, maxWidth: 360 },
  text: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    textAlign: 'center',
  },
  title: typography.text.labelLarge,
  actions: { alignItems: 'center', gap: spacing.lg },
  remedy: { paddingHorizontal: spacing['2xl'] },
});
