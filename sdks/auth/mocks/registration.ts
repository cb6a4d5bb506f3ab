import { Auth, Brand, ContactInfoSubType, ContactInfoType } from '@core/models';

const member = {
  authenticationType: {
    otp: { contact: [{ channel: ContactInfoSubType.TEXT, contactUid: 'phone-1', contactValue: '(•••) •••-0142' }] },
  },
  brandCd: [Brand.QOV],
  mfaRiskId: 'risk-1',
  threatType: 'AUTHENTICATE',
  token: 'challenge',
};
const account = { userNm: 'new.member', webguid: 'web-new' };
const card = { firstNm: 'Priya', hcId: 'QVA517203846', lastNm: 'Raman' };
const done = { status: 'true' };

export const commercialRegistration = {
  CREATE_DIGITAL_ACCOUNT: account,
  OKTA_CREATE_DIGITAL_ACCOUNT: account,
  OKTA_REGISTRATION_SEND_ONE_TIME_PASSWORD: { contactUid: 'phone-1' },
  OKTA_REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: { token: 'validated' },
  OKTA_VALIDATE_DIGITAL_ACCOUNT: done,
  OKTA_VALIDATE_MEMBER: member,
  REGISTRATION_SEND_ONE_TIME_PASSWORD: { mfaDeviceId: 'device-1', mfaUserId: 'user-1' },
  REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: { valid: 'true' },
  UPDATE_ACCOUNT_RECOVERY_NUMBER: done,
  UPDATE_PREFERENCES: done,
  UPDATE_SECURITY_QUESTIONS: undefined,
  UPLOAD_MEMBERID_CARD_IMAGE: card,
  USERNAME_SUGGESTIONS: { usernames: ['new.member24', 'member.new'] },
  VALIDATE_HCID_BYPASS_TOKEN: undefined,
  VALIDATE_MEMBER: member,
  VERIFY_IDENTITY: { status: Auth.Registration.IdentityVerificationStatus.VERIFIED },
};

export const tolvaRegistration = {
  CREATE_DIGITAL_ACCOUNT: {},
  GET_SECURITY_QUESTIONS_REGISTRATION: {
    questions: [
      'what was the name of your first pet?',
      'in what city did your parents meet?',
      'what was your first job?',
    ],
  },
  REGISTRATION_SEND_ONE_TIME_PASSWORD: {},
  REGISTRATION_VALIDATE_ONE_TIME_PASSWORD: {},
  UPLOAD_MEMBERID_CARD_IMAGE: card,
  USERNAME_SUGGESTIONS: {},
  VALIDATE_MEMBER: {
    memberContactDetails: [{ subtype: ContactInfoSubType.TEXT, type: ContactInfoType.PHONE, value: '(•••) •••-0109' }],
    threatAssessment: { status: Auth.ThreatAssessmentStatus.TWO_FACTOR },
  },
};
