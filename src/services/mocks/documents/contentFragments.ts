/*
 * Supplies two content fragments, keyed by path or by surface id. The content test expects the
 * fields of both directly under their keys, so a reader has to unwrap the second.
 */
import { settings } from '@/platform/settings/settings';

/**
 * Each sentence becomes a paragraph of its own.
 */
const greeting = [
  'Your level is Blue, your next level is Gold, and you have 446 points.',
  'Your hotel is Tavrel Inn by Zandoro Sample City, Sample City, NJ 07054, United States.',
  'Your website id is 11111.',
];

/** Fragments come in two shapes: bare, and inside an `item`. */
export const contentFragmentsDocument = {
  data: {
    '/content/dam/zandoro/ajo/en-us/testing/testing': {
      title: 'Hello Sample Member',
      text: { html: greeting.map((text) => `<p>${text}</p>`).join('') },
      linktext: 'Test Link',
    },
    memberCardSurfaceId: {
      item: {
        text: { html: '<p>Your next level is {{nextMemberLevel}}.</p>' },
        buttonurl: settings.webHosts.prod,
        buttontext: 'Learn More',
      },
    },
  },
};
