import { overlay } from '@core/utils';

import type { Overrides } from './types';

const merged = new WeakMap<object, WeakMap<object, object>>();

/**
 * Lays `layer` over `sheet`; a property set to `undefined` is cleared. The same pair always gives the same object, so
 * components can call this on every render, and must never change the result.
 */
export function applyStyles<Sheet extends object>(sheet: Sheet, layer: NoInfer<Overrides<Sheet>> | undefined): Sheet {
  return mergeOnce(sheet, layer);
}

/** `applyStyles` for callers that know by other means that the layer fits the sheet. */
export function mergeOnce<Sheet extends object>(sheet: Sheet, layer: object | undefined): Sheet {
  if (!layer) return sheet;
  const byLayer = merged.get(sheet) ?? new WeakMap<object, object>();
  const result: object = byLayer.get(layer) ?? overlay(sheet, layer);
  merged.set(sheet, byLayer.set(layer, result));
  return result as Sheet;
}

interface LayerOptions<Layer extends string> {
  params: Partial<Record<NoInfer<Layer>, boolean>>;
  variants?: readonly Layer[];
  states?: readonly Layer[];
}

/**
 * Stacks the layers that `params` switches on: variants, then states, each in the order listed. A layer nested in an
 * earlier one (`inverted.disabled`) refines the layer of that name.
 */
export function applyLayers<Layer extends string, Sheet extends Record<Layer, object>>(
  sheet: Sheet,
  { params, variants = [], states = [] }: LayerOptions<Layer>,
): Sheet {
  return [...variants, ...states].reduce(
    (result, name) => (params[name] ? mergeOnce(result, result[name]) : result),
    sheet,
  );
}
