type Read = (name: string, field: unknown) => unknown;

/**
 * Null counts as absent, at every depth: a field that holds it goes, so that a default steps in, and a list closes up.
 * 0, false and "" are values. `read` may look at each field first.
 */
export function withoutNull<Value>(value: Value, read: Read = (_, field) => field): Value {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map((entry) => withoutNull(entry, read)) as Value;
  if (typeof value !== 'object' || value === null) return (value ?? undefined) as Value;
  const fields = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNull(read(name, field), read)])) as Value;
}
