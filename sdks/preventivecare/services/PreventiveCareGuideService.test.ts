/*
 * Tests the service through buildService with a canned answer per endpoint, so the service cases
 * run the adapter and the call together. The last table covers the age calculation of the landing
 * screen.
 */
import { DateTime } from 'luxon';

import { PreventiveCareGuide } from '@core/models';
import { buildService } from '@testing/service';

import { getYearsFromDateTimeUntilNow } from '../screens/PreventiveCareGuideLanding/age';
import { PreventiveCareGuideService } from './PreventiveCareGuideService';

const answering = (key: string, data: object | null) =>
  buildService(PreventiveCareGuideService, { answers: { [key]: { data } } });

test('the checklist drops unknown services and lists visits newest first, on their own dates', async () => {
  // The dates go in oldest first. The second is already 8 March in UTC, so the expected 7 March
  // shows that a visit keeps the day it names.
  const recentServices = [{ date: '2023-03-07' }, { date: '2024-03-07T23:30:00-08:00' }];
  const { service } = answering('GET_PREVENTIVE_CARES', {
    preventiveCares: [{ code: 'NEW' }, { code: 'FLUSHT', recentServices }],
  });
  const summaries = await service.getPreventiveCares();
  // One inner list for two services: the code NEW was dropped.
  expect(summaries.map((summary) => summary.recentServices.map(({ date }) => date.toISODate()))).toEqual([
    ['2024-03-07', '2023-03-07'],
  ]);
});

// Both error messages contain "has no": one is for missing data, the other for a missing list.
test.each([null, { preventiveCares: null }])('the data %j is a failure, not an empty checklist', async (data) => {
  await expect(answering('GET_PREVENTIVE_CARES', data).service.getPreventiveCares()).rejects.toThrow('has no');
});

test('a missing care team is an empty one', async () => {
  expect(await answering('GET_PREVENTIVE_CARE_CARE_PROVIDERS', { careTeams: null }).service.getCareTeams()).toEqual([]);
});

// The comparison is case-sensitive, and a null answer counts as not done rather than as an error.
test.each([
  ['success', true],
  ['SUCCESS', false],
  [null, false],
])('the answer %s marks as done: %s', async (markPreventiveCareAsDone, isMarkPreventiveCareAsDone) => {
  const { calls, service } = answering('UPDATE_PREVENTIVE_CARE_MARK_AS_DONE', { markPreventiveCareAsDone });
  expect(await service.updatePreventiveCareMarkAsDone(PreventiveCareGuide.ServiceCode.FLU)).toEqual({
    isMarkPreventiveCareAsDone,
  });
  expect(calls[0]?.body).toEqual({
    query: 'mutation {\n    markPreventiveCareAsDone(mcid: "member-1", code:"FLUSHT")\n  }',
  });
});

// The third birth is 14 June 10:00 in UTC but counts as 15 June, so on 14 June the age is still
// 33.
test.each([
  ['1990-06-15', '2024-06-14', 33],
  ['1990-06-15', '2024-06-15', 34],
  ['1990-06-15T00:00+14:00', '2024-06-14T23:00', 33],
  ['unknown', '2024-06-15', undefined],
])('born %s, the age on %s is %s', (born, today, age) => {
  expect(getYearsFromDateTimeUntilNow(born, DateTime.fromISO(today))).toBe(age);
});
