/*
 * Checks how the data of a push are gathered and which link is taken from them. `pack` builds
 * messages byte by byte, and they are read back through `extractNotificationData`, so the decoder
 * is tested through its caller. Further tables cover which source wins and the order of the link
 * keys.
 */
import { extractDeepLinkUrlWithKey, extractNotificationData } from './pushData';

const PACKED = 'com.salesforce.marketingcloud.notifications.EXTRA_MESSAGE';

/** As Android writes: a text is its length, its letters and a zero, filled up to four bytes. */
function pack(pieces: readonly (number | string)[]): Record<string, number> {
  const parts = pieces.map((piece) => {
    // Letters and closing zero take two bytes each, rounded up to four: 'm1' needs 3 units, so 2
    // times 4 = 8 bytes. An empty text is its length alone, since the reader looks for no zero
    // after a length of 0.
    const size = typeof piece === 'string' && piece ? Math.ceil((piece.length + 1) / 2) * 4 : 0;
    const bytes = Buffer.alloc(4 + size);
    bytes.writeInt32LE(typeof piece === 'string' ? piece.length : piece);
    if (typeof piece === 'string') bytes.write(piece, 4, 'utf16le');
    return bytes;
  });
  // The bytes come out signed, so the 0xFC of ü stands as -4 and the decoder has to wrap it back
  // to 252.
  return Object.fromEntries(new Int8Array(Buffer.concat(parts)).entries());
}

const ABSENT = -1;
const message = ['m1', 'r1', 'zandoro://a', 'Grüße', '', 7, 'Köln 🏨', ABSENT, ABSENT, 'push', 1, 2, 3, 4, 5, 6];
const fields = { _m: 'm1', _r: 'r1', url: 'zandoro://a', alert: 'Grüße', sound: '', title: 'Köln 🏨', type: 'push' };

/**
 * Without its final six bytes 'spa' keeps only the s. Reading then fails, and even the complete
 * fields before it are given up.
 */
const cutShort = Object.fromEntries(Object.entries(pack([...message, 1, 'shop', 'spa'])).slice(0, -6));

test.each([
  ['without pairs', pack([...message, 0]), fields],
  ['whose pair replaces the link', pack([...message, 1, 'url', 'zandoro://b']), { ...fields, url: 'zandoro://b' }],
  ['with pairs that say nothing', pack([...message, 2, '', 'x', 'y', ABSENT]), fields],
  ['that was cut short', cutShort, {}],
  ['that claims a text of two thousand million letters', pack([2_000_000_000]), {}],
  ['that is empty', {}, {}],
])('a packed message %s', (_name, packed, expected) => {
  expect(extractNotificationData({}, { payload: { [PACKED]: packed, url: 'unseen' } })).toEqual(expected);
});

test.each([
  ['the content before the whole message', { url: 'a', count: 3 }, { url: 'b', title: 'T' }, { url: 'a', title: 'T' }],
  ['only the whole message beside a packed one', { [PACKED]: {}, url: 'a' }, { url: 'b', aps: {} }, { url: 'b' }],
])('the data are %s', (_name, data, payload, expected) => {
  expect(extractNotificationData({ data }, { payload })).toEqual(expected);
});

test.each([
  [
    { uri: 'f', adb_uri: 'e', actionUri: 'd', _pl: 'c', _od: 'b', url: 'a' },
    { url: 'a', key: 'url' },
  ],
  [
    { uri: 'f', _od: ' b ', url: '  ' },
    { url: 'b', key: '_od' },
  ],
  [{ link: 'a' }, undefined],
])('of %j the link is %j', (data, link) => {
  expect(extractDeepLinkUrlWithKey({ data })).toEqual(link);
});
