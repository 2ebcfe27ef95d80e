/*
 * A press on a deal takes one of two paths. If the deal needs an overlay, the view is reported,
 * the deal is kept in state and the sheet is presented. Otherwise the click is reported and the
 * partner is launched. The kept deal is what the sheet shows, and it also names the headline when
 * the sheet's button is reported.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';

import { usePartnerSSO } from '../../shared/blocks/usePartnerSSO';
import type { RedeemDealItem } from '../content/useGetRedeemDealsContent';
import {
  createRedeemPointsLinkClickEvent,
  createRedeemPointsOverlayCtaEvent,
  createRedeemPointsOverlayViewEvent,
} from '../redeemPointsEvents';
import { getDealLaunch, getDealLink } from './dealLinks';

/** What a press on a partner's offer does: its sheet opens, or the partner's page does. */
export function usePartnerDeals(isAuthenticated: boolean) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { launchPartner } = usePartnerSSO();
  const overlay = useRef<BottomSheetModal>(null);
  const [selectedDeal, setSelectedDeal] = useState<RedeemDealItem>();

  const openDeal = (deal: RedeemDealItem) => {
    if (deal.overlayRequired) {
      dispatchEvent(createRedeemPointsOverlayViewEvent(deal.title));
      setSelectedDeal(deal);
      overlay.current?.present();
      return;
    }
    const linkText = deal.ctaLabel ?? t('redeemPoints.learnMore');
    const linkUrl = getDealLink(deal, isAuthenticated);
    // The click is reported before the launch is worked out, so a link that can't be launched,
    // such as "partner page", still counts as a press although nothing opens.
    dispatchEvent(createRedeemPointsLinkClickEvent({ headerText: deal.title, linkText, linkUrl }));
    const launch = getDealLaunch(deal, isAuthenticated);
    if (launch) void launchPartner(launch);
  };
  const reportCtaPress = (buttonUrl: string) => {
    // Without a selected deal there is no headline to report, so a press after forgetDeal sends
    // nothing.
    if (!selectedDeal) return;
    const buttonText = t('redeemPoints.partnerDetailOverlay.cta');
    dispatchEvent(createRedeemPointsOverlayCtaEvent({ headerText: selectedDeal.title, buttonText, buttonUrl }));
  };
  return { overlay, selectedDeal, openDeal, forgetDeal: () => setSelectedDeal(undefined), reportCtaPress };
}
