/*
 * Prepares the texts, state and handlers for one statement, and runs its download. A monthly
 * statement opens a drawer first, and the drawer then calls `download`; other statements call it
 * straight from the link.
 */
import { useState } from 'react';

import { formatDate } from '@core/format';
import { Claims, DateFormat } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { useEobDownload } from '../../components/Eob/useEobDownload';
import { CLAIMS_TAGS, type Eob, Screen } from '../../contract';

export function useEobDetails(eob: Eob, isMonthly: boolean) {
  const { content, getIconNode, metrics, navigation, styles } = useClaimsContext();
  const { downloadEob, hasFailed, loadingEobId } = useEobDownload();
  const [isDrawerOpen, setDrawerOpen] = useState(false);

  const texts = content.eobsSummaryScreen;
  const isReceipt = eob.type === Claims.EobType.REIMBURSEMENT_CHECK;
  // Turns an empty ID into undefined, because the `??` in the file name below would otherwise keep
  // the empty string instead of falling back to the date.
  const claimId = isMonthly ? undefined : eob.claims[0]?.id || undefined;
  // The set merges equal formatted dates: a one-day service shows one date, a longer one shows
  // start and end.
  const serviceDates = new Set([formatDate(eob.serviceStartDate), formatDate(eob.serviceEndDate)]);

  // Closes the drawer before awaiting, so it doesn't stay open during the download. `accessible`
  // is false unless the caller passes it.
  async function download(accessible = false) {
    setDrawerOpen(false);
    metrics.trackAction(isReceipt ? CLAIMS_TAGS.ACTIONS.EOB_REIMBURSEMENT_RECEIPT_LINK : CLAIMS_TAGS.ACTIONS.EOB_LINK);
    const fileName = (claimId ?? formatDate(eob.date, DateFormat.YYYY_MM_DD)) + (eob.type ?? '');
    await downloadEob({ accessible, claimId, eobId: eob.uid, fileName });
  }

  return {
    content: texts,
    download,
    getIconNode,
    hasFailed,
    isDrawerOpen,
    isLoading: loadingEobId !== undefined,
    onClaimPress: (claimNumber: string) => navigation.navigate(Screen.CLAIM_DETAILS, { claimNumber }),
    onDrawerClose: () => setDrawerOpen(false),
    onViewPress: () => (isMonthly ? setDrawerOpen(true) : void download()),
    serviceDates: [...serviceDates].join(' – '),
    styles: styles.eobDetails,
    viewLabel: isReceipt ? texts.viewReceipt : texts.viewEob,
  };
}
