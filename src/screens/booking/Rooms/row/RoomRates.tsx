/*
 * Lists a room's rates as cards, followed by one group for those in points and money, with a link
 * that shows more or fewer. The parent owns isExpanded; this component only fixes the box's height
 * before asking for the change, so that the box can glide to its new size. What is the same for
 * all cards is gathered once, and each card adds what is described for its own rate.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css, type CSSAnimationKeyframes } from 'react-native-reanimated';

import type { PriceDisplayType } from '@/booking/rates/priceDisplay';
import { isAppExclusiveRate, isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { theme } from '@/components/theme/theme';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import type { OfferedStay, RateWithPlan, SelectedRoom } from '@/store/types/selection';

import { RoomsAndRatesIds } from '../../shared/RoomsAndRatesIds';
import { PointsCashRateGroup } from '../rateCard/PointsCashRateGroup';
import { RatesItem } from '../rateCard/RatesItem';
import { COLLAPSED_LINES, getRateKey, getRateLines } from './rateLines';
import { MOVE_MS, useHeightMove } from './useHeightMove';
import type { RoomCards } from './useRoomsItem';

/**
 * The fields not named in the component's signature are passed on to every card and to the group,
 * so a field added here reaches them too.
 */
export interface RoomRatesProps {
  rates: readonly RateWithPlan[];
  room: SelectedRoom;
  cards: RoomCards;
  bookWithPoints: boolean;
  isExpanded: boolean;
  onToggle: () => void;
  onRatePress: (rate: RateWithPlan) => void;
  disabled: boolean;
  priceDisplayType: PriceDisplayType;
  isZRParticipant: boolean;
  modifyStayConfirmationNumber?: string;
  stay: OfferedStay;
}

/** What a room costs: two lines, and the others on request. */
export function RoomRates({ rates, room, cards, bookWithPoints, isExpanded, onToggle, ...props }: RoomRatesProps) {
  const { t } = useLocale();
  const { height, beginMove, onLayout } = useHeightMove();
  // Expanding only appends cards, and a key depends only on the cards before it. The cards already
  // on screen therefore keep their keys and stay mounted.
  const lines = getRateLines(rates, bookWithPoints, isExpanded);
  // Taken out of the shared props because the two children name it differently: onPress on a card,
  // onRatePress on the group.
  const { onRatePress, ...others } = props;
  const shared = { ...cards.viewer, ...others, room, roomName: room.roomName };
  // The order matters. If the content was 180 high and grows to 420, beginMove pins the box at
  // 180, the new layout then sets 420, and the box moves between the two. Without the pinned start
  // there would be no height to move from.
  const toggle = () => {
    beginMove();
    onToggle();
  };
  // The outer box is clipped and given the moving height, while the inner view is the one
  // measured. Measuring the outer box would report the animated height instead of the content's.
  return (
    <>
      <Animated.View style={height !== undefined && [motion.moving, { height }]}>
        <View onLayout={onLayout} style={styles.lines}>
          {lines.cards.map((rate, index) => (
            <Line isAdded={index >= COLLAPSED_LINES} key={getRateKey(lines.cards, index)}>
              <RatesItem {...shared} {...cards.describeRate(rate)} onPress={onRatePress} />
            </Line>
          ))}
          <PointsCashRateGroup
            {...shared}
            isAppExclusiveRate={isAppExclusiveRate}
            isCorviaRate={isCorviaRate}
            isMemberRate={cards.validateMemberRate}
            onRatePress={onRatePress}
            rates={lines.group}
          />
        </View>
      </Animated.View>
      {lines.canExpand && (
        <ZANDTextLink
          containerStyle={styles.viewAll}
          label={t(`book.roomsAndRates.${isExpanded ? 'viewFewerRates' : 'viewAllRates'}`)}
          onPress={toggle}
          testID={RoomsAndRatesIds.viewAllRatesButton}
        />
      )}
    </>
  );
}

/** Rates that were asked for appear softly. The others are there at once, wherever a new list puts them. */
function Line({ isAdded, children }: { isAdded: boolean; children: ReactNode }) {
  // State keeps the value from the first render, so a line that later changes its place neither
  // starts nor loses its animation.
  const [isSoft] = useState(isAdded);
  return <Animated.View style={isSoft && motion.appearing}>{children}</Animated.View>;
}

const appear: CSSAnimationKeyframes<ViewStyle> = { from: { opacity: 0 }, to: { opacity: 1 } };

const styles = StyleSheet.create({
  lines: { gap: theme.spacing.sm },
  viewAll: { alignSelf: 'center', minHeight: 44, paddingHorizontal: theme.spacing.base },
});

/**
 * The transition lasts as long as useHeightMove waits before it releases the height, so both use
 * MOVE_MS. The fill mode keeps a new line transparent during its delay of 100 ms; otherwise it
 * would flash before fading in.
 */
const motion = css.create({
  appearing: { animationDelay: '100ms', animationDuration: '500ms', animationFillMode: 'both', animationName: appear },
  moving: { overflow: 'hidden', transitionDuration: `${MOVE_MS}ms`, transitionProperty: 'height' },
});
