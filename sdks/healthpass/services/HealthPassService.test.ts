/*
 * Tests the health pass service against canned back-end answers, looking at both its results and
 * the calls it made. Counting the calls shows when a cache was used and when it was dropped. Most
 * set-ups use the commercial service, and two use TolvaHealthPassService, whose handling of photos
 * differs.
 */
import { DateTime } from 'luxon';

import { HealthPass } from '@core/models';
import { buildService, type CannedAnswers, httpError } from '@testing/service';

import { mockVaccineCard } from '../mocks';
import { HealthPassService } from './HealthPassService';
import { TolvaHealthPassService } from './TolvaHealthPassService';
import { HealthPassImageError } from './types';

/**
 * Stands first in the list and claims a back photo, so picking the wrong card would show up as a
 * request for the back.
 */
const otherCard = { cardType: 'FLU', selfReported: { cardBack: true } };
const vaccineCards = [otherCard, { ...mockVaccineCard, selfReported: { cardFront: true } }];
const upload = {
  cardFace: HealthPass.CardFace.BACK,
  cardType: HealthPass.CardType.COVID_19,
  imageUri: 'file:///a.jpg',
  mcid: 'm',
};

/**
 * The answers object is handed over by reference and returned, so a test can change an answer
 * midway and the next call gets it.
 */
function setUp(Service: typeof HealthPassService, changes: CannedAnswers = {}) {
  const answers: CannedAnswers = {
    CONFIRM_HEALTH_PASS_IMAGE_UPLOAD: { data: {} },
    GET_COVID_19_HEALTH_PASS: { data: { healthPasses: { vaccineCards } } },
    GET_HEALTH_PASS_IMAGE: { imageUrl: 'snap' },
    UPLOAD_HEALTH_PASS_IMAGE: { back: { upload: true } },
    ...changes,
  };
  const { calls, service } = buildService(Service, { answers });
  return { answers, callsOf: (name: string) => calls.filter(({ key }) => key === name), service };
}

// The first load puts an error in place of the photo without failing the pass. Such a result must
// not stay cached, or the second load would return the error again.
test('only the photos of the pass’s own card are fetched, and a failed one again', async () => {
  const { answers, callsOf, service } = setUp(TolvaHealthPassService, { GET_HEALTH_PASS_IMAGE: httpError(500) });
  expect((await service.getCovid19HealthPass('member-1'))?.cardImages.front).toBeInstanceOf(HealthPassImageError);

  answers.GET_HEALTH_PASS_IMAGE = { imageUrl: 'snap' };
  expect((await service.getCovid19HealthPass('member-1'))?.cardImages).toEqual({
    front: 'data:image/png;base64,snap',
  });
  // One request per load, both for the front, as the COVID-19 card reports only that face.
  expect(callsOf('GET_HEALTH_PASS_IMAGE').map(({ params }) => params.cardface)).toEqual(['FRONT', 'FRONT']);
});

test('on Tolva a child’s pass neither shows nor replaces the photos of the account holder', async () => {
  const { callsOf, service } = setUp(TolvaHealthPassService, { UPLOAD_HEALTH_PASS_IMAGE: { message: 'back saved' } });
  const pass = await service.getCovid19HealthPass('child');
  // Shows that the record itself was found, so the empty photos below are not just the result of a
  // missing card.
  expect(pass?.doses).not.toHaveLength(0);
  expect(pass?.cardImages).toEqual({});

  await expect(service.uploadHealthPassImageAndSelfReport({ ...upload, mcid: 'child' })).rejects.toThrow(/photo/);
  // The upload is turned down before any image call goes out.
  expect([...callsOf('GET_HEALTH_PASS_IMAGE'), ...callsOf('UPLOAD_HEALTH_PASS_IMAGE')]).toEqual([]);
});

// The first read finds no card, and the front photo appears only afterwards. The upload of the
// back must therefore read the card again, or it would report the front as absent.
test('an upload records its face beside the one that is there', async () => {
  const { answers, callsOf, service } = setUp(HealthPassService, { GET_COVID_19_HEALTH_PASS: { data: {} } });
  await service.getCovid19HealthPass('m');
  // From another phone.
  answers.GET_COVID_19_HEALTH_PASS = { data: { healthPasses: { vaccineCards } } };
  await service.uploadHealthPassImageAndSelfReport(upload);
  expect(callsOf('CONFIRM_HEALTH_PASS_IMAGE_UPLOAD')[0]?.body).toEqual({
    query: expect.stringContaining('cardBack: true, cardFront: true'),
  });
  await service.getCovid19HealthPass('m');
  // Three reads: the one at the start, the one within the upload, and the one after it, when the
  // cache has been dropped again.
  expect(callsOf('GET_COVID_19_HEALTH_PASS')).toHaveLength(3);
});

// The cases are a refused face, a reply naming no face, and a stored photo whose confirmation
// fails.
test.each<CannedAnswers>([
  { UPLOAD_HEALTH_PASS_IMAGE: { back: { upload: false } } },
  { UPLOAD_HEALTH_PASS_IMAGE: {} },
  { CONFIRM_HEALTH_PASS_IMAGE_UPLOAD: { errors: [{ message: 'no' }] } },
])('%j fails the upload, after which the pass is read anew', async (changes) => {
  const { callsOf, service } = setUp(HealthPassService, changes);
  await service.getCovid19HealthPass('m');
  await expect(service.uploadHealthPassImageAndSelfReport(upload)).rejects.toThrow(/photo/);
  await service.getCovid19HealthPass('m');
  // The count depends on the case: a refused upload gives two reads, while a failed confirmation
  // comes after the upload's own read and gives three.
  expect(callsOf('GET_COVID_19_HEALTH_PASS').length).toBeGreaterThan(1);
});

// A reply without errors but also without verifyHealthPass counts as a failure.
test('details count as hidden only once the back end confirms it', async () => {
  const { answers, callsOf, service } = setUp(HealthPassService, { TOGGLE_DETAIL_VISIBILITY: { data: {} } });
  const hide = () => service.toggleDetailVisibility({ mcid: 'm', visible: false });
  await expect(hide()).rejects.toThrow('Did not update successfully');

  answers.TOGGLE_DETAIL_VISIBILITY = { data: { verifyHealthPass: true } };
  await hide();
  // Index 1 is the second attempt; the failed one before it is index 0.
  expect(callsOf('TOGGLE_DETAIL_VISIBILITY')[1]?.body).toEqual({
    query: expect.stringContaining('verified: INCORRECT'),
  });
});

// The child is 13 years and 11 months old and stays in, the teen is one day past 14 and falls out,
// and so does the member whose birth date cannot be read. The signed-in member comes first.
test('the family list holds the member and children under 14', async () => {
  // Dates are counted back from today, so the ages hold whenever the test runs.
  const born = (age: object) => DateTime.now().minus(age).toISODate();
  const allowedMembers = Object.entries({
    child: born({ months: 11, years: 13 }),
    teen: born({ days: 1, years: 14 }),
    unknown: '?',
  }).map(([mbrUid, dob]) => ({ member: { dob, firstNm: '', lastNm: '', mbrUid } }));
  const { service } = setUp(HealthPassService, { GET_HEALTH_PASS_VIEWABLE_MEMBERS: { allowedMembers } });
  expect((await service.getViewableMembers()).map(({ userId }) => userId)).toEqual(['member-1', 'child']);
});
