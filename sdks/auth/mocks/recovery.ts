import { Brand, ContactInfoSubType, ContactInfoType } from '@core/models';

import type { MemberSearchResponse } from '../services/accountRecovery/wire';

const question = 'What was the name of your first pet?';

const member: MemberSearchResponse = {
  authenticationType: {
    otp: { contact: [{ channel: ContactInfoSubType.TEXT, contactUid: 'contact-1', contactValue: '(•••) •••-0142' }] },
    secretQuestions: [{ question }],
  },
  brandCd: [Brand.QOV],
  mfaRiskId: 'risk-1',
  webguid: 'web-c1001',
};
const sent = { contactUid: 'contact-1', mfaDeviceId: 'device-1', mfaUserId: 'user-1' };
const proven = { username: 'maria.alvarez', valid: 'true' };

export const commercialRecovery = {
  ACCOUNT_RECOVERY_RESET_PASSWORD: undefined,
  ACCOUNT_RECOVERY_SEND_EMAIL: undefined,
  ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: sent,
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: proven,
  ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS: proven,
  OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD: undefined,
  OKTA_ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: sent,
  OKTA_ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: proven,
  OKTA_SEARCH_FUP_MEMBER: member,
  SEARCH_FUP_MEMBER: member,
  VALIDATE_RESET_PASSWORD_BYPASS_TOKEN: member,
};

export const tolvaRecovery = {
  ACCOUNT_RECOVERY_RESET_PASSWORD: undefined,
  ACCOUNT_RECOVERY_SEND_ONE_TIME_PASSWORD: {},
  ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD: { username: 'tanya.brooks' },
  ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS: { username: 'tanya.brooks' },
  SEARCH_FUP_MEMBER: {
    memberContactDetails: [{ subtype: ContactInfoSubType.TEXT, type: ContactInfoType.PHONE, value: '(•••) •••-0109' }],
    questions: [{ id: 1, text: question }],
  },
};
