import { AppEvent, eventBus } from '@core/events';
import { announceChange } from '@core/lifecycle';
import { Business, Profile } from '@core/models';
import { refreshOnChange } from '@core/sdk/resources';
import { buildService } from '@testing/service';

import { CommercialProfileService } from './CommercialProfileService';
import { TolvaProfileService } from './TolvaProfileService';

const commercial = (answers: Record<string, object>) => buildService(CommercialProfileService, { answers });
const phone = (number: string, isPreferredNumber: boolean) => ({
  contactUid: `id-${number}`,
  isPreferredNumber,
  number,
});

test.each([
  [[phone('1', true), phone('2', true)], { PRIMARY: '1' }],
  [[phone('1', false), phone('2', false)], { MOBILE: '1' }],
  [[phone('1', false), phone('2', true)], { MOBILE: '1', PRIMARY: '2' }],
])('the first preferred number is the primary one and the first other the mobile: %#', async (phones, numbers) => {
  const { service } = commercial({ GET_PHONE_NUMBERS: { phones } });
  expect((await service.getPhoneNumbers()).numbers).toEqual(numbers);
});

test('an empty answer is a failure for e-mail and phones, and an empty list for everything else', async () => {
  const { service } = commercial({
    GET_COMMUNICATION_PREFERENCES: {},
    GET_EMAIL: {},
    GET_PHONE_NUMBERS: {},
    GET_PROFILE_ADDRESS: {},
    GET_VIEWABLE_MEMBERS: {},
  });
  await expect(service.getPrimaryEmail()).rejects.toThrow('no email found');
  await expect(service.getPhoneNumbers()).rejects.toThrow('Phone number data not found');
  expect([await service.getAddresses(), await service.getViewableMembers()]).toEqual([[], []]);
  expect(await service.getCommunicationPreferences()).toEqual({ preferences: [] });
});

test('an address abroad has no state, and an apartment keeps its number', async () => {
  const home = { addressLineTwo: 'Apt 4', addressTypeCd: { code: 'HOME' }, city: 'Oslo' };
  const { service } = commercial({ GET_PROFILE_ADDRESS: { address: [home] } });
  expect(await service.getAddresses()).toMatchObject([{ city: 'Oslo', streetAddress2: 'Apt 4', type: 'HOME' }]);
});

test('a ZIP code that comes as a number has its leading zeros back', async () => {
  const home = { addressTypeCd: { code: 'HOME' }, city: 'Salem', zipCd: 1970 };
  const { service } = commercial({ GET_PROFILE_ADDRESS: { address: [home] } });
  expect(await service.getAddresses()).toMatchObject([{ zipCode: '01970' }]);
});

test('what the profile holds is read once, and again after a change here, in another room or in the portal', async () => {
  const { calls, service } = commercial({
    GET_COMMUNICATION_PREFERENCES: { memberPreference: [] },
    GET_EMAIL: { email: [{ emailAddress: 'dana@example.com', emailUid: 'e1' }] },
    UPDATE_COMMUNICATION_PREFERENCE: {},
  });
  const stopRefreshing = refreshOnChange([service]);
  const reads = (key: string) => calls.filter((call) => call.key === key).length;
  const readAll = () =>
    Promise.all([
      service.getPrimaryEmail(),
      service.getPrimaryEmailWithUid(),
      service.getCommunicationPreferences(),
      service.getCommunicationPreferences(),
    ]);
  expect((await readAll())[0]).toBe('dana@example.com');
  await service.updateCommunicationPreferences({ preferences: [] });
  await readAll();
  expect([reads('GET_EMAIL'), reads('GET_COMMUNICATION_PREFERENCES')]).toEqual([1, 2]);

  announceChange('communicationPreferences');
  await readAll();
  expect([reads('GET_EMAIL'), reads('GET_COMMUNICATION_PREFERENCES')]).toEqual([1, 3]);

  service.refresh();
  await readAll();
  expect([reads('GET_EMAIL'), reads('GET_COMMUNICATION_PREFERENCES')]).toEqual([2, 4]);
  stopRefreshing();
});

test('preferences go back with all their contact methods, except the health risk consent', async () => {
  const contactMethod = [
    { contactTypeCd: { code: 'MAIL', name: 'Mail' }, contactUid: 'a1' },
    { contactTypeCd: { code: 'EMAIL', name: 'Email' }, contactUid: '' },
  ];
  const { calls, service } = commercial({
    GET_COMMUNICATION_PREFERENCES: {
      memberPreference: [
        { contactMethod, defaulted: 'TRUE', preferenceTypeCd: { code: 'EOB' }, preferenceUid: 'p1' },
        { defaulted: 'true', preferenceTypeCd: { code: 'HRA' }, preferenceUid: 'p2' },
      ],
    },
    UPDATE_COMMUNICATION_PREFERENCE: {},
  });

  const read = await service.getCommunicationPreferences();
  expect(read.preferences).toMatchObject([
    { contactMethods: [{ selected: true }, { id: undefined, selected: false }], defaulted: false },
    { contactMethods: [], defaulted: true },
  ]);

  await service.updateCommunicationPreferences(read);
  expect(calls[1]?.body).toEqual({
    memberPreference: [
      {
        contactMethod: [{ contactTypeCd: { code: 'MAIL' }, contactUid: 'a1' }, { contactTypeCd: { code: 'EMAIL' } }],
        preferenceTypeCd: { code: 'EOB' },
        preferenceUid: 'p1',
      },
      {
        defaulted: true,
        preferenceTypeCd: { code: 'HRA' },
        preferenceUid: 'p2',
        preferenceValueCd: { code: Profile.PreferenceValue.YES },
      },
    ],
  });
});

const doctor = { primaryCareProvider: { name: 'Dr. Osei' } };
const livesIn = (zipCode: string) => ({ addresses: { HOME: { zipCode } } });
const movedTo = (zipCode: string) => ({ addresses: { home: { zipCode } } });

test.each([
  [{}, doctor, [doctor]],
  [doctor, doctor, []],
  [doctor, {}, []],
  [livesIn('78702'), movedTo('78704'), [livesIn('78704')]],
  [livesIn('78702'), movedTo('78702'), []],
  [livesIn('78702'), doctor, [doctor]],
])('the Tolva profile was %j, and the portal’s is %j now: %j changes', async (profile, answer, changes) => {
  const { service } = buildService(TolvaProfileService, {
    answers: { GET_LOGIN_PROFILE: answer },
    state: { memberContext: { business: Business.TOLVA, profile } },
  });
  const seen: object[] = [];
  const listener = eventBus.on(AppEvent.PROFILE_UPDATE, (update) => seen.push(update));
  service.refresh();
  await new Promise((resolve) => setTimeout(resolve));
  listener.remove();
  expect(seen).toEqual(changes);
});

test('the Tolva line answers from the login, and refuses what it does not offer', async () => {
  const profile = { addresses: { HOME: { zipCode: '78702' }, PBM: undefined } };
  const { service } = buildService(TolvaProfileService, {
    state: { memberContext: { business: Business.TOLVA, profile } },
  });

  expect(await service.getAddresses()).toEqual([{ type: 'HOME', zipCode: '78702' }, { type: 'PBM' }]);
  await expect(service.getPrimaryEmail()).rejects.toThrow('Tolva member email not found');
  await expect(service.getPhoneNumbers()).rejects.toThrow('Method not implemented.');
  expect(service.updateCommunicationPreferences).toThrow('Method not implemented.');
});
