/*
 * Runs the form for a new bank account. A press on save first passes the schema, then the bank's
 * check of the routing number, then its check of the account, and only then is the account created
 * and the caller told. A declined number becomes a message at its field, whereas a call that
 * rejects is logged and sets hasFailed. Both scroll the form to the top.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { getFullName } from '@core/format';
import { useAction, useAnalyticsOnFocus, useOnAppBackground } from '@core/hooks';
import { AppUrl, BankPaymentType, Claims } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import type { ScrollViewHandle } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { CLAIMS_TAGS } from '../../tags';
import { type BankAccountValues, reimbursementValidationSchema, updateBankAccount } from './bankAccount';
import { useBankAccountValidation } from './useBankAccountValidation';

/**
 * The fields cleared when the app goes to the background. The first two are also the ones watched
 * below, so their order matters.
 */
const NUMBER_FIELDS = ['routingNumber', 'accountNumber', 'confirmAccountNumber'] as const;

export function useReimbursementModal({ onBankAccountSave }: { onBankAccountSave: () => void }) {
  const { benefitsService, content, logger, navigationHandler, paymentsService } = useClaimsContextOnly();
  const texts = content.onlineClaimsSubmission.uploadClaim.addReimbursement;
  useAnalyticsOnFocus({ tag: CLAIMS_TAGS.STATES.REIMBURSEMENT_MODAL_ADD });
  const [readEligibilities] = useAsyncResource(benefitsService.getEligibilities);
  const eligibilities = readEligibilities();
  const checks = useBankAccountValidation();
  const scrollRef = useRef<ScrollViewHandle>(null);
  const { control, handleSubmit, resetField } = useForm({
    defaultValues: { accountNumber: '', confirmAccountNumber: '', firstName: '', lastName: '', routingNumber: '' },
    mode: 'all',
    resolver: zodResolver(reimbursementValidationSchema(texts)),
  });
  // Takes the first two of the three watched values. They are compared with the declined numbers,
  // so a message disappears as soon as the member edits that number and returns if the same one is
  // typed again.
  const [routingNumber, accountNumber] = useWatch({ control, name: NUMBER_FIELDS });

  // The system keeps a picture of an app in the background.
  useOnAppBackground(() => NUMBER_FIELDS.forEach((name) => resetField(name)));

  const showErrors = () => scrollRef.current?.scrollTo({ y: 0 });
  const save = useAction(
    async (values: BankAccountValues) => {
      // The second check runs only if the first resolves to true, so an unknown routing number is
      // never sent on with the account number.
      const isAccepted =
        (await checks.bankRoutingNumberValidation(values.routingNumber)) &&
        (await checks.bankAccountNumberValidation(values));
      // A declined number is an ordinary end of the action, not an error, so hasFailed stays
      // false.
      if (!isAccepted) return showErrors();
      await updateBankAccount(paymentsService, eligibilities, Claims.PaymentMethodActions.CREATE, {
        accountName: getFullName(values),
        accountNumber: values.accountNumber,
        bankAccountType: values.bankAccountType,
        paymentType: BankPaymentType.BANKING_ACCOUNT,
        routingNumber: values.routingNumber,
        tokenId: '',
      });
      // Reached only when updateBankAccount has resolved; a declined update throws before this and
      // leaves the form open.
      return onBankAccountSave();
    },
    (error) => {
      logger.error('error in updatePaymentMethod', { error, remote: true });
      showErrors();
    },
  );

  return {
    accountNumberError: checks.declinedAccountNumber === accountNumber ? texts.declinedAccountNumber : undefined,
    control,
    hasFailed: save.error !== undefined,
    isLoading: save.loading,
    isPageAlert: checks.isPageAlert,
    onEwsLinkPress: () => navigationHandler.linkTo({ action: AppUrl.CONTACT_US }),
    // With invalid values handleSubmit does not call the function, so no request goes out.
    onSavePress: () => void handleSubmit((values) => save.run(values))(),
    routingNumberError: checks.declinedRoutingNumber === routingNumber ? texts.unknownRoutingNumber : undefined,
    scrollRef,
  };
}
