/**
 * Everything that a deployment decides: hosts, domains, ids and public keys. Values that end in `.example` are
 * placeholders that nobody can own; replace them here, or by the environment variable named beside them.
 * What must never reach a browser stands in `secrets.ts`.
 */

const companyDomain = process.env.EXPO_PUBLIC_COMPANY_DOMAIN || 'zandoro.example';
const contentDomain = process.env.EXPO_PUBLIC_CONTENT_DOMAIN || 'content.zandoro.example';
const identityDomain = process.env.EXPO_PUBLIC_IDENTITY_DOMAIN || 'login.zandoro.example';

const webHost = (label: string) => `https://${label}.${companyDomain}`;
const contentHost = (label: string) => `https://publish-${label}.${contentDomain}`;
const storeIds = {
  /** Also the bundle's identifier on iPhones. */
  android: process.env.EXPO_PUBLIC_APP_ID || 'example.zandoro.guest',
  ios: process.env.EXPO_PUBLIC_APP_STORE_ID || '000000000',
};
const readList = (text: string) => text.split(',').map((entry) => entry.trim());
const mapKey = process.env.EXPO_PUBLIC_MAP_KEY || '';

export const settings = {
  companyDomain,
  companyAddress: `https://${companyDomain}`,
  contentDomain,

  /** The web service host of each environment. */
  webHosts: {
    dev65: webHost('dev65'),
    dev3: webHost('dev3'),
    dev1: webHost('dev1'),
    fqax: webHost('fqax'),
    fqa: webHost('fqa'),
    rqa: webHost('rqa'),
    preview: webHost('preview'),
    stage: webHost('stage'),
    prod1: webHost('prod1'),
    prod: webHost('www'),
  },

  /** Pages of these hosts open in the app; the last one counts the clicks in the company's e-mails. */
  linkHosts: [
    companyDomain,
    ...['www', 'prod1', 'preview', 'rqa', 'fqa', 'fqax', 'dev65', 'test1', 'test2', 'test3', 'click.mail'].map(
      (label) => `${label}.${companyDomain}`,
    ),
  ],

  /** Web sites beside the company's main one. */
  webDomains: {
    loyalty: 'zandororewards.example',
    loyaltyShopSignIn: 'login.shop.zandororewards.example',
    subscription: 'zrcorvia.example',
    creditCard: 'plenorcard.example',
    debitCard: 'plenordebit.example',
    vacationRental: 'zandorovacations.example',
    vacationBrand: 'tessarovacations.example',
    businessTravel: 'zandorobusiness.example',
    rewardsCatalogue: 'services.rewardscatalogue.example',
    pointsPurchase: 'zandoro.pointspurchase.example',
  },
  webTestDomains: {
    rewardsCatalogue: 'services-staging.rewardscatalogue.example',
    rewardsCatalogueSignIn: 'login-staging.rewardscatalogue.example',
  },

  /** The help centre's pages, and the system behind them that signs members in. Its secrets stand in `secrets.ts`. */
  helpCentre: {
    production: {
      host: process.env.EXPO_PUBLIC_HELP_HOST || 'https://crm.help.example',
      pageUrl: process.env.EXPO_PUBLIC_HELP_PAGE || 'https://help.zandoro.example/s',
      clientId: process.env.EXPO_PUBLIC_HELP_CLIENT || '',
    },
    test: {
      host: process.env.EXPO_PUBLIC_HELP_TEST_HOST || 'https://sandbox.crm.help.example',
      pageUrl: process.env.EXPO_PUBLIC_HELP_TEST_PAGE || 'https://development.help.example/s/home',
      clientId: process.env.EXPO_PUBLIC_HELP_TEST_CLIENT || '',
    },
  },

  /** The publish hosts of the content platform. */
  contentHosts: {
    development: contentHost('dev'),
    production: contentHost('prod'),
    fqax: contentHost('fqax'),
    fqa: contentHost('fqa'),
    rqa: contentHost('rqa'),
    stage: contentHost('stage'),
    authoring: 'http://127.0.0.1:4502',
  },
  imageHost: `https://images.${companyDomain}`,

  /** The green programme's badge, the same for every hotel: a path on the web site. */
  greenBadgePicture:
    process.env.EXPO_PUBLIC_GREEN_BADGE_PICTURE || '/adobe/dynamicmedia/deliver/zandoro-green/zandoro-green.png',

  /** The identity provider's tenants. The sandbox's domain holds the letters "sb", by which the two are told apart. */
  identity: {
    sandbox: {
      domain: `sb-${identityDomain}`,
      clientId: 'Rt7mQw2Lz9XcVb4Nk1Hs8Pf6Jd3Gy5Ua',
      tenantHost: 'zandoro-sb.identity.example',
    },
    production: {
      domain: identityDomain,
      clientId: 'Wx3Kc8Nv1Bq6Tz9Md4Lf7Hr2Ys5Pj0Eg',
      tenantHost: 'zandoro.identity.example',
    },
  },

  experiencePlatform: {
    /** The ids of its datastreams. Those of its tag environments look alike, and bring neither offers nor messages. */
    environmentIds: {
      development: process.env.EXPO_PUBLIC_EXPERIENCE_DEVELOPMENT_ID || 'zandoro-guest-app/development',
      staging: process.env.EXPO_PUBLIC_EXPERIENCE_STAGING_ID || 'zandoro-guest-app/staging',
      production: process.env.EXPO_PUBLIC_EXPERIENCE_PRODUCTION_ID || 'zandoro-guest-app/production',
    },
    edgeHost: process.env.EXPO_PUBLIC_EXPERIENCE_HOST || 'https://edge.experience.example',
  },

  errorReporting: {
    intakeHost: process.env.EXPO_PUBLIC_MONITORING_HOST || 'https://intake.monitoring.example',
    clientToken: process.env.EXPO_PUBLIC_MONITORING_TOKEN || '',
    applicationId: process.env.EXPO_PUBLIC_MONITORING_APPLICATION || '',
  },

  /** The app's own token at the service that shows survey forms. */
  feedback: { apiToken: process.env.EXPO_PUBLIC_FEEDBACK_TOKEN || '' },

  /** The app's own ids at the advertising partner: who asks, and for which place. These are made up. */
  advertising: {
    partnerId: process.env.EXPO_PUBLIC_ADVERTISING_PARTNER || '5c1d7a60-3f2e-4b8a-9d41-6e0b7f2c8a15',
    placementId: process.env.EXPO_PUBLIC_ADVERTISING_PLACEMENT || 'b7e42f19-08c6-4d3b-a5f7-1c9d60e38b24',
  },

  /** The app's ids at the guest-messaging vendor. */
  guestMessaging: {
    productionAppId: process.env.EXPO_PUBLIC_GUEST_MESSAGING_APP || '',
    stagingAppId: process.env.EXPO_PUBLIC_GUEST_MESSAGING_STAGING_APP || '',
  },

  mapPlatform: {
    host: 'https://maps.googleapis.com',
    /** Shows the way to a hotel where no map application does. */
    website: 'https://www.google.com',
    /** For questions about places. Each use has a key of its own, which can be restricted to it; a common one stands in. */
    key: process.env.EXPO_PUBLIC_MAP_KEY_PLACES || mapKey,
    androidKey: process.env.EXPO_PUBLIC_MAP_KEY_ANDROID || mapKey,
    iosKey: process.env.EXPO_PUBLIC_MAP_KEY_IOS || mapKey,
  },

  /**
   * Knows what there is to see around a hotel. For guests this is a server of the company, which adds the key of the places
   * service: a key in the app could be read by anybody.
   */
  placesService: process.env.EXPO_PUBLIC_PLACES_SERVICE || webHost('places'),

  /** Where pages that the app writes get its typeface. */
  webFonts: {
    stylesHost: process.env.EXPO_PUBLIC_FONT_STYLES_HOST || 'https://styles.fonts.example',
    filesHost: process.env.EXPO_PUBLIC_FONT_FILES_HOST || 'https://files.fonts.example',
  },

  /** Public addresses of films, by their media id. */
  videoPlatform: {
    mediaEndpoint: process.env.EXPO_PUBLIC_VIDEO_MEDIA_ENDPOINT || 'https://cdn.video.example/v2/media',
  },

  /** Called when the loyalty service names no number. */
  memberServicesNumber: process.env.EXPO_PUBLIC_MEMBER_SERVICES_NUMBER || '+18005550142',
  /** These three stand in the app's own texts, which count where editors have written none. */
  memberServicesFax: process.env.EXPO_PUBLIC_MEMBER_SERVICES_FAX || '605-555-0163',
  memberServicesAddress: process.env.EXPO_PUBLIC_MEMBER_SERVICES_ADDRESS || 'P.O. Box 4090, Alder Falls, SD 57000',
  reservationsNumber: process.env.EXPO_PUBLIC_RESERVATIONS_NUMBER || '800-555-0157',

  /** The web sites of the bank that issues the company's credit cards. */
  cardIssuerDomain: process.env.EXPO_PUBLIC_CARD_ISSUER_DOMAIN || 'cards.example',
  /** The types under which members' profiles list those cards. These are made up; the bank's own come with the build. */
  cardIssuerCardTypes: readList(
    process.env.EXPO_PUBLIC_CARD_ISSUER_CARD_TYPES || 'ZRC,ZRCB,ZRCE,ZRCEP,ZRCP,ZRCBE,ZRCBEP,ZRC1,ZRC2,ZRCBIZ1',
  ),
  /** The same of the Canadian bank's card. */
  canadaCardTypes: readList(process.env.EXPO_PUBLIC_CANADA_CARD_TYPES || 'CZC,CZP'),
  /** The same of the programme's own two cards. With the premier one points never expire. */
  premierCardType: process.env.EXPO_PUBLIC_PREMIER_CARD_TYPE || 'PLNPRM',
  plusCardType: process.env.EXPO_PUBLIC_PLUS_CARD_TYPE || 'PLNPLS',

  /** Brands that are a level of a larger brand, each with that brand. */
  tierBrands: readList(process.env.EXPO_PUBLIC_TIER_BRANDS || 'ZG:ZN,ZH:ZN,ZC:ZN,GM:KL,RL:KL'),

  /** The web sites of partners whose terms the app shows. */
  casinoPartnerDomain: process.env.EXPO_PUBLIC_CASINO_DOMAIN || 'caesars.example',
  restaurantPartnerDomain: process.env.EXPO_PUBLIC_RESTAURANT_DOMAIN || 'restaurants.example',
  /** Takes the orders of all environments that don't serve guests. */
  restaurantPartnerTestDomain: process.env.EXPO_PUBLIC_RESTAURANT_TEST_DOMAIN || 'qa.restaurants.example',

  storeIds,

  /** Where guests get a newer app. */
  storePages: {
    android: `https://play.google.com/store/apps/details?id=${storeIds.android}`,
    ios: `https://apps.apple.com/app/id${storeIds.ios}`,
  },

  /** Where the page finds the local hotel company when it was not served by it. */
  mockServerAddress: process.env.EXPO_PUBLIC_COMPANY_ADDRESS || '',
};
