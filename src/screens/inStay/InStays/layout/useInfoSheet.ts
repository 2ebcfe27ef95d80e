/*
 * Keeps the key of the preset asked for last and looks up the sheet's title and description from
 * it at each render; both are empty until the first open.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';

import {
  createInStayButtonClickEvent,
  inStayAnalyticsHeaders,
  inStayAnalyticsUrls,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';

import { InStayInfoSheetPresets, type InfoSheetPresetKey } from '../pieces/InStayInfoSheetPresets';

/** The short messages of the hub: one sheet, which shows whichever was asked for last. */
export function useInfoSheet() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const ref = useRef<BottomSheetModal>(null);
  const [shown, setShown] = useState<InfoSheetPresetKey>();
  const texts = shown && InStayInfoSheetPresets[shown];
  return {
    ref,
    title: texts ? t(texts.titleKey) : '',
    description: texts ? t(texts.descriptionKey) : '',
    open: (preset: InfoSheetPresetKey) => {
      setShown(preset);
      // Works through the ref, so nothing is presented while no sheet is mounted on it; the texts
      // follow with the render that setShown brings.
      ref.current?.present();
    },
    dismiss: () => ref.current?.dismiss(),
    onOkPress: () => {
      // Only the check-in message reports its OK. Closing the sheet isn't done here either: that
      // is left to dismiss.
      if (shown !== 'CHECKED_IN') return;
      dispatchEvent(
        createInStayButtonClickEvent({
          headerText: inStayAnalyticsHeaders.checkedIn,
          buttonText: t('stays.inStays.infoSheet.ok'),
          buttonUrl: inStayAnalyticsUrls.checkedInAcknowledge,
        }),
      );
    },
  };
}
