/*
 * Pins down what the tracking adapters do with edge cases: conflicts, unknown intervals, dates
 * with an offset, metrics without a device, and bodies that lack their list. Each test builds a
 * fresh adapter and passes it a small literal body, so no service or network is involved.
 */
import {
  ActivityTrackingIntegrationsAdapter,
  ActivityTrackingMetricsAdapter,
  ActivityTrackingSummaryAdapter,
  UpdateMetricIntegrationsAdapter,
} from './adapters';

const device = { deviceType: 'fitbit', deviceTypeName: 'Fitbit', supportedMetrics: ['steps'] };

// A conflict takes both the flag and at least one new device. The last row is a body without
// `devices`.
test.each([
  [{ conflictInd: true, newlyConnectedDeviceTypes: [device] }, 'fitbit'],
  [{ conflictInd: true, newlyConnectedDeviceTypes: [] }, undefined],
  [{ conflictInd: false, newlyConnectedDeviceTypes: [device] }, undefined],
  [undefined, undefined],
])('devices reported as %j conflict: %s', (devices, type) => {
  expect(new ActivityTrackingSummaryAdapter().transformResponse({ devices, metrics: [] }).conflict?.type).toBe(type);
});

test('a series of an unknown interval is dropped, and a day keeps its date in every time zone', () => {
  // In UTC this moment is 10:30 on 28 February, so converting the zone before taking the day would
  // give the wrong date.
  const logs = [{ date: '2026-03-01T00:30:00+14:00', value: 5 }];
  const metricLists = ['W', 'D'].map((intervalType) => ({ intervalType, logs, metricType: 'steps' }));
  const { metrics } = new ActivityTrackingMetricsAdapter().transformResponse({ metricLists });
  // Two lists go in, and only the "D" one comes out, hence the single date.
  expect(metrics.map((entry) => entry.logs[0]?.date.toISODate())).toEqual(['2026-03-01']);
});

test('a metric without a device is sent with an empty one', () => {
  const request = { metrics: [{ name: 'steps' }, { name: 'sleep', selectedDeviceType: 'garmin' }] };
  expect(new UpdateMetricIntegrationsAdapter().transformRequest(request).metrics).toEqual([
    { name: 'steps', selectedDeviceType: '' },
    { name: 'sleep', selectedDeviceType: 'garmin' },
  ]);
});

test('a member who has connected nothing yet has an empty list, and another kind of answer is a failure', () => {
  // `devices` is present and `metrics` is not, which marks a real summary with nothing in it.
  const summary = { devices: { conflictInd: false } };
  expect(new ActivityTrackingSummaryAdapter().transformResponse(summary).metrics).toEqual([]);
  // The cast gets a body of the wrong shape past the type checker.
  const answer = { unexpected: [1] } as never;
  expect(() => new ActivityTrackingIntegrationsAdapter().transformResponse(answer)).toThrow(TypeError);
  expect(() => new ActivityTrackingSummaryAdapter().transformResponse(answer)).toThrow(TypeError);
});
