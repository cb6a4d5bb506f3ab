/*
 * Builds the style sheet for the date selector and the plot from the theme colours. Some entries
 * are more than styles: the plot and its marks calculate positions from their sizes, so a changed
 * size here also moves what is drawn.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { Gradient } from '../../theming/palette';
import type { IconStyle, TextPart } from '../../theming/types';

export interface GraphPlotSheet {
  axisText: TextPart;
  /**
   * The width is required because half of it is subtracted to centre the bar.
   */
  bar: ViewStyle & { width: number };
  barGradient: Gradient;
  /**
   * Half the height serves as the radius for centring, so the dot has to stay square.
   */
  dataPoint: ViewStyle & { height: number };
  gridLine: ViewStyle;
  /**
   * Not a view style: the two values become the stroke colour and stroke width of the SVG line.
   */
  line: { backgroundColor: string; width: number };
  /**
   * Leaves out `top` and `bottom`, which the plot works out from the normal limits.
   */
  normalRange: ViewStyle;
  /**
   * A fixed height is required, as the y scale and the touch position are worked out from it
   * before any layout.
   */
  plot: ViewStyle & { height: number };
  readout: TextPart;
  selectedPoint: ViewStyle;
  unit: TextPart;
  xAxis: ViewStyle;
  /**
   * The width is also the left margin of the x axis, which lines the dates up with the plot.
   */
  yAxis: ViewStyle & { width: number };
}

interface GraphSheet {
  container: ViewStyle;
  dateSelectorButton: ViewStyle;
  dateSelectorContainer: ViewStyle;
  dateSelectorIcon: IconStyle;
  /**
   * Laid over `dateSelectorIcon`, so it needs to hold just the colour.
   */
  dateSelectorIconDisabled: IconStyle;
  dateSelectorText: TextPart;
  graphPlot: GraphPlotSheet;
}

/**
 * The normal range appends 20 to its colour as a hex alpha, 32 of 255 or about 13 %, which needs a
 * six-digit hex colour from the theme. The grid lines stay visible through it.
 */
export function makeGraphStyles({
  circleGraph,
  graph: { dateSelectorIcon, disabled, plot, series },
  subsectionHeader,
}: ComponentsColors): { graph: GraphSheet } {
  // The first series colour paints the line, the dot borders and the selected dot. If the theme
  // lists none, the arrow colour takes its place.
  const [color = dateSelectorIcon] = series;
  return {
    graph: {
      container: { flexGrow: 0, flexShrink: 1 },
      dateSelectorButton: { ...centered, height: MIN_TOUCH_TARGET, width: MIN_TOUCH_TARGET },
      dateSelectorContainer: { ...centered, flexDirection: 'row', marginBottom: spacing.u10 },
      dateSelectorIcon: { ...square(23), color: dateSelectorIcon },
      dateSelectorIconDisabled: { color: disabled.dateSelectorIcon },
      dateSelectorText: { flexShrink: 1, marginBottom: 0, marginHorizontal: spacing.u10, textAlign: 'center' },
      graphPlot: {
        axisText: { color: subsectionHeader.headerText, maxFontSizeMultiplier: 1.2 },
        bar: {
          borderTopLeftRadius: scaled(4),
          borderTopRightRadius: scaled(4),
          bottom: 0,
          position: 'absolute',
          width: scaled(12),
        },
        barGradient: plot.bar.gradient,
        dataPoint: {
          ...square(10),
          backgroundColor: plot.background,
          borderColor: color,
          borderRadius: scaled(5),
          borderWidth: 2,
          position: 'absolute',
        },
        gridLine: { backgroundColor: circleGraph.trackBackground, height: 1, left: 0, position: 'absolute', right: 0 },
        line: { backgroundColor: color, width: 2 },
        normalRange: {
          backgroundColor: `${plot.normalizedValues.background}20`,
          borderBottomWidth: 1,
          borderColor: plot.normalizedValues.border,
          borderTopWidth: 1,
          left: 0,
          position: 'absolute',
          right: 0,
        },
        plot: { flex: 1, height: scaled(180) },
        readout: { marginBottom: spacing.u15, textAlign: 'center' },
        selectedPoint: { backgroundColor: color, transform: [{ scale: 1.3 }] },
        unit: { color: subsectionHeader.headerText, marginBottom: spacing.u10 },
        xAxis: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spacing.u10 },
        yAxis: { width: scaled(40) },
      },
    },
  };
}
