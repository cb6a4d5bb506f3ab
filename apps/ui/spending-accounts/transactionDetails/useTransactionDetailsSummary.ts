/*
 * Supplies the remark for a transaction's status and the dates for its timeline, both worded from
 * the shared content. The two functions take the details as an argument, so the hook can be called
 * without them.
 */
import { type TransactionDetails, TransactionStatus } from '@models/lib/spending-accounts';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

export interface TimelineDate {
  date?: string;
  label: string;
}

export function useTransactionDetailsSummary() {
  const { content } = useSpendingAccountsContext('transactionDetailsSummary');
  // Partial, because only these statuses have a remark; another one yields an empty string, for
  // which LoadedDetails renders no text.
  const remarks: Partial<Record<TransactionStatus, string>> = {
    [TransactionStatus.Approved]: content.approvedRemarks,
    [TransactionStatus.Denied]: content.deniedRemarks,
    [TransactionStatus.Pending]: content.pendingRemarks,
  };
  return {
    getStatusDescription: ({ status }: TransactionDetails) => remarks[status] ?? '',
    getTimelineDates({ transactionServiceDetails }: TransactionDetails): TimelineDate[] {
      // Looks for the first claim that has timelines, which may not be the one getClaimDetails
      // returns: if the first service's claim lacks them and the second's has them, the second is
      // used here.
      const claim = transactionServiceDetails.find(({ claimServiceDetails }) => claimServiceDetails?.timelines);
      const { approvedDate, receivedDate, serviceDate } = claim?.claimServiceDetails?.timelines ?? {};
      // The order is the order of the steps on screen, as toClaimTimeline doesn't sort. Missing
      // dates stay in as undefined and are filtered out there.
      return [
        { date: serviceDate, label: content.serviceDate },
        { date: receivedDate, label: content.receivedDate },
        { date: approvedDate, label: content.approvedDate },
      ];
    },
  };
}
