import { useState } from 'react';

import { isSameContent } from '../cache/argumentsKey';
import { useAsyncResource } from './useAsyncResource';

/**
 * A list that grows page by page. `argumentsFor` gives the service's arguments once `loaded` items are there, and an
 * answer holds those and the next ones, as `PaginatedCache` puts them together. Other arguments are another list.
 *
 * The rest belongs to the kit's `PaginationLoader`, and the boundary around that shows the wait, a failure and its retry:
 *
 *     const { page, ...loader } = usePagedList(recordsService.getVisits, (loaded) => [memberId, loaded]);
 *     {page?.items.map((visit) => <Visit key={visit.id} visit={visit} />)}
 *     <errorBoundary.inline><PaginationLoader {...loader} buttonTitle={content.loadMore} /></errorBoundary.inline>
 */
export function usePagedList<TPage, A extends unknown[] | []>(
  fn: (...args: A) => Promise<TPage>,
  argumentsFor: (loaded: number) => NoInfer<A>,
) {
  const args = argumentsFor(0);
  const [reader, update] = useAsyncResource(fn, ...args);
  const [shown, setShown] = useState<{ args: A; page?: TPage }>({ args });
  if (!isSameContent(args, shown.args)) {
    setShown({ args });
    update(...args);
  }

  return {
    /** The newest answer; absent until the first has come. */
    page: shown.page,
    onDataLoad: () => setShown({ args, page: reader() }),
    onLoadMorePress: (loaded: number) => update(...argumentsFor(loaded)),
    reader,
  };
}
