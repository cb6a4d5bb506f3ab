import type { Theme } from '../../theme';

/** `value` is the caller's own, and comes back with the item. */
export interface FilterItem {
  id: string;
  label: string;
  selected: boolean;
  value?: unknown;
}

export interface SorterGroup<S extends FilterItem = FilterItem> {
  id: string;
  label: string;
  sorters: readonly S[];
}

export interface FilterGroup<F extends FilterItem = FilterItem> {
  filters: readonly F[];
  id: string;
  label: string;
  /** "radio", "select" or "checkbox"; a group of another type is not shown. */
  type: string;
}

export interface SortFilterContent {
  applyButtonLabel: string;
  endDateLabel?: string;
  filterTitle: string;
  resetButtonLabel: string;
  selectDate?: string;
  startDateLabel?: string;
}

export interface DatePickerData {
  defaultEndDate: Date;
  defaultStartDate: Date;
  endDate: Date;
  startDate: Date;
}

export interface SortFilterProps<G extends FilterGroup = FilterGroup, S extends SorterGroup = SorterGroup> {
  content: SortFilterContent;
  /** The range, and the bounds it stays within. */
  datePickerData?: DatePickerData;
  filterGroups: readonly G[];
  /** In place of the content's title. */
  filterGroupsTitle?: string;
  onDateChange?: (which: 'end' | 'start', date: Date) => void;
  onFilterChange: (group: G, filter: G['filters'][number]) => void;
  onFiltersApply: () => void;
  onFiltersReset: () => void;
  onSorterChange: (group: S, sorter: S['sorters'][number]) => void;
  showActionButtons?: boolean;
  sorterGroups: readonly S[];
  /** The surrounding theme, unless it is given. */
  theme?: Theme;
  titleHeading?: number;
}
