import { createContext, type ReactNode, use, useMemo, useState } from 'react';

export const ACTION_ITEMS_PER_PAGE = 10;

export enum ActionItemsTab {
  ACTIVE = 'ACTIVE',
  PAST = 'PAST',
}

export type ListType = 'active' | 'past';

interface Pagination {
  activeTab: ActionItemsTab;
  maxItemsToRender: Record<ListType, number>;
  setActiveTab: (tab: ActionItemsTab) => void;
  /** Sets the limit of the selected tab. */
  updateItemsToRender: (count: number) => void;
}

const FIRST_PAGES = { active: ACTION_ITEMS_PER_PAGE, past: ACTION_ITEMS_PER_PAGE };

const PaginationContext = createContext<Pagination>({
  activeTab: ActionItemsTab.ACTIVE,
  maxItemsToRender: FIRST_PAGES,
  setActiveTab() {
    throw new Error('context not available');
  },
  updateItemsToRender() {},
});

export const usePagination = () => use(PaginationContext);

/** Counted from 1. */
export const getPageNumberOfActionItem = (index: number) => Math.floor(index / ACTION_ITEMS_PER_PAGE) + 1;

export function PaginationProvider({ children }: { children: ReactNode }) {
  const [activeTab, setActiveTab] = useState(ActionItemsTab.ACTIVE);
  const [maxItemsToRender, setLimits] = useState(FIRST_PAGES);
  const value = useMemo(() => {
    const list: ListType = activeTab === ActionItemsTab.PAST ? 'past' : 'active';
    const updateItemsToRender = (count: number) => setLimits((limits) => ({ ...limits, [list]: count }));
    return { activeTab, maxItemsToRender, setActiveTab, updateItemsToRender };
  }, [activeTab, maxItemsToRender]);

  return <PaginationContext value={value}>{children}</PaginationContext>;
}
