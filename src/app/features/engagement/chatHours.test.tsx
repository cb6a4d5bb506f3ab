import { Business } from '@core/models';
import { type CannedAnswers, fakeServiceProvider, httpError, testMember } from '@testing/service';

import type { BusinessContext } from '../../business';
import { getChatHoursService } from './chatHours';

function serviceFor(business: Business.COMMERCIAL | Business.TOLVA, answer: CannedAnswers[string]) {
  const host = {
    forLine: (lines: Record<typeof business, unknown>) => lines[business],
    localeAwareServiceFactory: (build: (businessContext: object) => object) => build(host),
    serviceProvider: fakeServiceProvider({ GET_PROGRAM_CHAT_HOURS: answer }),
    state: { current: { memberContext: testMember } },
  };
  return getChatHoursService(host as unknown as BusinessContext);
}

const times = { fromHour: '8', fromMeridiem: 'AM', toHour: '5', toMeridiem: 'PM' };
const topic = (more: object) => ({ topicsInfo: [{ additionalInfo: { programCode: 'COP' }, timeZone: 'ET', ...more }] });
const details = [
  {
    chatHours: {
      regularHoursOfOperation: [{ closeTime: '5 p.m.', openTime: '8 a.m.', scheduledDay: 'Monday', timeZone: 'CT' }],
    },
    topicCode: 'COP',
  },
];

test.each([
  [
    Business.COMMERCIAL,
    topic({ simpleOpenSchedule: [{ ...times, weekDaysFlag: true }] }),
    { closeTime: '5 PM', openTime: '8 a.m.', scheduleDay: 'Monday-Friday', timeZone: 'ET' },
  ],
  [
    Business.COMMERCIAL,
    topic({ schedule: 'Schedule_24/7', simpleOpenSchedule: [times] }),
    { closeTime: '12 a.m.', openTime: '12 a.m.', scheduleDay: 'Monday-Sunday', timeZone: 'ET' },
  ],
  [Business.TOLVA, details, { closeTime: '5 p.m.', openTime: '8 a.m.', scheduleDay: 'Monday', timeZone: 'CT' }],
  [Business.TOLVA, { chatDetails: details }, expect.objectContaining({ scheduleDay: 'Monday' })],
] as const)('%s: the hours of a program’s chat', async (business, answer, expected) => {
  const service = serviceFor(business, answer);
  await expect(service.getChatHours('COP')).resolves.toEqual([expected]);
  await expect(service.getChatHours('other')).resolves.toEqual([]);
});

test('only the commercial line says by "not found" that there are none', async () => {
  const answer = httpError(404);
  await expect(serviceFor(Business.COMMERCIAL, answer).getChatHours('COP')).resolves.toEqual([]);
  await expect(serviceFor(Business.TOLVA, answer).getChatHours('COP')).rejects.toMatchObject({ status: 404 });
});
