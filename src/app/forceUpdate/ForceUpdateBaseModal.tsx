import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { useModalFade } from './useModalFade';

interface Props {
  title: string;
  body: string;
  /** With it, the modal can be put away: by the button and by the system's back action. */
  showCloseButton?: boolean;
  testID?: string;
  children: (dismiss: () => void) => ReactNode;
}

export function ForceUpdateBaseModal(props: Props) {
  const { body, children, showCloseButton = false, testID = 'force-update-base-modal', title } = props;
  const { t } = useLocale();
  const { cardStyle, dismiss, isDismissed, overlayStyle } = useModalFade();
  return (
    <Modal
      animationType="none"
      navigationBarTranslucent
      onRequestClose={() => showCloseButton && dismiss()}
      statusBarTranslucent
      testID={testID}
      transparent
      visible={!isDismissed}
    >
      <Animated.View style={[styles.overlay, overlayStyle]}>
        <Animated.View accessibilityViewIsModal style={[styles.card, cardStyle]} testID={`${testID}-card`}>
          <View style={styles.header}>
            <View style={styles.side} />
            <ZANDText accessibilityRole="header" style={styles.title} testID={`${testID}-title`}>
              {title}
            </ZANDText>
            <View style={styles.side}>
              {showCloseButton && (
                <ZANDButton
                  accessibilityLabel={t('common.close')}
                  buttonStyle={styles.close}
                  onPress={dismiss}
                  testID={`${testID}-close`}
                  variant="icon"
                >
                  <ZANDIcons height={20} icon="close" stroke={color.foreground.brand.link} width={20} />
                </ZANDButton>
              )}
            </View>
          </View>
          <ZANDText style={styles.body} testID={`${testID}-body`}>
            {body}
          </ZANDText>
          {children(dismiss)}
        </Animated.View>
      </Animated.View>
    </Modal>
  );
}

const { color, cornerRadius, global, spacing, typography } = theme;
const SIDE = 36;

const styles = StyleSheet.create({
  overlay: {
    alignItems: 'center',
    backgroundColor: global.black['40%'],
    flex: 1,
    justifyContent: 'center',
    padding: spacing.lg,
  },
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.md,
    maxWidth: 400,
    padding: spacing.md,
    width: '100%',
  },
  header: { alignItems: 'center', flexDirection: 'row' },
  side: { height: SIDE, width: SIDE },
  close: { alignItems: 'center', height: SIDE, justifyContent: 'center', width: SIDE },
  title: {
    ...typography.text.labelLarge,
    color: color.foreground.default.primary,
    flex: 1,
    textAlign: 'center',
  },
  body: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    textAlign: 'center',
  },
});
