/**
 * Provides two alerts with the same text, dates and links. They differ in id, brand, type and
 * `textIsRich`, although both carry HTML.
 */
const home = { _path: '/content/zandoro/zan/en-us/home' };

/**
 * Spread into both alerts. The copies are shallow, so nested objects such as `home` are the same
 * ones in both.
 */
const shared = {
  backgroundImage: { path: '/content/dam/zandoro/logos/app-store.png' },
  startDate: '2026-03-26T12:03:00.000-05:00',
  endDate: '2026-03-30T12:03:00.000-05:00',
  buttonLink__text: 'Know More',
  buttonLink__href: home,
  secondaryLink__text: 'View details',
  secondaryLink__href: home,
};

const notice = {
  title: 'Service Disruption',
  alertMessage: {
    html: '<p>We are at work.<br>Some services aren&#39;t available during maintenance. Please come back later.</p>',
  },
};

export const sitewideAlertsDocument = {
  data: {
    mobileAlertList: {
      items: [
        { alertId: 'alert-001', alertBrands: 'zr', ...notice, textIsRich: false, alertType: 'General', ...shared },
        { alertId: 'alert-002', alertBrands: 'sk', ...notice, textIsRich: true, alertType: 'outage', ...shared },
      ],
    },
  },
};
