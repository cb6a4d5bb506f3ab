/*
 * Plots the readings of a category over the slots of one period, with a readout of one slot above
 * and a legend below when there are several series. Readings and slots meet through their ISO
 * dates, and the same texts serve the readout and the spoken description. Pressing the plot picks
 * the slot for the readout; until then it is the latest one with a reading. The parent gives each
 * period a new key, so a pick does not carry over to other dates.
 */
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { capitalize, formatLabel } from '@core/format';
import { Engagement } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { clamp } from '@core/utils';
import { getTicks, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { formatDuration, metricsCategoryMap } from './metrics';
import type { getPeriod } from './periods';

interface MetricPlotProps {
  locale: string;
  metricCategory: Engagement.MetricCategory;
  /**
   * Taken from getPeriod itself, so the two cannot drift apart.
   */
  period: ReturnType<typeof getPeriod>;
  seriesColors: readonly string[];
}

const { MetricType } = Engagement;

/** So many labels fit under the columns. */
const MAX_LABELS = 7;

/**
 * The one form in which dates are compared, requested and used as keys. A reading shows only if
 * its date gives the same day as a slot's, also when the slots are months. Luxon returns null for
 * an invalid date, hence the fallback.
 */
const keyOf = (date: DateTime) => date.toISODate() ?? '';

/** A column for each day or month. One without a reading stays empty in its place. */
export function MetricPlot({ locale, metricCategory, period, seriesColors }: MetricPlotProps) {
  const { activityTrackingService, content, styles, theme } = useMyHealthDashboardContext('activityTrackingGraph');
  const metricTypes = metricsCategoryMap[metricCategory];
  const { intervalType, slots } = period;
  const [readHistories] = useAsyncResource(activityTrackingService.getMetricHistories, {
    endDate: keyOf(period.end),
    intervalType,
    metricTypes,
    startDate: keyOf(period.start),
  });
  // Undefined until the first press, which is not the same as 0, the first slot.
  const [picked, setPicked] = useState<number>();
  // Replaced as soon as the plot is laid out. Starting at 1 keeps a press before that from
  // dividing by zero.
  const [width, setWidth] = useState(1);

  // Should two logs fall on the same day, the later one in the list wins.
  const series = readHistories().metrics.map(({ logs, metricType }) => ({
    metricType,
    values: new Map(logs.map(({ date, value }) => [keyOf(date), value])),
  }));
  const values = series.flatMap((entry) => [...entry.values.values()]);
  // Must stay below the hooks, which React needs to run in the same order on each render. It also
  // keeps the scale from being worked out of nothing.
  if (values.length === 0) return <Text style={layout.empty}>{content.noData}</Text>;

  // A weight hardly changes, so its scale begins near the lowest value; all else is counted from zero.
  const isLevel = metricTypes.includes(MetricType.Weight);
  // Adding 0 to the values makes the columns start at zero, so that their heights can be compared.
  // Weights are drawn as dots and need no such base.
  const ticks = getTicks(isLevel ? values : [0, ...values]);
  const [bottom, top] = [Math.min(...ticks), Math.max(...ticks)];
  // With ticks from 0 to 200, a value of 50 stands at 25%. If all ticks were equal the range would
  // be 0, and dividing by 1 instead gives 0%.
  const toShare = (value: number): `${number}%` => `${(100 * (value - bottom)) / (top - bottom || 1)}%`;

  // Only some metrics have a wording of their own for one, so the type lets a lookup come back
  // empty.
  const oneUnit: Partial<Record<Engagement.MetricType, string>> = content.oneUnit;
  const format = (metricType: Engagement.MetricType, value: number) => {
    if (metricType === MetricType.Sleep) return formatDuration(content.units[metricType], value);
    // Exactly 1 takes the singular if there is one, as in "1 time"; everything else falls back to
    // the usual unit.
    const template = (value === 1 && oneUnit[metricType]) || content.units[metricType];
    return formatLabel(template, { value: value.toLocaleString(locale) });
  };
  const isMonthly = intervalType === Engagement.ActivityTrackingIntervalType.Monthly;
  // The full name, for the readout and the spoken text: a month alone, or a day with its weekday
  // and month.
  const nameOf = (slot: DateTime) =>
    slot
      .setLocale(locale)
      .toLocaleString(isMonthly ? { month: 'long' } : { day: 'numeric', month: 'long', weekday: 'long' });
  // Two series are told apart by name, as in "Brushing 1 time, Flossing 1 time"; a single one
  // needs only its value. A slot without a reading says so.
  const describe = (slot: DateTime) => {
    const readings = series.map((entry) => {
      const value = entry.values.get(keyOf(slot));
      const text = value === undefined ? content.noValue : format(entry.metricType, value);
      return series.length > 1 ? `${content.metrics[entry.metricType]} ${text}` : text;
    });
    // Some languages write weekdays and months in lower case, but here the name opens the line.
    return `${capitalize(nameOf(slot))}: ${readings.join(', ')}`;
  };

  // For 7 slots the step is 1 and each has a label. For 30 it is 5, which labels the indexes 0, 5,
  // 10, 15, 20 and 25; for 12 it is 2.
  const labelStep = Math.ceil(slots.length / MAX_LABELS);
  // A skipped slot returns an empty text, not nothing, so that its place in the row remains and
  // the others stay under their columns.
  const shortNameOf = (slot: DateTime, index: number) => {
    if (index % labelStep !== 0) return '';
    if (isMonthly) return slot.setLocale(locale).toLocaleString({ month: 'short' });
    return slots.length > 7 ? String(slot.day) : slot.setLocale(locale).toLocaleString({ weekday: 'short' });
  };
  // Gives -1 if none of the readings falls on a slot. Then no slot is shown and the readout stays
  // empty until a press.
  const latest = slots.findLastIndex((slot) => series.some((entry) => entry.values.has(keyOf(slot))));
  const shown = slots[picked ?? latest];

  // Turns the place of the press into a slot: at 120 of a width of 350 with 7 slots, 2.4 rounds
  // down to index 2. The right edge would give 7, so it is held at 6. One transparent layer over
  // all columns takes the press, which makes the position count from the left edge of the plot and
  // not of a single column.
  const pick = ({ nativeEvent }: GestureResponderEvent) =>
    setPicked(clamp(Math.floor((nativeEvent.locationX / width) * slots.length), 0, slots.length - 1));

  return (
    <View>
      <Text aria-live="polite" h5 style={layout.readout}>
        {shown && describe(shown)}
      </Text>
      <View accessible aria-label={slots.map(describe).join('; ')} role="img">
        <View
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[layout.plot, { borderBottomColor: theme.colorScheme.gray, height: 160 * theme.scale }]}
        >
          {slots.map((slot) => (
            <View key={keyOf(slot)} style={[layout.column, shown !== slot && layout.inBackground]}>
              {series.map((entry, position) => {
                const value = entry.values.get(keyOf(slot));
                // The position of a series picks its color both here and in the legend, so the two
                // must go through the series in the same order.
                const color = { backgroundColor: seriesColors[position] };
                // A bar without color or height holds the place, so that the other series of this
                // slot does not move or widen.
                if (value === undefined) return <View key={entry.metricType} style={layout.bar} />;
                // A dot marks the height of a weight; a column would suggest an amount counted
                // from zero, which this scale does not have.
                return isLevel ? (
                  <View key={entry.metricType} style={[layout.dot, color, { bottom: toShare(value) }]} />
                ) : (
                  <View key={entry.metricType} style={[layout.bar, color, { height: toShare(value) }]} />
                );
              })}
            </View>
          ))}
          <View onResponderRelease={pick} onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />
        </View>
        <View style={layout.labels}>
          {slots.map((slot, index) => (
            <View key={keyOf(slot)} style={layout.label}>
              <Text caption maxFontSizeMultiplier={1.2} numberOfLines={1} style={layout.labelText}>
                {shortNameOf(slot, index)}
              </Text>
            </View>
          ))}
        </View>
      </View>
      {series.length > 1 && (
        <View style={styles.graphPlot.legendContainer}>
          {series.map(({ metricType }, position) => (
            <View key={metricType} style={layout.legend}>
              <View style={[layout.legendColor, { backgroundColor: seriesColors[position] }]} />
              <Text caption>{content.metrics[metricType]}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The dot's negative margin is half its height, which puts its center, not its lower edge, on the
 * value. Labels may be wider than their column, because most of their neighbors are empty when
 * there are many slots.
 */
const layout = StyleSheet.create({
  bar: { borderTopLeftRadius: 3, borderTopRightRadius: 3, flex: 1, maxWidth: 22 },
  column: {
    alignItems: 'flex-end',
    columnGap: 2,
    flex: 1,
    flexDirection: 'row',
    height: '100%',
    justifyContent: 'center',
  },
  dot: { borderRadius: 5, height: 10, marginBottom: -5, position: 'absolute', width: 10 },
  empty: { paddingVertical: 40, textAlign: 'center' },
  inBackground: { opacity: 0.6 },
  label: { alignItems: 'center', flex: 1 },
  labels: { flexDirection: 'row', marginTop: 4 },
  labelText: { minWidth: 36, textAlign: 'center' },
  legend: { alignItems: 'center', columnGap: 6, flexDirection: 'row' },
  legendColor: { borderRadius: 6, height: 12, width: 12 },
  plot: { borderBottomWidth: 1, columnGap: 2, flexDirection: 'row' },
  readout: { marginBottom: 8, textAlign: 'center' },
});
