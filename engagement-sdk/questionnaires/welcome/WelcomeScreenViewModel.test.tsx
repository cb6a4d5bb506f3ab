/*
 * Tests the consent look-up, the recording of the consent and the greeting, with the clinical
 * service's look-up replaced by a mock. Every call of createViewModel initializes the SDK again,
 * so its arguments alone decide about membership and features. The look-up mock is shared by the
 * tests, while the callbacks are made anew in each of them.
 */
import { cannedResponse } from '@app/transport/provider/responseBody';
import { onChange } from '@core/lifecycle';
import { engagementConfig } from '@testing/engagement';

import { EngagementFeatures } from '../../contract';
import { getEngagement } from '../../core/Engagement';
import { EngagementSDK } from '../../EngagementSDK';
import { WelcomeScreenViewModel } from './WelcomeScreenViewModel';

/**
 * Lives outside the tests, so the last one resets it before claiming that it was not called.
 */
const getCommunicationPreference = jest.fn();

/**
 * The SDK is initialized first, because the view model is built on the engagement that
 * getEngagement then returns.
 */
function createViewModel(isSnapMember: boolean, features: EngagementFeatures[] = []) {
  EngagementSDK.initialize(
    engagementConfig({
      contextLink: { emulated: false, firstName: 'RUTH ANN' },
      features: new Set(features),
      serviceOverrides: { clinicalService: { getCommunicationPreference } },
      serviceParams: { isSnapMember },
    }),
  );
  return new WelcomeScreenViewModel(getEngagement());
}

/**
 * The service's flag is a string here, 'true' or 'false', which the view model reads through
 * isTrue.
 */
const preference = (code: string, defaulted: string) => ({ defaulted, preferenceTypeCd: { code } });

// In the first row HRA is still 'true' and is found behind EOB. In the second HRA is 'false', and
// the 'true' of EOB must not count in its place, so the callback gets false and an empty object.
test.each([
  ['has yet to agree', [preference('EOB', 'true'), preference('HRA', 'true')], true],
  ['has agreed', [preference('HRA', 'false'), preference('EOB', 'true')], false],
])('a member who %s', async (_who, memberPreference, isFound) => {
  getCommunicationPreference.mockResolvedValueOnce({ memberPreference });
  const onResult = jest.fn();
  await createViewModel(true).communicationPreference(onResult, jest.fn());
  expect(onResult).toHaveBeenCalledWith(isFound, isFound ? preference('HRA', 'true') : {});
});

test('the member’s yes is recorded for the one preference, and the rest of the app hears of it', async () => {
  const heard = jest.fn();
  const stopListening = onChange('communicationPreferences', heard);
  const { services } = createViewModel(false);
  const fetchApi = jest.mocked(getEngagement().config.fetchApi);
  fetchApi.mockResolvedValue(cannedResponse('https://api.example', {}));
  const asked = { ...preference('HRA', 'true'), contactMethod: [], preferenceUid: 'p1' };
  await services.assessmentsService.acceptNotice(asked);
  // The body is compared as a whole, so an extra contactMethod would fail the test. The string
  // 'true' that went in is expected to come out as a boolean.
  expect(JSON.parse(String(fetchApi.mock.lastCall?.[1]?.body))).toEqual({
    memberPreference: [
      {
        defaulted: true,
        preferenceTypeCd: { code: 'HRA' },
        preferenceUid: 'p1',
        preferenceValueCd: { code: 'YES' },
      },
    ],
  });
  expect(heard).toHaveBeenCalledTimes(1);
  stopListening();
});

test('who may skip the notice is not looked up, and a failed look-up can be seen', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // The rejection stands for every later call, until a value given for one call goes before it.
  getCommunicationPreference.mockReset().mockRejectedValue(new Error('down'));
  const [onResult, onError] = [jest.fn(), jest.fn()];
  const skipping = createViewModel(true, [EngagementFeatures.SNAP_BYPASS_ADAGINA_CONSENT]);
  await skipping.communicationPreference(onResult, onError);
  expect(getCommunicationPreference).not.toHaveBeenCalled();
  expect(onResult).toHaveBeenCalledWith(true, {});

  // The feature is on but the member is not a SNAP member. The bypass needs both, so this one does
  // ask the service.
  const asked = createViewModel(false, [EngagementFeatures.SNAP_BYPASS_ADAGINA_CONSENT]);
  await asked.communicationPreference(onResult, onError);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(warn).toHaveBeenLastCalledWith('Error in getting Preference API Response', expect.any(Error));
  expect(asked.state).toMatchObject({ adaGinaPreference: { loaded: true, showError: true }, loading: false });

  // An answer without its list is no answer.
  getCommunicationPreference.mockResolvedValueOnce({});
  await asked.communicationPreference(onResult, onError);
  expect(onError).toHaveBeenCalledTimes(2);
  expect(asked.state.loading).toBe(false);
  // The first name comes from the context link: 'RUTH ANN' is told as 'Ruth ann', followed by the
  // comma that getMemberName adds.
  expect(asked.getMemberName('Questionnaire_8')).toBe('Hi Ruth ann,');
});
