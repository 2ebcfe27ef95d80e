/*
 * Canned content for a guest's stay: six cards of things to do or order, and the page shown before
 * a meal order.
 */
import type { ApplebeesInterstitialContent, EnhanceYourStayContent } from '@/content/types';

const stayCards = [
  ["Order Applebee's", 'A meal from the neighborhood, delivered to your room.'],
  ['Order With Grubhub', 'Dinner from restaurants around the hotel.'],
  ['Car Rentals', 'Save on a car for a day or the whole stay.'],
  ['Tours & Activities', 'Find something to do near the hotel.'],
  ['Hotel Dining', 'See what the hotel serves, and when.'],
  ['Explore Amenities', 'Everything the hotel has for you.'],
] as const;

/**
 * The cards have words only: links and button texts are null and the image is an empty string.
 */
export const mockEnhanceYourStay: EnhanceYourStayContent = {
  cards: stayCards.map(([title, description]) => ({
    title,
    description,
    link: null,
    ctaText: null,
    ctaLink: null,
    image: '',
  })),
};

/**
 * The body stands in single quotes, so ${hotelAddress} stays in the text as a literal marker and
 * is not filled in here.
 */
export const mockApplebeesInterstitial: ApplebeesInterstitialContent = {
  data: {
    applebeesInterstitial: {
      items: [
        {
          title: "Free delivery and points for your Applebee's order",
          subtitle: 'Only for members of Zandoro Rewards.',
          body: { plaintext: 'Your order will be delivered to ${hotelAddress}.' },
          primaryCta__text: 'CONTINUE',
          primaryCta__href: null,
          secondaryCta__text: 'GO BACK',
          secondaryCta__href: null,
        },
      ],
    },
  },
};
