/*
 * Renders the dental category with its header and graph together, from canned summary and history
 * answers, to check the wording for one and for none.
 */
import { screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';

import { renderScreen } from '@testing/render';
import type { RecordedCall } from '@testing/service';

import { ActivityTrackingMetrics } from './ActivityTrackingMetrics';
import { MetricCategory } from './metrics';

/**
 * Without a value the history is empty and the summary's entry has none.
 */
const open = (value?: number) =>
  renderScreen(<ActivityTrackingMetrics metricCategory={MetricCategory.Dental} />, {
    answers: {
      // A function, because the answer must carry the metric type that was asked for: brushing and
      // flossing are requested separately. Today's date puts the reading in the period that shows
      // first.
      GET_ACTIVITY_TRACKING_METRICS: ({ params: { metricType } }: RecordedCall) => ({
        metricLists: [
          { intervalType: 'D', logs: value ? [{ date: DateTime.now().toISODate(), value }] : [], metricType },
        ],
      }),
      GET_ACTIVITY_TRACKING_SUMMARY: { devices: { conflictInd: false }, metrics: [{ name: 'brush', value }] },
    },
    hosted: true,
  });

test('once is not "1 times"', async () => {
  await open(1);
  expect(await screen.findByText(/: Brushing 1 time, Flossing 1 time$/)).toBeVisible();
});

test('what was never recorded counts as none, under the name of the category', async () => {
  await open();
  expect(await screen.findByText('No data for this time')).toBeVisible();
  // One for brushing and one for flossing, both from the header's default.
  expect(screen.getAllByText('0')).toHaveLength(2);
  expect(screen.getByText('Dental care')).toBeVisible();
});
