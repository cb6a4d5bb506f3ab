/*
 * Turns a dated series into plot coordinates and draws the axes, the grid, the normal range and a
 * readout. Ticks come from the values and bounds, the scales from the ticks and dates, and the
 * points from the scales; `GraphPoints` then draws them. The x scale needs the measured width, so
 * the first layout leads to a second render. A touch stores the index of the nearest point, which
 * changes the readout and the highlighted mark.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { useContent } from '../../theming/ComponentsContext';
import { scaled } from '../../theming/metrics';
import { template } from '../../utils/template';
import { Text } from '../Text/Text';
import { GraphPoints } from './GraphPoints';
import type { GraphPlotSheet } from './graphStyles';
import { getDistance, getTicks, linearScale, withUnit, type DatedValue, type PlotType } from './plotting';

export interface GraphPlotProps {
  normalMax?: number;
  normalMin?: number;
  /**
   * Must be in date order, since the first and last entries set the ends of the x axis.
   */
  series: DatedValue[];
  styles: GraphPlotSheet;
  type: PlotType;
  /** Such as "mg/dL". Shown and spoken with each value. */
  unit?: string;
}

/**
 * Keeps the marks at both ends inside the plot, as each is centred on its value.
 */
const SIDE_INSET = scaled(14);
const LABEL_OFFSET = scaled(8);

/** The axes, the normal range and the values. A touch picks the nearest value and reads it out. */
export function GraphPlot({ normalMax, normalMin, series, styles, type, unit }: GraphPlotProps) {
  const content = useContent('graph');
  const { locale } = useContent('datePicker');
  // Stays 0 until the plot is laid out. The x range is held at 0 until then, since subtracting the
  // insets would make it negative.
  const [width, setWidth] = useState(0);
  // An index into `series`, which `points` follows entry for entry. Undefined until the first
  // touch.
  const [pickedIndex, setPickedIndex] = useState<number>();
  const [first, last] = [series[0], series.at(-1)];
  // Stands below all hooks, because React needs the same hooks to run on every render, with or
  // without data.
  if (!first || !last)
    return (
      <Text body styles={styles.readout}>
        {content.noData}
      </Text>
    );

  const { height } = styles.plot;
  // The normal limits join the values so that the axis reaches them too. Bars add 0, so that their
  // length is measured against zero.
  const bounds = [normalMin, normalMax, type === 'bar' ? 0 : undefined].filter((bound) => bound !== undefined);
  const ticks = getTicks([...series.map(({ value }) => value), ...bounds]);
  // Heights count up from the bottom of the plot, which is why they are used as `bottom` in the
  // styles.
  const toY = linearScale(Math.min(...ticks), Math.max(...ticks), height);
  const toX = linearScale(first.date.toMillis(), last.date.toMillis(), Math.max(0, width - 2 * SIDE_INSET));
  const points = series.map((entry) => ({ ...entry, x: SIDE_INSET + toX(entry.date.toMillis()), y: toY(entry.value) }));
  // With nothing picked, the index -1 finds no entry and the latest point is selected.
  const selected = points[pickedIndex ?? -1] ?? points.at(-1);

  const formatDate = ({ date }: DatedValue) => date.toLocaleString(DateTime.DATE_MED, { locale });
  const describe = (entry: DatedValue) =>
    template(content.point, { date: formatDate(entry), value: withUnit(entry, unit) });

  // A touch is measured from the top, a point from the bottom: in a plot 180 high, a touch at 30
  // becomes 150. Of several points equally near, the first wins.
  const pickNearest = ({ nativeEvent }: GestureResponderEvent) => {
    const distances = points.map((point) =>
      getDistance(type, point, { x: nativeEvent.locationX, y: height - nativeEvent.locationY }),
    );
    setPickedIndex(distances.indexOf(Math.min(...distances)));
  };

  // A normal range with one limit runs on to the edge of the plot on its open side. The
  // transparent view comes last, on top of the marks, so that touch positions count from the plot
  // and not from a dot. The Set below the plot merges the first and last entry if they are the
  // same, so a single value shows one centred date.
  return (
    <View>
      <Text aria-live="polite" h5 styles={styles.readout}>
        {selected && describe(selected)}
      </Text>
      <View
        accessible
        aria-label={template(content.accessibilityLabel, { points: points.map(describe).join('; ') })}
        role="img"
      >
        {unit ? (
          <Text caption styles={styles.unit}>
            {unit}
          </Text>
        ) : null}
        <View style={layout.row}>
          <View style={styles.yAxis}>
            {ticks.map((tick) => (
              <Text
                caption
                key={tick}
                style={[layout.tick, { bottom: toY(tick) - LABEL_OFFSET }]}
                styles={styles.axisText}
              >
                {tick}
              </Text>
            ))}
          </View>
          <View onLayout={(event) => setWidth(event.nativeEvent.layout.width)} style={styles.plot}>
            {ticks.map((tick) => (
              <View key={tick} style={[styles.gridLine, { bottom: toY(tick) }]} />
            ))}
            {(normalMin ?? normalMax) !== undefined && (
              <View
                style={[
                  styles.normalRange,
                  {
                    bottom: normalMin === undefined ? 0 : toY(normalMin),
                    top: normalMax === undefined ? 0 : height - toY(normalMax),
                  },
                ]}
                testID="graph.normalRange"
              />
            )}
            <GraphPoints plotHeight={height} points={points} selected={selected} styles={styles} type={type} />
            <View
              onResponderRelease={pickNearest}
              onStartShouldSetResponder={() => true}
              style={StyleSheet.absoluteFill}
            />
          </View>
        </View>
        <View style={[styles.xAxis, { marginLeft: styles.yAxis.width }, first === last && layout.middle]}>
          {[...new Set([first, last])].map((entry, index) => (
            <Text caption key={index} styles={styles.axisText}>
              {formatDate(entry)}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

const layout = StyleSheet.create({
  middle: { justifyContent: 'center' },
  row: { flexDirection: 'row' },
  tick: { position: 'absolute', right: LABEL_OFFSET },
});
