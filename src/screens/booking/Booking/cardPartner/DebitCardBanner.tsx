/*
 * Fits the debit card's content into the general card banner, upright instead of lying. The
 * picture bundled with the app goes along as the fallback for a missing address.
 */
import { StyleSheet } from 'react-native';

import { BookingIds } from '@/screens/booking/shared/BookingIds';

import debitCard from '../../../../../assets/images/zandoro-debit-card.png';
import { CardBanner } from './CardBanner';

export interface DebitCardBannerContent {
  imageUrl?: string;
  /**
   * Serves as the accessibility label of the whole banner too, so it should make sense when heard
   * alone.
   */
  title: string;
  description: string;
  /**
   * Required, so this banner is drawn with the tab each time.
   */
  badgeLabel: string;
}

interface DebitCardBannerProps {
  content: DebitCardBannerContent;
  onPress: () => void;
  testID?: string;
}

/** Offers the programme's debit card. */
export const DebitCardBanner = ({ content, onPress, testID = BookingIds.debitCardBanner }: DebitCardBannerProps) => (
  <CardBanner
    accessibilityLabel={content.title}
    badge={content.badgeLabel}
    fallbackSource={debitCard}
    frame={styles.portrait}
    onPress={onPress}
    source={content.imageUrl}
    testID={testID}
    testIDs={{
      badge: BookingIds.debitCardBannerBadge,
      image: BookingIds.debitCardBannerImage,
      title: BookingIds.debitCardBannerTitle,
      text: BookingIds.debitCardBannerDescription,
    }}
    text={content.description}
    title={content.title}
  />
);

/**
 * An upright card: 70 wide and 70 / 0.625 = 112 high.
 */
const styles = StyleSheet.create({ portrait: { aspectRatio: 0.625, width: 70 } });
