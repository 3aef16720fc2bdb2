/**
 * Follows each name key by key from the outer record, making a list or record where none exists
 * yet, and writes the value at the last key. An empty key takes the list's length, so "tags[]"
 * sent twice fills places 0 and 1.
 */
type Fields = Record<string, unknown>;

/** Gathers "key[]" and "key[0][name]" into lists, and "key[name]" into a record. */
export function fieldsOf(parts: Iterable<[string, unknown]>) {
  const fields: Fields = {};
  for (const [name, value] of parts) {
    const keys = name.replaceAll(']', '').split('[');
    let holder = fields;
    keys.forEach((key, depth) => {
      const at = key || String(holder.length);
      const next = keys.at(depth + 1);
      if (next === undefined) return void (holder[at] = value);
      if (key === '__proto__') throw new Error('no field');
      if (!Object.hasOwn(holder, at)) holder[at] = next === '' || next === '0' ? [] : {};
      holder = holder[at] as Fields;
    });
  }
  return fields;
}
