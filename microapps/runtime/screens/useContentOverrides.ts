import { overlay } from '@core/utils';

/** By the table below: the last that was laid over it, and what came of it. */
const merged = new WeakMap<object, { overrides: object; texts: object }>();

/**
 * A micro app's texts with those of its back end laid over them. That builds every text there is, so it is done once for
 * all components.
 */
export function useContentOverrides<T extends object>(content: T, overrides: object): T {
  const held = merged.get(content);
  // Under a table is what was made of that table.
  if (held?.overrides === overrides) return held.texts as T;
  const texts = overlay(content, overrides);
  merged.set(content, { overrides, texts });
  return texts;
}
