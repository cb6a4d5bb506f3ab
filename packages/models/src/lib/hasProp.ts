/** Whether a value of unknown shape, such as a caught error, has a property. Inherited ones count. */
export function hasProp<K extends PropertyKey>(value: unknown, key: K): value is Record<K, unknown> {
  return typeof value === 'object' && value !== null && key in value;
}
