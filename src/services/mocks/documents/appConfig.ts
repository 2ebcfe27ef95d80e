/*
 * The canned app configuration: general settings, three empty lists and ten brands. describeBrand
 * gives the brands a common shape, and the logos passed to it differ so that readers meet several
 * cases: null, an empty object, a path alone, and a path with a picture address.
 */
import { getSamplePicture } from '@/content/images/getServicePicture';

const thumbnails = '/content/dam/page-thumbnails/brands';
const tavrelInnLogo = {
  path: `${thumbnails}/tavrel-inn.png`,
  type: 'image',
  _dmS7Url: getSamplePicture('tavrel-inn'),
};
/**
 * Unlike the logo above, this one has no picture address, which leaves a reader only the path.
 */
const pressfieldLogo = { path: `${thumbnails}/pressfield.png`, type: 'image', _dmS7Url: null };

/**
 * All six logo fields start as null, and the spread comes last so that given logos replace them.
 * For 'HV' the black logo becomes {}, which is truthy though it holds no path, so a check for null
 * alone does not prove there is a picture.
 */
const describeBrand = (code: string, brandName: string, logos = {}) => ({
  brandId: code,
  brandCode: code,
  brandName,
  brandLogoAndroid: null,
  brandLogoIos2x: null,
  brandLogoIos3x: null,
  brandLogoWhite: null,
  brandLogoBlack: null,
  brandLogoShort: null,
  ...logos,
});

/**
 * The brand 'IV' is named as not participating but has no entry in brandInfo, so a lookup of its
 * name there finds nothing.
 */
export const appConfigDocument = {
  data: {
    mobileAppConfig: {
      item: {
        maxRoomCount: 9,
        deepLinkingConfigPath: {
          path: '/content/dam/zandoro/deep-linking-mobile-config/deepLinkingMobileConfig.json',
        },
        zrNonParticipatingBrands: ['IV'],
        digitalPFPIATAList: null,
        sameDayBooking__enableJsonFormat: false,
        sameDayBooking__cutoffTime: '04:00',
        sameDayBooking__enabled: true,
        showOnlyConfigInfo: [],
        corpAndRateCodes: null,
        featureFlags__sendAdobeJourneyData: null,
        smsEligibleCountries: null,
        botmanProtectedEndpoints: null,
      },
    },
    airlineMilesPartners: { items: [] },
    deviceVersion: { items: [] },
    unicodeCharacters: { items: [] },
    brandInfo: {
      items: [
        describeBrand('GM', 'Glimmet DE'),
        describeBrand('CB', 'Corbel House DE'),
        describeBrand('VN', 'Vantry Inn DE'),
        describeBrand('HV', 'Heartvale Inn', { brandLogoBlack: {} }),
        describeBrand('UV', 'upvale', { brandLogoWhite: {} }),
        describeBrand('TS', 'Tressal Suites by Zandoro'),
        describeBrand('CV', 'Calvenly'),
        describeBrand('SB', 'Sample Brand', {
          brandLogoWhite: tavrelInnLogo,
          brandLogoBlack: tavrelInnLogo,
          brandLogoShort: {},
        }),
        describeBrand('PF', 'Pressfield', {
          brandLogoWhite: pressfieldLogo,
          brandLogoBlack: pressfieldLogo,
          brandLogoShort: pressfieldLogo,
        }),
        describeBrand('ZH', 'Zandoro'),
      ],
    },
  },
};
