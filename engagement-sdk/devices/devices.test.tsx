/*
 * Checks the device figures, their charts and the reports by hand, from pure functions up to view
 * models running on a started SDK. Most network answers come from a small made-up back end that
 * also writes down what it was asked, so many tests judge the order and range of the requests and
 * not only the result. The later groups replace single services instead, in order to lose, delay
 * or refuse an answer. Where a clock can be passed in, it is fixed, which keeps the expected date
 * ranges stable.
 */
import { DateTime } from 'luxon';

import { ServiceError, ServiceErrorType } from '@core/errors';
import { CommonModalEvent, eventBus } from '@core/events';
import { UnsettledWriteError } from '@core/service';
import { httpFetch, type HttpResponse } from '@platform/http';
import { engagementConfig } from '@testing/engagement';

import { ApiFailure, hasFailed } from '../core/ApiFailure';
import { getEngagement } from '../core/Engagement';
import type { EngagementConfig } from '../core/types';
import type { SelfReportingCmsContent } from '../documents/types/plans';
import { EngagementSDK } from '../EngagementSDK';
import {
  type ReportEntry,
  isOverLimit,
  isReported,
  isSubmissionAllowed,
  newEntry,
  toReport,
} from '../selfReported/entries';
import { SelfReportedViewModel } from '../selfReported/SelfReportedViewModel';
import { ChartData } from './data/ChartData';
import { LocalDateRange } from './data/LocalDateRange';
import { formatMetricMeasurement, MetricInterval, MetricType } from './data/metrics';
import { chartDurationMonth, chartDurationWeek, chartDurationYear } from './graph/chartDurations';
import { formatDateRange } from './graph/formatDateRange';
import { ProgressGraphViewModel } from './graph/ProgressGraphViewModel';
import { DevicesLandingViewModel } from './landing/DevicesLandingViewModel';
import { AddRemoveDeviceViewModel } from './manage/AddRemoveDeviceViewModel';
import type { Notice } from './notices';
import { DeviceIntegrationService, tzOffsetHours } from './services/DeviceIntegrationService';
import { toDateDoubleMap, toDeviceConnectionsData, toSummaryData } from './services/transforms';

/**
 * A Wednesday in the middle of a month; the expected ranges below are counted from it.
 */
const now = DateTime.fromISO('2024-05-15T10:00:00');
/**
 * Waits 20 ms of real time, so that promises nobody holds on to can finish before the next check.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

interface Metric {
  connectedDeviceTypes?: string[];
  name: string;
  selectedDeviceType?: string;
}

/** Answers by the last part of the path, and notes what was asked. */
function backEnd(answers: { metrics?: Metric[] } = {}) {
  // An entry reads like "GET metrics 2024-04-16..2024-05-15"; a request without a start date is
  // noted as method and name alone.
  const asked: string[] = [];
  const fetchApi = jest.fn(async (url: string, request: { body?: string; method?: string }) => {
    const { pathname, searchParams } = new URL(url);
    const name = pathname.split('/').at(-1) ?? '';
    const range = searchParams.get('startDate');
    asked.push([request.method, name, range && `${range}..${searchParams.get('endDate')}`].filter(Boolean).join(' '));
    // A name other than summary or devicetypes gets an empty list of logs, a PUT of the metrics
    // included. The interval is echoed from the request, so the answer fits what was asked.
    const body =
      name === 'summary'
        ? { devices: { conflictInd: false }, metrics: answers.metrics ?? [] }
        : name === 'devicetypes'
          ? { deviceTypes: ['fitbit', 'garmin'].map((type) => ({ displayName: type, isConnected: true, type })) }
          : { metricLists: [{ intervalType: searchParams.get('intervalType'), logs: [], metricType: 'steps' }] };
    return { json: async () => body, ok: true, status: 200 };
  });
  return { asked, fetchApi: fetchApi as unknown as EngagementConfig['fetchApi'] };
}

// 3599 seconds are 59.98 minutes. They are rounded to 60 before hours are split off, hence "1h 0m"
// and not "0h 60m". Steps lose their fraction, while a weight keeps one digit only if it has one.
test.each([
  [MetricType.Sleep, 27_000, '7h 30m'],
  [MetricType.Sleep, 3599, '1h 0m'],
  [MetricType.Steps, 12_345.5, '12,346'],
  [MetricType.Weight, 180.25, '180.3'],
  [MetricType.Weight, 180, '180'],
])('%s of %d reads %s', (type, value, text) => expect(formatMetricMeasurement(type, value, 'en-US')).toBe(text));

// The rows go from days within one month, through a full month and a full year, to ranges that
// cross a month and then a year.
test.each([
  ['2024-03-03', '2024-03-09', 'March 3-9, 2024', '3-9 de marzo de 2024'],
  ['2024-02-01', '2024-02-29', 'February 2024', 'Febrero de 2024'],
  ['2024-01-01', '2024-12-31', '2024', '2024'],
  ['2024-03-30', '2024-04-05', 'Mar 30 - Apr 5, 2024', '30 de mar - 5 de abr de 2024'],
  ['2023-12-28', '2024-01-03', 'Dec 28, 2023 - Jan 3, 2024', '28 dic 2023 - 3 ene 2024'],
])('%s to %s is named in both languages', (start, end, english, spanish) => {
  const day = (date: string) => DateTime.fromISO(date, { zone: 'utc' });
  // The pattern takes first month and day, second month and day, then the year. It has room for
  // one year only, so the text of the last row cannot come from it.
  const name = (locale: string, dateRangeFormatSpanningMonths: string) =>
    formatDateRange(locale, { dateRangeFormatSpanningMonths }, day(start), day(end));
  expect(name('en-US', '%s %d - %s %d, %d')).toBe(english);
  // Numbered placeholders let Spanish put the day before the month though the arguments keep their
  // order.
  expect(name('es-US', '%2$d de %1$s - %4$d de %3$s de %5$d')).toBe(spanish);
});

// Day 19,723 since 1970 is 1 January 2024, on which the earlier piece ends and the held one
// begins. The earlier piece knows just that one day of January, 12, so the held 7000 has to win;
// 19,358, a year before, is simply added.
test('where two pieces of a chart meet, the whole month stays and not its first day', () => {
  const piece = (from: string, to: string, values: [number, number][]) =>
    new ChartData(
      new Map(values),
      new LocalDateRange(DateTime.fromISO(from), DateTime.fromISO(to), MetricInterval.monthly),
      new Map(),
    );
  const held = piece('2024-01-01', '2024-05-15', [[19_723, 7000]]);
  const earlier = piece('2023-01-01', '2024-01-01', [
    [19_358, 6500],
    [19_723, 12],
  ]);
  expect(held.mergedWith(earlier).data).toEqual(
    new Map([
      [19_358, 6500],
      [19_723, 7000],
    ]),
  );
});

// Half hours are cut off towards zero: 5.5 becomes 5 and -3.5 becomes -3, where rounding down
// would give -4. New York is at -5 in January.
test('an offset counts in whole hours towards zero, and a month without a day as its first', () => {
  const at = (zone: string) => tzOffsetHours(() => DateTime.fromISO('2024-01-15', { zone }));
  expect([at('UTC+5:30'), at('UTC-3:30'), at('America/New_York')]).toEqual([5, -3, -5]);
  // "2024-05" counts as 1 May, and "May" cannot be read as a date and is dropped without an error.
  const days = toDateDoubleMap([
    { date: '2024-05', value: 8 },
    { date: 'May', value: 1 },
    { date: '2024-05-02T00:00:00Z', value: 9 },
  ]);
  const first = DateTime.utc(2024, 5, 1).toMillis() / 86_400_000;
  expect([...days]).toEqual([
    [first, 8],
    [first + 1, 9],
  ]);
});

describe('the service', () => {
  test('keeps a summary for 20 seconds, and a refresh empties the list of devices too', async () => {
    const { asked, fetchApi } = backEnd();
    // The service's clock reads this variable at each call, and the loop below assigns to it, so
    // time passes without waiting.
    let seconds = 0;
    const service = new DeviceIntegrationService(engagementConfig({ fetchApi }), () => now.plus({ seconds }));
    // The first call asks, the one at 20 seconds still gets the held summary, and the one at 21
    // asks again: two requests.
    for (seconds of [0, 20, 21]) await service.loadSummary(false);
    expect(asked).toHaveLength(2);
    await service.loadConnectionData();
    await service.loadSummary(true);
    await service.loadConnectionData();
    // The second GET of devicetypes is the proof: without the refresh in between, the list would
    // have been held.
    expect(asked.slice(2)).toEqual(['GET devicetypes', 'GET summary', 'GET devicetypes']);
  });

  test('reads the reports of the last 30 days, and since an earlier day that is reported', async () => {
    const { asked, fetchApi } = backEnd();
    const service = new DeviceIntegrationService(engagementConfig({ fetchApi }), () => now);
    // 16 April to 15 May are 30 days with both ends counted. 1 May lies within them and changes
    // nothing; 15 April lies before them and moves the start.
    for (const day of [undefined, DateTime.utc(2024, 5, 1), DateTime.utc(2024, 4, 15)])
      await service.getDailyLogs('SLEEP', day);
    const recent = 'GET metrics 2024-04-16..2024-05-15';
    expect(asked).toEqual([recent, recent, 'GET metrics 2024-04-15..2024-05-15']);
  });

  // Steps has one connected device and no choice, so it is given fitbit. Sleep has garmin chosen
  // already, and that choice must be sent along unchanged.
  test('gives a device to a metric that has one and none chosen, and keeps the other choices', async () => {
    const { asked, fetchApi } = backEnd({
      metrics: [
        { connectedDeviceTypes: ['fitbit'], name: 'steps' },
        { connectedDeviceTypes: ['fitbit', 'garmin'], name: 'sleep', selectedDeviceType: 'garmin' },
      ],
    });
    const service = new DeviceIntegrationService(engagementConfig({ fetchApi }), () => now);
    await service.loadSummaryAndAutoFixEdgeCase(false);
    // The summary is read again after the write, so that the result holds the new choice.
    expect(asked).toEqual(['GET summary', 'PUT metrics', 'GET summary']);
    // Index 1 is the PUT, the second of the three requests.
    expect(JSON.parse(String(jest.mocked(fetchApi).mock.calls[1]?.[1].body))).toEqual({
      metrics: [
        { name: 'steps', selectedDeviceType: 'fitbit' },
        { name: 'sleep', selectedDeviceType: 'garmin' },
      ],
    });
  });
});

test('an answer that cannot be read is a failed chart, and a day without reports', async () => {
  // The null entries stand where a log object is expected. The same answer is read in two ways
  // below: the chart reports a failure, while the daily logs come back as empty maps.
  const body = { metricLists: [{ intervalType: 'D', logs: [null], selfReportLogs: [null] }] };
  const fetchApi = async () => ({ json: async () => body, ok: true, status: 200 }) as never;
  const service = new DeviceIntegrationService(engagementConfig({ fetchApi }), () => now);
  const chart = await service.getChartData(MetricType.Steps, MetricInterval.daily, now.minus({ days: 6 }), now);
  expect(hasFailed(chart)).toBe(true);
  expect(await service.getDailyLogs('SLEEP')).toEqual({ dailyLogs: new Map(), minutesLogs: new Map() });
});

test('a member who has connected nothing yet has a summary, and another kind of answer is none', () => {
  // An empty list of metrics is a valid answer; a body without such a list is refused.
  expect(toSummaryData({ metrics: [] }).conflictedDeviceTypes).toEqual([]);
  expect(() => toSummaryData({})).toThrow('not about devices');
});

describe('for a member', () => {
  const start = (fetchApi: EngagementConfig['fetchApi'], mbrUid: string) =>
    EngagementSDK.initialize(engagementConfig({ fetchApi, serviceParams: { mbrUid } }));

  test('paging back fast leaves no gap, and what is there is not asked for again', async () => {
    const { asked, fetchApi } = backEnd();
    start(fetchApi, 'paging');
    const graph = new ProgressGraphViewModel(getEngagement(), () => now);
    await graph.initialize(MetricType.Steps);
    // Only requests with a date range are compared, since starting up may ask for other things
    // too.
    expect(asked.filter((call) => call.includes('..'))).toEqual(['GET metrics 2024-04-08..2024-05-15']);
    await graph.fetchIfNeeded(chartDurationMonth);
    // Emptied in place, because the back end goes on writing to this same array.
    asked.length = 0;

    // The clicks follow one another without waiting, so later ones come while earlier requests are
    // still under way. Eight months back from May 2024 is September 2023.
    for (let month = 0; month < 8; month++) graph.onBackClicked();
    await settle();
    const ranges = asked.map((call) => call.split(' ')[2]?.split('..') ?? []);
    // With a single range the next check would have nothing to compare and would pass unnoticed.
    expect(ranges.length).toBeGreaterThan(1);
    // Each later request must end on the day on which the one before it starts; a gap or a
    // reordering would break the chain.
    ranges.slice(1).forEach(([, end], index) => expect(end).toBe(ranges[index]?.[0]));
    // ISO dates sort as text, so a result of 0 or less means that the last request reaches back to
    // 1 September 2023 or further.
    expect(ranges.at(-1)?.[0]?.localeCompare('2023-09-01')).toBeLessThanOrEqual(0);

    asked.length = 0;
    graph.onForwardClicked();
    graph.resetDateRange();
    await settle();
    // Going forward and returning to the start stay within what has been loaded.
    expect(asked).toEqual([]);
  });

  test('a failed year hides nothing of the week, and is asked for again', async () => {
    const { fetchApi } = backEnd();
    // Only monthly values fail while this is true. The year needs them, whereas the week is served
    // from daily ones.
    let isDown = true;
    const fetchWeeksOnly: typeof fetchApi = (url, request) =>
      isDown && url.includes('intervalType=M') ? Promise.reject(new Error('down')) : fetchApi(url, request);
    start(fetchWeeksOnly, 'failing');
    const graph = new ProgressGraphViewModel(getEngagement(), () => now);
    const isFailing = () => graph.$error.getValue() !== undefined;
    await graph.initialize(MetricType.Steps);
    await graph.fetchIfNeeded(chartDurationYear);
    expect(isFailing()).toBe(true);
    await graph.fetchIfNeeded(chartDurationWeek);
    // The error belongs to the year, so it has to vanish with the change to the week.
    expect([isFailing(), graph.getSelectedChartState().isLoading]).toEqual([false, false]);
    isDown = false;
    await graph.fetchIfNeeded(chartDurationYear);
    // The failure must not be held as an answer: once the back end is up, choosing the year again
    // clears the error.
    expect([isFailing(), graph.getSelectedChartState().isLoading]).toEqual([false, false]);
  });

  test('a metric offers its devices only where there is a choice', async () => {
    const { fetchApi } = backEnd({
      metrics: [
        { connectedDeviceTypes: ['fitbit', 'garmin', 'gone'], name: 'steps', selectedDeviceType: 'fitbit' },
        { connectedDeviceTypes: ['garmin'], name: 'sleep', selectedDeviceType: 'garmin' },
      ],
    });
    start(fetchApi, 'choosing');
    const landing = new DevicesLandingViewModel(getEngagement());
    await landing.load(false, 'steps');
    // "gone" is connected to the metric but missing from the list of device types, so it is not
    // offered. Two known devices remain, which makes a choice; sleep has one and offers none.
    expect(landing.getDevicesForTrackingPreferences(MetricType.Steps)).toEqual([
      { deviceType: 'fitbit', displayName: 'fitbit', isSelected: true },
      { deviceType: 'garmin', displayName: 'garmin', isSelected: false },
    ]);
    expect(landing.getDevicesForTrackingPreferences(MetricType.Sleep)).toEqual([]);
  });
});

describe('a report by hand', () => {
  // Starts from an empty entry with a date, so that a case names only what matters to it.
  const entry = (changes: Partial<ReportEntry>): ReportEntry => ({
    ...newEntry(),
    activityDate: '05/14/2024',
    ...changes,
  });
  const noLogs = { dailyLogs: new Map(), minutesLogs: new Map() };

  // The last two rows are incomplete: minutes without a habit, and hours without a date. They have
  // no expected content, and no report is built from them.
  test.each([
    ['SLEEP', entry({ activityHours: '7' }), true, [{ hours: 7 }]],
    ['NUTRITION', entry({ activityCalories: '1800' }), true, [{ calories: 1800 }]],
    [
      'MNTLY_ACT',
      entry({ activityHabit: 'YOGA', activityMinutes: '30' }),
      true,
      [{ reportedActivityCode: 'YOGA' }, { minutes: 30 }],
    ],
    ['MNTLY_ACT', entry({ activitySteps: '4000', selectedActivity: 'Steps' }), true, [{ steps: 4000 }]],
    ['MNTLY_ACT', entry({ activityMinutes: '30' }), false, undefined],
    ['SLEEP', entry({ activityDate: '', activityHours: '7' }), false, undefined],
  ])('of %s carries its amount, once it is complete', (activityId, given, isAllowed, info) => {
    expect(isSubmissionAllowed([given], activityId)).toBe(isAllowed);
    const activity = { activity: 'Name', activityId, activityDate: '', description: '', title: '' };
    const texts = { errorDateLabel: '', smartRewardsActivityDate: '' };
    if (info) {
      expect(toReport({ ...activity, ...texts }, given)).toMatchObject({
        activityCompletionDate: '05/14/2024',
        activityInfo: info,
      });
    }
  });

  // 10 hours alone are allowed, but 10 and 15 make 25. The other 15 may come from a second entry
  // of the same report or from the day's logs, which count sleep in seconds.
  test('counts what the day has already towards its limit', () => {
    const ten = entry({ activityHours: '10' });
    const isOver = (entries: ReportEntry[], logs = noLogs) => isOverLimit('SLEEP', ten, entries, logs);
    expect(isOver([ten])).toBe(false);
    expect(isOver([ten, entry({ activityHours: '15' })])).toBe(true);
    expect(isOver([ten], { ...noLogs, dailyLogs: new Map([['05/14/2024', 15 * 3600]]) })).toBe(true);
  });

  // The logs from before and after the sending decide whether a report arrived. A night must read
  // 7 hours afterwards, even if it read 8 before. Steps add up, so 500 and 4000 must give 4500; a
  // rise from 0 to 500 falls short of the 4000 sent.
  test.each([
    ['a night that reads as reported', 'SLEEP', { activityHours: '7' }, 8 * 3600, 7 * 3600, true],
    [
      'steps on top of earlier ones',
      'MNTLY_ACT',
      { activitySteps: '4000', selectedActivity: 'Steps' },
      500,
      4500,
      true,
    ],
    [
      'steps of which only earlier ones count',
      'MNTLY_ACT',
      { activitySteps: '4000', selectedActivity: 'Steps' },
      0,
      500,
      false,
    ],
    ['a meal, of which no log tells', 'NUTRITION', { activityCalories: '500' }, 0, 0, false],
  ] as const)('after a lost answer, %s', (_case, activityId, amounts, before, after, expected) => {
    const logs = (value: number) => ({ ...noLogs, dailyLogs: new Map([['05/14/2024', value]]) });
    expect(isReported(activityId, [entry(amounts)], logs(before), logs(after))).toBe(expected);
  });
});

describe('a report by hand that is sent', () => {
  const day = '05/14/2024';
  const logs = (...steps: [string, number][]) => ({ dailyLogs: new Map(steps), minutesLogs: new Map() });

  // Starts the SDK with the given answer to a report, opens the monthly activity and types 4000
  // steps for a day whose logs show 500. A test may then swap the logs before it submits.
  async function report(postSelfReporting: () => Promise<object>) {
    const activities = ['MNTLY_ACT', 'SLEEP'].map((activityId) => ({ activity: activityId, activityId }));
    const content = { activities, tags: [] as object[] } as SelfReportingCmsContent;
    EngagementSDK.initialize(
      engagementConfig({
        serviceOverrides: {
          selfReportingContentService: { getContent: async () => content },
          selfReportingService: { postSelfReporting },
        },
      }),
    );
    const { deviceIntegrationService } = getEngagement().services.getValue();
    const getDailyLogs = jest.spyOn(deviceIntegrationService, 'getDailyLogs').mockResolvedValue(logs([day, 500]));
    const viewModel = new SelfReportedViewModel(getEngagement());
    await viewModel.getContent('MNTLY_ACT');
    const change = (changes: Partial<ReportEntry>) =>
      viewModel.change(viewModel.state.activities[0]?.id ?? 0, { activityDate: day, ...changes });
    change({ activitySteps: '4000', selectedActivity: 'Steps' });
    // Lets what the change has set off finish while the logs still read 500, before a test
    // replaces them.
    await settle();
    return { change, getDailyLogs, viewModel };
  }

  // The first try finds no steps logged for the day, so its outcome stays open. By the second try
  // the logs read 4500, the 500 from before and the 4000 reported, and that settles it without
  // another request.
  test('is not sent twice after a lost answer, though its day could not be read at first', async () => {
    const lost = new ServiceError({ [ServiceError.TYPE]: ServiceErrorType.CONNECTION });
    const postSelfReporting = jest.fn().mockRejectedValue(lost);
    const { getDailyLogs, viewModel } = await report(postSelfReporting);
    getDailyLogs.mockResolvedValue(logs());
    await viewModel.submitReport(false);
    expect(viewModel.state.sendingError).toBeInstanceOf(UnsettledWriteError);

    getDailyLogs.mockResolvedValue(logs([day, 4500]));
    await viewModel.getContent('MNTLY_ACT');
    await viewModel.submitReport(false);
    expect(viewModel.state.sendingError).toBeUndefined();
    expect(postSelfReporting).toHaveBeenCalledTimes(1);
  });

  // Neither answer has a status, so it proves nothing by itself. The logs at 4500 show that the
  // report arrived, and no error remains.
  test.each([undefined, {}])('is looked for if the answer is %j', async (answer) => {
    const { getDailyLogs, viewModel } = await report(jest.fn().mockResolvedValue(answer));
    getDailyLogs.mockResolvedValue(logs([day, 4500]));
    await viewModel.submitReport(false);
    expect(viewModel.state.sendingError).toBeUndefined();
  });

  // The last column lists what the event bus must have been told: nothing after success, one
  // message after a refusal.
  test.each([
    ['accepted', async () => ({ status: 'success' }), []],
    [
      'refused',
      () => Promise.reject(new Error('down')),
      [[{ message: 'We couldn’t send your report.', title: 'MNTLY_ACT' }]],
    ],
  ])('leaves what is typed for another activity alone when it is %s late', async (_case, answer, told) => {
    const tell = jest.fn();
    eventBus.on(CommonModalEvent.SHOW, tell);
    // The answer is held back for 20 ms, long enough to switch to sleep and type there while the
    // report is still under way.
    const { change, viewModel } = await report(() => settle().then(answer));
    const sending = viewModel.submitReport(false);
    await viewModel.getContent('SLEEP');
    change({ activityHours: '7' });
    await sending;
    const { activities, apiLoading, message, sendingError } = viewModel.state;
    expect(activities).toMatchObject([{ activityHours: '7' }]);
    expect([apiLoading, message, sendingError]).toEqual([false, undefined, undefined]);
    // The refusal names the activity it belongs to and goes out as a modal, since the state by now
    // describes another one.
    expect(tell.mock.calls).toEqual(told);
  });
});

// The first column also serves as the member's id. For isConnected, undefined means that the list
// of devices cannot be read. A confirmed removal succeeds whatever the list says; a lost one is
// decided by the list.
test.each([
  ['confirmed, though the list cannot be read', true, undefined, 'success'],
  ['confirmed, though the list is behind', true, true, 'success'],
  ['lost, and the device is gone', false, false, 'success'],
  ['lost, and the device is there', false, true, 'error'],
])('a removal that is %s', async (mbrUid, isConfirmed, isConnected, expected) => {
  const { fetchApi } = backEnd();
  EngagementSDK.initialize(engagementConfig({ fetchApi, serviceParams: { mbrUid } }));
  const { deviceIntegrationService } = getEngagement().services.getValue();
  const deviceTypes = [{ displayName: 'Garmin', isConnected: isConnected ?? false, type: 'garmin' }];
  jest
    .spyOn(deviceIntegrationService, 'loadConnectionData')
    .mockResolvedValue(
      isConnected === undefined ? new ApiFailure(new Error('down')) : toDeviceConnectionsData({ deviceTypes }),
    );
  jest.mocked(httpFetch).mockResolvedValueOnce({ ok: isConfirmed, status: 200 } as HttpResponse);
  const viewModel = new AddRemoveDeviceViewModel(getEngagement());
  const notices: Notice[] = [];
  // Subscribed before the removal starts, so that no notice is missed.
  viewModel.notices.subscribe((notice) => notices.push(notice));
  await viewModel.removeConnection({
    disconnectUrl: 'https://garmin.example/off',
    displayName: 'Garmin',
    isConnected: true,
    isSpecial: false,
    tagline: '',
    type: 'garmin',
  });
  // Matching against an array of one also checks that there was exactly one notice.
  expect(notices).toMatchObject([{ type: expected }]);
});
