import { type BlurTint, BlurView } from 'expo-blur';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

export const BUTTON_SIZE = 48;
export const BUTTON_BORDER_RADIUS = 8;
export const HEADER_TOP_OFFSET = 5;

interface OverlayHeaderProps {
  onBackPress?: () => void;
  testID?: string;
  backButtonTestID?: string;
  rightContent?: ReactNode;
  blurTint?: BlurTint;
  /** What lies behind: Android blurs only a `BlurTargetView`. */
  blurTarget?: RefObject<View | null>;
}

/** Floats over a picture at the top of the screen. */
export function OverlayHeader({
  onBackPress,
  testID,
  backButtonTestID,
  rightContent,
  blurTint = 'dark',
  blurTarget,
}: OverlayHeaderProps) {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + HEADER_TOP_OFFSET }]} testID={testID}>
      <View style={[styles.row, Boolean(rightContent) && styles.spread]}>
        <View style={styles.frame}>
          <BlurView
            blurMethod={blurTarget ? 'dimezisBlurView' : 'none'}
            blurTarget={blurTarget}
            intensity={30}
            style={styles.blur}
            tint={blurTint}
          >
            <ZANDButton
              accessibilityLabel={t('components.zandButton.accessibilityLabel', { description: t('common.back') })}
              onPress={onBackPress}
              style={styles.button}
              testID={backButtonTestID}
              variant="icon"
            >
              <ZANDIcons icon="chevronLeft" stroke={theme.color.background.default.lightest} />
            </ZANDButton>
          </BlurView>
        </View>
        {rightContent}
      </View>
    </View>
  );
}

const square = { alignItems: 'center', height: BUTTON_SIZE, justifyContent: 'center', width: BUTTON_SIZE } as const;

const styles = StyleSheet.create({
  header: {
    left: 0,
    paddingBottom: theme.spacing.base,
    paddingHorizontal: theme.spacing.base,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    top: 0,
    zIndex: 1,
  },
  row: { flexDirection: 'row', justifyContent: 'flex-start', pointerEvents: 'box-none' },
  spread: { justifyContent: 'space-between' },
  frame: { ...square, borderRadius: BUTTON_BORDER_RADIUS, overflow: 'hidden' },
  blur: { ...square, backgroundColor: theme.global.white['30%'] },
  button: square,
});
