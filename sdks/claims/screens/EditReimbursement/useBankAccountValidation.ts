import { useState } from 'react';

import { Claims } from '@core/models';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { InvalidAccountNumberError } from '../../services/errors';
import { type BankAccountValues, isBusinessBankAccount } from './bankAccount';

/**
 * The bank's own checks. Each resolves whether the number was accepted, and rejects when it could not be checked. A
 * declined number is remembered as such, so that a late answer cannot mark what was typed since.
 */
export function useBankAccountValidation() {
  const { paymentsService } = useClaimsContextOnly();
  const [declinedRoutingNumber, setDeclinedRoutingNumber] = useState<string>();
  const [declinedAccount, setDeclinedAccount] = useState<{ accountNumber: string; code: string }>();

  async function bankRoutingNumberValidation(routingNumber: string): Promise<boolean> {
    const { valid } = await paymentsService.validateRoutingNumber(routingNumber);
    setDeclinedRoutingNumber(valid ? undefined : routingNumber);
    return valid;
  }

  async function bankAccountNumberValidation(values: BankAccountValues): Promise<boolean> {
    const { accountNumber, bankAccountType, firstName, lastName, routingNumber } = values;
    setDeclinedAccount(undefined);
    try {
      await paymentsService.validateBankAccountNumber({
        accountNumber,
        bankAccountType,
        firstName,
        isBusinessAccount: isBusinessBankAccount(bankAccountType),
        lastName,
        routingNumber,
      });
      return true;
    } catch (error) {
      if (!(error instanceof InvalidAccountNumberError)) throw error;
      setDeclinedAccount({ accountNumber, code: error.errorCode.code });
      return false;
    }
  }

  return {
    bankAccountNumberValidation,
    bankRoutingNumberValidation,
    declinedAccountNumber: declinedAccount?.accountNumber,
    declinedRoutingNumber,
    /** Typing the number again would not help: the member needs to talk to us. */
    isPageAlert: declinedAccount?.code === Claims.BankErrorCode.COURTESY_LINK,
  };
}
