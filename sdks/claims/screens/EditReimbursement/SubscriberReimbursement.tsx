/*
 * Shows how the member is reimbursed: a card for each bank account, then one for the paper check,
 * with a drawer for adding an account and a popup that confirms a deletion. State and calls to the
 * back end live in useSubscriberReimbursement; presses go up to it, and the new list, the busy
 * flag and the outcome come back down. While an update runs, the links on the cards are disabled
 * and the add button shows that it is loading.
 */
import { View } from 'react-native';

import { formatAddress } from '@core/format';
import { BankPaymentType } from '@core/models';
import { Drawer, InlineBoundary, PageAlert, ScreenError, ScreenLoading, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { maskAccountNumber } from '../../utils/format';
import { namingAccount } from './bankAccount';
import { DeleteAccountPopup } from './DeleteAccountPopup';
import { PaymentMethodCard } from './PaymentMethodCard';
import { ReimbursementModal } from './ReimbursementModal';
import { useSubscriberReimbursement } from './useSubscriberReimbursement';

export function SubscriberReimbursement() {
  const { content, styles } = useClaimsContextOnly();
  const texts = content.onlineClaimsSubmission.uploadClaim;
  const {
    deletion,
    dismissOutcome,
    isAdding,
    isLoading,
    isUpdating,
    onAddPress,
    onBankAccountSave,
    onDeletePress,
    onReimbursementCancelPress,
    onSaveDefaultBankAccountPress,
    outcome,
    payments,
    retry,
  } = useSubscriberReimbursement();

  // Loading is tested first because payments can be missing then as well; only afterwards does a
  // missing value mean that the list could not be read.
  if (isLoading) return <ScreenLoading />;
  if (!payments) return <ScreenError onRetry={retry} />;

  // The outcome is both the key of the alert's text and the choice of its type: failed and
  // unsettled are errors, the others successes. The drawer's own scrolling is off because the form
  // inside brings its own scroll view.
  return (
    <View style={styles.editReimbursement.rootContainer}>
      {outcome && (
        <PageAlert
          {...texts.outcomes[outcome]}
          onDismiss={dismissOutcome}
          type={outcome === 'failed' || outcome === 'unsettled' ? 'error' : 'success'}
        />
      )}
      <SubmissionStep
        buttons={[{ loading: isUpdating, onPress: onAddPress, title: texts.addAccount }]}
        description={texts.description}
        title={texts.heading}
      >
        {payments.paymentMethods.map((account) => (
          <PaymentMethodCard
            key={account.tokenId}
            disabled={isUpdating}
            isDefault={account.isDefaultPayment}
            makeDefault={{
              accessibilityLabel: namingAccount(texts.saveAsDefaultAccessibilityLabel, account),
              // Passes the whole account, since the update sends the full payment method and not
              // just its token.
              onPress: () => onSaveDefaultBankAccountPress(BankPaymentType.BANKING_ACCOUNT, account),
            }}
            remove={{
              accessibilityLabel: namingAccount(texts.deleteAccessibilityLabel, account),
              // Only opens the popup; nothing is deleted until the member confirms there.
              onPress: () => onDeletePress(account),
            }}
            title={account.accountName}
          >
            {account.bankAccountType && <Text bodySmall>{texts.accountTypes[account.bankAccountType]}</Text>}
            <Text
              bodySmall
            >{`${texts.addReimbursement.accountNumberPrefix} ${maskAccountNumber(account.accountNumber, 'XXXX-XXXXX-')}`}</Text>
          </PaymentMethodCard>
        ))}
        <PaymentMethodCard
          disabled={isUpdating}
          isDefault={!payments.directDeposit}
          makeDefault={{
            accessibilityLabel: texts.paperCheckAccessibilityLabel,
            // No account goes with a paper check. Its card counts as the default whenever direct
            // deposit is off.
            onPress: () => onSaveDefaultBankAccountPress(BankPaymentType.PAPER_CHECK),
          }}
          title={texts.paperCheck}
        >
          <Text bodySmall>{payments.paperCheckAddress.streetAddress1}</Text>
          <Text bodySmall>{formatAddress(payments.paperCheckAddress)}</Text>
        </PaymentMethodCard>
      </SubmissionStep>
      <Drawer
        onRequestClose={onReimbursementCancelPress}
        scrollViewEnabled={false}
        showFullScreen
        title={texts.addAccount}
        visible={isAdding}
      >
        <InlineBoundary>
          <ReimbursementModal
            onBankAccountSave={onBankAccountSave}
            onReimbursementCancelPress={onReimbursementCancelPress}
          />
        </InlineBoundary>
      </Drawer>
      <DeleteAccountPopup {...deletion} />
    </View>
  );
}
