/*
 * Draws a series as a line with a dot on each value, inside the chart frame. The frame hands over
 * the function from a value to its share of the scale; from it each value gets a point in percent
 * of the plot. Path and dots are both made from these points, so they meet at any size of the
 * chart.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { circle } from '../theming/shapes';
import { useColorScheme, useStyles } from '../theming/TavrinComponents';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { isDark } from './isDark';

const selectSheet = (tree: StyleTree) => tree.lineChart;

/**
 * The diameter of a dot.
 */
const DOT = 8;

export function FendraLineChart({
  styleOverrides,
  ...props
}: ChartProps & { styleOverrides?: Overrides<StyleTree['lineChart']> }) {
  const styles = useStyles(selectSheet, styleOverrides);
  const { lineChart } = useColorScheme();
  const { backgroundColor, data } = props;
  // Used twice, for the color of the line and for the frame's labels and grid, which have to
  // agree.
  const hasDarkGround = isDark(backgroundColor);
  const color = hasDarkGround ? lineChart.onDark : lineChart.onLight;

  return (
    <ChartFrame
      {...props}
      isDark={hasDarkGround}
      styles={{ chart: styles.lineChart, container: styles.container, plot: styles.lineChartContainer }}
    >
      {(toShare) => {
        // The half step puts a point over the middle of its label: of 4 values the first lies at
        // 12.5 and the last at 87.5. The vertical axis runs downwards, so the share is turned
        // over, and 0.75 gives 25.
        const points = data.map((value, index) =>
          value == null ? undefined : { x: (100 * (index + 0.5)) / data.length, y: 100 * (1 - toShare(value)) },
        );
        // After a gap the line starts anew.
        const path = points.map((point, index) =>
          point ? `${points[index - 1] ? 'L' : 'M'}${point.x} ${point.y}` : '',
        );
        // The view box is stretched to the plot without regard to its proportions, so path
        // coordinates act as percentages, and the stroke is exempt from the stretch to keep an
        // even width. Circles in the drawing would become ellipses; the dots are views instead. A
        // value between two gaps yields a lone move, which paints no line, and just its dot shows.
        return (
          <>
            <Svg
              height="100%"
              preserveAspectRatio="none"
              style={StyleSheet.absoluteFill}
              viewBox="0 0 100 100"
              width="100%"
            >
              <Path d={path.join('')} fill="none" stroke={color} strokeWidth={2} vectorEffect="non-scaling-stroke" />
            </Svg>
            {points.map((point, index) =>
              point ? (
                <View
                  key={index}
                  style={[layout.dot, { backgroundColor: color, left: `${point.x}%`, top: `${point.y}%` }]}
                />
              ) : null,
            )}
          </>
        );
      }}
    </ChartFrame>
  );
}

/**
 * Left and top place the corner of a dot, and the margins of -4 move its centre onto the point.
 */
const layout = StyleSheet.create({
  dot: { ...circle(DOT), marginLeft: -DOT / 2, marginTop: -DOT / 2, position: 'absolute' },
});
