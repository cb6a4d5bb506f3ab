/*
 * Keeps a wallet of bank accounts and a payment preference for each account, and answers the
 * requests that read, change or check them. All reads go through walletOf, and updates change the
 * wallet it returns in place, so the code relies on getting the same object back for the same
 * account. Requests are parsed with zod before anything is touched. The two checks at the end
 * judge the numbers they are sent and don't look at the wallet.
 */
import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import {
  AccountStatus,
  BankAccountTypeCode,
  BankPaymentType,
  Claims,
  PreferenceTypeCode,
  PreferenceValueCode,
} from '@core/models';
import { ValidationStatusEnum } from '@sdks/claims/contract';
import type { ElectronicFundTransferResponse } from '@sdks/claims/services/wire/account';
import type {
  BankAccountCheckResponse,
  PaymentMethodDto,
  PaymentMethodsResponse,
  PreferenceDto,
  PreferencesBody,
  RoutingNumberResponse,
  UpdatePaymentMethodResponse,
} from '@sdks/claims/services/wire/payments';

import type { Call } from '../../backend/Call';
import { type Account, fullName } from '../../members';
import { rememberFor } from '../../state';

interface Wallet {
  methods: PaymentMethodDto[];
  preference: PreferenceValueCode;
}

const walletOf = rememberFor((account: Account): Wallet => {
  // Retirees start with one active account that receives payments, and everyone else starts with
  // none and opted out.
  if (!account.traits.includes('retiree')) return { methods: [], preference: PreferenceValueCode.OPT_OUT };
  const checking = {
    accountName: fullName(account),
    accountStatus: AccountStatus.ACTIVE,
    bankAccountType: BankAccountTypeCode.PERSONAL_CHECKING,
    confirmAccountNo: '5501236789',
    disbursementFlag: true,
    paymentType: BankPaymentType.BANKING_ACCOUNT,
    routingNumber: '123456780',
    tokenId: 'checking',
  };
  return { methods: [checking], preference: PreferenceValueCode.OPT_IN };
});

const addressOf = ({ address }: Account) => ({
  addressLineOne: address.street,
  city: address.city,
  stateCd: address.state,
  zipCd: address.zipCode,
});

/**
 * Reads the wallet at the time of the call, so a response built after an update shows the new
 * preference.
 */
const preferenceOf = (account: Account): PreferenceDto => ({
  preferenceTypeCd: { code: PreferenceTypeCode.DIGITAL_WALLET },
  preferenceUid: `preference-${account.mbrUid}`,
  preferenceValueCd: { code: walletOf(account).preference },
});

export function getPaymentMethods({ account }: Call): PaymentMethodsResponse {
  return {
    memberPayPaymentMethods: walletOf(account).methods,
    memberPreference: preferenceOf(account),
    papercheckAddress: addressOf(account),
  };
}

export function getFundTransfer({ account }: Call): ElectronicFundTransferResponse {
  const { methods, preference } = walletOf(account);
  // Two things must hold for a transfer: the member has opted in, and one account is marked for
  // disbursement. If either is missing, method is undefined, the bank details are left out and the
  // status is N. Opting out therefore doesn't delete the accounts, and opting in again brings the
  // marked one back.
  const method =
    preference === PreferenceValueCode.OPT_IN ? methods.find(({ disbursementFlag }) => disbursementFlag) : undefined;
  return {
    address: addressOf(account),
    bankInformation: method && {
      accountNumber: method.confirmAccountNo,
      bankAccountTypeCode: method.bankAccountType,
      bankRoutingNumber: method.routingNumber,
    },
    EFTStatus: { EFTStatusCode: method ? 'Y' : 'N' },
    memberInformation: { firstName: account.firstName, hcId: account.hcid, lastName: account.lastName },
  };
}

/**
 * Numbers are kept as strings of digits, so leading zeros survive. An account number has 4 to 17
 * digits and a routing number exactly 9. The tokenId must be sent even for a new account, where it
 * is replaced.
 */
const updateSchema = z.object({
  action: z.enum(Claims.PaymentMethodActions),
  paymentMethod: z.object({
    accountName: z.string().min(1),
    bankAccountType: z.enum(BankAccountTypeCode).optional(),
    confirmAccountNo: z.string().regex(/^\d{4,17}$/),
    disbursementFlag: z.boolean().optional(),
    paymentType: z.enum(BankPaymentType),
    routingNumber: z.string().regex(/^\d{9}$/),
    tokenId: z.string(),
  }),
});

/**
 * A refusal is an ordinary response with message code 1, where success has 0, so callers have to
 * look at the code and can't wait for an error.
 */
const refusal = (messageText: string): UpdatePaymentMethodResponse => ({
  memberPayException: messageText,
  message: { messageCode: 1, messageText },
});

export function updatePaymentMethod(call: Call): UpdatePaymentMethodResponse {
  const { action, paymentMethod: sent } = call.parse(updateSchema);
  const wallet = walletOf(call.account);
  // May be undefined here. For CREATE the result is overwritten below.
  let method = wallet.methods.find(({ tokenId }) => tokenId === sent.tokenId);

  if (action === Claims.PaymentMethodActions.CREATE) {
    // Both numbers must agree to make a duplicate. The same account number under another routing
    // number counts as a different account.
    const isKnown = wallet.methods.some(
      (other) => other.confirmAccountNo === sent.confirmAccountNo && other.routingNumber === sent.routingNumber,
    );
    if (isKnown) return refusal('The account is on file already.');
    // The fixed fields come after the spread so that they win over what was sent. The id is a
    // fresh one, and the flag starts as false even if true was asked for, which the loop below
    // then settles.
    method = { ...sent, accountStatus: AccountStatus.ACTIVE, disbursementFlag: false, tokenId: randomUUID() };
    wallet.methods.push(method);
  }
  // Stands after the creation, which has set method by now, so this refuses the other actions on
  // an unknown tokenId.
  if (!method) return refusal('There is no such account.');

  // Setting the flag on one account clears it on the others, so at most one receives payments. If
  // a new account is sent with the flag while “checking” has it, “checking” goes to false and the
  // new one to true. A false or missing flag leaves all of them as they were.
  if (action === Claims.PaymentMethodActions.DELETE)
    wallet.methods = wallet.methods.filter((other) => other !== method);
  else if (sent.disbursementFlag) for (const other of wallet.methods) other.disbursementFlag = other === method;
  // After DELETE this is the account that has just been removed from the wallet.
  return { memberPayException: null, memberpayPaymentMethod: method, message: { messageCode: 0 } };
}

export function updatePreference(call: Call): PreferencesBody {
  const entry = z.object({ preferenceValueCd: z.object({ code: z.enum(PreferenceValueCode) }) });
  // The tuple requires exactly one preference, so an empty list or a second entry fails the
  // parsing before the wallet changes.
  const [{ preferenceValueCd }] = call.parse(z.object({ memberPreference: z.tuple([entry]) })).memberPreference;
  walletOf(call.account).preference = preferenceValueCd.code;
  return { memberPreference: [preferenceOf(call.account)] };
}

export function checkRoutingNumber(call: Call): RoutingNumberResponse {
  const { routingNumber } = call.parse(z.object({ routingNumber: z.string() }));
  // Nine digits, the first from 0 to 3: 123456780 passes and 523456780 doesn't. The schema accepts
  // any string, so a malformed number gets the answer false and not a parsing error.
  return { memberPayException: null, valid: /^[0-3]\d{8}$/.test(routingNumber) };
}

/** Declines an account number that ends in one of the bank's error codes. */
export function checkBankAccount(call: Call): BankAccountCheckResponse {
  const { accountNumber } = call.parse(z.object({ accountNumber: z.string(), routingNumber: z.string() }));
  // The ending of the number picks the outcome, which lets a tester call up each error on purpose.
  // With no match it is undefined and the account is valid.
  const messageCode = Object.values(Claims.BankErrorCode).find((code) => accountNumber.endsWith(code));
  return messageCode
    ? {
        message: { messageCode, messageText: 'The account could not be verified.' },
        validationStatus: ValidationStatusEnum.INVALID,
      }
    : { message: { messageCode: '0' }, validationStatus: ValidationStatusEnum.VALID };
}
