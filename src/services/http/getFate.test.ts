/*
 * Checks which fate `getFate` reads from a failure. The first table covers what an answer says, by
 * its status, its codes and its words; the second covers requests without an answer, where the
 * network's state at sending and now decides.
 */
import { onlineManager } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { buildServiceError } from '../errors';

import { type Fate, getFate } from './getFate';
import { buildSessionEnded } from './sessionEnded';

/**
 * A failure of the HTTP client with a response. It has no error code, so the rule for a broken
 * network can't apply.
 */
const fail = (status: number, data: unknown = '') =>
  new AxiosError('Failed', undefined, undefined, undefined, { status, data } as AxiosResponse);
/**
 * A service error without a cause has no status of its own: `getFate` takes 200, and the body
 * alone decides.
 */
const answer = (data: unknown) => buildServiceError('No confirmation', data);
/**
 * No JSON, so there is no verdict in it and the status decides: 403 and 404 give "untouched", 200
 * gives "unknown".
 */
const page = '<html>We are working on it</html>';

// A code in the body goes before the status: 331 with status 500 is a refusal. From 500 to 599 a
// reason makes it "untouched", except for 502 and 504, and 448 stays "unknown" too. "500" as a
// reason is no reason, as it has only digits, and `ErrorMessage` isn't looked at for one, so
// "Sorry" stays "unknown". A lost status is checked before the token: 502 with code 401 is
// "unknown".
test.each<[string, unknown, Fate]>([
  ['no room is left', answer({ errmsg: 'Sold out' }), 'refused'],
  ['a reason with a code, whatever the status', fail(500, { errorCode: '331', errmsg: 'Declined' }), 'refused'],
  ['a reason that came as text', fail(400, '{"ErrorMessage":"Sold out"}'), 'refused'],
  ['a text for a cancellation', answer({ errorText: 'Too late' }), 'refused'],
  ['a code alone', answer({ errorCode: 425 }), 'refused'],
  ['an error without a word', answer({ Status: 'Error' }), 'refused'],
  ['no success', answer({ success: false }), 'refused'],

  ['an ended session', fail(401), 'untouched'],
  ['an ended session in the body', fail(500, { ErrorCode: '401', ErrorMessage: 'Unauthorized' }), 'untouched'],
  ['what was never sent, as its member has left', buildSessionEnded(), 'untouched'],
  ['a robot', fail(403, page), 'untouched'],
  ['a busy gateway', fail(503, { errmsg: 'Service Unavailable' }), 'untouched'],
  ['the same, read as a service’s word', buildServiceError('Busy', { ErrorMessage: 'Busy' }, fail(429)), 'untouched'],
  ['a path that is gone', fail(404, page), 'untouched'],
  // A declined card, or a room that was booked before something broke.
  ['code 500 with a reason', answer({ ErrorCode: '0500', errmsg: 'Declined' }), 'untouched'],
  ['status 500 with a reason', fail(500, { errorMessage: 'Declined' }), 'untouched'],
  ['a busy gateway behind the service', answer({ errorCode: '503', errmsg: 'Service Unavailable' }), 'untouched'],

  ['a gateway that got no answer', fail(504, { errmsg: 'Timeout' }), 'unknown'],
  ['a gateway that got a bad one', fail(502, { ErrorCode: '401' }), 'unknown'],
  ['a gateway behind the service that got none', answer({ statusCode: 504, errmsg: 'Timeout' }), 'unknown'],
  ['a status that nobody has heard of', fail(524, { errmsg: 'Timeout' }), 'unknown'],
  ['an error without a reason', fail(500, { message: 'Internal Server Error' }), 'unknown'],
  ['an error whose reason is its code', answer({ InternalErrorCode: '500', errorMessage: '500' }), 'unknown'],
  ['a system error', answer({ errorCode: '448', errmsg: 'System error' }), 'unknown'],
  ['a system error’s other place', fail(400, { statusCode: 448, errmsg: 'System error' }), 'unknown'],
  [
    'code 500, however polite',
    answer({ Status: 'Error', ErrorCode: 500, ErrorMessage: 'Sorry', success: false }),
    'unknown',
  ],
  ['code 500 with any status', fail(400, { ErrorCode: '0500', ErrorMessage: 'Sorry' }), 'unknown'],
  ['a page', answer(page), 'unknown'],
  ['an empty answer', answer(undefined), 'unknown'],
  ['a booking without a number', answer({ roomDetails: [{ confirmation: '' }] }), 'unknown'],
  ['a request that was given up', new AxiosError('timeout', AxiosError.ECONNABORTED), 'unknown'],
  ['a phone’s own failure', new TypeError('Network request failed'), 'unknown'],
])('%s: %p is %s', (_name, failure, fate) => expect(getFate(failure)).toBe(fate));

// The columns are whether the phone was offline at sending, whether it is online now, the error's
// code, the fate, and the text in the answer's place. "Untouched" needs a broken connection and no
// network both times; a timeout, told by its code or by that text, rules it out.
test.each<[string, boolean, boolean, string, Fate, string?]>([
  ['neither then nor now', true, false, AxiosError.ERR_NETWORK, 'untouched'],
  ['not when it was sent, as far as the phone knew', true, true, AxiosError.ERR_NETWORK, 'unknown'],
  ['not since it was sent', false, false, AxiosError.ERR_NETWORK, 'unknown'],
  ['all the time, though the phone knows of none', true, false, AxiosError.ECONNABORTED, 'unknown'],
  ['all the time, though the Android phone knows of none', true, false, AxiosError.ERR_NETWORK, 'unknown', 'timeout'],
])('there is a network %s', (_name, wasOffline, isOnline, code, fate, responseText = '') => {
  // The manager is shared by the whole module, so the row sets it before the call and puts it back
  // afterwards.
  onlineManager.setOnline(isOnline);
  const request = { wasOffline } as InternalAxiosRequestConfig;
  // There is no response, hence no body and no verdict: only the config, the code and the
  // request's text can decide.
  expect(getFate(new AxiosError('No answer', code, request, { responseText }))).toBe(fate);
  onlineManager.setOnline(true);
});
