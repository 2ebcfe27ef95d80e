/*
 * Builds the canned answer for offers and deals: one list for the en-us locale with eight deals,
 * namely one hero offer, four special ones and three brand ones. Small helpers fill in the fields
 * that the deals have in common. The list is put together anew at each call, but pictures, icon
 * and steps are constants that the deals share.
 */
import type { Deal, DealsContent, DealStep, RichText } from '@/content/types';

const DEMO = '/content/dam/demo';
const background = { _path: `${DEMO}/brand-thumbnails/brand-background.png` };
const star = { _path: `${DEMO}/icons/star.png` };
const family = { _path: `${DEMO}/people/family-beach.png` };

/**
 * Gives the same words in both forms: 'Earn' becomes the html '<p>Earn</p>' beside the plaintext
 * 'Earn'.
 */
const toText = (plaintext: string): RichText => ({ html: `<p>${plaintext}</p>`, plaintext });
/**
 * For a field that has to be there but says nothing; both forms are null, not empty strings.
 */
const noText: RichText = { html: null, plaintext: null };

const describeStep = (label: string, functionalitymapping: string): DealStep => ({
  multisteplabel: label,
  buttonCtaText: label,
  buttonCtaPath: null,
  functionalitymapping,
  memberOffers: [],
});
/**
 * One array for the hero offer and all special offers, so a change made through one deal would
 * show in the others and in later answers.
 */
const memberstep = [
  describeStep('Sign In', 'signin'),
  describeStep('Register', 'register'),
  describeStep('Book', 'book'),
];

/**
 * endDate comes after the spread, so it is null whatever the caller passes in dealPath.
 */
const describeDeal = (title: string, dealstype: string, dealPath: Deal['dealPath']): Deal => ({
  dealsShow: 'yes',
  dealstype,
  placement: null,
  productName: null,
  title,
  dealPath: { ...dealPath, endDate: null },
});

/**
 * The first and last headlines are alike on purpose of no rule here; the deals still differ by
 * title, 'Special Offer 1' and 'Special Offer 4', as that is counted from the position.
 */
const specialHeadlines = [
  'Get Double Points',
  'Earn up to x5 Bonus Points',
  'Earn those rewards!',
  'Get Double Points',
];
const brandHeadlines = ['Auto Club Member Discount', 'Retired Persons Member Discount', 'Government Employee Discount'];

export const buildMockOffersDealsResponse = (): DealsContent => ({
  data: {
    orderdealList: {
      items: [
        {
          title: 'Offers for Authenticated user',
          locale: 'en-us',
          deals: [
            describeDeal('Hero Carousel Offer 1', 'hero-carousel-offer', {
              shortheadlineText: toText('Book Your Next Getaway'),
              shortheadlineCopy: toText('Exclusive member rates'),
              shortImage: background,
              memberstep,
            }),
            ...specialHeadlines.map((headline, index) =>
              describeDeal(`Special Offer ${index + 1}`, 'special-offer', {
                shortheadlineText: toText(headline),
                shortheadlineCopy: toText('With this everyday rate for members'),
                shortImage: background,
                shorticonImage: star,
                memberstep,
              }),
            ),
            ...brandHeadlines.map((headline, index) =>
              describeDeal(`Brand Offer ${index + 1}`, 'brand-offer', {
                shortheadlineText: toText(headline),
                shortheadlineCopy: noText,
                shortImage: family,
              }),
            ),
          ],
        },
      ],
    },
  },
});
