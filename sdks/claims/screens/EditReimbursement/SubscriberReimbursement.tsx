import { useState } from 'react';
import { View } from 'react-native';

import { formatAddress, formatLabel } from '@core/format';
import { BankPaymentType } from '@core/models';
import { Drawer, InlineBoundary, PageAlert, Popup, ScreenError, ScreenLoading, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import type { PaymentMethod } from '../../services/types';
import { maskAccountNumber } from '../../utils/format';
import { PaymentMethodCard } from './PaymentMethodCard';
import { ReimbursementModal } from './ReimbursementModal';
import { useSubscriberReimbursement } from './useSubscriberReimbursement';

const naming = (text: string, { accountName, accountNumber }: PaymentMethod) =>
  formatLabel(text, { digits: maskAccountNumber(accountNumber, ''), name: accountName });

export function SubscriberReimbursement() {
  const { content, styles } = useClaimsContextOnly();
  const texts = content.onlineClaimsSubmission.uploadClaim;
  const {
    dismissOutcome,
    isLoading,
    isUpdating,
    onAccountAdded,
    onDeleteConfirm,
    onSaveDefaultBankAccountPress,
    outcome,
    payments,
    retry,
  } = useSubscriberReimbursement();
  const [isAdding, setIsAdding] = useState(false);
  // The account stays while the popup fades, or its text would change.
  const [deletion, setDeletion] = useState<{ account: PaymentMethod; isAsking: boolean }>();

  if (isLoading) return <ScreenLoading />;
  if (!payments) return <ScreenError onRetry={retry} />;

  const stopAdding = () => setIsAdding(false);
  const stopAsking = () => setDeletion(deletion && { ...deletion, isAsking: false });

  function onBankAccountSave() {
    stopAdding();
    onAccountAdded();
  }

  function onDeletePress() {
    stopAsking();
    if (deletion) onDeleteConfirm(deletion.account);
  }

  return (
    <View style={styles.editReimbursement.rootContainer}>
      {outcome && (
        <PageAlert
          {...texts.outcomes[outcome]}
          onDismiss={dismissOutcome}
          type={outcome === 'failed' ? 'error' : 'success'}
        />
      )}
      <SubmissionStep
        buttons={[{ loading: isUpdating, onPress: () => setIsAdding(true), title: texts.addAccount }]}
        description={texts.description}
        title={texts.heading}
      >
        {payments.paymentMethods.map((account) => (
          <PaymentMethodCard
            key={account.tokenId}
            disabled={isUpdating}
            isDefault={account.isDefaultPayment}
            makeDefault={{
              accessibilityLabel: naming(texts.saveAsDefaultAccessibilityLabel, account),
              onPress: () => onSaveDefaultBankAccountPress(BankPaymentType.BANKING_ACCOUNT, account),
            }}
            remove={{
              accessibilityLabel: naming(texts.deleteAccessibilityLabel, account),
              onPress: () => setDeletion({ account, isAsking: true }),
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
            onPress: () => onSaveDefaultBankAccountPress(BankPaymentType.PAPER_CHECK),
          }}
          title={texts.paperCheck}
        >
          <Text bodySmall>{payments.paperCheckAddress.streetAddress1}</Text>
          <Text bodySmall>{formatAddress(payments.paperCheckAddress)}</Text>
        </PaymentMethodCard>
      </SubmissionStep>
      <Drawer
        onRequestClose={stopAdding}
        scrollViewEnabled={false}
        showFullScreen
        title={texts.addAccount}
        visible={isAdding}
      >
        <InlineBoundary>
          <ReimbursementModal onBankAccountSave={onBankAccountSave} onReimbursementCancelPress={stopAdding} />
        </InlineBoundary>
      </Drawer>
      <Popup
        buttons={[
          { onPress: onDeletePress, text: texts.delete },
          { onPress: stopAsking, style: 'cancel', text: content.claimForm.cancel },
        ]}
        message={
          deletion &&
          naming(
            deletion.account.isDefaultPayment ? texts.deleteModal.defaultNote : texts.deleteModal.note,
            deletion.account,
          )
        }
        onRequestClose={stopAsking}
        title={texts.deleteModal.title}
        visible={deletion?.isAsking === true}
      />
    </View>
  );
}
