/*
 * Checks the onboarding service against canned answers: what it does without a member id, and how
 * it treats a video that cannot be decoded.
 */
import { Business, type MemberContext } from '@core/models';
import { fakeServiceProvider, testMember } from '@testing/service';

import { defaultAppState } from '../../state/appState';
import { getMedicareOnboardingServiceCommercial } from './medicareOnboardingService';

function build(memberContext: MemberContext) {
  const provider = fakeServiceProvider({
    GET_MEDICARE_ONBOARDING_BENEFITS_SUMMARY: {},
    GET_WELCOME_VIDEO_URL: { response: 'not base64' },
  });
  // The service reads the member through state.current, so a plain object of that shape is enough
  // here.
  const state = { current: { ...defaultAppState, memberContext } };
  return { calls: provider.calls, service: getMedicareOnboardingServiceCommercial({ state }, provider) };
}

test('nothing is asked for before login', async () => {
  const { calls, service } = build({ business: Business.COMMERCIAL });
  await expect(service.getVideoUrl()).resolves.toBeUndefined();
  await expect(service.getMedicareOnBoardingBenefitSummary('key')).rejects.toThrow('Failed to pull benefits');
  // Both methods must stop before they reach the provider: the video quietly, the summary with an
  // error.
  expect(calls).toEqual([]);
});

test('an unreadable video is left out, and the summary names its source', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const { calls, service } = build(testMember);
  await expect(service.getVideoUrl()).resolves.toBeUndefined();
  await service.getMedicareOnBoardingBenefitSummary('key');
  // The video request was the first call, at index 0, so the summary's parameters are at index 1.
  expect(calls[1]?.params).toEqual({ coverageKey: 'key', mcid: 'member-1', serviceTypeCode: 'BRT' });
});
