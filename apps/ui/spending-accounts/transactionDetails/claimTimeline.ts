import { createDateTime, formatDate } from '@microapps/ui';

import type { TimelineDate } from './useTransactionDetailsSummary';

/** The dated steps of a claim. The first that is not over is the current one. */
export function toClaimTimeline(dates: readonly TimelineDate[]) {
  const today = createDateTime().startOf('day');
  const steps = dates.flatMap(({ date, label }) => (date ? [{ day: createDateTime(date).startOf('day'), label }] : []));
  const currentIndex = steps.findIndex(({ day }) => day >= today);
  return steps.map(({ day, label }, index) => {
    const current = index === currentIndex;
    const isOver = day < today || index < currentIndex;
    const status = isOver ? ('completed' as const) : current ? ('current' as const) : ('unattended' as const);
    return { current, status, subtitle: formatDate(day), title: label };
  });
}
