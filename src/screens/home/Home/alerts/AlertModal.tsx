import { ScrollView, StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import type { HomepageAlert } from '@/content/alerts/transformAlerts';
import { toParagraphs } from '@/content/markup/toPlainText';
import { useLocale } from '@/content/useLocale';
import { useDialogBehavior } from '@/platform/dialog/useDialogBehavior';

import { NoticeDialog } from '@/components/overlays/NoticeDialog';
import { openAlertUrl } from './openAlertUrl';

export const AlertModalIds = {
  alertModalTitle: 'alert-modal-title',
  alertModalClose: 'alert-modal-close',
  alertModalMessage: 'alert-modal-message',
  alertModalRemindLater: 'alert-modal-remind-later',
} as const;

interface AlertModalProps {
  alert: HomepageAlert;
  onRemindMeLater: () => void;
  onDismiss: () => void;
}

/** A card in the middle of the screen. A press beside it does nothing: what it says is to be read. */
export function AlertModal({ alert, onRemindMeLater, onDismiss }: AlertModalProps) {
  const { title, message, primaryCTA, secondaryCTA } = alert;
  const { t } = useLocale();
  const { openLink, isOpening } = useOpenExternalLink();
  const ref = useDialogBehavior(onDismiss, title);
  return (
    <NoticeDialog style={styles.scrim}>
      <View ref={ref} style={styles.card}>
        <View style={styles.header}>
          <ZANDText
            accessibilityRole="header"
            numberOfLines={3}
            style={styles.title}
            testID={AlertModalIds.alertModalTitle}
          >
            {title}
          </ZANDText>
          <ZANDButton
            accessibilityLabel={t('alertModal.closeButton.accessibilityLabel')}
            onPress={onDismiss}
            style={styles.close}
            testID={AlertModalIds.alertModalClose}
            variant="icon"
          >
            <ZANDIcons height={22} icon="close" stroke={color.foreground.brand.link} width={22} />
          </ZANDButton>
        </View>
        <ScrollView style={styles.message} testID={AlertModalIds.alertModalMessage}>
          <ZANDText style={styles.text}>{toParagraphs(message).join('\n\n')}</ZANDText>
        </ScrollView>
        {primaryCTA && (
          <ZANDButton
            disabled={isOpening}
            label={primaryCTA.label}
            onPress={() => openAlertUrl(primaryCTA.url, onDismiss, openLink)}
          />
        )}
        <ZANDTextLink
          containerStyle={styles.later}
          label={secondaryCTA?.label || t('alertModal.remindMeLater')}
          onPress={onRemindMeLater}
          testID={AlertModalIds.alertModalRemindLater}
        />
      </View>
    </NoticeDialog>
  );
}

const { color, cornerRadius, global, spacing, typography } = theme;
const CLOSE_SIZE = 44;

const styles = StyleSheet.create({
  scrim: {
    alignItems: 'center',
    backgroundColor: global.black['50%'],
    justifyContent: 'center',
    padding: spacing.base,
  },
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.md,
    maxHeight: '100%',
    maxWidth: 480,
    padding: spacing.base,
    width: '100%',
  },
  header: { justifyContent: 'center', minHeight: CLOSE_SIZE },
  title: {
    ...typography.text.headingLarge,
    color: color.foreground.default.primary,
    marginHorizontal: CLOSE_SIZE,
    textAlign: 'center',
  },
  close: {
    alignItems: 'center',
    height: CLOSE_SIZE,
    justifyContent: 'center',
    position: 'absolute',
    right: -spacing.sm,
    top: 0,
    width: CLOSE_SIZE,
  },
  message: { flexGrow: 0 },
  text: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    textAlign: 'center',
  },
  later: { minHeight: 34 },
});
