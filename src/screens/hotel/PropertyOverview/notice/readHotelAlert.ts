/*
 * Turns a hotel's notices, whose shape is not known, into at most one alert of plain text with an
 * optional link.
 */
import type { AlertLink } from '@/components/PropertyAlertPanel/PropertyAlertPanel';
import { removeEditingCharacters } from '@/components/richText/plainText';
import { resolveLink } from '@/content/markup/resolveLink';
import { asRecords, asText, getIn } from '@/content/records';

export interface HotelAlert {
  title: string;
  message: string;
  /** Missing when it could not be opened. */
  link?: AlertLink;
}

/** The first of a hotel's notices that has a title. */
export function readHotelAlert(notifications: unknown): HotelAlert | undefined {
  // Trimming makes a blank title count as none: with the titles ' ' and 'Pool', the second notice
  // is taken.
  const notice = asRecords(notifications).find((entry) => asText(getIn(entry, 'title'))?.trim());
  if (!notice) return undefined;
  const text = asText(getIn(notice, 'learnMoreLink', 'text'));
  const url = resolveLink(asText(getIn(notice, 'learnMoreLink', 'href')) ?? '');
  // The link is added only when it has both a text and an address; otherwise the key is left out.
  return {
    title: removeEditingCharacters(asText(getIn(notice, 'title')) ?? ''),
    message: removeEditingCharacters(asText(getIn(notice, 'description')) ?? ''),
    ...(text && url && { link: { text, url } }),
  };
}
