/*
 * Shows a booked stay as rows of icons and text: the party, the nights, the dates and the
 * confirmation number. The party's label is built by a function of its own, which needs no
 * component and can be used elsewhere with a translate function.
 */
import { StyleSheet, View } from 'react-native';

import type { StayInfo } from '@/booking/stays/buildStayInfo';
import { IconRow } from '@/components/PropertyCardSmall/IconRow';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { type Translate, useLocale } from '@/content/useLocale';

import { writeCount } from './guestSummary';
import { StaysIds } from './StaysIds';

/**
 * Adults are written even when there are none, children and pets only above zero. With 2 adults, 0
 * children and 1 pet the middle entry is false and filtered out, so two parts are joined by one
 * comma.
 */
export const buildPartyLabelFromStayInfo = ({ adults, children, pets }: StayInfo, t: Translate): string =>
  [
    writeCount(adults, 'common.adult', 'common.adults', t),
    children > 0 && writeCount(children, 'common.child', 'common.children', t),
    pets > 0 && writeCount(pets, 'common.pet', 'common.pets', t),
  ]
    .filter(Boolean)
    .join(', ');

/** What a hotel's card says of a stay there. Presses fall through to the card. */
export function StayCardContent({ stayInfo }: { stayInfo: StayInfo }) {
  // The dates are shown just as the stay info holds them; nothing is formatted here.
  const { t } = useLocale();
  const { checkInDate, checkOutDate, confirmationNumber, nights } = stayInfo;
  return (
    <View style={styles.content}>
      <View style={styles.row}>
        <IconRow icon="family" testID={StaysIds.stayCardPartyLabel} text={buildPartyLabelFromStayInfo(stayInfo, t)} />
        <IconRow
          icon="suitcase"
          testID={StaysIds.stayCardNightsLabel}
          text={writeCount(nights, 'common.night', 'common.nights', t)}
        />
      </View>
      <IconRow icon="calendar" testID={StaysIds.stayCardDateRange} text={`${checkInDate} - ${checkOutDate}`} />
      <ZANDText style={styles.confirmation} testID={StaysIds.stayCardConfirmationNumber}>
        {`${t('common.confirmation')} #${confirmationNumber}`}
      </ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The content takes no touches itself: with pointerEvents set to none they reach the card around
 * it. A button placed in here couldn't be pressed.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.xs, pointerEvents: 'none' },
  row: { columnGap: spacing.base, flexDirection: 'row', flexWrap: 'wrap' },
  confirmation: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.sm,
    lineHeight: typography.fontSizes.xl,
  },
});
