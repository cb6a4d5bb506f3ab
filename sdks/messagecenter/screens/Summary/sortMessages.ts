import { SortOptions, sortWithBoolean, sortWithDate, sortWithString } from '@core/utils';

import type { MessageSummary } from '../../contract';

export enum MessageSortOption {
  NEWEST_FIRST = 'NEWEST_FIRST',
  OLDEST_FIRST = 'OLDEST_FIRST',
  READ = 'READ',
  SUBJECT_A_Z = 'SUBJECT_A_Z',
  SUBJECT_Z_A = 'SUBJECT_Z_A',
  UNREAD = 'UNREAD',
}

const { ASCENDING, DESCENDING } = SortOptions;

const byDate = (order: SortOptions) => (list: MessageSummary[]) =>
  sortWithDate(list, ({ received }) => received, order);
const byRead = (order: SortOptions) => (list: MessageSummary[]) =>
  sortWithBoolean(list, ({ read = true }) => read, order);
const bySubject = (order: SortOptions) => (list: MessageSummary[]) =>
  sortWithString(list, ({ subject }) => subject, order);

const sorters = {
  [MessageSortOption.NEWEST_FIRST]: byDate(DESCENDING),
  [MessageSortOption.OLDEST_FIRST]: byDate(ASCENDING),
  [MessageSortOption.READ]: byRead(DESCENDING),
  [MessageSortOption.SUBJECT_A_Z]: bySubject(ASCENDING),
  [MessageSortOption.SUBJECT_Z_A]: bySubject(DESCENDING),
  [MessageSortOption.UNREAD]: byRead(ASCENDING),
};

/** Messages that the option does not tell apart come newest first. */
export function sortMessages(option: MessageSortOption, messages: MessageSummary[]): MessageSummary[] {
  return sorters[option](byDate(DESCENDING)([...messages]));
}
