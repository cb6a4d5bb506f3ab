/*
 * Draws a gradient bar for each value inside the chart frame, which brings the axes and the
 * function that turns a value into its share of the scale. The index of the pressed bar is the
 * only state; the tooltip is worked out from it and the current data at each render. Gaps keep an
 * empty column, so the bars stay above their labels.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LinearGradient } from '@platform/gradient';
import { TouchArea, type Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { isDark } from './isDark';

const selectSheet = (tree: StyleTree) => tree.barChart;

/** A press on a bar shows its value. */
export function FendraBarChart({
  styleOverrides,
  ...props
}: ChartProps & { styleOverrides?: Overrides<StyleTree['barChart']> }) {
  const styles = useStyles(selectSheet, styleOverrides);
  // Undefined stands for no bar. Index 0 is a real choice, so it must be compared with undefined
  // and not tested for truth. A second press on the same bar clears it.
  const [pressed, setPressed] = useState<number>();
  // The same fallbacks as in the frame, so the tooltip words a value as the screen reader hears
  // it.
  const { backgroundColor, data, formatY = String, describeY = formatY } = props;
  // No array has an entry at -1, so without a press this is undefined. A gap, or an index beyond
  // data that has become shorter, shows no tooltip either.
  const value = data[pressed ?? -1];

  // The tooltip hangs by its left edge in the left half and by its right edge in the right half,
  // and so grows towards the middle. Of 12 bars, index 3 gives a left of 25% and index 8 a right
  // of 25%.
  return (
    <ChartFrame
      {...props}
      isDark={isDark(backgroundColor)}
      styles={{ chart: styles.chart, container: styles.container, plot: styles.chartcontainer }}
    >
      {(toShare) => (
        <View style={layout.bars}>
          {data.map((entry, index) => (
            <TouchArea
              key={index}
              onPress={() => setPressed(index === pressed ? undefined : index)}
              style={layout.column}
            >
              {entry == null ? null : (
                <LinearGradient
                  colors={[styles.barGradientStart.color, styles.barGradientEnd.color]}
                  style={[layout.bar, { height: `${100 * toShare(entry)}%` }]}
                />
              )}
            </TouchArea>
          ))}
          {pressed !== undefined && value != null && (
            <View
              style={[
                styles.toolTipContainer,
                layout.toolTip,
                pressed < data.length / 2
                  ? { left: `${(100 * pressed) / data.length}%` }
                  : { right: `${(100 * (data.length - 1 - pressed)) / data.length}%` },
              ]}
            >
              <KitText look={styles.toolTipStyle}>{describeY(value)}</KitText>
            </View>
          )}
        </View>
      )}
    </ChartFrame>
  );
}

/**
 * The columns span the full height of the chart, so a press above a short bar counts as well, and
 * flex-end stands the bars on the ground line.
 */
const layout = StyleSheet.create({
  bar: { borderTopLeftRadius: 4, borderTopRightRadius: 4, width: '60%' },
  bars: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  column: { alignItems: 'center', flex: 1, justifyContent: 'flex-end' },
  toolTip: { top: 0 },
});
