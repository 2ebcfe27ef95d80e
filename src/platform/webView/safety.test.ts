import { findCredential } from './findCredential';
import { writeBridge } from './frame/bridge';
import { writePage } from './frame/writePage';
import { matchesOrigin } from './matchesOrigin';
import { isSafeAddress } from './safeAddresses';

const credentials = [
  { host: 'stage.hotel.example', username: 'hotel', password: 'a' },
  { host: '.cards.example', username: 'card', password: 'b' },
];

test.each([
  ['https://stage.hotel.example/rooms', 'hotel'],
  ['https://apply.cards.example/form?x=1', 'card'],
  ['http://stage.hotel.example/', undefined],
  ['https://www.hotel.example/', undefined],
  ['https://stage.hotel.example.evil.example/', undefined],
  ['https://evilcards.example/', undefined],
  ['https://evil.example/?to=stage.hotel.example', undefined],
  ['about:blank', undefined],
  ['https://evil.example／.cards.example/', undefined],
])('%s is given the password of %s', (address, username) => {
  expect(findCredential(credentials, address)?.username).toBe(username);
});

test.each([
  ['https://hotel.example/', true],
  ['', true],
  ['about:blank', true],
  ['http://hotel.example/', false],
  ['javascript:alert(1)', false],
  ['file:///etc/passwd', false],
  ['no address', false],
  ['https://router.ⓛan/', false],
])('%s may be loaded: %s', (address, isSafe) => {
  expect(isSafeAddress(address)).toBe(isSafe);
});

test.each([
  [['*'], 'https://anywhere.example/x', true],
  [['*'], 'http://anywhere.example/x', false],
  [['*'], 'tel:+12135550100', false],
  [['about:blank'], 'https://hotel.example/', false],
  [['https://*.hotel.example'], 'https://www.hotel.example/rooms', true],
  [['https://*.hotel.example'], 'https://www-hotel.example/rooms', false],
])('a page limited to %j may go on to %s: %s', (patterns, address, isAllowed) => {
  expect(matchesOrigin(patterns, address)).toBe(isAllowed);
});

test.each([
  ['<!doctype html><html><head lang="en"><title>A</title>', '<!doctype html><html><head lang="en">!<title>A</title>'],
  ['<!DOCTYPE html><header>A</header>', '<!DOCTYPE html>!<header>A</header>'],
  ['<p>A</p>', '!<p>A</p>'],
])('the bridge comes before all that %s holds', (html, written) => {
  expect(writePage(html, '!')).toBe(written);
});

test('a script within the settings cannot end the bridge early', () => {
  const storage = { localStorage: { a: '</script><script>alert(1)' }, sessionStorage: {} };
  const bridge = writeBridge({ key: 'k', appOrigin: 'https://hotel.example', storage });
  expect(bridge.match(/<\/script>/g)).toHaveLength(1);
});
