/*
 * Sorts a claim's EOB documents into kinds and downloads them for the details screen. A document
 * that counts as monthly is first kept in monthlyEob, and downloadMonthlyEob then fetches it with
 * the accessible choice; a failure there sets hasMonthlyError. The rest download at once, and a
 * failure leads to the email screen. The email status lives in the shared claims state and is
 * cleared on a direct press and on leaving.
 */
import { useEffect, useState } from 'react';

import { Claims } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { useEobDownload } from '../../components/Eob/useEobDownload';
import { type Claim, type ClaimEobDocument, CLAIMS_TAGS, ClaimsFeatures, Screen } from '../../contract';

const { EOB_LINK, EOB_REIMBURSEMENT_RECEIPT_LINK } = CLAIMS_TAGS.ACTIONS;

export function useClaimEobs({ claimId, class: { code } }: Claim) {
  const { content, features, metrics, navigation, setState, state } = useClaimsContext();
  const { downloadEob, loadingEobId } = useEobDownload();
  const [monthlyEob, setMonthlyEob] = useState<ClaimEobDocument>();
  const [hasMonthlyError, setMonthlyError] = useState(false);

  // Whoever comes again has read the confirmation.
  useEffect(() => () => setState({ emailEOBRequestStatus: false }), [setState]);

  const hasMonthly = code === Claims.ClaimTypeCode.MEDICAL && features.isEnabled(ClaimsFeatures.EOB_MEDICAL_MONTHLY);
  // A document with no levelType counts as monthly too, once the claim is medical and the feature
  // is on.
  const isMonthly = ({ levelType }: ClaimEobDocument) => hasMonthly && levelType !== Claims.LevelType.TRANSACTIONAL;
  const isReceipt = ({ typeCode }: ClaimEobDocument) => typeCode === Claims.EobType.REIMBURSEMENT_CHECK;
  const requestOf = ({ typeCode, uid }: ClaimEobDocument) => ({ claimId, eobId: uid, fileName: claimId + typeCode });

  return {
    async downloadMonthlyEob(accessible: boolean) {
      if (!monthlyEob) return;
      // Emptying the state ends the choice before the download begins. The request below still has
      // its document, because monthlyEob here is the value from this render.
      setMonthlyEob(undefined);
      setMonthlyError(false);
      await downloadEob({ ...requestOf(monthlyEob), accessible }, () => setMonthlyError(true));
    },
    getLabel(eob: ClaimEobDocument) {
      if (isReceipt(eob)) return content.claimDetails.reimbursementReceipt;
      return isMonthly(eob) ? content.claimDetails.monthlyEob : content.claimDetails.eob;
    },
    async handleDownloadEob(eob: ClaimEobDocument) {
      setState({ emailEOBRequestStatus: false });
      if (isMonthly(eob)) {
        setMonthlyEob(eob);
        return;
      }
      metrics.trackAction(isReceipt(eob) ? EOB_REIMBURSEMENT_RECEIPT_LINK : EOB_LINK);
      await downloadEob(requestOf(eob), () => {
        navigation.navigate(Screen.EMAIL_EOB, { claimId, downloadFailed: true });
      });
    },
    hasMonthlyError,
    loadingEobId,
    monthlyEob,
    onMonthlyDrawerClose: () => setMonthlyEob(undefined),
    wasEmailed: state.emailEOBRequestStatus && state.emailedClaimId === claimId,
  };
}
