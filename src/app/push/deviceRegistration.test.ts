import { ServiceError } from '@core/errors';
import { Business, type Emulation, type MemberProfile } from '@core/models';
import type { ServiceEndpoint } from '@core/service';
import { fakeDevice } from '@testing/platform/device';

import { getDeviceRegistrationServiceCommercial } from './deviceRegistration';

function setUp(profile?: MemberProfile, emulation?: Emulation) {
  const calls: string[] = [];
  const answer = jest.fn().mockResolvedValue({ id: 'i-1' });
  const callService = (endpoint: ServiceEndpoint, body: unknown) => {
    calls.push([endpoint.configKey, ...(endpoint.getParams()?.values() ?? [])].join(' '));
    return answer(body);
  };
  const current = { appLocale: 'es-US', memberContext: { business: Business.COMMERCIAL, emulation, profile } };
  return { answer, calls, ...getDeviceRegistrationServiceCommercial({ state: { current } }, { callService }) };
}

test('an installation is created once, updated after that, and created again when the back end has lost it', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(300);
  const { answer, calls, registerDevice } = setUp({ primaryId: 'm-1' });

  await registerDevice('t-1');
  answer.mockRejectedValueOnce(new ServiceError({ status: 500 }));
  await registerDevice('t-2');
  answer.mockRejectedValueOnce(new ServiceError({ status: 404, code: 'engage.installation.404' }));
  await registerDevice('t-3');
  await registerDevice('t-4');

  expect(calls).toEqual([
    'PUSH_REGISTER_DEVICE m-1',
    'UPDATE_PUSH_REGISTERED_DEVICE m-1 i-1',
    'UPDATE_PUSH_REGISTERED_DEVICE m-1 i-1',
    'PUSH_REGISTER_DEVICE m-1',
  ]);
  expect(answer).toHaveBeenLastCalledWith(
    expect.objectContaining({ locale: 'es-US', platform: 'android', timeZoneOffset: -300, token: 't-4' }),
  );
});

test('an iPhone that was set up from another one’s backup gets an installation of its own', async () => {
  fakeDevice.os = 'ios';
  const { calls, registerDevice } = setUp({ primaryId: 'm-1' });
  await registerDevice('t-1');
  await registerDevice('t-1');
  fakeDevice.keychain.clear();
  await registerDevice('t-2');
  expect(calls).toEqual([
    'PUSH_REGISTER_DEVICE m-1',
    'UPDATE_PUSH_REGISTERED_DEVICE m-1 i-1',
    'PUSH_REGISTER_DEVICE m-1',
  ]);
});

test.each([
  ['without a member', undefined, undefined],
  ['while a representative acts for the member', { primaryId: 'm-1' }, { representativeId: 'R1' }],
])('nothing is registered %s', async (_case, profile, emulation) => {
  const { calls, registerDevice } = setUp(profile, emulation);
  await registerDevice('t-1');
  expect(calls).toEqual([]);
});
