/*
 * Draws the values of one metric over a range as bars, or as a line for weight. The range is first
 * cut into slots, one for each day or month, and the values are looked up slot by slot. The chart
 * then speaks only in indexes, which the axis callbacks turn back into dates through the same
 * slots, so both arrays must keep the same order and length.
 */
import { BodyCopy, FendraBarChart, FendraLineChart, H5 } from '@components';
import { View } from 'react-native';

import { useContent, useLocale, useStyles } from '../../core/hooks';
import { sprintf } from '../../utils/sprintf';
import type { ChartData } from '../data/ChartData';
import type { LocalDateRange } from '../data/LocalDateRange';
import { type LocalDate, toEpochDay } from '../data/localDates';
import {
  formatMetricMeasurement,
  MetricInterval,
  MetricType,
  metricTypeToName,
  SECONDS_PER_HOUR,
} from '../data/metrics';

interface MetricChartProps {
  chartData: ChartData;
  darkMode?: boolean;
  /** Says how much of it the member has reported by hand. */
  isReportedLog?: boolean;
  metricType: MetricType;
  range: LocalDateRange;
  showTitle?: boolean;
}

/** The days of the range, or its months. */
function getSlots({ endInclusive, interval, start }: LocalDateRange): LocalDate[] {
  const unit = interval === MetricInterval.monthly ? 'months' : 'days';
  // The last day counts too, hence the added 1. March 4 to March 10 differ by 6 days and give 7
  // slots; January 1 to December 31 differ by 11 months and a fraction, which is floored to 11 and
  // gives 12.
  const count = Math.floor(endInclusive.diff(start, unit).as(unit)) + 1;
  return Array.from({ length: count }, (_, index) => start.plus({ [unit]: index }));
}

export function MetricChart(props: MetricChartProps) {
  const { chartData, darkMode = false, isReportedLog, metricType, range, showTitle } = props;
  const { deviceIntegration: labels } = useContent();
  const locale = useLocale();
  const { progressGraph, progressGraphDarkMode } = useStyles().devices;
  const styles = darkMode ? progressGraphDarkMode : progressGraph;

  const slots = getSlots(range);
  const isYear = range.interval === MetricInterval.monthly;
  // Daily data serves both week and month, so the number of slots tells them apart.
  const isMonth = slots.length > 7 && !isYear;
  const write = (date: LocalDate, format: Intl.DateTimeFormatOptions) => date.setLocale(locale).toLocaleString(format);
  const isSleep = metricType === MetricType.Sleep;
  // Sleep is charted in hours while the formatter is given seconds, so 7.5 is multiplied by
  // SECONDS_PER_HOUR first. Other metrics pass unchanged.
  const describe = (value: number) =>
    sprintf(
      labels[`${metricType}Value`],
      formatMetricMeasurement(metricType, isSleep ? value * SECONDS_PER_HOUR : value, locale),
    );
  const number = new Intl.NumberFormat(locale, { maximumFractionDigits: 1 });

  // Values are keyed by the epoch day of the slot's date; a month is looked up by the day its slot
  // falls on, the first when the range starts on one. A slot without a value stays undefined and
  // keeps its place.
  const data = slots.map((date) => chartData.data.get(toEpochDay(date)));
  // A 0 counts as data here; only a range with no values at all gets the text instead of the
  // chart.
  if (data.every((value) => value === undefined)) {
    return (
      <View style={styles.waiting}>
        <BodyCopy style={styles.reported}>{labels.noData}</BodyCopy>
      </View>
    );
  }

  const isLevel = metricType === MetricType.Weight;
  const Chart = isLevel ? FendraLineChart : FendraBarChart;
  const reported = chartData
    .combinedLogs(toEpochDay(range.start), toEpochDay(range.endInclusive))
    .reduce((sum, { reportedLog }) => sum + reportedLog, 0);

  return (
    <>
      {showTitle && <H5>{metricTypeToName(labels, metricType)}</H5>}
      <Chart
        accessibilityLabel={metricTypeToName(labels, metricType)}
        backgroundColor={styles.chart.backgroundColor}
        data={data}
        describeX={(index) => {
          const date = slots[index];
          if (!date) return '';
          return write(date, isYear ? { month: 'long' } : { day: 'numeric', month: 'long', weekday: 'long' });
        }}
        describeY={describe}
        formatX={(index) => {
          // An index without a slot gives an empty text. In a month only every seventh slot is
          // labelled, so indexes 0, 7, 14, 21 and 28 read 1, 8, 15, 22 and 29.
          const date = slots[index];
          if (!date) return '';
          if (isMonth) return index % 7 === 0 ? String(date.day) : '';
          return write(date, isYear ? { month: 'narrow' } : { weekday: 'narrow' });
        }}
        isLevel={isLevel}
        formatY={(value) => (isSleep ? `${number.format(value)}h` : number.format(value))}
      />
      {/* Of a year there are only averages, which add up to nothing. */}
      {isReportedLog && !isYear && reported > 0 && (
        <BodyCopy style={styles.reported}>{sprintf(labels.includesReported, describe(reported))}</BodyCopy>
      )}
    </>
  );
}
