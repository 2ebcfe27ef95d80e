import type { PricingSummaryModel } from '@/booking/pricing/usePricingSummary';
import { isAppExclusiveRate } from '@/booking/rates/ratePlanKinds';
import { PricingSummary } from '@/components/PricingSummary/PricingSummary';
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { findText, useLocale } from '@/content/useLocale';
import type { RateWithPlan } from '@/store/types/selection';

interface ChosenRoomProps {
  rate: RateWithPlan;
  roomName: string;
  summary: PricingSummaryModel;
}

/** Which room, how many of it, for how long, and at which rate. */
export function ChosenRoom({ rate, roomName, summary }: ChosenRoomProps) {
  const { t } = useLocale();
  const { roomCount, roomCountText, daysLength, nightCountText } = summary;
  const ratePlanName = rate.ratePlan?.ratePlanName;
  const [appRate, saving] = ['Left', 'Right'].map((side) =>
    findText(t, `book.roomsAndRates.appExclusiveRateEyebrow${side}`),
  );
  return (
    <PricingSummary>
      <PricingSummaryRow
        isHighlighted
        label={`${roomName}\n${roomCount} ${roomCountText}, ${daysLength} ${nightCountText}`}
      />
      {appRate && saving && isAppExclusiveRate(rate.ratePlanCode) && (
        <PricingSummaryRow isHighlighted label={appRate} testID="app-exclusive-rate-eyebrow" value={saving} />
      )}
      {ratePlanName && <PricingSummaryRow isHighlighted label={ratePlanName} />}
    </PricingSummary>
  );
}
