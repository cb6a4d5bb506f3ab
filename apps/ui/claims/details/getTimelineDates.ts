import { createDateTime, formatDate } from '@microapps/ui';
import { type Claim, ClaimStatus } from '@models/lib/claims';

import { formatLabel } from '@core/format';

import { getStatusColor, getStatusIcon } from './getStatusColor';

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
      isOutcome: true,
      label: formatLabel(processDate, { status: statusName.toLowerCase() }),
    },
  ];
}

/** The steps that have a date. A claim that is not done stands at the last; any other shows there how it ended. */
export function toSteps(dates: ReturnType<typeof getTimelineDates>, status: Claim['status']) {
  const isPending = status.code === ClaimStatus.Pending;
  // Filled, as those of the steps before it, whose sign says already that a claim was approved.
  const outcome =
    status.code === ClaimStatus.Approved
      ? undefined
      : { color: getStatusColor(status), name: getStatusIcon(status).replace('-outline', '') };
  const known = dates.flatMap(({ date, isOutcome, label }) => (date ? [{ date, isOutcome, label }] : []));
  return known.map(({ date, isOutcome, label }, index) => ({
    current: isPending && index === known.length - 1,
    icon: isOutcome && !isPending ? outcome : undefined,
    status: isPending && index === known.length - 1 ? undefined : ('completed' as const),
    subtitle: formatDate(date, 'SHORT_WITH_LEADING_ZEROS'),
    title: label,
  }));
}
