/*
 * Turns the content server's answer, whose shape isn't taken on trust, into the alerts of the
 * homepage. `transformAEMAlertResponse` tells the older form from the newer and sends each record
 * to its own mapper. Both mappers share the helpers for titles, ids and dates, so an alert follows
 * the same fallbacks in either form. Fields are read as unknown values, and unusable ones are
 * replaced by a default or left out.
 */
import { parseDate } from '../dates/parseDate';
import { HomepageAlertType } from '../constants';
import { resolveLink } from '../markup/resolveLink';
import { toPlainText } from '../markup/toPlainText';
import { asFilledText, asRecords, asText, getIn, isRecord, type UnknownRecord } from '../records';
import type { AlertContent } from '../types';

export interface AlertCta {
  label: string;
  /** A path of the company's site or an absolute address. */
  url: string;
}

export interface HomepageAlert {
  id: string;
  type: HomepageAlertType;
  title: string;
  /** HTML */
  message: string;
  isRichText: boolean;
  /** ISO 8601 in UTC, like `endDateTime`. */
  startDateTime: string;
  endDateTime: string;
  backgroundImageUrl?: string;
  primaryCTA?: AlertCta;
  secondaryCTA?: AlertCta;
}

/** An alert without a start has begun, one without an end stays until editors take it away. */
const LONG_AGO = '1970-01-01T00:00:00.000Z';
const OPEN_END = '9999-12-31T23:59:59.999Z';

const toInstant = (value: unknown, otherwise: string): string => {
  const text = asFilledText(value);
  if (!text) return otherwise;
  // A bare day is pinned to midnight UTC, so that it means the same instant in every time zone.
  const isDateOnly = /^\d{4}-\d{2}-\d{2}$/.test(text);
  const date = parseDate(isDateOnly ? `${text}T00:00:00Z` : text);
  // `toISOString` throws on an invalid date, so that case has to be caught first.
  return Number.isNaN(date.getTime()) ? otherwise : date.toISOString();
};

/** The first bold words, else the first sentence. */
const findTitle = (message: string): string => {
  // Matches only a `<b>` without attributes and without tags inside. `<b>Pool <i>closed</i></b>`
  // doesn't match and falls through to the first sentence.
  const bold = /<b>([^<]+)<\/b>/.exec(message)?.[1];
  if (bold) return toPlainText(bold);
  // `||` rather than `??`, because a message that is empty or begins with a full stop gives an
  // empty string, not undefined.
  return (
    toPlainText(message)
      .split(/[.!?\n]/, 1)[0]
      ?.slice(0, 50) || 'Alert'
  );
};

/** The same alert must have the same id after every load: guests dismiss alerts by it. */
const makeId = (title: string, startDate: unknown) => `alert-${title}-${asText(startDate) ?? ''}`;

const toCta = (text: unknown, href: unknown): AlertCta | undefined => {
  const label = asFilledText(text);
  const url = asFilledText(getIn(href, '_path'));
  // All three must hold, else there is no button. The address is kept as written: `resolveLink`
  // only decides whether it can be used.
  return label && url && resolveLink(url) ? { label, url } : undefined;
};

const toAlert = (item: AlertContent): HomepageAlert => {
  const message = asText(getIn(item.alertMessage, 'html')) ?? '';
  const title = asFilledText(item.title) ?? findTitle(message);
  // Any other kind, or none, becomes a general alert.
  const isOutage = asText(item.alertType)?.toLowerCase() === HomepageAlertType.OUTAGE;
  const backgroundImageUrl = asFilledText(getIn(item.backgroundImage, 'path'));
  const primaryCTA = toCta(item.buttonLink__text, item.buttonLink__href);
  const secondaryCTA = toCta(item.secondaryLink__text, item.secondaryLink__href);
  // Optional fields without a value are left out, not set to undefined.
  return {
    id: asFilledText(item.alertId) ?? makeId(title, item.startDate),
    type: isOutage ? HomepageAlertType.OUTAGE : HomepageAlertType.GENERAL,
    title,
    message,
    isRichText: item.textIsRich === true,
    startDateTime: toInstant(item.startDate, LONG_AGO),
    endDateTime: toInstant(item.endDate, OPEN_END),
    ...(backgroundImageUrl ? { backgroundImageUrl } : {}),
    ...(primaryCTA ? { primaryCTA } : {}),
    ...(secondaryCTA ? { secondaryCTA } : {}),
  };
};

/** An older form of the answer holds one outage, bare. */
const toSitewideAlert = (alert: UnknownRecord): HomepageAlert => {
  // In this form the message is the text itself, not an object with `html`.
  const message = asText(alert.alertMessage) ?? '';
  const title = findTitle(message);
  return {
    id: asFilledText(alert.siteWideAlertId) ?? makeId(title, alert.startDateTime),
    type: HomepageAlertType.OUTAGE,
    title,
    message,
    isRichText: asText(alert.textIsRich)?.toLowerCase() === 'true',
    startDateTime: toInstant(alert.startDateTime, LONG_AGO),
    endDateTime: toInstant(alert.endDateTime, OPEN_END),
  };
};

export const transformAEMAlertResponse = (response: unknown): { alerts: HomepageAlert[] } => {
  const single = getIn(response, 'sitewidealert');
  // The older form wins: when it is there, the lists below aren't looked at.
  if (isRecord(single)) return { alerts: [toSitewideAlert(single)] };
  // In order of preference. The first that is an array is taken, even an empty one, and the lists
  // are never merged.
  const lists = [
    getIn(response, 'data', 'homeSitewideAlertDataList', 'items'),
    getIn(response, 'alerts'),
    getIn(response, 'homepageAlerts'),
  ];
  // Without any array `find` gives undefined, which `asRecords` turns into an empty list.
  return { alerts: asRecords<AlertContent>(lists.find(Array.isArray)).map(toAlert) };
};
