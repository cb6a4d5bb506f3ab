import { Brand, CaregiverType, ContactInfoSubType } from '@core/models';
import { buildService, httpError } from '@testing/service';

import { AuthFeatures } from '../../contract';
import {
  ValidateOneTimePasswordExpiredError,
  ValidateOneTimePasswordIncorrectCodeError,
} from '../../utils/errors/oneTimePassword';
import * as errors from '../../utils/errors/registration';
import type { AuthServiceContext } from '../AuthServiceContext';
import { CommercialRegistrationService } from './CommercialRegistrationService';
import type { RegistrationService } from './RegistrationService';
import { TolvaRegistrationService } from './TolvaRegistrationService';

const nameOnly = { brandCode: Brand.QOV, dateOfBirth: '06/17/1991', firstName: 'Priya', lastName: 'Raman' };
const memberInformation = { ...nameOnly, hcid: 'QVA1' };
const account = { email: 'priya@example.com', memberInformation, password: 'Tulip!7392', username: 'priya.r' };
const brandCd = [Brand.QOV];

const commercial = (answers: Record<string, object>, features: AuthFeatures[] = []) =>
  buildService(CommercialRegistrationService, { answers, features });
const refuse = (code: string) => () => {
  throw httpError(400, { code });
};

describe('commercial member validation', () => {
  const {
    ValidateMemberInfoAlreadyRegisteredError: Registered,
    ValidateMemberInfoHardStopError: HardStop,
    ValidateMemberInfoInvalidBrandError: InvalidBrand,
  } = errors;

  test.each([
    ['a stop', { brandCd, threatType: 'STOP' }, HardStop, HardStop],
    ['a stop for someone with an account', { brandCd, threatType: 'STOP', webguid: 'w' }, HardStop, Registered],
    ['an account', { brandCd, webguid: 'w' }, Registered, Registered],
    ['no brand', { brandCd: [] }, InvalidBrand, InvalidBrand],
    [
      'nobody',
      refuse('MEMBER_NOT_FOUND'),
      errors.ValidateMemberInfoMemberNotFoundError,
      errors.ValidateMemberInfoMemberNotFoundError,
    ],
    [
      'somebody with an account',
      () => {
        throw httpError(400, { exceptions: [{ code: 'ALREADY_REGISTERED' }] });
      },
      Registered,
      Registered,
    ],
  ])('refuses %s', async (_, answer, plain, okta) => {
    const { service } = commercial({ OKTA_VALIDATE_MEMBER: answer, VALIDATE_MEMBER: answer });
    await expect(service.validateMember(memberInformation)).rejects.toBeInstanceOf(plain);
    await expect(service.validateMemberOKTA(memberInformation)).rejects.toBeInstanceOf(okta);
  });

  test('sends an activation code, and offers the e-mail address for identity but not for codes', async () => {
    const contact = [{ channel: ContactInfoSubType.TEXT, contactUid: 'p', contactValue: 177 }];
    const { calls, service } = commercial({
      OKTA_VALIDATE_MEMBER: {
        authenticationType: { otp: { contact } },
        brandCd,
        email: 'p@example.com',
        emailUid: 'e',
        enforceStrict2FA: 'true',
        threatType: 'AUTHENTICATE',
      },
    });
    expect(await service.validateMemberOKTA({ ...nameOnly, activationCode: 'WELCOME' })).toMatchObject({
      contactMethods: [{ id: 'p' }, { channel: 'EMAIL', id: 'e' }],
      multifactorAction: 'STRICT_AUTHENTICATE',
      otpOptions: [{ id: 'p', value: '177' }],
    });
    expect(calls[0]?.body).toMatchObject({ activationCd: 'WELCOME', dob: '1991-06-17' });
  });
});

describe('commercial codes', () => {
  const check = { memberInformation, mfaDeviceId: 'd', mfaRiskId: 'r', mfaUserId: 'u', otp: ' 123456 ' };

  test.each([
    ['INVALID_OTP', ValidateOneTimePasswordIncorrectCodeError],
    ['INVALID_VALUE', ValidateOneTimePasswordExpiredError],
    ['UNKNOWN', Error],
  ])('a refusal for %s is a failure', async (failureReason, Failure) => {
    const answer = { failureReason, valid: 'false' };
    const { calls, service } = commercial({
      OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: answer,
      REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: answer,
    });
    await expect(service.validateOTP(check)).rejects.toBeInstanceOf(Failure);
    await expect(service.validateOTPOKTA(check)).rejects.toBeInstanceOf(Failure);
    expect(calls[0]?.body).toMatchObject({ otp: '123456' });
  });

  test('an Okta answer without a token is a failure', async () => {
    await expect(
      commercial({ OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: {} }).service.validateOTPOKTA(check),
    ).rejects.toThrow('refused');
  });

  test('a code for a new number names no contact', async () => {
    const { calls, service } = commercial({ OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD: {} });
    await service.registrationSendOneTimePasswordOKTA({
      channel: ContactInfoSubType.TEXT,
      contactUid: 'p',
      memberInformation,
      newRecoveryNumber: '9165550199',
    });
    expect(calls[0]?.body).toMatchObject({ contactUid: undefined, recoveryNbr: '9165550199' });
  });
});

test.each([
  [CommercialRegistrationService, 'OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD', 'registrationSendOneTimePasswordOKTA'],
  [TolvaRegistrationService, 'USERNAME_SUGGESTIONS', 'usernameSuggestions'],
] as const)('%p takes an empty answer to %s for a success', async (Service, endpoint, operation) => {
  const { service } = buildService<RegistrationService, AuthServiceContext>(Service, {
    answers: { [endpoint]: undefined },
  });
  const request = { ...account, channel: ContactInfoSubType.TEXT, contactUid: 'p' };
  await expect(service[operation](request)).resolves.toEqual({});
});

describe('account creation', () => {
  const created = { userNm: 'priya.r', webguid: 'w' };

  test('needs an identifier unless registration without one is on', async () => {
    const request = { ...account, memberInformation: nameOnly };
    const answers = { OKTA_CREATE_DIGITAL_ACCOUNT: created };
    await expect(commercial(answers).service.createDigitalAccountOKTA(request)).rejects.toThrow('field missing');
    const { calls, service } = commercial(answers, [AuthFeatures.HCID_FREE_REGISTRATION]);
    await service.createDigitalAccountOKTA(request);
    expect(calls[0]?.body).toMatchObject({ isHcidRegistrationFlow: true, touAccepted: false });
  });

  test('fails when the answer names no account', async () => {
    const { service } = commercial({ OKTA_CREATE_DIGITAL_ACCOUNT: { userNm: 'priya.r', webguid: '' } });
    await expect(service.createDigitalAccountOKTA(account)).rejects.toThrow('Create digital account failed');
  });

  test('stands when a setting that follows it is refused', async () => {
    const { calls, service } = commercial({
      CREATE_DIGITAL_ACCOUNT: created,
      UPDATE_ACCOUNT_RECOVERY_NUMBER: { status: 'true' },
      UPDATE_PREFERENCES: { status: 'false' },
    });
    await expect(
      service.createDigitalAccount({ ...account, paperlessPreference: true, recoveryNumber: '9165550199' }),
    ).resolves.toMatchObject({ webguid: 'w' });
    expect(calls).toHaveLength(3);
  });

  test.each([
    ['Dana', expect.objectContaining({ firstName: 'Dana' })],
    ['', undefined],
  ])('on Tolva sends a caregiver named "%s" only when there is one', async (firstName, sent) => {
    const { calls, service } = buildService(TolvaRegistrationService, { answers: { CREATE_DIGITAL_ACCOUNT: {} } });
    const address = { city: '', state: '', streetAddress1: '', streetAddress2: '', zipCode: '' };
    await service.createDigitalAccount({
      ...account,
      caregiverInformation: {
        address,
        dateOfBirth: '',
        firstName,
        lastName: '',
        phoneNumber: '',
        type: CaregiverType.PARENT,
      },
    });
    expect(calls[0]?.body).toMatchObject({ caregiverInformation: sent, questionAnswers: [] });
  });
});
