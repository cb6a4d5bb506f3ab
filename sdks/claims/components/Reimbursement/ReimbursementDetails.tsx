/*
 * Shows the payment method of a claim as a card with an optional link to change it, and the error
 * that takes its place when loading fails. Both draw on one text hook, which picks the medical or
 * the test kit wording.
 */
import { formatAddress, getFullName } from '@core/format';
import { Claims } from '@core/models';
import { Card, ExternalLink, InlineAlert, Link, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsFeatures, type ElectronicFundTransferDetails } from '../../contract';
import { useTestKitCheck } from '../../hooks/useTestKitCheck';
import { getAccountNumber } from '../../utils/format';

export function useReimbursementTexts() {
  const { medical, testKit } = useClaimsContextOnly().content.onlineClaimSubmissionReimbursement;
  return useTestKitCheck(medical, testKit).updatedContent;
}

interface ReimbursementDetailsProps {
  electronicFundDetails: ElectronicFundTransferDetails;
  /**
   * If left out, the link and its disclaimer are both hidden, even with DIRECT_DEPOSIT on.
   */
  onChangeReimbursementPress?: () => void;
}

export function ReimbursementDetails({ electronicFundDetails, onChangeReimbursementPress }: ReimbursementDetailsProps) {
  const { features, styles } = useClaimsContextOnly();
  const texts = useReimbursementTexts();
  const { address, bankInformation, electronicFundTransferStatus, memberDetails } = electronicFundDetails;
  const isEnrolled = electronicFundTransferStatus?.code === Claims.ElectronicFundTransferCode.YES;
  // A bank account counts only when the status is YES. An enrolled member without an account
  // number is treated like one who is paid by check.
  const account = isEnrolled ? bankInformation?.accountNumber : undefined;
  // The card's heading tests the same account value, so the heading and these lines cannot
  // disagree.
  const lines = account
    ? [getAccountNumber(texts.accountNumber, account, '*****')]
    : [address.streetAddress1, formatAddress(address)];

  // Empty lines are filtered out, so a missing name or street leaves no blank row in the card.
  return (
    <>
      <Card flat styles={{ container: styles.submissionStep.card }}>
        <Text h5>{account ? texts.directDeposit : texts.paperCheck}</Text>
        {[getFullName(memberDetails), ...lines].filter(Boolean).map((line) => (
          <Text key={line}>{line}</Text>
        ))}
      </Card>
      {features.isEnabled(ClaimsFeatures.DIRECT_DEPOSIT) && onChangeReimbursementPress && (
        <>
          <ExternalLink label={texts.changeReimbursementMethod} onPress={onChangeReimbursementPress} />
          <Text bodySmall style={styles.submissionStep.note}>
            {texts.reimbursementDisclaimer}
          </Text>
        </>
      )}
    </>
  );
}

export function ReimbursementError({ onRetry }: { onRetry: () => void }) {
  // The retry label comes from the upload texts, so a change of wording there also shows here.
  const { content } = useClaimsContextOnly();
  const texts = useReimbursementTexts();
  return (
    <InlineAlert type="error">
      <Text bodySmall>{texts.loadError}</Text>
      <Link label={content.onlineClaimsSubmission.uploadClaim.retry} onPress={onRetry} />
    </InlineAlert>
  );
}
