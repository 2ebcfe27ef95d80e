/*
 * Lists the screens of the hotel search for the navigator, each with its name, its component and,
 * where needed, a title and options. The screens' modules are imported inside functions handed to
 * lazyScreen, so loading this list doesn't load them.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { fromRight, noHeader } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

/**
 * With satisfies, every entry is checked against AppRoute while the list keeps its own, narrower
 * type. Where options are spread, the later one wins, so fromRight goes over noHeader.
 */
export const searchRoutes = [
  {
    name: Screens.PartyComposition,
    component: lazyScreen(
      async () => (await import('./PartyComposition/PartyCompositionScreen')).PartyCompositionScreen,
    ),
    title: 'book.party.title',
  },
  {
    name: Screens.SpecialRates,
    component: lazyScreen(async () => (await import('./SpecialRates/SpecialRatesScreen')).SpecialRatesScreen),
    title: 'book.specialRates.title',
  },
  {
    name: Screens.SearchFocus,
    component: lazyScreen(async () => (await import('./SearchFocus/SearchFocusScreen')).SearchFocusScreen),
    title: 'book.search.title',
  },
  {
    name: Screens.SearchWidget,
    component: lazyScreen(async () => (await import('./SearchWidget/SearchWidgetScreen')).SearchWidgetScreen),
    // The title depends on the route's params: without isEditMode it is the same as that of
    // SearchFocus.
    title: ({ isEditMode }, t) => t(isEditMode ? 'book.roomsAndRates.refineSearch' : 'book.search.title'),
    options: { animation: 'none', presentation: 'card' },
  },
  {
    name: Screens.Calendar,
    component: lazyScreen(async () => (await import('./Calendar/CalendarScreen')).CalendarScreen),
    title: 'book.calendar.title',
    options: noHeader,
  },
  {
    name: Screens.PricingCalendar,
    component: lazyScreen(async () => (await import('./PricingCalendar/PricingCalendarScreen')).PricingCalendarScreen),
    title: 'book.pricingCalendar.title',
    options: noHeader,
  },
  {
    name: Screens.SearchResults,
    component: lazyScreen(async () => (await import('./SearchResults/SearchResultsScreen')).SearchResultsScreen),
    options: { ...noHeader, ...fromRight, animationDuration: 300 },
  },
] satisfies AppRoute[];
