import { Business } from '@core/models';
import { fakeServiceContext } from '@testing/service';

import { defaultContent } from '../../content';
import { AuthFeatures } from '../../contract';
import { initialAuthState } from '../../state';
import {
  CommercialUpdateAccountRecoveryNumberAdapter,
  CommercialUpdatePreferencesAdapter,
} from './accountSettingsAdapters';
import {
  CommercialUpdateSecurityQuestionsAdapter,
  TolvaGetSecurityQuestionsAdapter,
} from './securityQuestionsAdapters';

const contextWith = (...features: AuthFeatures[]) => ({
  ...fakeServiceContext({
    content: defaultContent.EN,
    features,
    state: { ...initialAuthState, business: Business.COMMERCIAL },
  }),
  secureStorage: { getSecureData: jest.fn(), resetSecureData: jest.fn(), setSecureData: jest.fn() },
});
const member = { dateOfBirth: '07/04/1990', firstName: 'Dana', lastName: 'Rivers' };

test.each([
  [{ hcid: 'QVA1' }, ''],
  [{ activationCode: '', hcidBypassToken: 'bypass' }, 'bypass'],
  [{ activationCode: 'code', hcidBypassToken: 'bypass' }, 'code'],
])('a recovery number for %j is sent with the member id "%s"', (ids, memberId) => {
  const body = new CommercialUpdateAccountRecoveryNumberAdapter(contextWith()).transformRequest({
    memberInformation: { ...member, ...ids },
    recoveryNumber: '9165550100',
  });
  expect(body).toMatchObject({ dob: '1990-07-04', memberId, recoveryNbr: '9165550100' });
});

test('a recovery number needs an identifier, unless registration does without one', () => {
  const request = { memberInformation: { ...member, stateRid: '1' }, recoveryNumber: '9165550100' };
  const send = (...features: AuthFeatures[]) =>
    new CommercialUpdateAccountRecoveryNumberAdapter(contextWith(...features)).transformRequest(request);
  expect(() => send()).toThrow('field missing');
  expect(send(AuthFeatures.HCID_FREE_REGISTRATION)).toMatchObject({ firstName: 'Dana' });
});

test.each([CommercialUpdateAccountRecoveryNumberAdapter, CommercialUpdatePreferencesAdapter])(
  'only the status "true" is a success for %p',
  (Adapter) => {
    const adapter = new Adapter(contextWith());
    expect(adapter.transformResponse({ status: 'true' })).toBeUndefined();
    for (const response of [{ status: 'TRUE' }, {}, undefined])
      expect(() => adapter.transformResponse(response)).toThrow('request failed');
  },
);

test('security questions are offered with a capital, and saved in the order they were chosen', () => {
  expect(new TolvaGetSecurityQuestionsAdapter().transformResponse({ questions: ['pet in Ohio?', ''] })).toEqual({
    questions: ['Pet in Ohio?', ''],
  });

  const adapter = new CommercialUpdateSecurityQuestionsAdapter();
  const securityQuestionAnswers = ['b', 'a'].map((question) => ({ answer: ' x ', question }));
  expect(adapter.transformRequest({ securityQuestionAnswers }).secretQuestions).toEqual([
    { answer: ' x ', isAnswered: true, question: 'b', questionNo: 1 },
    { answer: ' x ', isAnswered: true, question: 'a', questionNo: 2 },
  ]);
  expect(() => adapter.transformRequest({ securityQuestionAnswers: [] })).toThrow('field missing');
});
