/*
 * Shows dated values as a plot, either all at once or one week, month or year at a time. The
 * values are grouped by the start of their period, a step counter chooses the group, and only that
 * group goes to the plot. The arrows of the date selector move the counter.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';

import { useContent, useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { GraphDateSelector } from './GraphDateSelector';
import { GraphPlot, type GraphPlotProps } from './GraphPlot';
import { toSeries, type GraphValue, type PlotType } from './plotting';

/**
 * The values double as luxon unit names for `startOf` and as keys of `PERIOD_FORMATS`.
 */
export enum GraphFrequency {
  MONTH = 'month',
  WEEK = 'week',
  YEAR = 'year',
}

const PERIOD_FORMATS: Record<GraphFrequency, Intl.DateTimeFormatOptions> = {
  month: { month: 'long', year: 'numeric' },
  week: DateTime.DATE_MED,
  year: { year: 'numeric' },
};

interface GraphProps extends Pick<GraphPlotProps, 'normalMax' | 'normalMin' | 'unit'> {
  data: readonly GraphValue[];
  /** Shows one period at a time, starting with the latest. Without it all values show at once. */
  frequency?: GraphFrequency;
  styles?: StyleOverrides<'graph'>;
  testID?: string;
  type?: PlotType;
}

export function Graph({ data, frequency, styles: overrides, testID, type = 'line', ...plot }: GraphProps) {
  const styles = useStyles('graph', overrides);
  const { locale } = useContent('datePicker');
  // Counts back from the latest period, which is 0.
  const [stepsBack, setStepsBack] = useState(0);
  const series = toSeries(data);

  // Without a frequency every value falls into the same period, 0, so nothing is filtered out.
  const periodOf = (date: DateTime) => (frequency ? date.startOf(frequency).toMillis() : 0);
  // A Set keeps the order of first appearance, so the latest period comes first only if the series
  // runs from old to new.
  const periods = [...new Set(series.map(({ date }) => periodOf(date)))].reverse();
  // The minimum keeps the index within the list when new data has fewer periods. With no data the
  // index is -1 and the period undefined.
  const period = periods[Math.min(stepsBack, periods.length - 1)];
  // `in` tests for an index: with three periods, steps 0 to 2 give a handler, while -1 and 3 give
  // undefined.
  const stepTo = (steps: number) => (steps in periods ? () => setStepsBack(steps) : undefined);

  // The period as key mounts the plot anew on each step, which drops the picked index. That index
  // would otherwise point at an unrelated value of the new period.
  return (
    <View style={styles.container} testID={testID}>
      {frequency && period !== undefined && (
        <GraphDateSelector
          label={DateTime.fromMillis(period).toLocaleString(PERIOD_FORMATS[frequency], { locale })}
          onNextPress={stepTo(stepsBack - 1)}
          onPreviousPress={stepTo(stepsBack + 1)}
          styles={overrides}
        />
      )}
      <GraphPlot
        {...plot}
        key={period}
        series={series.filter(({ date }) => periodOf(date) === period)}
        styles={styles.graphPlot}
        type={type}
      />
    </View>
  );
}
