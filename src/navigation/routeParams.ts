import type { NavigatorScreenParams } from '@react-navigation/native';

import type { PropertyContentElement } from '@/content/fetchers/properties';
import type { CarouselImage } from '@/content/images/types';
import type { Reservation } from '@/services/reservations/types';

import type {
  BarclaysApplyWebViewParams,
  BookingSeed,
  ConfirmationParams,
  HoldConfirmationParams,
  RateDetailsParams,
  RoomDetailsParams,
  RoomRateDetailsParams,
} from './bookingParams';
import type { HotelBrand, MemberActivityItem, OfferDetailContent } from './offerParams';
import { Screens } from './screens';

type WithoutParams = undefined;

/** What the guest-messaging vendor's views need to know of the stay. */
type GuestMessagingParams = {
  hotelSlug: string;
  confirmationNumber: string;
  lastName: string;
};

type WebViewParams = {
  url?: string;
  /** An inline page; wins over the address. */
  html?: string;
  title?: string;
  redirectUrl?: string;
  preserveWebStorage?: boolean;
  ssoToken?: string;
  accessToken?: string;
  postStaticParams?: Record<string, string>;
};

export type BookStackParams = {
  [Screens.BookStack]: WithoutParams;
  [Screens.Booking]: WithoutParams;
  [Screens.Confirmation]: RouteParams[typeof Screens.Confirmation];
  [Screens.HoldConfirmation]: RouteParams[typeof Screens.HoldConfirmation];
  [Screens.Reviews]: RouteParams[typeof Screens.Reviews];
  [Screens.Dinings]: WithoutParams;
  [Screens.Meetings]: WithoutParams;
  [Screens.Furnishings]: WithoutParams;
};

export type AccountStackParams = {
  [Screens.AccountSummary]: WithoutParams;
  [Screens.AppInfo]: WithoutParams;
  [Screens.DeleteAccount]: WithoutParams;
  [Screens.LanguageSettings]: WithoutParams;
  [Screens.Environment]: { title?: string } | undefined;
};

/** The lists of a member's stays. */
export type StaysTabRoute = 'upcoming' | 'past' | 'canceled';

export type MyStaysStackParams = {
  [Screens.InStays]: { reservation?: Reservation } | undefined;
  [Screens.SmsTerms]: WithoutParams;
  [Screens.MyStaysMain]: { defaultStaysTab?: string; screen?: StaysTabRoute } | undefined;
  [Screens.MyStaysUnauth]: WithoutParams;
};

export type WishlistStackParams = {
  [Screens.WishlistMain]: WithoutParams;
};

export type TabParams = {
  [Screens.Explore]: WithoutParams;
  [Screens.Book]: NavigatorScreenParams<BookStackParams> | undefined;
  [Screens.Account]: NavigatorScreenParams<AccountStackParams> | undefined;
  [Screens.MyStays]: NavigatorScreenParams<MyStaysStackParams> | undefined;
  [Screens.Wishlist]: NavigatorScreenParams<WishlistStackParams> | undefined;
};

/**
 * The routes of the root stack and what each may be given: ids and plain records, which could be written as text and
 * read again. What a screen has to tell the one beneath it goes through `handBack.ts`.
 */
export type RouteParams = {
  [Screens.Tabs]:
    | (NavigatorScreenParams<TabParams> & { seamlessEntry?: boolean })
    | { seamlessEntry: true }
    | undefined;
  [Screens.Splash]: { flow?: 'startup' | 'authGate' } | undefined;
  [Screens.Onboarding]: WithoutParams;

  [Screens.MfaWebView]: {
    mfaToken?: string;
    oobCode?: string;
    authenticatorId?: string;
    verificationMethod?: string;
    phoneLast4?: string;
  };
  [Screens.WebView]: WebViewParams;
  [Screens.BundleSearchWebView]: WebViewParams;
  /** The stay is the one that is ordered for. */
  [Screens.ApplebeesOrderWebView]: WebViewParams & { reservation?: Reservation };

  [Screens.PartyComposition]: WithoutParams;
  [Screens.SpecialRates]: WithoutParams;
  [Screens.SearchFocus]: { autoStartVoice?: boolean; resetToBookOnSelect?: boolean } | undefined;
  [Screens.SearchWidget]:
    | {
        isEditMode?: boolean;
        /** A booked stay is being changed: its hotel stays, and only money pays. */
        isChangingStay?: boolean;
      }
    | undefined;
  [Screens.Calendar]: WithoutParams;
  [Screens.PricingCalendar]: { fromPropertyOverview?: boolean; fromModifyReservation?: boolean } | undefined;
  [Screens.SearchResults]: { searchTerm?: string; focusHeader?: boolean; brand?: string } | undefined;

  [Screens.PropertyOverview]: {
    /** Whether the guest saw it as bookable; counts until its own prices have come. */
    isAvailable?: boolean;
    fromPricingCalendar?: boolean;
    /** The hotel to show, else the selected one. The first of the two counts. */
    hotelId?: string;
    propertyId?: string;
    /** For links that name a hotel but no place to search around. */
    fillSearchLocationFromPropertyCoords?: boolean;
  };
  [Screens.PropertyReviews]: WithoutParams;
  [Screens.Amenities]: WithoutParams;
  [Screens.PropertyMapDetail]: { latitude: number; longitude: number; hotelName: string };
  [Screens.Reviews]: {
    propertyId: string;
    brandId: string;
    hotelName: string;
    rating?: number | null;
    ratingCount?: number | null;
  };
  [Screens.FocusedImageView]: { images: CarouselImage[]; currentIndex: number } | undefined;
  [Screens.HotelPolicies]: WithoutParams;
  [Screens.HotelInformation]: WithoutParams;
  [Screens.Dinings]: WithoutParams;
  [Screens.Meetings]: WithoutParams;
  [Screens.Furnishings]: WithoutParams;
  /** Meeting spaces too. */
  [Screens.RestaurantInformation]: { restaurant: PropertyContentElement; headerTitle?: string };
  [Screens.PropertyVideoPlayer]: {
    videoUrl: string;
    /** Names the film in analytics. */
    videoTitle?: string;
    /** Seconds. */
    initialPosition?: number;
    initialPaused?: boolean;
  };

  [Screens.Rooms]:
    | { fromModifyStay?: boolean; confirmationNumber?: string; focusHeader?: boolean; bookingSeed?: BookingSeed }
    | undefined;
  [Screens.RoomDetails]: RoomDetailsParams;
  [Screens.RateDetails]: RateDetailsParams;
  [Screens.RoomRateDetails]: RoomRateDetailsParams;

  [Screens.Booking]: WithoutParams;
  [Screens.PaymentMethod]: { fromBooking?: boolean } | undefined;
  [Screens.Confirmation]: ConfirmationParams | undefined;
  [Screens.HoldConfirmation]: HoldConfirmationParams;
  [Screens.BarclaysApplyWebView]: BarclaysApplyWebViewParams;

  [Screens.CanceledStayDetails]: { confirmationNumber: string; reservation?: Reservation };
  [Screens.PastStayDetails]: { confirmationNumber: string; reservation?: Reservation };
  [Screens.UpcomingStayDetails]: { confirmationNumber: string; reservation?: Reservation };
  [Screens.CancellationPolicy]: { confirmationNumber: string; firstName: string; lastName: string };
  [Screens.ModifyStay]: { confirmationNumber: string; propertyImageUrl?: string; reservation?: Reservation };
  [Screens.ReviewChanges]: { propertyName: string; confirmationNumber: string };

  [Screens.ExploreZandoroRewards]: WithoutParams;
  [Screens.MemberLevels]: WithoutParams;
  [Screens.RedeemPoints]: WithoutParams;
  [Screens.EarnPoints]: WithoutParams;

  [Screens.DealsOffersScreen]: WithoutParams;
  [Screens.DealsOffersDetailsScreen]: WithoutParams;
  [Screens.OfferDetailScreen]: { content: OfferDetailContent };
  [Screens.MyActivity]: WithoutParams;
  [Screens.ActivityDetails]: { activity: MemberActivityItem };
  [Screens.OurBrands]: WithoutParams;
  [Screens.BrandDetail]: { brand: HotelBrand };
  [Screens.ClaimPoints]: { voucherNumber?: string } | undefined;

  [Screens.Enrollment]:
    | {
        fromSplash?: boolean;
        enrollmentSource?: string;
        enrollmentChannel?: string;
        siteId?: string;
        promotionTrackingCode?: string;
      }
    | undefined;
  [Screens.Preferences]: WithoutParams;
  [Screens.Profile]: WithoutParams;
  [Screens.PaymentMethodsInfo]: WithoutParams;
  [Screens.ChangePassword]: WithoutParams;

  [Screens.AreaAttractions]: {
    /** Degrees, as the stay tells them: empty where it doesn't. */
    hotelLatitude: string;
    hotelLongitude: string;
    hotelName: string;
    brandCode: string;
    hotelCode: string;
  };
  [Screens.CanaryCheckIn]: GuestMessagingParams;
  [Screens.CanaryUpsells]: GuestMessagingParams;
  [Screens.CanaryTipping]: GuestMessagingParams;
  [Screens.CanaryChat]: GuestMessagingParams;
  [Screens.CanaryMobileKey]: GuestMessagingParams & { propertyCode: string };
  [Screens.CanaryCheckOut]: { hotelSlug: string; checkOutSlug: string };

  [Screens.PlaceholderScreen]: WithoutParams;
};

declare global {
  // Types `useNavigation` everywhere: a route that doesn't exist, or lacks what it needs, doesn't compile.
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
