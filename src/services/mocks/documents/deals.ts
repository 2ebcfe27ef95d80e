/**
 * Supplies a list with one deal for a signed-in guest's booking screen, nested as the content
 * service answers: list, items, deals and the deal's path, which holds the card, the landing page
 * and the registration steps. Rich text goes through one helper that wraps it in a paragraph under
 * `html`, while labels stay plain strings. A reader must handle both forms.
 */
const write = (text: string) => ({ html: `<p>${text}</p>` });
/**
 * Shared by two fields below, so that the promotion code stays the same passcode with a 'p' in
 * front.
 */
const passcode = 'abcdef';

/**
 * The content test looks for this deal's title and its minimum stay of 3 nights, so a change to
 * either must be made there too. Images and the step's page are objects with a `_path`, whereas
 * the partner pages are plain strings. The short headline ends in four non-breaking spaces, which
 * an ordinary space wouldn't match. Null stands for a missing button address and missing terms,
 * though the button has a text.
 */
export const dealsDocument = {
  data: {
    orderdealList: {
      items: [
        {
          title: 'Authenticated Booking',
          locale: 'en-us',
          deals: [
            {
              dealsShow: 'yes',
              dealstype: 'type2',
              placement: 'heding',
              productName: 'P2',
              title: 'Deal Model 2',
              dealPath: {
                cardDisclaimerText: 'Card disclaimer',
                cardEyebrowText: 'Card eyebrow',
                landingPageEyebrow: 'Page eyebrow',
                shortheadlineText: write('Short headline\u00a0\u00a0\u00a0\u00a0'),
                shortheadlineCopy: write('Short copy'),
                startDate: '2025-12-16T11:50:00.000+01:00',
                endDate: '2025-12-29T11:50:00.000+01:00',
                buttonCtaText: 'Sample button',
                buttonCtaUrl: null,
                isDetailPageRequired: true,
                extinturl: 'internal',
                campaignid: 'xcz',
                channel: 'web',
                language: 'en-us',
                passcode,
                kestropromocode: `p${passcode}`,
                dealsRegistration: 'Sign-In & Register Required',
                minLengthStay: 3,
                shorticonImage: { _path: '/content/dam/page-thumbnails/about.png' },
                dealcarousel2icon: { _path: '/content/dam/images/global/logos/zan_logo_rev.svg' },
                shortImage: { _path: '/content/dam/images/global/logos/zandoro-rewards.png' },
                longheadlineText: write('Long headline'),
                longheadlineSubhead: write('Long subheading'),
                longheadlineCopy: write('Long copy'),
                longiconImage: { _path: '/content/dam/demo/icons/percentage.png' },
                longImage: { _path: '/content/dam/demo/icons/star.png' },
                termsandconditions: null,
                authPartnerURL: '/content/zandoro/tv/en-us',
                unauthPartnerURL: '/content/zandoro/tv',
                countryTag: ['zor:image-category/exterior-view/aerial-view'],
                dealBrandTag: ['properties:style/color'],
                memberstep: [
                  {
                    multisteplabel: 'Sample step',
                    buttonCtaText: 'Step button',
                    buttonCtaPath: { _path: '/content/zandoro/components/en-us' },
                    buttonCtaUrl: 'https://www.example.com/step-1',
                    functionalitymapping: 'book',
                    memberOffers: [
                      { memberdescriptionkey: 'texttoaddress1', memberdescriptiondetail: write('Text of the step') },
                      { memberdescriptionkey: 'descriptionstep2', memberdescriptiondetail: write('More of the step') },
                    ],
                  },
                ],
              },
            },
          ],
        },
      ],
    },
  },
};
