type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

function isEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isObject(a) || !isObject(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => Object.hasOwn(b, key) && isEqual(a[key], b[key]));
}

/** What a record holds that differs from another one: of a record changed deep inside, only the changed branch. */
export function difference<Value extends object>(object: Value, base: object): Partial<Value> {
  const changes: Fields = Array.isArray(object) ? ([] as unknown as Fields) : {};
  const before = base as Fields;
  for (const [key, value] of Object.entries(object) as [string, unknown][]) {
    if (isEqual(value, before[key])) continue;
    changes[key] = isObject(value) && isObject(before[key]) ? difference(value, before[key]) : value;
  }
  return changes as Partial<Value>;
}
