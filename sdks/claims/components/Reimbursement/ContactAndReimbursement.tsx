/*
 * Shows how the claim will be paid, in one of two ways. With EFT_DEPENDENT on, there is only a
 * fixed note; otherwise the payment methods are loaded and reshaped into the structure that
 * ReimbursementDetails reads.
 */
import { Claims } from '@core/models';
import { LoadingIndicator } from '@ui';

import { useClaimsContext, useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsFeatures, Screen } from '../../contract';
import type { ElectronicFundTransferDetails, PaymentMethods } from '../../services/types';
import { Section } from '../Submission/Section';
import { DependentReimbursementNote } from './DependentNote';
import { ReimbursementDetails, ReimbursementError, useReimbursementTexts } from './ReimbursementDetails';
import { usePaymentMethods } from './usePaymentMethods';

function toFundDetails({ paperCheckAddress, paymentMethods }: PaymentMethods): ElectronicFundTransferDetails {
  // Without a default method both the account and the status stay undefined, and
  // ReimbursementDetails then shows the paper check address.
  const account = paymentMethods.find(({ isDefaultPayment }) => isDefaultPayment);
  return {
    address: paperCheckAddress,
    bankInformation: account,
    electronicFundTransferStatus: account && { code: Claims.ElectronicFundTransferCode.YES },
  };
}

function SubscriberContactReimbursement() {
  const { navigation } = useClaimsContext();
  const texts = useReimbursementTexts();
  // A retry clears the result, which brings the loading indicator back in place of the error. A
  // finished load without payments is what counts as the error.
  const { isLoading, payments, retry } = usePaymentMethods();

  return (
    <Section testID="claims.reimbursement" title={texts.title}>
      {isLoading && <LoadingIndicator />}
      {!isLoading && !payments && <ReimbursementError onRetry={retry} />}
      {payments && (
        <ReimbursementDetails
          electronicFundDetails={toFundDetails(payments)}
          onChangeReimbursementPress={() => navigation.navigate(Screen.ONLINE_CLAIM_EDIT_REIMBURSEMENT)}
        />
      )}
    </Section>
  );
}

/** How the claim will be paid. It never holds the claim back, not even when it cannot be loaded. */
export function ContactAndReimbursement() {
  const { content, features } = useClaimsContextOnly();
  // The loading hook lives in the subscriber's component, so choosing here between two components
  // keeps the request from being made when only the note is shown.
  if (!features.isEnabled(ClaimsFeatures.EFT_DEPENDENT)) return <SubscriberContactReimbursement />;
  return (
    <DependentReimbursementNote
      content={content.onlineClaimSubmissionContactAndReimbursement.contactAndReimbursement}
      testID="claim.onlineClaimSubmissionContactAndReimbursement.dependentNotice"
    />
  );
}
