/** What the map holds under the key, or else what `load` gives. Readers share a running load; a failure is not kept. */
export function getOrSet<Key, Value>(
  map: Map<Key, Promise<Value>>,
  key: Key,
  load: () => Promise<Value>,
): Promise<Value> {
  const held = map.get(key);
  if (held) return held;
  const loading = load();
  map.set(key, loading);
  loading.catch(() => {
    // The map may have been emptied and filled again meanwhile.
    if (map.get(key) === loading) map.delete(key);
  });
  return loading;
}
