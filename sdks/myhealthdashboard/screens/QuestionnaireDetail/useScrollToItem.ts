/*
 * Keeps the measured places of the items and scrolls the page to one of them. The maps and the
 * scroll ref are handed out for the drawing components to fill, and onScrollToItem reads them at
 * the moment of the call. Top-level items are placed by adding up heights, nested ones by adding
 * up their y within each parent.
 */
import { useMemo, useRef, useState } from 'react';

import type { ScrollViewHandle } from '@ui';

import type { DashboardQuestionnaireItem } from '../../services/questionnaires/types';
import type { ItemPlaces } from './QuestionnaireContext';

type Layouts = ItemPlaces['itemLayouts'];

const MARGIN = 10;

/** How far below the top of its ancestor an item lies; nothing for an item that is not among `items`. */
function getChildOffsetRecursive(
  items: DashboardQuestionnaireItem[],
  linkId: string,
  layouts: Layouts,
): number | undefined {
  for (const item of items) {
    const offset = item.linkId === linkId ? 0 : getChildOffsetRecursive(item.item ?? [], linkId, layouts);
    // Each y is relative to the parent: a question at 15 in a subgroup at 40 gives 55.
    if (offset !== undefined) return (layouts.get(item.linkId)?.y ?? 0) + offset;
  }
  return undefined;
}

export function getItemOffset(items: DashboardQuestionnaireItem[], linkId: string, layouts: Layouts): number {
  let offset = 0;
  for (const item of items) {
    // Stops before adding its own height, so the offset is the item's top edge.
    if (item.linkId === linkId) break;
    const inside = getChildOffsetRecursive(item.item ?? [], linkId, layouts);
    if (inside !== undefined) return offset + inside;
    offset += layouts.get(item.linkId)?.height ?? 0;
  }
  return offset;
}

/** `items` are those at the top level of the page. */
export function useScrollToItem(items: DashboardQuestionnaireItem[] | undefined) {
  // Made once and then changed in place: a new layout causes no render and leaves onScrollToItem
  // the same.
  const [{ itemLayouts, itemRefs }] = useState((): ItemPlaces => ({ itemLayouts: new Map(), itemRefs: new Map() }));
  const scrollRef = useRef<ScrollViewHandle>(null);

  return useMemo(() => {
    const onScrollToItem = (linkId: string) => {
      if (items) scrollRef.current?.scrollTo({ animated: true, y: getItemOffset(items, linkId, itemLayouts) + MARGIN });
    };
    return { itemLayouts, itemRefs, onScrollToItem, scrollRef };
  }, [itemLayouts, itemRefs, items]);
}
