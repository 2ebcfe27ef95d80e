import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { theme } from '@/components/theme/theme';
import { ZANDBlurButton } from '@/components/ZANDBlurButton/ZANDBlurButton';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import type { HomepageAlert } from '@/content/alerts/transformAlerts';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { useDialogBehavior } from '@/platform/dialog/useDialogBehavior';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import outageBackground from '../../../../../assets/images/outage-notification-background.jpg';
import { NoticeDialog } from '@/components/overlays/NoticeDialog';
import { openAlertUrl } from '../alerts/openAlertUrl';
import { OutageMessage } from './OutageMessage';
import { OutageNotificationOverlayIds as Ids } from './OutageNotificationOverlayIds';

interface OutageNotificationOverlayProps {
  alert: HomepageAlert;
  onDismiss: () => void;
}

/**
 * Covers the whole app. Closing it and following any of its links dismiss it. It knows by itself that it is closed: the home
 * page, which has sent it, takes nothing back while other pages cover it.
 */
export function OutageNotificationOverlay({ alert, onDismiss }: OutageNotificationOverlayProps) {
  const [isOpen, setIsOpen] = useState(true);
  const dismiss = () => {
    setIsOpen(false);
    onDismiss();
  };
  return isOpen && <OutageNotification alert={alert} onDismiss={dismiss} />;
}

function OutageNotification({ alert, onDismiss }: OutageNotificationOverlayProps) {
  const { title, message, backgroundImageUrl, primaryCTA, secondaryCTA } = alert;
  const { t } = useLocale();
  const { top, bottom } = useSafeAreaInsets();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const { openLink, isOpening } = useOpenExternalLink();
  const ref = useDialogBehavior(onDismiss, title);
  const open = (url: string) => openAlertUrl(url, onDismiss, openLink);
  return (
    <NoticeDialog style={styles.notice} testID={Ids.outageNotificationOverlay}>
      <ZANDImage
        contentFit="cover"
        fallbackSource={outageBackground}
        source={resolveAssetUrl(backgroundImageUrl, endpoint)}
        style={StyleSheet.absoluteFill}
        testID={Ids.outageBackgroundImage}
      />
      <View ref={ref} style={styles.scrim} />
      <ZANDBlurButton
        accessibilityLabel={t('common.close')}
        icon="close"
        iconHeight={36}
        iconStroke={color.foreground.default.primaryInverted}
        iconWidth={36}
        onPress={onDismiss}
        style={{ top: top + CLOSE_TOP }}
        testID={Ids.outageCloseButton}
      />
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingBottom: bottom + spacing['4xl'], paddingTop: top + CLOSE_END },
        ]}
        showsVerticalScrollIndicator={false}
      >
        <View style={[styles.section, styles.heading]}>
          <ZANDText accessibilityRole="header" style={styles.title} testID={Ids.outageTitle}>
            {title}
          </ZANDText>
        </View>
        <View style={styles.section}>
          <OutageMessage message={message} onLinkPress={(url) => void open(url)} />
        </View>
        <View style={styles.actions}>
          {primaryCTA && (
            <ZANDButton
              disabled={isOpening}
              label={primaryCTA.label}
              onPress={() => open(primaryCTA.url)}
              style={styles.button}
              testID={Ids.outageCtaButton}
              textStyle={styles.buttonLabel}
            />
          )}
          {secondaryCTA && (
            <ZANDTextLink
              accessibilityRole="link"
              disabled={isOpening}
              label={secondaryCTA.label}
              onPress={() => open(secondaryCTA.url)}
              testID={Ids.outageSecondaryLink}
              textColor={color.container.brand.inverted}
            />
          )}
        </View>
      </ScrollView>
    </NoticeDialog>
  );
}

const { color, spacing, typography } = theme;

/** Below the status bar: where the close button begins, and where the texts may. */
const CLOSE_TOP = spacing['2xl'];
const CLOSE_END = CLOSE_TOP + spacing['6xl'];

const styles = StyleSheet.create({
  notice: { backgroundColor: color.background.brand.primary },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: color.container.brand.primaryOnImage },
  content: { flexGrow: 1, gap: spacing.xl, paddingHorizontal: spacing.xl },
  section: { flexGrow: 5 },
  heading: { justifyContent: 'flex-end' },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes['6xxl'],
    lineHeight: spacing['3xl'],
    textAlign: 'center',
  },
  actions: { alignItems: 'center', flexGrow: 1, gap: spacing.base, justifyContent: 'center' },
  button: { backgroundColor: color.background.default.lightest, maxWidth: 400 },
  buttonLabel: { color: color.foreground.brand.link },
});
