/*
 * Shows the chosen partner deal in a bottom sheet, with icon, headline, sections and button each
 * left out when there is nothing for them. The parent owns the sheet's ref and the item, while
 * usePartnerDetailOverlay supplies the sections, the button's visibility and the handlers. Closing
 * runs in two steps: the close link only dismisses the sheet through the ref, and the parent lets
 * go of the item in onClose. Clearing the item earlier would empty the sheet while it is still on
 * screen.
 */
import { type BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { useRenderHtmlText } from '@/components/htmlText/useRenderHtmlText';
import { theme } from '@/components/theme/theme';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import type { RedeemDealItem } from '../content/useGetRedeemDealsContent';
import { RedeemPointsIds } from '../RedeemPointsIds';
import { OverlaySections } from './OverlaySections';
import { usePartnerDetailOverlay } from './usePartnerDetailOverlay';

interface PartnerDetailOverlayProps {
  /** `present()` opens the sheet, `dismiss()` closes it. */
  ref: RefObject<BottomSheetModal | null>;
  /**
   * Undefined while no deal is chosen. The modal is rendered even then, so the ref doesn't depend
   * on there being an item; only the scrolling content waits for it.
   */
  item?: RedeemDealItem;
  /** Called once the sheet has gone. */
  onClose: () => void;
  /** Called with the address that the button is about to open. */
  onCtaPress: (url: string) => void;
}

/** What a partner offers for points, before the guest goes there. */
export function PartnerDetailOverlay({ ref, item, onClose, onCtaPress }: PartnerDetailOverlayProps) {
  const { t } = useLocale();
  // Added to the content's bottom padding, so the button can scroll clear of the system's area at
  // the screen's edge: an inset of 34 makes the padding 34 larger.
  const { bottom } = useSafeAreaInsets();
  const renderHtmlText = useRenderHtmlText(); // what stands in the sheet itself is outside the navigation
  // Called before the check for an item, as hooks must run in the same order on every render, so
  // it has to accept an undefined item.
  const { sections, hasCta, openLink, pressCta } = usePartnerDetailOverlay({ item, onCtaPress });
  // Handed to the sheet as its header, outside both the scroll view and the check for an item, so
  // the close link doesn't scroll away with the text. The `?.` makes a press do nothing while the
  // ref is empty.
  const header = (
    <View style={styles.header}>
      <ZANDTextLink
        containerStyle={styles.close}
        label={t('common.close')}
        onPress={() => ref.current?.dismiss()}
        testID={`${RedeemPointsIds.partnerDetailOverlay}-close-button`}
      />
    </View>
  );
  // Icon and headline are checked by truthiness, so an empty string leaves out the whole element
  // along with its gap. The `void` before openLink marks that nothing here waits for its result.
  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={item?.title}
      headerComponent={header}
      hideBlurButton
      onClose={onClose}
      ref={ref}
    >
      {item && (
        <BottomSheetScrollView
          contentContainerStyle={[styles.content, { paddingBottom: bottom + theme.spacing['10xl'] }]}
          testID={RedeemPointsIds.partnerDetailOverlay}
        >
          {item.overlayIcon ? (
            <ZANDImage
              contentFit="contain"
              source={item.overlayIcon}
              style={styles.icon}
              testID={RedeemPointsIds.partnerDetailOverlayIcon}
            />
          ) : null}
          {item.overlayHeadline ? (
            <ZANDText
              accessibilityRole="header"
              style={styles.headline}
              testID={RedeemPointsIds.partnerDetailOverlayHeadline}
            >
              {renderHtmlText(item.overlayHeadline, styles.headline, styles.link)}
            </ZANDText>
          ) : null}
          {sections.length > 0 && <OverlaySections onLinkPress={(url) => void openLink(url)} sections={sections} />}
          {hasCta && (
            <ZANDButton
              label={t('redeemPoints.partnerDetailOverlay.cta')}
              onPress={pressCta}
              testID={RedeemPointsIds.partnerDetailOverlayCta}
            />
          )}
        </BottomSheetScrollView>
      )}
    </ZANDBottomSheet.Modal>
  );
}

const { color, spacing, typography } = theme;

/**
 * `content` sets padding on all sides, and the inline paddingBottom replaces just the bottom one.
 * The close link has a minimum width besides its height, because its label may be short.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', paddingHorizontal: spacing.base, paddingTop: spacing.sm },
  close: { minHeight: 44, minWidth: 44 },
  content: { ...formColumn, gap: spacing.xl, padding: spacing.xl },
  icon: { alignSelf: 'center', height: 48, width: 48 },
  headline: {
    ...typography.text.display,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  link: { color: color.foreground.brand.link },
});
