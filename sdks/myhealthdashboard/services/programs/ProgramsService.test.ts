/*
 * Checks `ProgramsService` and its adapters against canned back-end answers keyed by endpoint
 * name. `build` makes a service with the commercial chat hours adapter, short path prefixes and
 * the program texts a test chooses; `calls` then shows which requests went out. The cases cover
 * merging the two program lists, picture addresses, filled-in texts and chat hours. The Tolva
 * adapter is tested directly, without a service.
 */
import { buildService, type CannedAnswers, httpError } from '@testing/service';

import { defaultContent } from '../../content';
import { CommercialChatHoursAdapter, TolvaChatHoursAdapter } from './adapters/chatHours';
import { ProgramsService } from './ProgramsService';
import type { ProgramDetailContent } from './types';
import type { ChatTopicDTO, DisplayProgramDTO, ProgramDTO } from './wire';

/**
 * Vendor programs sit beside the display programs. The fixed one lets a test see that it survives
 * the merge.
 */
const v1 = (displayPrograms: Partial<DisplayProgramDTO>[]) => ({
  data: { programs: { displayPrograms, vendorPrograms: [{ title: 'Vendor' }] } },
});
const v2 = (...programs: ProgramDTO[]) => ({ data: { programsv2: { programsv2Response: { programs } } } });

function build(answers: CannedAnswers, programs: Record<string, ProgramDetailContent> = {}) {
  // `buildService` is given a class, so this subclass supplies the second constructor argument,
  // the chat hours adapter.
  class Service extends ProgramsService {
    constructor(context: ConstructorParameters<typeof ProgramsService>[0]) {
      super(context, { chatHours: new CommercialChatHoursAdapter() });
    }
  }
  const paths = { damImageBasePath: 'dam/', imageBasePath: 'img/', semImageBasePath: 'sem/' };
  return buildService(Service, { answers, content: { ...defaultContent.EN, programs }, ...paths });
}

const older = v1([{ displayProgramId: 'B' }, { displayProgramId: 'C' }]);

// Newer programs come first, and B, which is on both lists, appears once. A failed request for the
// newer list counts as an empty list, and a newer program without a picture is dropped.
test.each([
  ['with both lists', v2({ id: 'A', image: 'a' }, { id: 'B', image: 'b' }), ['A', 'B', 'C']],
  ['without the newer list', httpError(500), ['B', 'C']],
  ['with a newer program that lacks its picture', v2({ id: 'A' }), ['B', 'C']],
])('%s a member has each program once', async (_case, GET_PROGRAMS_V2, ids) => {
  const { service } = build({ GET_PROGRAMS_V1: older, GET_PROGRAMS_V2 });
  const { programs, vendorPrograms } = await service.getAllPrograms();
  expect(programs.map(({ id }) => id)).toEqual(ids);
  expect(vendorPrograms).toEqual([{ title: 'Vendor' }]);
});

test('a member without programs has none of either kind', async () => {
  const { service } = build({ GET_PROGRAMS_V1: { data: { programs: {} } }, GET_PROGRAMS_V2: v2() });
  await expect(service.getAllPrograms()).resolves.toEqual({ programs: [], vendorPrograms: [] });
});

test('the older list is asked for the hours that its programs show', async () => {
  const hours = { closeTime: '5 p.m.', openTime: '8 a.m.', scheduleDay: 'Monday-Friday', timeZone: 'CT' };
  const GET_PROGRAMS_V1 = v1([{ displayProgramId: 'A', hours: { regularHoursOfOperation: [hours] } }]);
  const { calls, service } = build({ GET_PROGRAMS_V1 });
  const { programs } = await service.getProgramsV1();
  expect(programs[0]?.hours).toEqual([{ closes: '5 p.m.', days: 'Monday-Friday', opens: '8 a.m.', timezone: 'CT' }]);
  // The query is checked as well as the result, because canned answers would hide a field that the
  // query forgets to ask for.
  const query = expect.stringContaining('regularHoursOfOperation { scheduleDay openTime closeTime timeZone }');
  expect(calls[0]?.body).toEqual({ query });
});

// The source is matched by exact case: `Wcs` gives the dam path with an `lg_` prefix, while `wcs`
// gives the general image path.
test.each([
  ['Wcs', 'dam/lg_a.png'],
  ['wcs', 'img/a.png'],
  ['Sem', 'sem/a.png'],
])('a picture of the source %s is at %s', async (imageSource, image) => {
  const { service } = build({ GET_PROGRAMS_V2: v2({ id: 'A', image: 'a.png', imageSource }) });
  const { programs } = await service.getProgramsV2();
  expect(programs).toEqual([{ hours: [], id: 'A', image, imageSource }]);
});

const section = (title: string, description: string) => ({ description, title });
/**
 * `Cost2` gets no section of its own in the result: its text is appended to that of `Cost`, or
 * left out when there is no reward.
 */
const houseCalls = {
  details: [
    section('What it is', 'By {VENDOR_NAME_PLACEHOLDER}.'),
    section('Cost', 'Free.'),
    section('Cost2', 'You get {INCENTIVE_REWARD_PLACEHOLDER}.'),
  ],
};

// In a replacement string for `String.replace`, `$&` stands for the matched text, so this reward
// comes out intact only if it is inserted literally.
test.each([
  [{ incentiveReward: '$5$&', incentiveStatus: true, vendorName: 'Well' }, ['By Well.', 'Free. You get $5$&.']],
  [{ incentiveStatus: true, vendorName: 'Well' }, ['By Well.', 'Free.']],
])('house calls with %j read %j', async (indicators, descriptions) => {
  const { service } = build({ GET_PROGRAMS_V1: v1([{ displayProgramId: 'HCP', indicators }]) }, { HCP: houseCalls });
  const detail = await service.getProgramDetail('HCP');
  expect(detail?.details?.map(({ description }) => description)).toEqual(descriptions);
});

test('a program without texts asks for nothing', async () => {
  const { calls, service } = build({});
  await expect(service.getProgramDetail('X')).resolves.toBeNull();
  // The missing texts must be noticed before the program list is requested, not after.
  expect(calls).toEqual([]);
});

const line = { fromHour: '8', fromMeridiem: 'AM', toHour: '5', toMeridiem: 'PM' };

// The last of the single-day lines has no day flag, so it yields neither a day nor times and is
// filtered out. One day reads `Monday`, not `Monday-Monday`. With the around-the-clock schedule
// even a line without flags is kept, as it has both times.
test.each<[string, Partial<ChatTopicDTO>, object[]]>([
  ['weekdays', { simpleOpenSchedule: [{ ...line, weekDaysFlag: true }] }, [['Monday-Friday', '8 a.m.', '5 PM']]],
  [
    'single days',
    {
      simpleOpenSchedule: [
        { ...line, days: ['Saturday', 'Sunday'], daysOfWeekFlag: true },
        { ...line, days: ['Monday'], daysOfWeekFlag: true },
        line,
      ],
    },
    [
      ['Saturday-Sunday', '8 a.m.', '5 PM'],
      ['Monday', '8 a.m.', '5 PM'],
    ],
  ],
  ['all hours', { schedule: 'Schedule_24/7', simpleOpenSchedule: [line] }, [['', '12 a.m.', '12 a.m.']]],
])('the hours of a chat that is open on %s', async (_case, topic, expected) => {
  // The code is in upper case and the topic asked for in lower case, so each case also covers
  // matching without regard to case.
  const topicsInfo = [{ additionalInfo: { programCode: 'COP' }, ...topic }];
  const { service } = build({ GET_CHAT_HOURS: { topicsInfo } });
  const hours = await service.getChatHours('cop');
  expect(hours.map(({ closeTime, openTime, scheduleDay }) => [scheduleDay, openTime, closeTime])).toEqual(expected);
  await expect(service.getChatHours('other')).resolves.toEqual([]);
});

test('only an answer of "not found" means that there are no hours', async () => {
  const answers: CannedAnswers = { GET_CHAT_HOURS: httpError(404) };
  const { service } = build(answers);
  await expect(service.getChatHours('cop')).resolves.toEqual([]);
  // The service was built with this same object, so changing it here changes the next answer
  // without a second service.
  answers.GET_CHAT_HOURS = httpError(500);
  await expect(service.getChatHours('cop')).rejects.toMatchObject({ status: 500 });
});

test('the Tolva line writes its hours out', () => {
  const hours = { closeTime: '5 p.m.', openTime: '8 a.m.', timeZone: 'CT' };
  // Tolva names the day field `scheduledDay`, whereas the result has `scheduleDay`.
  const regularHoursOfOperation = [{ ...hours, scheduledDay: 'Monday-Friday' }];
  const body = { chatDetails: [{ chatHours: { regularHoursOfOperation }, topicCode: 'COP' }] };
  const adapter = new TolvaChatHoursAdapter();
  expect(adapter.transformResponse(body, 'cop')).toEqual([{ ...hours, scheduleDay: 'Monday-Friday' }]);
  expect(adapter.transformResponse({}, 'cop')).toEqual([]);
});
