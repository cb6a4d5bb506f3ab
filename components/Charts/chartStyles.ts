/*
 * Supplies the default sheets of the bar and the line chart, which share container and plot so
 * that their axes lie alike. The names differ, and each chart maps its own to those the frame
 * expects.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily } from '../theming/fonts';
import type { Texts, Views } from '../theming/types';

/**
 * Bars, dots and grid lines are placed in percent, so the chart needs a definite height.
 */
const container = { flexDirection: 'row', height: 260, padding: 0 } as const;
const plot = { flex: 1, marginLeft: 5 };

/**
 * The two gradient entries just hold a colour, which the chart reads and passes to the gradient.
 */
export const defaultFendraBarChartStyle = ({
  barChart,
  typography,
}: ColorScheme): Views<'chart' | 'chartcontainer' | 'container' | 'toolTipContainer'> &
  Texts<'toolTipStyle'> &
  Record<'barGradientEnd' | 'barGradientStart', { color: string }> => ({
  barGradientEnd: { color: barChart.onLight.barGradientEnd },
  barGradientStart: { color: barChart.onLight.barGradientStart },
  chart: { flex: 1 },
  chartcontainer: plot,
  container,
  toolTipContainer: {
    backgroundColor: barChart.onDark.axisLabel,
    borderColor: barChart.onLight.stackedBar,
    borderRadius: 5,
    borderWidth: 1,
    position: 'absolute',
  },
  toolTipStyle: {
    color: typography.h1,
    fontFamily: FontFamily.SFProTextSemibold,
    fontSize: 14,
    padding: 8,
    textAlign: 'center',
  },
});

/**
 * Needs no scheme, since the chart picks the line's colour itself by its background.
 */
export const defaultFendraLineChartStyle = (): Views<'container' | 'lineChart' | 'lineChartContainer'> => ({
  container,
  lineChart: { flex: 1 },
  lineChartContainer: plot,
});
