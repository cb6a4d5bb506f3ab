/*
 * Tests the account recovery services at two levels. The first tests feed one canned answer to a
 * service and check which error comes out, so they cover the adapters and the error mapping
 * together. The last block runs the whole recovery against a sandbox server, once for each back
 * end, in the order that a member would follow: search, answer, lock, code, new password.
 */
import { Business, ContactInfoSubType } from '@core/models';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';
import { buildService, httpError } from '@testing/service';

import * as searchErrors from '../../utils/errors/accountRecovery';
import * as codeErrors from '../../utils/errors/oneTimePassword';
import { ValidateSecurityQuestionsAccountDisabledError } from '../../utils/errors/securityQuestions';
import { CommercialAccountRecoveryService } from './CommercialAccountRecoveryService';
import { TolvaAccountRecoveryService } from './TolvaAccountRecoveryService';

const maria = { dateOfBirth: '03/12/1984', firstName: 'Maria', hcid: 'QVA482910357', lastName: 'Alvarez' };
const tanya = { dateOfBirth: '05/23/1987', firstName: 'Tanya', lastName: 'Brooks', stateRid: '704418265' };

// The first row has both a stop and an unknown brand, which proves that the stop is checked first.
// The code 3013 is found at the top level as well as inside `exceptions`, and a 400 without a code
// falls back to the bad request error.
test.each([
  [{ brandCd: ['?'], threatType: 'STOP' }, searchErrors.AccountRecoveryMemberHardStopError],
  [{ brandCd: [] }, searchErrors.AccountRecoveryMemberInvalidBrandError],
  [httpError(400, { code: '3013' }), searchErrors.AccountRecoveryMemberInvalidRegistrationError],
  [httpError(400, { exceptions: [{ code: '3013' }] }), searchErrors.AccountRecoveryMemberInvalidRegistrationError],
  [httpError(400, { code: '3014' }), searchErrors.AccountRecoveryMemberUnder18NotRegisteredError],
  [httpError(404, { code: '3001' }), searchErrors.AccountRecoveryMemberNotFoundError],
  [httpError(400), searchErrors.AccountRecoveryMemberBadRequestError],
])('a search answered with %j fails as %p', async (SEARCH_FUP_MEMBER, expected) => {
  const { service } = buildService(CommercialAccountRecoveryService, { answers: { SEARCH_FUP_MEMBER } });
  await expect(service.searchFupMember(maria)).rejects.toBeInstanceOf(expected);
});

// Rows without `httpError` are success answers that are still refused. "TRUE" in upper case does
// not count as valid, and a valid answer without a username fails too.
test.each([
  [{ count: 2, username: 'maria', valid: 'false' }, codeErrors.ValidateOneTimePasswordIncorrectCodeError],
  [{ username: 'maria', valid: 'TRUE' }, codeErrors.ValidateOneTimePasswordIncorrectCodeError],
  [{ failureReason: 'INVALID_VALUE', valid: 'false' }, codeErrors.ValidateOneTimePasswordExpiredError],
  [{ valid: 'true' }, Error],
  [httpError(400, { code: 'INVALID_VALUE' }), codeErrors.ValidateOneTimePasswordExpiredError],
  [httpError(400, { failureReason: 'INVALID_OTP' }), codeErrors.ValidateOneTimePasswordIncorrectCodeError],
  [httpError(400, { errors: [{ code: 'INVALID_OTP' }] }), codeErrors.ValidateOneTimePasswordIncorrectCodeError],
  [httpError(400), codeErrors.ValidateOneTimePasswordBadRequestError],
  [httpError(429), codeErrors.ValidateOneTimePasswordTooManyIncorrectAttemptsError],
])('a code answered with %j proves nothing', async (ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD, expected) => {
  const { calls, service } = buildService(CommercialAccountRecoveryService, {
    answers: { ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD },
  });
  await expect(service.validateOneTimePassword({ ...maria, oneTimePassword: ' 123456 ' })).rejects.toBeInstanceOf(
    expected,
  );
  // The blanks around the code are trimmed, while the date is sent as typed.
  expect(calls[0]?.body).toMatchObject({ dob: '03/12/1984', otp: '123456' });
});

test('a Tolva phone number without a channel fails the search', async () => {
  // The e-mail entry lacks a subtype as well, but the error expected is that of the phone.
  const answers = {
    SEARCH_FUP_MEMBER: {
      memberContactDetails: [
        { type: 'EMAIL', value: 'a' },
        { type: 'PHONE', value: '1' },
      ],
    },
  };
  await expect(buildService(TolvaAccountRecoveryService, { answers }).service.searchFupMember(tanya)).rejects.toThrow(
    'missing subtype for type PHONE',
  );
});

describe.each([
  [Business.COMMERCIAL, CommercialAccountRecoveryService, maria, 'maria.alvarez'],
  [Business.TOLVA, TolvaAccountRecoveryService, tanya, 'tanya.brooks'],
])('against the %s back end', (business, Service, member, username) => {
  const sandbox = sandboxForTests();

  test('wrong answers lock the account, and only a code and a new password open it again', async () => {
    const service = new Service(connect(sandbox.url, business).context);
    const reset = () => service.resetPassword({ confirmPassword: 'Zephyr42!', newPassword: 'Zephyr42!' });
    const { otpOptions, securityQuestions = [] } = await service.searchFupMember(member);
    const answer = (answerTo: (question: string) => string) =>
      service.validateSecurityQuestions({
        securityQuestions: securityQuestions.map((entry) => ({ ...entry, answer: answerTo(entry.question) })),
      });
    const rightly = (question: string) =>
      question.includes('pet') ? 'biscuit' : question.includes('city') ? 'Denver' : 'Lifeguard';

    // Without this check an empty list, which the default above allows, would send no answers at
    // all.
    expect(securityQuestions).toHaveLength(2);
    // Nothing has been proved yet, so the reset must fail, and the error has to carry a `status`.
    await expect(reset()).rejects.toHaveProperty('status');
    // The attempts are counted in order, so each wrong try has to name the next stage.
    for (const errorAttempt of ['initialErrorAttempt', 'secondErrorAttempt', 'finalErrorAttempt']) {
      await expect(answer(() => 'wrong')).rejects.toMatchObject({ errorAttempt });
    }
    // Right answers no longer help once the third try has locked the account.
    await expect(answer(rightly)).rejects.toBeInstanceOf(ValidateSecurityQuestionsAccountDisabledError);

    const channel = ContactInfoSubType.VOICE;
    await service.sendOneTimePassword({
      channel,
      id: otpOptions.find((contact) => contact.channel === channel)?.id ?? '',
    });
    const [{ code = '' } = {}] = await sandbox.outbox();
    await service.validateOneTimePassword({ oneTimePassword: code });
    await reset();

    await service.searchFupMember(member);
    // The same answers that were refused above now succeed, which shows that the lock is gone.
    await expect(answer(rightly)).resolves.toMatchObject({ username });
  }, 30_000);
});
