/*
 * Prepares what the restaurant page shows and does from the restaurant in the route params.
 * Pressing the picture reports an analytics event and then opens the image view, while a call goes
 * through an alert first. The one piece of state is whether the picture failed to load; once set,
 * it withdraws the picture for as long as the screen is mounted.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { createPropertyOverviewHeroImageClickDataEvent } from '@/analytics/events/heroEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { getImageAddress } from '@/booking/images/carouselImages';
import { AssetType } from '@/content/constants';
import type { PropertyContentElement } from '@/content/fetchers/properties';
import { resolveLink } from '@/content/markup/resolveLink';
import { toPlainText } from '@/content/markup/toPlainText';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';

type LinkType = 'web-icon' | 'call-icon' | 'button';

/** The first link of a kind. One that must not open isn't offered. */
function findLink({ links }: PropertyContentElement, type: LinkType): string | undefined {
  // Only the first link of the type is considered; if it is rejected below, a later one isn't
  // tried.
  const link = links?.find((one) => one['@type'] === type)?.link;
  const isCall = /^tel:/i.test(link ?? '');
  // Calls and other links must not trade places: for a 'button' with tel:123, isCall is true but
  // the type isn't 'call-icon', so the result is undefined.
  return link && resolveLink(link) && isCall === (type === 'call-icon') ? link : undefined;
}

export function useRestaurantInformationScreen() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const { restaurant } = useRoute<RouteProp<RouteParams, typeof Screens.RestaurantInformation>>().params;
  const [hasPictureFailed, setHasPictureFailed] = useState(false);

  const title = toPlainText(restaurant.title ?? '');
  const picture = restaurant.image ? getImageAddress(restaurant.image) : undefined;
  const phoneLink = findLink(restaurant, 'call-icon');

  const openPicture = (address: string) => {
    // An empty title is reported as undefined.
    dispatchEvent(createPropertyOverviewHeroImageClickDataEvent(title || undefined));
    const asset = { path: address, _dmS7Url: address, type: AssetType.IMAGE };
    // The image view takes a list, so the picture becomes a list of one, shown at index 0.
    const image = { title, altText: title, position: '0', asset, videoKeyFrameImage: null };
    navigation.navigate(Screens.FocusedImageView, { images: [image], currentIndex: 0 });
  };
  // Yes hands the whole link, scheme included, to openLink; no leaves it unopened.
  const askToCall = (link: string) =>
    showAlert(t('book.propertyOverview.phonePressed'), link.replace('tel:', ''), [
      { text: t('common.yes'), onPress: () => void openLink(link) },
      { text: t('common.no'), style: 'cancel' },
    ]);

  return {
    title,
    description: restaurant.description ?? '',
    hours: restaurant.hours ?? [],
    /** Nothing when there is none or it didn't load. */
    picture: hasPictureFailed ? undefined : picture,
    reportPictureFailure: () => setHasPictureFailed(true),
    openPicture,
    websiteLink: findLink(restaurant, 'web-icon'),
    phoneLink,
    reservationLink: findLink(restaurant, 'button'),
    openLink,
    askToCall,
  };
}
