/*
 * Checks how codes and messages are read out of error bodies and what counts as empty. Then it
 * sends the same answers through three ways of posting, to show which of them turn an error body
 * into a failure.
 */
import { answerRequests } from '../../jest/answerRequests';

import {
  buildServiceError,
  getZorServiceErrorCode,
  getZorServiceErrorMessage,
  normalizeZorServiceErrorCode,
} from './errors';
import { isEmpty } from './http/isEmpty';
import { postJson, postRequest, postZorJson } from './http/jsonRequests';

// Only 500 is padded: 1 stays "1". A zero-width space survives `trim`, so it has to be recognised
// as empty before the code is taken.
test.each([
  ['500', '0500'],
  [' 500 ', '0500'],
  [500, '0500'],
  ['0500', '0500'],
  ['1007', '1007'],
  [1, '1'],
  ['\u200B', undefined],
  [Number.NaN, undefined],
  [true, undefined],
])('the code %p is %p', (code, expected) => expect(normalizeZorServiceErrorCode(code)).toBe(expected));

// A text is parsed as JSON first. "<html>" can't be, stays a text and so has no fields to read.
test.each([
  [{ ErrorMessage: ' Sold out ' }, 'Sold out'],
  ['{"ErrorMessage":"Sold out"}', 'Sold out'],
  [{ ErrorMessage: ' \u200B ' }, undefined],
  [{ ErrorMessage: 5 }, undefined],
  ['<html>', undefined],
])('the body %p says %p', (body, message) => expect(getZorServiceErrorMessage(body)).toBe(message));

// An empty `ErrorCode` is normalised to undefined, which lets the internal one through; a filled
// one wins.
test('the internal code counts when the code is empty', () => {
  expect(getZorServiceErrorCode({ ErrorCode: '', InternalErrorCode: 500 })).toBe('0500');
  expect(getZorServiceErrorCode({ ErrorCode: '1007', InternalErrorCode: '500' })).toBe('1007');
});

test.each([
  [null, true],
  [' \uFEFF\u200B', true],
  ['a', false],
  [0, true],
  [[], true],
  [{ a: undefined }, false],
])('%p is empty: %p', (value, expected) => expect(isEmpty(value)).toBe(expected));

const returned = 'the body';
const http = 'Request failed with status code 500';

/**
 * Makes one text of either outcome, so that a row can list them side by side. A service error
 * without words shows as ''.
 */
const read = (answer: Promise<unknown>) =>
  answer.then(
    () => returned,
    (failure: Error) => failure.message,
  );

/** What each way of posting makes of an answer: the body, the service's error, or the client's. */
test.each([
  [200, { Status: 'Error' }, returned, '', ''],
  [200, { Status: 'Error', ErrorMessage: 'No' }, returned, 'No', 'No'],
  [200, { ErrorMessage: 'No' }, returned, 'No', returned],
  [200, JSON.stringify('{"Status":"Error","ErrorMessage":"No"}'), returned, 'No', returned],
  [500, { ErrorMessage: 'No' }, http, 'No', 'No'],
  [500, '', http, http, http],
])('status %p with %p', async (status, body, ...expected) => {
  answerRequests(body, status);
  // The order is that of the expected columns. In the row with the doubly encoded body the
  // client's parsing leaves a text, and only `postZorJson` looks into that.
  expect([
    await read(postJson('/x', {})),
    await read(postZorJson('/x', {})),
    await read(postRequest('/x', {}, {})),
  ]).toEqual(expected);
});

test('a service error keeps the body', () => {
  expect(buildServiceError(undefined, { a: 1 })).toMatchObject({ message: '', data: { a: 1 } });
});
