import { zodResolver } from '@hookform/resolvers/zod';
import { useCallback, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { getFullName } from '@core/format';
import { useAnalyticsOnFocus, useOnAppBackground, useSingleFlight } from '@core/hooks';
import { AppUrl, BankPaymentType, Claims } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import type { ScrollViewHandle } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { CLAIMS_TAGS } from '../../tags';
import { type BankAccountValues, reimbursementValidationSchema, updateBankAccount } from './bankAccount';
import { useBankAccountValidation } from './useBankAccountValidation';

const NUMBER_FIELDS = ['routingNumber', 'accountNumber', 'confirmAccountNumber'] as const;

export function useReimbursementModal({ onBankAccountSave }: { onBankAccountSave: () => void }) {
  const { benefitsService, content, logger, navigationHandler, paymentsService } = useClaimsContextOnly();
  const texts = content.onlineClaimsSubmission.uploadClaim.addReimbursement;
  useAnalyticsOnFocus({ tag: CLAIMS_TAGS.STATES.REIMBURSEMENT_MODAL_ADD });
  const [readEligibilities] = useAsyncResource(benefitsService.getEligibilities);
  const eligibilities = readEligibilities();
  const checks = useBankAccountValidation();
  const scrollRef = useRef<ScrollViewHandle>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const { control, handleSubmit, resetField } = useForm({
    defaultValues: { accountNumber: '', confirmAccountNumber: '', firstName: '', lastName: '', routingNumber: '' },
    mode: 'all',
    resolver: zodResolver(reimbursementValidationSchema(texts)),
  });
  const [routingNumber, accountNumber] = useWatch({ control, name: NUMBER_FIELDS });

  // The system keeps a picture of an app in the background.
  useOnAppBackground(useCallback(() => NUMBER_FIELDS.forEach((name) => resetField(name)), [resetField]));

  const [save, isLoading] = useSingleFlight(async (values: BankAccountValues) => {
    setHasFailed(false);
    try {
      if (
        (await checks.bankRoutingNumberValidation(values.routingNumber)) &&
        (await checks.bankAccountNumberValidation(values))
      ) {
        await updateBankAccount(paymentsService, eligibilities, Claims.PaymentMethodActions.CREATE, {
          accountName: getFullName(values),
          accountNumber: values.accountNumber,
          bankAccountType: values.bankAccountType,
          paymentType: BankPaymentType.BANKING_ACCOUNT,
          routingNumber: values.routingNumber,
          tokenId: '',
        });
        onBankAccountSave();
        return;
      }
    } catch (error) {
      logger.error('error in updatePaymentMethod', { error, remote: true });
      setHasFailed(true);
    }
    scrollRef.current?.scrollTo({ y: 0 });
  });

  return {
    accountNumberError: checks.declinedAccountNumber === accountNumber ? texts.declinedAccountNumber : undefined,
    control,
    hasFailed,
    isLoading,
    isPageAlert: checks.isPageAlert,
    onEwsLinkPress: () => navigationHandler.linkTo({ action: AppUrl.CONTACT_US }),
    onSavePress: () => void handleSubmit((values) => save(values))(),
    routingNumberError: checks.declinedRoutingNumber === routingNumber ? texts.unknownRoutingNumber : undefined,
    scrollRef,
  };
}
