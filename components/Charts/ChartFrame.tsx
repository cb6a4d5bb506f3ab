import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { clamp } from '@core/utils';
import { getTicks } from '@ui';

import { useTexts } from '../texts';
import { useColorScheme } from '../theming/TavrinComponents';
import { Caption } from '../Typography/Typography';

export interface ChartProps {
  /** The labels are light on a dark one. */
  backgroundColor?: string;
  /** What the chart shows, spoken before its values. */
  accessibilityLabel?: string;
  /** A period without a value is a gap. */
  data: readonly (number | null | undefined)[];
  /** The label in full, for a screen reader: "January" for "J". */
  describeX?: (index: number) => string;
  /** A value with its unit for a screen reader, where the scale leaves it out. */
  describeY?: (value: number) => string;
  formatX: (index: number) => string;
  /** Writes a value with its unit. */
  formatY?: (value: number) => string;
  /** Begins the scale near the lowest value, for what hardly changes. Bars are counted from zero. */
  isLevel?: boolean;
  /** The top of the scale. */
  maxValue?: number;
}

interface ChartFrameProps extends ChartProps {
  children: (toShare: (value: number) => number) => ReactNode;
  isDark: boolean;
  styles: Record<'chart' | 'container' | 'plot', ViewStyle>;
}

/** Of a scale whose top is given. */
const STEPS = 5;

/** The axes and the grid of a chart. `children` draws into it, by each value's share of the scale. */
export function ChartFrame({
  accessibilityLabel,
  backgroundColor,
  children,
  data,
  formatX,
  describeX = formatX,
  formatY = String,
  describeY = formatY,
  isDark,
  isLevel,
  maxValue,
  styles,
}: ChartFrameProps) {
  const { barChart } = useColorScheme();
  const texts = useTexts();
  const { axisLabel, gridLine } = isDark ? barChart.onDark : barChart.onLight;
  const values = data.filter((value) => typeof value === 'number');
  const ticks = maxValue
    ? Array.from({ length: STEPS + 1 }, (_, step) => (maxValue * step) / STEPS)
    : getTicks(isLevel && values.length > 0 ? values : [0, ...values]);
  const [bottom = 0, top = 1] = [ticks[0], ticks.at(-1)];
  const toShare = (value: number) => clamp((value - bottom) / (top - bottom), 0, 1);
  const label = { caption: { color: axisLabel } };

  const spoken = data.map((value, index) => `${describeX(index)}: ${value == null ? texts.noValue : describeY(value)}`);
  return (
    <View
      accessibilityLabel={[accessibilityLabel, spoken.join('; ')].filter(Boolean).join('. ')}
      accessible
      role="img"
      style={[styles.container, { backgroundColor }]}
    >
      <View style={layout.yAxis}>
        {ticks.map((tick) => (
          <Caption key={tick} maxFontSizeMultiplier={1.3} styleOverrides={label}>
            {formatY(tick)}
          </Caption>
        ))}
      </View>
      <View style={[styles.plot, layout.plot]}>
        <View style={styles.chart}>
          {ticks.map((tick) => (
            <View
              key={tick}
              style={[layout.gridLine, { backgroundColor: gridLine, bottom: `${100 * toShare(tick)}%` }]}
            />
          ))}
          {children(toShare)}
        </View>
        <View style={layout.xAxis}>
          {data.map((_, index) => (
            <View key={index} style={layout.xLabel}>
              <View style={layout.xLabelText}>
                <Caption maxFontSizeMultiplier={1.3} numberOfLines={1} styleOverrides={label}>
                  {formatX(index)}
                </Caption>
              </View>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const X_AXIS_HEIGHT = 24;
const TOP = 12;

const layout = StyleSheet.create({
  gridLine: { height: 1, left: 0, position: 'absolute', right: 0 },
  plot: { marginRight: 5, marginTop: TOP },
  xAxis: { alignItems: 'flex-end', flexDirection: 'row', height: X_AXIS_HEIGHT },
  xLabel: { alignItems: 'center', flex: 1 },
  // A column can be narrower than its label.
  xLabelText: { alignItems: 'center', width: 36 },
  // Each label stands beside its line of the grid.
  yAxis: {
    alignItems: 'flex-end',
    flexDirection: 'column-reverse',
    justifyContent: 'space-between',
    marginBottom: X_AXIS_HEIGHT - 7,
    marginLeft: 5,
    marginTop: TOP - 7,
  },
});
