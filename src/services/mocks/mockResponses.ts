import { amenityIconsDocument } from './documents/amenityIcons';
import { badgesDocument } from './documents/badges';
import { calendarDocument } from './documents/calendar';
import { confirmReservationDocument } from './documents/confirmReservation';
import { currencyDocument } from './documents/currency';
import { detailRetrieveDocument } from './documents/detailRetrieve';
import { galleryDocument } from './documents/gallery';
import { hotelCollectionDocument } from './documents/hotelCollection';
import { multiPropertySearchDocument } from './documents/multiPropertySearch';
import { propertyContentDocument } from './documents/propertyContent';
import { propertyDataListDocument } from './documents/propertyDataList';
import { propertyFeesDocument } from './documents/propertyFees';
import { mockPropertyReviewsResponse } from './documents/propertyReviews';
import { propertySearchSuccessMockData } from './documents/propertySearch';
import { propertyServletDocument } from './documents/propertyServlet';
import { roomImagesDocument } from './documents/roomImages';
import { searchAlertDocument } from './documents/searchAlert';
import { searchFiltersDocument } from './documents/searchFilters';
import { summaryRetrieveDocument } from './documents/summaryRetrieve';

interface MockResponse {
  /** Searched anywhere in a request's path. */
  pattern: RegExp;
  mockData: unknown;
  status: number;
  statusText: string;
}

const answer = (pattern: RegExp, mockData: unknown): MockResponse => ({
  pattern,
  mockData,
  status: 200,
  statusText: 'OK',
});

/** A sample answer for each operation of the backends. The first row that knows a path answers. */
export const MOCK_RESPONSES: Readonly<Record<string, MockResponse>> = {
  getPropertyContent: answer(/\/api\/v1\/property\/[^?]+\/details\/[^?]+/, propertyContentDocument),
  getSearchAlertContent: answer(/\/api\/v1\/search\/alert\/[^?]+/, searchAlertDocument),
  // getLabels: answer(/\/api\/v1\/labels\/mobile\/[^?]+/, …),
  getMultiPropertySearch: answer(
    /\/TQRServices\/services\/search\/getMultiPropertySearch/,
    multiPropertySearchDocument,
  ),
  // getPreferences: answer(/\/ZORServices\/loyalty\/V4\/member\/preferences/, …),
  // enrollMember: answer(/\/ZORServices\/loyalty\/V4\/member\/enroll/, …),
  // getMemberPromotions: answer(/\/ZORServices\/loyalty\/V4\/member\/promotions/, …),
  summaryRetrieve: answer(/\/ZORServices\/hotel\/availability\/summaryRetrieve/, summaryRetrieveDocument),
  getPropertySearch: answer(/\/TQRServices\/services\/search\/property\/search/, propertySearchSuccessMockData),
  detailRetrieve: answer(/\/ZORServices\/hotel\/availability\/detailRetrieve/, detailRetrieveDocument),
  getPropertyReviews: answer(/\/TQRServices\/services\/search\/property\/reviews-service/, mockPropertyReviewsResponse),
  getCalendarAvailabilityDetails: answer(/\/ZORServices\/hotel\/availability\/calendarRetrieve/, calendarDocument),
  confirmReservation: answer(/\/TQRServices\/services\/booking\/confirmReservation/, confirmReservationDocument),
  // getSplashScreen: answer(/\/graphql\/execute\.json\/zandoro\/mobile-splash-screen/, …),
  // getTranslations: answer(/\/graphql\/execute\.json\/zandoro\/mobile-translations/, …),
  getRoomsAndRatesContent: answer(/\/api\/v1\/property\/[^/]+\/fee\/[^/?]+/, propertyFeesDocument),
  getRoomImagesContent: answer(/\/api\/v1\/property\/[^?]+:[^?]+\/rooms\/[^?]+/, roomImagesDocument),
  // getHeroCarousel: answer(/\/graphql\/execute\.json\/zandoro\/mobile-hero-carousel;lang=[^?]+/, …),
  getSearchFiltersList: answer(/\/api\/v1\/search\/filters\/[^?]+/, searchFiltersDocument),
  getCurrencyRetrieve: answer(/\/TQRServices\/services\/property\/currencyRetrieve/, currencyDocument),
  // getMemberProfile: answer(/\/ZORServices\/loyalty\/V4\/member\/profile/, …),
  // getMemberReservations: answer(/\/ZORServices\/loyalty\/V4\/member\/reservations/, …),
  updateMember: answer(/\/ZORServices\/loyalty\/V4\/member\/update/, {
    success: true,
    message: 'Member updated successfully.',
  }),
  // searchMember: answer(/\/ZORServices\/loyalty\/V4\/member\/search/, …),
  // onlineAccountSetup: answer(/\/ZORServices\/loyalty\/V3\/member\/onlineAccountSetup/, …),
  getGenericPropertyServlet: answer(/\/api\/v1\/property\/[^/]+\/details\/[^/]+/, propertyServletDocument),
  // getRetrieveReservations: answer(/\/TQRServices\/services\/booking\/retrieveReservation/, …),
  // getLegalCopyForBookingScreen: answer(/\/graphql\/execute\.json\/zandoro\/legal-copy/, …),
  // getAvailableDealsForBookingScreen: answer(/\/graphql\/execute\.json\/zandoro\/deals/, …),
  getAmenitiesIcon: answer(/\/graphql\/execute\.json\/zandoro\/amenities-icon/, amenityIconsDocument),
  getSearchImages: answer(/\/api\/v1\/property\/[^?]+\/gallery\/[^?]+/, galleryDocument),
  propertyDataList: answer(/\/bin\/propertyDataList\.json/, propertyDataListDocument),
  getHotelCollectionUrls: answer(
    /\/TQRServices\/services\/search\/property\/collection-hotel/,
    hotelCollectionDocument,
  ),
  // getEnrollmentPerks: answer(/\/graphql\/execute\.json\/zandoro\/perks/, …),
  // getZrCorviaSubscriptionAmount: answer(/\/graphql\/execute\.json\/zandoro\/zr-corvia-subscription-amount/, …),
  // getHomeSitewideAlerts: answer(/\/graphql\/execute\.json\/zandoro\/mobile-alerts/, …),
  getAllBadges: answer(/\/api\/v1\/badges\/search\/[^?]+/, badgesDocument),
  // getContentFragments: answer(/\/content\/cq:graphql\/zandoro\/endpoint.json/, …),
  // getMobileAppConfig: answer(/\/graphql\/execute\.json\/zandoro\/mobile-app-config/, …),
};
