/*
 * Draws the values of a plot as dots or bars, with a line through the dots for the line type. The
 * coordinates arrive ready, with y counted from the bottom of the plot.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';

import { LinearGradient } from '@platform/gradient';

import { scaled } from '../../theming/metrics';
import type { GraphPlotSheet } from './graphStyles';
import type { PlottedPoint, PlotType } from './plotting';

interface PointProps {
  point: PlottedPoint;
  selected: boolean;
  styles: GraphPlotSheet;
}

/**
 * A value at the foot of the axis would otherwise give a bar without height.
 */
const MIN_BAR_HEIGHT = scaled(3);

/**
 * Centres the dot on its point. The floor of 0 keeps a low dot inside the plot: with radius 5 and
 * y 3, `bottom` would be -2 and becomes 0.
 */
function GraphDot({ point: { value, x, y }, selected, styles }: PointProps) {
  const radius = styles.dataPoint.height / 2;
  return (
    <View
      style={[
        styles.dataPoint,
        selected && styles.selectedPoint,
        { bottom: Math.max(0, y - radius), left: x - radius },
      ]}
      testID={`GraphPoint${value}`}
    />
  );
}

/**
 * The bar stands on the bottom of the plot, so y is also its height. The gradient runs from the
 * foot upwards.
 */
function GraphBar({ point: { value, x, y }, selected, styles }: PointProps) {
  return (
    <LinearGradient
      colors={styles.barGradient}
      end={{ x: 0, y: 0 }}
      start={{ x: 0, y: 1 }}
      style={[
        styles.bar,
        { height: Math.max(MIN_BAR_HEIGHT, y), left: x - styles.bar.width / 2, opacity: selected ? 1 : 0.6 },
      ]}
      testID={`GraphBar${value}`}
    />
  );
}

interface GraphPointsProps {
  plotHeight: number;
  points: PlottedPoint[];
  /**
   * Must be the very object from `points`, since it is found by identity. A copy would highlight
   * nothing.
   */
  selected?: PlottedPoint;
  styles: GraphPlotSheet;
  type: PlotType;
}

/**
 * Sorting works on a copy, because the line needs `points` in date order. SVG counts y from the
 * top, so in a plot 180 high a y of 150 is drawn at 30.
 */
export function GraphPoints({ plotHeight, points, selected, styles, type }: GraphPointsProps) {
  const Mark = type === 'bar' ? GraphBar : GraphDot;
  // Higher values first, so that a low bar is not hidden behind a high one.
  const marks = [...points].sort((a, b) => b.value - a.value);

  return (
    <>
      {type === 'line' && points.length > 1 && (
        <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
          <Polyline
            fill="none"
            points={points.map(({ x, y }) => `${x},${plotHeight - y}`).join(' ')}
            stroke={styles.line.backgroundColor}
            strokeLinejoin="round"
            strokeWidth={styles.line.width}
          />
        </Svg>
      )}
      {marks.map((point, index) => (
        <Mark key={index} point={point} selected={point === selected} styles={styles} />
      ))}
    </>
  );
}
