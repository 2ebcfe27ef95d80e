/*
 * Gives each route the type of its params, one map per navigator. The maps nest: the root's tabs
 * route points to the tab map, whose entries point to the maps of the stacks. The global
 * declaration at the end hands the root map to React Navigation, whose untyped hooks then check
 * names and params against it. Changing an entry therefore shows up as compile errors at the
 * callers, while nothing is checked at run time.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';

import { Screens } from './screens';

/**
 * A route of this type is opened by its name alone. An object "| undefined" may be given or left
 * out, so its screen has to expect no params; a bare object has to be passed, even if all its
 * fields are optional.
 */
type WithoutParams = undefined;

/** What the guest-messaging vendor's views need to know of the stay. */
type GuestMessagingParams = {
  hotelSlug: string;
  confirmationNumber: string;
  lastName: string;
};

type WebViewParams = {
  /**
   * Both this and `html` are optional, so the compiler accepts a call that gives neither.
   */
  url?: string;
  /** An inline page; wins over the address. */
  html?: string;
  title?: string;
  redirectUrl?: string;
  preserveWebStorage?: boolean;
  ssoToken?: string;
  accessToken?: string;
  /**
   * Values have to be strings; a caller turns numbers and flags into text first.
   */
  postStaticParams?: Record<string, string>;
};

export type BookStackParams = {
  [Screens.BookStack]: WithoutParams;
  [Screens.Booking]: WithoutParams;
  /**
   * Taken from the root map, where the same route also stands, so the two entries can't drift
   * apart. `typeof` is needed because `Screens` is a value and the index has to be a type.
   */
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

export type MyStaysStackParams = {
  [Screens.InStays]: { reservation?: unknown } | undefined;
  [Screens.SmsTerms]: WithoutParams;
  /**
   * "upcoming" is the only tab that can be asked for; without it the choice is left to the screen.
   */
  [Screens.MyStaysMain]: { defaultStaysTab?: 'upcoming' } | undefined;
  [Screens.MyStaysUnauth]: WithoutParams;
};

export type WishlistStackParams = {
  [Screens.WishlistMain]: WithoutParams;
};

/**
 * `NavigatorScreenParams` lets a caller go straight to a nested screen, as in Book with { screen:
 * Screens.Reviews, params: { … } }, and checks the inner params against that stack's map. With
 * undefined the tab is opened without a target.
 */
export type TabParams = {
  [Screens.Explore]: WithoutParams;
  [Screens.Book]: NavigatorScreenParams<BookStackParams> | undefined;
  [Screens.Account]: NavigatorScreenParams<AccountStackParams> | undefined;
  [Screens.MyStays]: NavigatorScreenParams<MyStaysStackParams> | undefined;
  [Screens.Wishlist]: NavigatorScreenParams<WishlistStackParams> | undefined;
};

/**
 * The routes of the root stack and what each may be given. `unknown` stands for a record whose screen checks or
 * narrows it; give it its type when the type exists.
 */
export type RouteParams = {
  /**
   * The flag can go with a nested target, or stand alone, and then it has to be true.
   */
  [Screens.Tabs]:
    | (NavigatorScreenParams<TabParams> & { seamlessEntry?: boolean })
    | { seamlessEntry: true }
    | undefined;
  [Screens.Splash]: { flow?: 'startup' | 'authGate' } | undefined;
  [Screens.Onboarding]: WithoutParams;

  /**
   * The object is required but none of its fields are, so the screen can't count on any of them
   * being there.
   */
  [Screens.MfaWebView]: {
    mfaToken?: string;
    oobCode?: string;
    authenticatorId?: string;
    verificationMethod?: string;
    phoneLast4?: string;
  };
  /**
   * The three web views share one type: a field made required there has to be given by the callers
   * of all of them.
   */
  [Screens.WebView]: WebViewParams;
  [Screens.BundleSearchWebView]: WebViewParams;
  [Screens.ApplebeesOrderWebView]: WebViewParams;

  [Screens.PartyComposition]: WithoutParams;
  [Screens.SpecialRates]: WithoutParams;
  [Screens.SearchFocus]: { autoStartVoice?: boolean; resetToBookOnSelect?: boolean } | undefined;
  [Screens.SearchWidget]: { isEditMode?: boolean } | undefined;
  [Screens.Calendar]: WithoutParams;
  /**
   * The flags don't exclude each other in the type; both can be set.
   */
  [Screens.PricingCalendar]: { fromPropertyOverview?: boolean; fromModifyReservation?: boolean } | undefined;
  [Screens.SearchResults]: { searchTerm?: string; focusHeader?: boolean; brand?: string } | undefined;

  /**
   * At least an empty object has to be passed. Either identifier, both or neither may be in it.
   */
  [Screens.PropertyOverview]: {
    isAvailable?: boolean;
    fromPricingCalendar?: boolean;
    hotelId?: string;
    propertyId?: string;
    fillSearchLocationFromPropertyCoords?: boolean;
  };
  [Screens.PropertyReviews]: WithoutParams;
  [Screens.Amenities]: WithoutParams;
  /**
   * Coordinates are required numbers, so a caller has to know them before it opens the map.
   */
  [Screens.PropertyMapDetail]: { latitude: number; longitude: number; hotelName: string };
  [Screens.Reviews]: {
    propertyId: string;
    brandId: string;
    hotelName: string;
    /**
     * May be 4.5 or "4.5"; convert it before any arithmetic.
     */
    rating?: number | string;
    ratingCount?: number | string;
  };
  /**
   * A function can't be serialized. React Navigation warns about such params, and they are lost
   * when its state is saved and restored.
   */
  [Screens.FocusedImageView]: { images: unknown[]; currentIndex: number; onCloseGallery?: () => void } | undefined;
  [Screens.HotelPolicies]: WithoutParams;
  [Screens.HotelInformation]: WithoutParams;
  [Screens.Dinings]: WithoutParams;
  [Screens.Meetings]: WithoutParams;
  [Screens.Furnishings]: WithoutParams;
  [Screens.RestaurantInformation]: { restaurant: unknown; headerTitle?: string };
  [Screens.PropertyVideoPlayer]: {
    videoUrl: string;
    videoTitle?: string;
    initialPosition?: number;
    initialPaused?: boolean;
    /**
     * Hands the position and the paused state back to whoever opened the player. As a function it
     * has the same limits as `onCloseGallery`.
     */
    onClose?: (position: number, isPaused: boolean) => void;
  };

  [Screens.Rooms]:
    | { fromModifyStay?: boolean; confirmationNumber?: string; focusHeader?: boolean; bookingSeed?: unknown }
    | undefined;
  [Screens.RoomDetails]: {
    roomName: string;
    roomDescription?: string;
    hotelAmenities?: unknown[];
    accessibleAmenities?: unknown[];
    images?: unknown[];
    /**
     * Lets further fields through unchecked. The price is that a misspelled optional name, such as
     * "image" for `images`, still compiles.
     */
    [field: string]: unknown;
  };
  [Screens.RateDetails]: { rate: unknown; room: unknown; roomName: string; readOnly?: boolean; property?: unknown };
  /**
   * Everything is required here, unlike in most of the booking routes, and the dates travel as
   * text.
   */
  [Screens.RoomRateDetails]: {
    selectedRate: unknown;
    roomCount: number;
    selectedRoom: unknown;
    selectedProperty: unknown;
    startDate: string;
    endDate: string;
    adultCount: number;
    childCount: number;
  };

  [Screens.Booking]: WithoutParams;
  [Screens.PaymentMethod]: { fromBooking?: boolean } | undefined;
  /**
   * Can be opened with nothing at all, so its screen has to manage without a code. The hold's
   * confirmation below demands one.
   */
  [Screens.Confirmation]:
    | {
        confirmationCode?: string;
        isReservationModified?: boolean;
        propertyName?: string;
        propertyAddress?: string;
        dateRange?: string;
        isCorviaRate?: boolean;
        corviaSavingsAmount?: number;
        currencyCode?: string;
        cancellationConfirmation?: unknown;
      }
    | undefined;
  [Screens.HoldConfirmation]: {
    /**
     * The one code is required even when the list of codes is given.
     */
    confirmationCode: string;
    confirmationCodes?: string[];
    propertyName?: string;
    propertyAddress?: string;
    dateRange?: string;
  };
  [Screens.BarclaysApplyWebView]: { bridgeUrl: string; stateId?: string; handoff?: unknown };

  /**
   * Found by its cancellation number, while the past and upcoming stays go by their confirmation
   * number; mixing them up doesn't compile.
   */
  [Screens.CanceledStayDetails]: { cancellationNumber: string };
  [Screens.PastStayDetails]: { confirmationNumber: string };
  /**
   * Only the number is certain. The record is an extra that may be missing.
   */
  [Screens.UpcomingStayDetails]: { confirmationNumber: string; reservation?: unknown };
  [Screens.CancellationPolicy]: { confirmationNumber: string; firstName: string; lastName: string };
  [Screens.ModifyStay]: { confirmationNumber: string; propertyImageUrl?: string; reservation?: unknown };
  [Screens.ReviewChanges]: { propertyName: string; confirmationNumber: string };

  [Screens.ExploreZandoroRewards]: WithoutParams;
  [Screens.MemberLevels]: WithoutParams;
  [Screens.RedeemPoints]: WithoutParams;
  [Screens.EarnPoints]: WithoutParams;

  [Screens.DealsOffersScreen]: WithoutParams;
  [Screens.DealsOffersDetailsScreen]: WithoutParams;
  [Screens.OfferDetailScreen]: { content: unknown };
  [Screens.MyActivity]: WithoutParams;
  [Screens.ActivityDetails]: { activity: unknown };
  [Screens.OurBrands]: WithoutParams;
  [Screens.BrandDetail]: { brand: unknown };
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
    hotelLatitude: number;
    hotelLongitude: number;
    hotelName: string;
    brandCode: string;
    hotelCode: string;
  };
  [Screens.CanaryCheckIn]: GuestMessagingParams;
  [Screens.CanaryUpsells]: GuestMessagingParams;
  [Screens.CanaryTipping]: GuestMessagingParams;
  [Screens.CanaryChat]: GuestMessagingParams;
  /**
   * Needs the property's code on top of the shared fields, so params made for the other views
   * aren't enough.
   */
  [Screens.CanaryMobileKey]: GuestMessagingParams & { propertyCode: string };
  /**
   * Doesn't share the common type: it takes a slug of its own and neither confirmation number nor
   * last name.
   */
  [Screens.CanaryCheckOut]: { hotelSlug: string; checkOutSlug: string };

  [Screens.PlaceholderScreen]: WithoutParams;
};

declare global {
  // Types `useNavigation` everywhere: a route that doesn't exist, or lacks what it needs, doesn't compile.
  namespace ReactNavigation {
    // It has to be an interface, since only interfaces merge with the one that the library
    // declares; a type alias of the same name would clash.
    interface RootParamList extends RouteParams {}
  }
}
