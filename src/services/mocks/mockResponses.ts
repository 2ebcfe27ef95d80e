import { amenityIconsDocument } from './documents/amenityIcons';
import { appConfigDocument } from './documents/appConfig';
import { badgesDocument } from './documents/badges';
import { calendarDocument } from './documents/calendar';
import { confirmReservationDocument } from './documents/confirmReservation';
import { contentFragmentsDocument } from './documents/contentFragments';
import { currencyDocument } from './documents/currency';
import { dealsDocument } from './documents/deals';
import { detailRetrieveDocument } from './documents/detailRetrieve';
import { mockSuccessResponse as enrollment } from './documents/enrollMember';
import { galleryDocument } from './documents/gallery';
import { mockHeroCarousel } from './documents/heroCarousel';
import { hotelCollectionDocument } from './documents/hotelCollection';
import { mockSuccessResponse as memberPreferences } from './documents/memberPreferences';
import { mockSuccessResponse as memberProfile } from './documents/memberProfile';
import { mockSuccessResponse as memberPromotions } from './documents/memberPromotions';
import { mockSuccessResponse as memberReservations } from './documents/memberReservations';
import { multiPropertySearchDocument } from './documents/multiPropertySearch';
import { mockSuccessResponse as accountSetup } from './documents/onlineAccountSetup';
import { propertyContentDocument } from './documents/propertyContent';
import { propertyDataListDocument } from './documents/propertyDataList';
import { propertyFeesDocument } from './documents/propertyFees';
import { mockPropertyReviewsResponse } from './documents/propertyReviews';
import { propertySearchSuccessMockData } from './documents/propertySearch';
import { propertyServletDocument } from './documents/propertyServlet';
import { mockSuccessResponse as foundReservation } from './documents/retrieveReservation';
import { roomImagesDocument } from './documents/roomImages';
import { searchAlertDocument } from './documents/searchAlert';
import { searchFiltersDocument } from './documents/searchFilters';
import { mockSuccessResponse as memberSearch } from './documents/searchMember';
import { sitewideAlertsDocument } from './documents/sitewideAlerts';
import { mockSplashScreen } from './documents/splashScreen';
import { mockZrCorviaSubscriptionAmount } from './documents/subscriptionAmount';
import { summaryRetrieveDocument } from './documents/summaryRetrieve';
import { labelsDocument, legalCopyDocument, perksDocument } from './documents/texts';
import { translationsDocument } from './documents/translations';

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
  getLabels: answer(/\/api\/v1\/labels\/mobile\/[^?]+/, labelsDocument),
  getMultiPropertySearch: answer(
    /\/TQRServices\/services\/search\/getMultiPropertySearch/,
    multiPropertySearchDocument,
  ),
  getPreferences: answer(/\/ZORServices\/loyalty\/V4\/member\/preferences/, memberPreferences),
  enrollMember: answer(/\/ZORServices\/loyalty\/V4\/member\/enroll/, enrollment),
  getMemberPromotions: answer(/\/ZORServices\/loyalty\/V4\/member\/promotions/, memberPromotions),
  summaryRetrieve: answer(/\/ZORServices\/hotel\/availability\/summaryRetrieve/, summaryRetrieveDocument),
  getPropertySearch: answer(/\/TQRServices\/services\/search\/property\/search/, propertySearchSuccessMockData),
  detailRetrieve: answer(/\/ZORServices\/hotel\/availability\/detailRetrieve/, detailRetrieveDocument),
  getPropertyReviews: answer(/\/TQRServices\/services\/search\/property\/reviews-service/, mockPropertyReviewsResponse),
  getCalendarAvailabilityDetails: answer(/\/ZORServices\/hotel\/availability\/calendarRetrieve/, calendarDocument),
  confirmReservation: answer(/\/TQRServices\/services\/booking\/confirmReservation/, confirmReservationDocument),
  getSplashScreen: answer(/\/graphql\/execute\.json\/zandoro\/mobile-splash-screen/, mockSplashScreen),
  getTranslations: answer(/\/graphql\/execute\.json\/zandoro\/mobile-translations/, translationsDocument),
  getRoomsAndRatesContent: answer(/\/api\/v1\/property\/[^/]+\/fee\/[^/?]+/, propertyFeesDocument),
  getRoomImagesContent: answer(/\/api\/v1\/property\/[^?]+:[^?]+\/rooms\/[^?]+/, roomImagesDocument),
  getHeroCarousel: answer(/\/graphql\/execute\.json\/zandoro\/mobile-hero-carousel;lang=[^?]+/, mockHeroCarousel),
  getSearchFiltersList: answer(/\/api\/v1\/search\/filters\/[^?]+/, searchFiltersDocument),
  getCurrencyRetrieve: answer(/\/TQRServices\/services\/property\/currencyRetrieve/, currencyDocument),
  getMemberProfile: answer(/\/ZORServices\/loyalty\/V4\/member\/profile/, memberProfile),
  getMemberReservations: answer(/\/ZORServices\/loyalty\/V4\/member\/reservations/, memberReservations),
  updateMember: answer(/\/ZORServices\/loyalty\/V4\/member\/update/, {
    success: true,
    message: 'Member updated successfully.',
  }),
  searchMember: answer(/\/ZORServices\/loyalty\/V4\/member\/search/, memberSearch),
  onlineAccountSetup: answer(/\/ZORServices\/loyalty\/V3\/member\/onlineAccountSetup/, accountSetup),
  getGenericPropertyServlet: answer(/\/api\/v1\/property\/[^/]+\/details\/[^/]+/, propertyServletDocument),
  getRetrieveReservations: answer(/\/TQRServices\/services\/booking\/retrieveReservation/, foundReservation),
  getLegalCopyForBookingScreen: answer(/\/graphql\/execute\.json\/zandoro\/legal-copy/, legalCopyDocument),
  getAvailableDealsForBookingScreen: answer(/\/graphql\/execute\.json\/zandoro\/deals/, dealsDocument),
  getAmenitiesIcon: answer(/\/graphql\/execute\.json\/zandoro\/amenities-icon/, amenityIconsDocument),
  getSearchImages: answer(/\/api\/v1\/property\/[^?]+\/gallery\/[^?]+/, galleryDocument),
  propertyDataList: answer(/\/bin\/propertyDataList\.json/, propertyDataListDocument),
  getHotelCollectionUrls: answer(
    /\/TQRServices\/services\/search\/property\/collection-hotel/,
    hotelCollectionDocument,
  ),
  getEnrollmentPerks: answer(/\/graphql\/execute\.json\/zandoro\/perks/, perksDocument),
  getZrCorviaSubscriptionAmount: answer(
    /\/graphql\/execute\.json\/zandoro\/zr-corvia-subscription-amount/,
    mockZrCorviaSubscriptionAmount,
  ),
  getHomeSitewideAlerts: answer(/\/graphql\/execute\.json\/zandoro\/mobile-alerts/, sitewideAlertsDocument),
  getAllBadges: answer(/\/api\/v1\/badges\/search\/[^?]+/, badgesDocument),
  getContentFragments: answer(/\/content\/cq:graphql\/zandoro\/endpoint.json/, contentFragmentsDocument),
  getMobileAppConfig: answer(/\/graphql\/execute\.json\/zandoro\/mobile-app-config/, appConfigDocument),
};
