import type { LinkRequest } from '@core/host';

import { useDashboardContextOnly } from '../DashboardContext';

/** Makes the press handler of a control that is tracked and then leads to another feature. */
export function useTrackedLink() {
  const { metrics, navigationHandler } = useDashboardContextOnly();
  return (tag: string, link: LinkRequest) => () => {
    metrics.trackAction(tag);
    navigationHandler.linkTo(link);
  };
}
