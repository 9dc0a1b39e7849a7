/**
 * Null counts as absent, at every depth: a field that holds it goes, so that a default steps in, and a list closes up.
 * 0, false and "" are values.
 */
export function withoutNull<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNull) as Value;
  if (typeof value !== 'object' || value === null) return (value ?? undefined) as Value;
  const fields = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNull(field)])) as Value;
}
