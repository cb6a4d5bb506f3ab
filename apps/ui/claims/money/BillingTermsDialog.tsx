/*
 * Shows the same terms as the BillingTerms screen, but takes the claim type and amounts as props
 * and leaves visibility to its owner. The close button and the dialog's own dismissal both call
 * onDismiss, and nothing here hides the dialog by itself.
 */
import type { IdTag } from '@microapps/runtime';
import { Dialog } from '@microapps/ui';

import type { BillingTermsParams } from '../paths';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { BillingTermsList } from './BillingTermsList';
import { useBillingTermsData } from './useBillingTermsData';

interface BillingTermsDialogProps extends Omit<BillingTermsParams, 'source'> {
  /** Of the component that shows it. */
  analyticsId?: IdTag;
  onDismiss: () => void;
  visible: boolean;
}

/** The terms on a window that has room for a dialog. */
export function BillingTermsDialog({
  analyticsId,
  claimTypeCode,
  onDismiss,
  visible,
  ...amounts
}: BillingTermsDialogProps) {
  const context = useClaimsMicroappContext('billingTermsDialog');
  const { billingTerms, title } = useBillingTermsData(claimTypeCode, amounts);
  // With the owner's tag the close click is reported under the owner's ids; without it the
  // dialog's own are used.
  const id = analyticsId ?? context.analyticsId;
  return (
    <Dialog
      actions={[{ analytics: id`close-button-click`, label: context.content.closeButton, onPress: onDismiss }]}
      onDismiss={onDismiss}
      testID={context.testId`dialog`}
      title={title}
      visible={visible}
    >
      <BillingTermsList billingTerms={billingTerms} />
    </Dialog>
  );
}
