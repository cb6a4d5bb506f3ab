import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';

import { ServiceError, ServiceErrorType } from '@core/errors';
import { BankPaymentType, PreferenceValueCode } from '@core/models';
import { setAppActivity } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { ClaimsFeatures } from '../../contract';
import { EditReimbursement } from './EditReimbursement';

const { OPT_IN, OPT_OUT } = PreferenceValueCode;

const account = (confirmAccountNo: string, disbursementFlag: boolean) => ({
  accountName: 'Maria Alvarez',
  confirmAccountNo,
  disbursementFlag,
  paymentType: BankPaymentType.BANKING_ACCOUNT,
  routingNumber: '123456780',
  tokenId: confirmAccountNo,
});

const methods = (code: PreferenceValueCode) => ({
  memberPayPaymentMethods: [account('55016789', true), account('55024321', false)],
  memberPreference: { preferenceValueCd: { code } },
  papercheckAddress: {},
});

function open(code: PreferenceValueCode, answers: CannedAnswers = {}, features: string[] = []) {
  const GET_PAYMENT_METHODS = methods(code);
  return renderScreen(<EditReimbursement />, { answers: { GET_PAYMENT_METHODS, ...answers }, features, hosted: true });
}

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));

const SAVED = 'Default saved';
const FAILED = 'We couldn’t save your change';
const UNSETTLED = /^We can’t tell whether your change was saved/;
const LOST = new ServiceError({ [ServiceError.TYPE]: ServiceErrorType.CONNECTION });
let reads = 0;
const OFF_BY_NOW = { GET_PAYMENT_METHODS: () => methods(reads++ === 0 ? OPT_IN : OPT_OUT) };
const DECLINED = { UPDATE_PAYMENT_METHODS: { message: { messageCode: 1 } } };

test.each([
  ['an account, with direct deposit on', OPT_IN, /default.*4321/, {}, 1, [], SAVED],
  ['an account, with direct deposit off', OPT_OUT, /default.*4321/, {}, 1, [OPT_IN], SAVED],
  ['an account, with direct deposit turned off elsewhere', OPT_IN, /default.*4321/, OFF_BY_NOW, 1, [OPT_IN], SAVED],
  ['an account that is declined', OPT_OUT, /default.*4321/, DECLINED, 1, [], FAILED],
  [
    'an account whose opt-in fails',
    OPT_OUT,
    /default.*4321/,
    { UPDATE_PREFERENCE: httpError(500) },
    1,
    [OPT_IN],
    FAILED,
  ],
  ['the check', OPT_IN, /default: check/, {}, 0, [OPT_OUT], SAVED],
  ['the check, and the answer is lost', OPT_IN, /default: check/, { UPDATE_PREFERENCE: LOST }, 0, [OPT_OUT], UNSETTLED],
])('choosing %s', async (_case, code, link, answers, updates, preferences, outcome) => {
  const { calls } = await open(code, answers);
  await press(link);
  await screen.findByText(outcome);
  expect(calls('UPDATE_PAYMENT_METHODS')).toHaveLength(updates);
  expect(calls('UPDATE_PREFERENCE').map(({ body }) => body)).toMatchObject(
    preferences.map((sent) => ({ memberPreference: [{ preferenceUid: 'DIGWLT', preferenceValueCd: { code: sent } }] })),
  );
});

test('an account is deleted only once the member has confirmed', async () => {
  const { calls } = await open(OPT_IN);
  await press(/^Delete the account.*4321/);
  expect(calls('UPDATE_PAYMENT_METHODS')).toEqual([]);
  await press('Delete');
  await screen.findByText('Account deleted');
  expect(calls('UPDATE_PAYMENT_METHODS')).toMatchObject([
    { body: { action: 'DELETE', paymentMethod: { tokenId: '55024321' } } },
  ]);
});

test('a deletion is not told as refused if the connection was lost over it', async () => {
  let isConnected = true;
  await open(OPT_IN, {
    GET_PAYMENT_METHODS: () => (isConnected ? methods(OPT_IN) : LOST),
    UPDATE_PAYMENT_METHODS() {
      isConnected = false;
      return LOST;
    },
  });
  await press(/^Delete the account.*4321/);
  await press('Delete');
  const retry = await screen.findByRole('button', { name: /try again/i });
  isConnected = true;
  await userEvent.press(retry);
  await screen.findByText(UNSETTLED);
});

test('the numbers are emptied when the app goes to the background', async () => {
  await open(OPT_IN);
  await press('Add a bank account');
  await fireEvent.changeText(await screen.findByLabelText('Account number'), '55016789');
  await fireEvent.changeText(screen.getByLabelText('Account holder’s first name'), 'Maria');
  await act(() => setAppActivity('background'));
  expect(screen.queryByDisplayValue('55016789')).toBeNull();
  expect(screen.getByDisplayValue('Maria')).toBeOnTheScreen();
});

test('a failed lookup is an error with a retry, never an empty list', async () => {
  const { calls } = await open(OPT_IN, { GET_PAYMENT_METHODS: httpError(500) });
  await press(/try again/i);
  expect(screen.queryByText('Add a bank account')).toBeNull();
  expect(calls('GET_PAYMENT_METHODS')).toHaveLength(2);
});

test('a dependant gets a note, and no account is read', async () => {
  const { calls } = await open(OPT_IN, {}, [ClaimsFeatures.EFT_DEPENDENT]);
  await screen.findByText(/Only the plan’s subscriber/);
  expect(calls('GET_PAYMENT_METHODS')).toEqual([]);
});
