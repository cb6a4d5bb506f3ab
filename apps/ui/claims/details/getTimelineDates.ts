import { createDateTime, formatDate } from '@microapps/ui';
import { type Claim, ClaimStatus } from '@models/lib/claims';

import { formatLabel } from '@core/format';

interface TimelineTexts {
  /** Names the status through `${status}`. */
  processDate: string;
  receivedDate: string;
  serviceDate: string;
}

/** How far a claim has come. For one that is pending that is today. */
export function getTimelineDates(
  { billablePeriod, status, supportingInfo }: Claim,
  { processDate, receivedDate, serviceDate }: TimelineTexts,
  statusName: string,
) {
  const isPending = status.code === ClaimStatus.Pending;
  return [
    { date: billablePeriod.start, label: serviceDate },
    { date: supportingInfo.receiveDate, label: receivedDate },
    {
      date: isPending ? (createDateTime().toISODate() ?? undefined) : supportingInfo.processDate,
      label: formatLabel(processDate, { status: statusName.toLowerCase() }),
    },
  ];
}

/** The steps that have a date. A claim that is not done stands at the last. */
export function toSteps(dates: ReturnType<typeof getTimelineDates>, isPending: boolean) {
  const known = dates.flatMap(({ date, label }) => (date ? [{ date, label }] : []));
  return known.map(({ date, label }, index) => ({
    current: isPending && index === known.length - 1,
    status: isPending && index === known.length - 1 ? undefined : ('completed' as const),
    subtitle: formatDate(date, 'SHORT_WITH_LEADING_ZEROS'),
    title: label,
  }));
}
