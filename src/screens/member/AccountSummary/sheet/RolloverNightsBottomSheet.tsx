import { type BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { useProgrammeSites } from '../../shared/useProgrammeSites';
import { createAccountHomeLinkClickDataEvent } from '../accountEvents';
import { AccountSheet } from './AccountSheet';

const TEXTS = 'account.hero.rolloverBottomSheet';

/** Explains the nights that count for next year. */
export function RolloverNightsBottomSheet({ ref }: { ref: RefObject<BottomSheetModal | null> }) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const { rolloverTerms } = useProgrammeSites();
  const title = t(`${TEXTS}.title`);
  const reportClose = () =>
    dispatchEvent(createAccountHomeLinkClickDataEvent({ headerText: title, linkText: t('common.close') }));
  return (
    <AccountSheet height="50%" onClosePress={reportClose} ref={ref} title={title}>
      <BottomSheetScrollView contentContainerStyle={styles.body}>
        <ZANDText style={styles.text}>
          {t(`${TEXTS}.details`)}
          <ZANDText accessibilityRole="link" onPress={() => void openLink(rolloverTerms)} style={styles.link}>
            {t(`${TEXTS}.hereLink`)}
          </ZANDText>
          {t(`${TEXTS}.forMoreInformation`)}
        </ZANDText>
      </BottomSheetScrollView>
    </AccountSheet>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  body: { ...formColumn, padding: spacing.base, paddingBottom: spacing['6xl'] }, // clear of the phone's own bar
  text: { color: color.foreground.default.secondary, ...typography.text.body },
  link: { color: color.foreground.brand.link, textDecorationLine: 'underline' },
});
