import type { Language } from '@core/models';
import { deepmergeReplaceArray } from '@core/utils';

import type { ContentArea } from './contentVersions';

/** Part of an area's texts. `overrides` holds further blocks for a line of business, brand, state or plan. */
export interface ContentOverrideBlock {
  overrides?: Record<string, ContentOverrideBlock>;
  [text: string]: unknown;
}

export type AreaOverrides = Partial<Record<ContentArea, ContentOverrideBlock>>;

export type ContentOverrideTree = Record<Language, AreaOverrides>;

export type ContentCriteria = Partial<Record<'business' | 'brand' | 'state' | 'planCode', string | null>>;

/** The texts of a block that apply to a member. A plan wins over a state, a state over a brand, a brand over a line. */
export function mergeContentOverrides(block: ContentOverrideBlock, criteria: ContentCriteria): Record<string, unknown> {
  const { overrides, ...texts } = block;
  const { business, brand, state, planCode } = criteria;
  return [business, brand, state, planCode].reduce<Record<string, unknown>>((merged, value) => {
    const branch = value && overrides?.[value];
    return branch ? deepmergeReplaceArray(merged, mergeContentOverrides(branch, criteria)) : merged;
  }, texts);
}

/** The overrides of several areas, each limited to the members that `selector` matches. */
export function onlyFor(selector: string, areas: AreaOverrides): AreaOverrides {
  return Object.fromEntries(Object.entries(areas).map(([area, block]) => [area, { overrides: { [selector]: block } }]));
}
