/*
 * Holds the state of the reimbursement screen and carries out its changes. Each change goes
 * through one action that clears the last outcome, sends the update if there is one, reloads the
 * list and then records the success. An error takes precedence over a recorded success in the
 * outcome handed to the screen. The add drawer and the delete popup have flags of their own, which
 * are lowered before the action starts.
 */
import { useState } from 'react';

import { isAnswerLost } from '@core/errors';
import { useAction } from '@core/hooks';
import { BankPaymentType, Claims, PreferenceTypeCode, PreferenceValueCode } from '@core/models';
import { UnsettledWriteError } from '@core/service';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { usePaymentMethods } from '../../components/Reimbursement/usePaymentMethods';
import type { PaymentMethod } from '../../services/types';
import { CLAIMS_TAGS } from '../../tags';
import { updateBankAccount } from './bankAccount';

const { DELETE, MODIFY } = Claims.PaymentMethodActions;
const { REIMBURSEMENT_METHOD_DIRECT_DEPOSIT_DEFAULT, REIMBURSEMENT_METHOD_PAPERCHECK_DEFAULT } = CLAIMS_TAGS.ACTIONS;

type Success = 'added' | 'deleted' | 'defaultSaved';
type Failure = 'failed' | 'unsettled';

export function useSubscriberReimbursement() {
  const { benefitsService, logger, metrics, paymentsService } = useClaimsContextOnly();
  const { reload, ...list } = usePaymentMethods();
  const [outcome, setOutcome] = useState<Success>();
  const [isAdding, setIsAdding] = useState(false);
  const [accountToDelete, setAccountToDelete] = useState<PaymentMethod>();
  const [isAskingToDelete, setIsAskingToDelete] = useState(false);

  const { dismissError, error, loading, run } = useAction(
    async (success: Success, send?: () => Promise<unknown>) => {
      // Cleared first, so that an earlier success is not shown while the next change runs.
      setOutcome(undefined);
      try {
        // There is nothing to send after an account was added, since the form has already done so;
        // that run only reloads.
        await send?.();
      } finally {
        // A change of two calls can fail halfway.
        await reload();
      }
      // Skipped when the update or the reload rejects.
      setOutcome(success);
    },
    (failure) => logger.error('Reimbursement method update failed', { error: failure, remote: true }),
  );

  // Reads the eligibilities anew for each update, because the request takes its contract and
  // source system from the first of them.
  const updateAccount = async (action: Claims.PaymentMethodActions, account: PaymentMethod) =>
    updateBankAccount(paymentsService, await benefitsService.getEligibilities(), action, account);

  const updatePreference = (code: PreferenceValueCode) =>
    paymentsService.updatePaymentPreference({
      typeCode: { code: PreferenceTypeCode.DIGITAL_WALLET },
      uniqueId: list.payments?.preference.uniqueId || PreferenceTypeCode.DIGITAL_WALLET,
      valueCode: { code },
    });

  // The paper check takes one call, which opts out of direct deposit. An account takes up to two:
  // it is first marked as the default, then the preference is switched on if the fresh answer says
  // direct deposit is off. A member who moves from checks to an account thus sends both, and one
  // who swaps accounts sends only the first.
  function onSaveDefaultBankAccountPress(paymentType: BankPaymentType, account?: PaymentMethod) {
    const isAccount = paymentType === BankPaymentType.BANKING_ACCOUNT && account;
    metrics.trackAction(
      isAccount ? REIMBURSEMENT_METHOD_DIRECT_DEPOSIT_DEFAULT : REIMBURSEMENT_METHOD_PAPERCHECK_DEFAULT,
    );
    void run('defaultSaved', async () => {
      if (!isAccount) return updatePreference(PreferenceValueCode.OPT_OUT);
      await updateAccount(MODIFY, { ...account, isDefaultPayment: true });
      // Another phone may have gone back to checks.
      const payments = (await paymentsService.getPaymentMethods()) ?? list.payments;
      return payments?.directDeposit || updatePreference(PreferenceValueCode.OPT_IN);
    });
  }

  function onBankAccountSave() {
    setIsAdding(false);
    void run('added');
  }

  function onDeletePress(account: PaymentMethod) {
    setAccountToDelete(account);
    setIsAskingToDelete(true);
  }

  // The popup closes at once, and isUpdating shows the progress from then on. The account stays in
  // state, so the popup still has it while hidden.
  function onDeleteConfirm() {
    setIsAskingToDelete(false);
    if (accountToDelete) void run('deleted', () => updateAccount(DELETE, accountToDelete));
  }

  // An error of either kind is shown as unsettled instead of failed. The value computed without an
  // error is unused, because the outcome looks at the error first.
  const isUnsettled = error instanceof UnsettledWriteError || isAnswerLost(error);
  const failure: Failure = isUnsettled ? 'unsettled' : 'failed';

  return {
    ...list,
    deletion: {
      account: accountToDelete,
      onCancel: () => setIsAskingToDelete(false),
      onConfirm: onDeleteConfirm,
      visible: isAskingToDelete,
    },
    dismissOutcome() {
      // The outcome comes from two sources, the recorded success and the action's error, so both
      // are cleared.
      setOutcome(undefined);
      dismissError();
    },
    isAdding,
    isUpdating: loading,
    onAddPress: () => setIsAdding(true),
    onBankAccountSave,
    onDeletePress,
    onReimbursementCancelPress: () => setIsAdding(false),
    onSaveDefaultBankAccountPress,
    outcome: error === undefined ? outcome : failure,
  };
}
