type Fields = Record<string, string>;

/** The message's fields in their order; numbers that nobody needs stand between them. */
const layout = [
  '_m _r url alert sound'.split(' '),
  [null],
  'title subtitle category type'.split(' '),
  [null, null, null, null, null, null],
].flat();

/** Reads what Android has written: little-endian, each piece beginning at a multiple of four. Fails at the end. */
function createReader(bytes: DataView) {
  let place = 0;

  const readInteger = (): number => {
    const value = bytes.getInt32(place, true);
    place += 4;
    return value;
  };

  /** Nothing for a text that was not set. */
  const readText = (): string | undefined => {
    const length = readInteger();
    if (length < 0) return undefined;
    if (length === 0) return '';
    const start = place;
    const end = start + 2 * length;
    bytes.getUint16(end, true); // the zero that ends the text: without it a piece is missing
    place = Math.ceil((end + 2) / 4) * 4;
    return Array.from({ length }, (_, index) => String.fromCharCode(bytes.getUint16(start + 2 * index, true))).join('');
  };

  return { readInteger, readText };
}

function readFields({ readInteger, readText }: ReturnType<typeof createReader>): Fields {
  const fields = new Map<string, string>();
  const keep = (name: string | undefined, text: string | undefined) => {
    if (name && text !== undefined) fields.set(name, text);
  };
  for (const name of layout) {
    if (name) keep(name, readText());
    else readInteger();
  }
  const count = readInteger();
  for (let pair = 0; pair < count; pair += 1) keep(readText(), readText());
  return Object.fromEntries(fields);
}

/**
 * On Android the push-marketing SDK hands its message over as a record of single bytes by their places. A message that
 * can't be read to its end holds nothing.
 */
export function decodeSfmcExtraMessage(bytes: Readonly<Record<string, unknown>>): Fields {
  const values = Array.from({ length: Object.keys(bytes).length }, (_, place) => Number(bytes[place]));
  try {
    return readFields(createReader(new DataView(Uint8Array.from(values).buffer)));
  } catch {
    return {};
  }
}
