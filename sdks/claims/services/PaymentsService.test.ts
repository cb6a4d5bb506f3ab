import { BankPaymentType, Claims } from '@core/models';
import { buildService, type CannedAnswers, httpError } from '@testing/service';

import { PaymentsService } from './PaymentsService';

const methods = (code: string, disbursementFlag = true) => ({
  memberPayPaymentMethods: [{ confirmAccountNo: '1234', disbursementFlag }],
  memberPreference: { preferenceValueCd: { code } },
  papercheckAddress: {},
});
const account = {
  accountName: 'Dana Rivers',
  accountNumber: '1234',
  paymentType: BankPaymentType.BANKING_ACCOUNT,
  routingNumber: '123456780',
};

test.each([
  ['OPTIN', true, true],
  ['OPTIN', false, false],
  ['OPTOUT', true, false],
])('with %s and a flagged account (%s) direct deposit is %s', async (code, isFlagged, expected) => {
  const { service } = buildService(PaymentsService, { answers: { GET_PAYMENT_METHODS: methods(code, isFlagged) } });
  expect(await service.getPaymentMethods()).toMatchObject({
    directDeposit: expected,
    paymentMethods: [{ isDefaultPayment: expected }],
  });
});

test('a failed lookup gives nothing and is not kept; a good one is kept until an update', async () => {
  const answers: CannedAnswers = {
    GET_PAYMENT_METHODS: httpError(500),
    UPDATE_PAYMENT_METHODS: { message: { messageCode: 0 } },
  };
  const { calls, service } = buildService(PaymentsService, { answers });
  expect(await service.getPaymentMethods()).toBeUndefined();

  answers.GET_PAYMENT_METHODS = methods('OPTIN');
  expect(await service.getPaymentMethods()).toBeDefined();
  await service.getPaymentMethods();
  expect(calls).toHaveLength(2);

  await service.updatePaymentMethod({
    action: Claims.PaymentMethodActions.CREATE,
    disbursement: true,
    paymentMethod: account,
  });
  await service.getPaymentMethods();
  expect(calls.slice(2)).toMatchObject([
    { body: { paymentMethod: { confirmAccountNo: '1234', tokenId: '' } } },
    { key: 'GET_PAYMENT_METHODS' },
  ]);
});

test('a member without accounts can still be paid by check', async () => {
  const GET_PAYMENT_METHODS = { papercheckAddress: {} };
  const { service } = buildService(PaymentsService, { answers: { GET_PAYMENT_METHODS } });
  expect(await service.getPaymentMethods()).toMatchObject({ directDeposit: false, paymentMethods: [] });
});

test.each([undefined, {}])('a preference that is taken with the answer %j is saved', async (answer) => {
  const { service } = buildService(PaymentsService, { answers: { UPDATE_PREFERENCE: answer } });
  await expect(service.updatePaymentPreference({})).resolves.toBeDefined();
});

test.each([
  [{ memberPayException: null, valid: true }, true],
  [{ valid: true }, false],
  [{ memberPayException: 'down', valid: true }, false],
])('the routing answer %j is valid: %s', async (answer, valid) => {
  const { service } = buildService(PaymentsService, { answers: { VALIDATE_ROUTING_NUMBER: answer } });
  expect(await service.validateRoutingNumber('123456780')).toEqual({ valid });
});

test.each([
  [undefined, '2001'],
  [{ messageCode: '2002' }, '2002'],
])('an account declined with %j fails with code %s', async (message, code) => {
  const { service } = buildService(PaymentsService, {
    answers: { VALIDATE_BANK_ACCOUNT: { message, validationStatus: 'Declined' } },
  });
  await expect(service.validateBankAccountNumber(account)).rejects.toMatchObject({ errorCode: { code } });
});
