import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';
import type { PropertyReview } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** Who wrote a review and when, and all of it as screen readers say it. */
export function useReviewLines(review: PropertyReview) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const { reviewsRating, reviewsGuestRewardsLevel, reviewsGuestResponseDate, reviewsMemberLocation } = review;
  const { reviewsMainComment, reviewsRapidResponseComment } = review;

  const level = reviewsGuestRewardsLevel
    ? `${reviewsGuestRewardsLevel} ${t('book.reviews.levelMember')}`
    : t('book.reviews.verifiedGuest');
  const day = DateUtils.parseDate(reviewsGuestResponseDate);
  const date =
    day && !Number.isNaN(day.getTime())
      ? `${t('book.reviews.reviewedLabel')} ${DateUtils.formatDate(day, getDateFormatForLocale(language, 'written'), language)}`
      : undefined;

  const say = (key: string, values: Record<string, string | number>) => t(`book.reviews.accessibility.${key}`, values);
  const label = [
    reviewsRating != null && say('reviewRating', { rating: reviewsRating }),
    level,
    reviewsMemberLocation && say('fromLocation', { location: reviewsMemberLocation }),
    date,
    reviewsMainComment && say('reviewText', { text: reviewsMainComment }),
    reviewsRapidResponseComment &&
      say('hotelResponseText', { label: t('book.reviews.hotelResponse'), text: reviewsRapidResponseComment }),
  ];
  return { level, date, label: label.filter(Boolean).join('. ') };
}
