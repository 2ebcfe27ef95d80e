import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { aboveDialogs } from '@/platform/dialog/useDialogBehavior';
import { announce } from '@/platform/screenReader/announce';
import { ToastPosition, ToastType, type ToastState } from '@/store/slices/toastSlice';

import { invokeToastAction } from './toastActions';
import { ToastIds } from './ToastIds';
import { useToastCard } from './useToastCard';

/** The white card that slides in from the right. With an `actionId` its text is a button. */
export function Toast({ toast }: { toast: ToastState }) {
  const { t } = useLocale();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const { slideStyle, close } = useToastCard(toast);

  const { actionId, message } = toast;
  const title = typeof toast.title === 'object' && toast.title ? t(toast.title.key, toast.title.values) : toast.title;
  const spoken = title ? `${title}. ${message}` : message;
  useEffect(() => announce(spoken), [spoken]);

  const isOutlined = toast.type === ToastType.ERROR_OUTLINE;
  const edge =
    toast.position === ToastPosition.BOTTOM
      ? { bottom: insets.bottom + theme.spacing.md + (toast.barHeight ?? 0) }
      : { top: insets.top + theme.spacing.md };

  const press = () => {
    if (actionId) invokeToastAction(actionId);
    close();
  };

  return (
    // Its text has been read out already: the role only says what this part of the page is.
    <Animated.View
      {...aboveDialogs}
      aria-live="off"
      role="status"
      style={[
        styles.card,
        { width: width - 2 * theme.spacing.md },
        edge,
        isOutlined && styles.outlinedCard,
        slideStyle,
      ]}
      testID={ToastIds.toastPortal}
    >
      <Pressable
        accessibilityRole={actionId ? 'button' : undefined}
        disabled={!actionId}
        focusable={Boolean(actionId)}
        onPress={press}
        style={styles.texts}
      >
        {title ? (
          <ZANDText style={[styles.title, isOutlined && styles.outlinedText]} testID={ToastIds.toastTitle}>
            {title}
          </ZANDText>
        ) : null}
        <ZANDText
          style={[styles.message, isOutlined && styles.outlinedText, isOutlined && title ? styles.smallMessage : null]}
          testID={ToastIds.toastText}
        >
          {message}
        </ZANDText>
      </Pressable>
      {toast.dismissable ? (
        <ZANDButton
          accessibilityLabel={t('common.close')}
          onPress={close}
          style={styles.close}
          testID={ToastIds.toastCloseButton}
          variant="icon"
        >
          <View>
            <ZANDIcons
              height={20}
              icon="closeAlt"
              stroke={isOutlined ? theme.color.foreground.system.error : theme.color.foreground.default.primary}
              strokeWidth={2.5}
              width={20}
            />
          </View>
        </ZANDButton>
      ) : null}
    </Animated.View>
  );
}

const { color, global, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.toast,
    alignItems: 'flex-start',
    backgroundColor: color.background.default.lightest,
    borderRadius: 8,
    flexDirection: 'row',
    left: spacing.md,
    position: 'absolute',
    zIndex: 10,
  },
  outlinedCard: { borderColor: color.foreground.system.error, borderWidth: 1 },
  texts: { flex: 1, gap: spacing.sm, paddingHorizontal: spacing.xl, paddingVertical: spacing.base },
  title: { ...typography.text.labelLarge, color: global.black['100%'] },
  message: { ...typography.fonts.medium.normal, color: global.black['100%'], fontSize: typography.fontSizes.lg },
  smallMessage: { fontSize: typography.fontSizes.md },
  outlinedText: { color: color.foreground.system.error },
  // The padding belongs to the button: a finger needs more than the 20 points of the cross.
  close: { marginLeft: -spacing.sm, paddingBottom: spacing.base, paddingRight: spacing.xl, paddingTop: spacing.base },
});
