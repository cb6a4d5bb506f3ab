/*
 * Turns the summary of a claim into labelled, ready-written fields. The printed sheet takes its
 * facts from the same list, so a change to the fields or their order shows there too.
 */
import { formatDate } from '@microapps/ui';

import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export interface DetailsField {
  key: string;
  label: string;
  value: string;
  /**
   * A second name for the provider, set just when it differs from the value.
   */
  additionalInfo?: string;
}

/** What the card of a claim says without being opened. */
export function useClaimFormatting() {
  const { content } = useClaimsMicroappContext('claimDetailsGrid');
  const formatCurrencySafe = useFormatCurrencySafe();
  // An absent or empty date becomes the notAvailable text, so that value remains a string.
  const write = (date: string | undefined) =>
    date ? formatDate(date, 'SHORT_WITH_LEADING_ZEROS') : content.notAvailable;
  return {
    getClaimDetailsFields({
      billedAmount,
      careProvider,
      memberName,
      receivedDate,
      serviceDate,
      serviceFrom,
    }: ClaimSummaryItem): DetailsField[] {
      // If careProvider and serviceFrom are the same, the name is given once. The keys are fixed
      // words, independent of the language of the labels.
      return [
        { key: 'patient', label: content.patient, value: memberName },
        {
          additionalInfo: careProvider === serviceFrom ? undefined : careProvider,
          key: 'provider',
          label: content.provider,
          value: serviceFrom,
        },
        { key: 'service-date', label: content.serviceDate, value: write(serviceDate) },
        { key: 'received-date', label: content.receivedDate, value: write(receivedDate) },
        { key: 'billed', label: content.billed, value: formatCurrencySafe(billedAmount) },
      ];
    },
  };
}
