/** The fragments of the places below lie here on the content platform. */
export const FRAGMENT_FOLDER = '/content/dam/zandoro/surface-ids/';

/** Places of the app that the experience platform fills for each guest: journey, screen and component. */
export const surfaces = [
  { path: 'abandon-cart/home-screen/member-card', id: 'APP-member-card' },
  { path: 'abandon-cart/home-screen/member-message', id: 'APP-member-message' },
  { path: 'pre-booking/home-screen/headline', id: 'APP-headline' },
  { path: 'pre-booking/home-screen/take-another-look', id: 'APP-take-another-look' },
  { path: 'pre-booking/home-screen/content-card-1', id: 'APP-content-card-1' },
  { path: 'pre-booking/home-screen/content-card-2', id: 'APP-content-card-2' },
  { path: 'pre-booking/home-screen/promotional-image', id: 'APP-promotional-image' },
  { path: 'pre-booking/offers/hero', id: 'APP-offers-hero' },
  { path: 'post-booking/stay-detail/content-card-1', id: 'APP-stay-detail' },
  { path: 'post-booking/instay-screen/member-perk-card', id: 'APP-perk_card' },
] as const;

export type Surface = (typeof surfaces)[number];

/** By the platform's own address of a surface, such as "mobileapp://example.zandoro.guest/offers/APP-headline". */
export const findSurface = (address: string): Surface | undefined =>
  surfaces.find(({ id }) => address.split('/').at(-1) === id);
