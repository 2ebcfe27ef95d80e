import type { AxiosRequestConfig } from 'axios';

import { writeId } from '@/content/records';

import { readBody } from '../http/dropNulls';
import { isEmpty } from '../http/isEmpty';
import { getHeaders } from '../http/jsonRequests';
import { apiClient } from '../http/registry';

export const formContentType = { 'Content-Type': 'application/x-www-form-urlencoded' };

/** Without a confirmation nothing counts as booked, changed or canceled. */
export const NO_CONFIRMATION = 'No confirmation returned. Please verify your details and try again.';

/** A number that the guest can name. An empty one, as a refused booking may carry it, is none. */
export const isConfirmation = (value: unknown): boolean =>
  typeof value === 'number' ? Boolean(value) : !isEmpty(value);

/** The service may write a confirmation number as a number. From here on it is a text. */
export const nameStay = <Stay extends { confirmation: string }>(stay: Stay): Stay => ({
  ...stay,
  confirmation: writeId(stay.confirmation),
});

/** Absent fields are left out, empty ones are sent. */
export function toForm(fields: object): string {
  const form = new URLSearchParams();
  for (const [name, value] of Object.entries(fields) as [string, string | number | boolean | null | undefined][]) {
    if (value !== undefined && value !== null) form.append(name, String(value));
  }
  return form.toString();
}

/**
 * Gives whatever body a success status brings; it may be a page instead of a record. Its lists keep their places: the first
 * room proves a booking.
 */
export async function postForm(path: string, fields: object, options?: AxiosRequestConfig): Promise<unknown> {
  const headers = { ...getHeaders(options), ...formContentType };
  const config = { ...options, headers, transformResponse: readBody({ keepsEntries: true }) };
  return (await apiClient.post<unknown>(path, toForm(fields), config)).data;
}
