/*
 * Holds the alerts that can be shown to app users and remembers which of them are published. Texts
 * and dates are made anew for each request, while the board keeps only the chosen kinds, so one
 * published alert can be read in either language. The published list lives in the closure of
 * `createAlertBoard`; two boards share nothing.
 */
import type { AlertContent } from '@/content/types';

import { richText } from '../parts';
import { type ContentRequest, describeImage, getText, writeDay } from '../request';

/**
 * The type below is derived from this list, and `describeAlerts` returns a record over that type.
 * A new kind added here won't compile until it has a description.
 */
export const alertKinds = ['general', 'outage'] as const;
export type AlertKind = (typeof alertKinds)[number];

const describeAlerts = (request: ContentRequest): Record<AlertKind, AlertContent> => {
  const text = getText(request);
  // The span moves with the request's day: on day 100 an alert runs from day 99 to day 107, so it
  // is current whenever it is read.
  const dates = { startDate: writeDay(request.today - 1), endDate: writeDay(request.today + 7) };
  const deals = 'https://www.zandoro.example/deals';
  return {
    general: {
      ...dates,
      alertId: 'storm-2',
      alertType: 'General',
      title: text('Storm on the Gulf Coast', 'Sturm an der Golfküste'),
      alertMessage: richText(
        text(
          'If your stay begins there this week, you may <b>change or cancel it</b> at no charge.',
          'Beginnt Ihr Aufenthalt diese Woche dort, können Sie ihn <b>kostenlos ändern oder stornieren</b>.',
        ),
      ),
      textIsRich: true,
      buttonLink__text: text('What to Do', 'Was Sie tun können'),
      buttonLink__href: { _path: '/contact-us/storm' },
      secondaryLink__text: text('Not Now', 'Jetzt nicht'),
      secondaryLink__href: { _path: deals },
    },
    outage: {
      ...dates,
      alertId: 'maintenance-7',
      alertType: 'Outage',
      title: text('We’ll Be Right Back', 'Wir sind gleich zurück'),
      alertMessage: {
        ...richText(''),
        html: text(
          '<p>Booking rests until 6 AM while we look after our systems.</p><p>Your stays are safe. <a href="/contact-us/stays">Ask us about one</a></p>',
          '<p>Bis 6 Uhr sind keine Buchungen möglich: Wir warten unsere Systeme.</p><p>Ihre Aufenthalte sind sicher. <a href="/contact-us/stays">Fragen Sie uns danach</a></p>',
        ),
      },
      textIsRich: true,
      backgroundImage: describeImage('night-stars'),
      buttonLink__text: text('Contact Us', 'Kontakt'),
      buttonLink__href: { _path: '/contact-us/' },
      secondaryLink__text: text('See Our Deals', 'Unsere Angebote'),
      secondaryLink__href: { _path: deals },
    },
  };
};

/** What the company has to say to everybody. That is nothing, until somebody publishes it. */
export function createAlertBoard() {
  let published: readonly AlertKind[] = [];
  return {
    publish: (kinds: readonly AlertKind[]): void => {
      // Replaces the earlier choice and does not add to it; an empty list takes the alerts down.
      published = kinds;
    },
    list: (request: ContentRequest) => {
      const alerts = describeAlerts(request);
      // Alerts come in the order in which they were published, and a kind named twice appears
      // twice.
      return { data: { mobileAlertList: { items: published.map((kind) => alerts[kind]) } } };
    },
  };
}

export type AlertBoard = ReturnType<typeof createAlertBoard>;
