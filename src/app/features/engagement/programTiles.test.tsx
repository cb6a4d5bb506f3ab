/*
 * Checks how wellness programs and vendor programs become tiles for the home screen, with the SDK
 * running on two stubbed services. start() configures the SDK for a language and then publishes
 * 'started', the signal that the service under test waits for. serviceFor() builds that service
 * over a small host, and ids() reduces its answer to the tiles' ids. The tests steer the outcome
 * through one shared getPrograms mock.
 */
import { EngagementSDK, type ProgramUIModel, type VendorProgram } from '@sdks/engagement';
import { engagementConfig } from '@testing/engagement';

import type { BusinessContext } from '../../business';
import { getProgramsService } from './programTiles';
import { startState } from './startState';

const program = (id: string, more: Partial<ProgramUIModel> = {}): ProgramUIModel => ({
  hasProgramDetail: true,
  id,
  images: { large: '', small: `${id}.png` },
  isFeatured: false,
  title: id,
  ...more,
});

/**
 * The SDK gets this very function, so a test can change its answer after start() as well as
 * before.
 */
const getPrograms = jest.fn();

/**
 * 'started' comes last because it releases requests that fail when they find no
 * Engagement.instance.
 */
function start(language: 'EN' | 'ES' = 'EN') {
  const serviceOverrides = {
    programsContentService: { getContent: jest.fn().mockResolvedValue({}) },
    programsService: { getPrograms },
  };
  EngagementSDK.initialize(engagementConfig({ language, serviceOverrides }));
  startState.next('started');
}

/**
 * The host has just the fields that the service's builder reads, hence the cast. The language is
 * that of the app, which may differ from the one start() gave the SDK.
 */
function serviceFor(appLanguage: 'EN' | 'ES') {
  const host = { enabledFeatures: new Set(), state: { current: { appLanguage } } };
  const localeAwareServiceFactory = (build: (businessContext: object) => object) => build(host);
  return getProgramsService({ localeAwareServiceFactory } as unknown as BusinessContext);
}

const ids = async (prioritizeThirdyParty: boolean, language: 'EN' | 'ES' = 'EN') =>
  (await serviceFor(language).getPrograms({ prioritizeThirdyParty })).map(({ id }) => id);

beforeEach(() => {
  getPrograms.mockImplementation(async () => ({
    displayPrograms: [program('A'), program('TVOM')],
    vendorPrograms: [{ title: 'Gym' }],
  }));
});

// TVOM is in every answer here but in neither expected list, since the host has no features
// enabled.
test('home waits for the area, also after a change of language, and has vendors only where they come first', async () => {
  const first = ids(true);
  expect(getPrograms).not.toHaveBeenCalled();
  start();
  await expect(first).resolves.toEqual(['Gym', 'A']);

  const spanish = ids(false, 'ES');
  // Lets the pending promise callbacks run first. The area has started but is still in English, so
  // the count must stay at 1 until start('ES').
  await new Promise((resolve) => setImmediate(resolve));
  expect(getPrograms).toHaveBeenCalledTimes(1);
  start('ES');
  await expect(spanish).resolves.toEqual(['A']);
});

test('a failure leaves home without programs', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  start();
  // Rejects each attempt, so the retries run out before the empty list comes back. The single
  // warning is for the request as a whole.
  getPrograms.mockRejectedValue(new Error('down'));
  await expect(ids(true)).resolves.toEqual([]);
  expect(warn).toHaveBeenCalledTimes(1);
});

test('the link of a program keeps its telephone number', async () => {
  start();
  const link = { additionalParams: { phone: '1' }, type: 'call-link', url: 'tel:1' };
  getPrograms.mockResolvedValue({ displayPrograms: [program('A', { link })], vendorPrograms: [] });
  // The program was built with isFeatured false, yet its tile is featured. toTile merely copies
  // the flag, so it is set between the service's answer and toTile.
  await expect(serviceFor('EN').getPrograms({ prioritizeThirdyParty: false })).resolves.toMatchObject([
    {
      featured: true,
      image: 'A.png',
      ssoNavigationPayload: { additionalParams: { apiParams: { staticUrl: '' }, phone: '1' }, ssoType: 'call-link' },
    },
  ]);
});

// Each row pairs a vendor's fields with the link expected of them, undefined meaning a tile
// without a link. The first row shows that the name EAP outranks the type Redirect, the last that
// even EAP needs a type, and 'sso' that the type's case counts.
test.each<[Partial<VendorProgram>, object | undefined]>([
  [
    { type: 'Redirect', vendorName: 'EAP' },
    { additionalParams: { displayProgId: 'EAP' }, ssoSubType: 'eapSSO' },
  ],
  [{ type: 'Redirect' }, { ssoSubType: 'web', ssoType: 'static-link' }],
  [{ type: 'app-link' }, { additionalParams: {}, ssoType: 'app-link' }],
  [
    { groupId: 'g', type: 'SSO', vendorName: 'V' },
    { additionalParams: { displayProgId: 'PARTNER', groupId: 'g', vendorName: 'V' }, ssoSubType: 'tavrinHealthSSO' },
  ],
  [{ type: 'sso' }, undefined],
  [{ vendorName: 'EAP' }, undefined],
])('the vendor’s tile for %j', async (vendor, payload) => {
  start();
  const record = { link: 'l', title: 'T', ...vendor };
  getPrograms.mockResolvedValue({ displayPrograms: [], vendorPrograms: [record] });
  const [tile] = await serviceFor('EN').getPrograms({ prioritizeThirdyParty: true });
  expect(tile).toMatchObject({ id: 'T', programDetails: record, thirdPartyProgram: true });
  if (payload) expect(tile?.ssoNavigationPayload).toMatchObject({ ...payload, url: 'l' });
  else expect(tile?.ssoNavigationPayload).toBeUndefined();
});
