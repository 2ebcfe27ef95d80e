/*
 * Shows the explanation of qualifying stays in a modal sheet that covers half of the screen. The
 * parent owns the ref and presents the sheet through it; the close button in the header dismisses
 * it through the same ref, and a downward swipe closes it too. Longer texts scroll within the
 * sheet.
 */
import { type BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { EarnPointsIds } from '../EarnPointsIds';
import { SheetHeader } from './SheetHeader';

const TEXTS = 'earnPoints.earnForStays.qualifiedStaysBottomSheet';

/** Says which stays bring points. */
export function QualifiedStaysBottomSheet({ ref }: { ref: RefObject<BottomSheetModal | null> }) {
  const { t } = useLocale();
  // Height of the system area at the screen's lower edge. It is added to the normal padding below,
  // so that the last link can be scrolled clear of it.
  const { bottom } = useSafeAreaInsets();
  const { openLink } = useOpenExternalLink();
  // Used twice, as the visible heading and as the sheet's name for screen readers, so the two
  // can't drift apart.
  const title = t(`${TEXTS}.title`);
  // The ref may be null while the sheet is not mounted, hence the optional call in the close
  // handler. The address of the link is itself a translation, so each language can point to a page
  // of its own, and a new language needs that key as well as the texts.
  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={title}
      enablePanDownToClose
      headerComponent={<SheetHeader onClosePress={() => ref.current?.dismiss()} title={title} />}
      hideBlurButton
      ref={ref}
      snapPoints={['50%']}
    >
      <BottomSheetScrollView
        contentContainerStyle={[styles.body, { paddingBottom: bottom + theme.spacing.base }]}
        style={styles.surface}
      >
        <ZANDText style={styles.text}>{t(`${TEXTS}.body`)}</ZANDText>
        <ZANDTextLink
          accessibilityRole="link"
          containerStyle={styles.link}
          label={t(`${TEXTS}.seeMoreInformation`)}
          onPress={() => openLink(t(`${TEXTS}.seeMoreInformationUrl`))}
          testID={EarnPointsIds.qualifiedStaysSeeMoreLink}
        />
      </BottomSheetScrollView>
    </ZANDBottomSheet.Modal>
  );
}

const { color, spacing, typography } = theme;

/**
 * The paddingBottom given at render stands later in the style array and is more specific than
 * padding, so it replaces the lower edge alone.
 */
const styles = StyleSheet.create({
  surface: { backgroundColor: color.background.default.subtle },
  body: { ...formColumn, gap: spacing.base, padding: spacing.base },
  text: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    textAlign: 'center',
  },
  link: { minHeight: 44 },
});
