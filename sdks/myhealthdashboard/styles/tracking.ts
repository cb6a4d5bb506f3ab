/*
 * Builds the styles for activity tracking, with its graphs, metrics and steps conversion table,
 * and for connecting and managing health devices. Each private function serves one component, and
 * trackingStyles passes one theme to them and collects what they return. Sizes made with square
 * give icons and logos equal sides. Several entries are plain objects and not sheets, mainly where
 * styles are nested for a child component.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { square } from '@ui';

/**
 * Nested under graphPlot so that the whole object can be handed to the graph. The const assertions
 * are needed because outside StyleSheet.create the strings would widen. The order of the colours
 * matters: the first belongs to the first series.
 */
const activityTrackingGraphStyles = ({ colorScheme, scale }: Theme) => ({
  graphPlot: {
    legendContainer: { columnGap: 15 * scale, flexDirection: 'row' as const, justifyContent: 'center' as const },
    seriesColors: [colorScheme.dataVis1, colorScheme.utility3],
  },
});

/**
 * The tabs are told not to grow, so the free height goes to the content below and not to the tab
 * strip.
 */
const activityTrackingLandingStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    categoryImage: { ...square(65), alignSelf: 'center' },
    container: { flex: 1 },
    tabs: { flexGrow: 0, marginBottom: 15 * scale },
  });

/**
 * The reversed column shows the children bottom to top without changing their order in the tree,
 * so it has to be laid over container for the layout that puts the graph and the figures the other
 * way round. The fixed graph height keeps the page from jumping when the graph is replaced by
 * something smaller.
 */
const activityTrackingMetricsStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: { marginBottom: 20 * scale },
    containerReverse: { flexDirection: 'column-reverse' },
    graphPlot: { height: 200 * scale, justifyContent: 'center' },
  });

/**
 * Value and unit are aligned on their baselines, so text of different sizes stands on one line.
 * The gap within a pair is 5 and between pairs 20 at scale 1, which shows what belongs together;
 * pairs wrap as a whole.
 */
const activityTrackingMetricsHeaderStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { marginVertical: 10 * scale },
    metricDescription: { textAlign: 'center', textTransform: 'uppercase' },
    metricValue: { color: colorScheme.primary, textAlign: 'center' },
    pair: { alignItems: 'baseline', columnGap: 5 * scale, flexDirection: 'row' },
    pairs: {
      alignItems: 'baseline',
      columnGap: 20 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
    },
  });

/**
 * The negative row margin cancels the outer margins of the cells, so text starts flush while the
 * cells stay 10 apart at scale 1. The activity column only changes flex and must come after the
 * cell style. With one activity cell and one other in a width of 360, the row is 370 wide, margins
 * take 20, and the remaining 350 splits 2.5 to 1 into 250 and 100.
 */
const stepsConversionChartStyles = ({ colorScheme, scale }: Theme) => {
  const row = {
    borderBottomColor: colorScheme.lighterGray,
    borderBottomWidth: 1,
    flexDirection: 'row',
    marginHorizontal: -5 * scale,
    paddingVertical: 8 * scale,
  } as const;
  // Used for header and body cells alike, so that the columns of both line up.
  const cell = { flex: 1, marginHorizontal: 5 * scale };
  return StyleSheet.create({
    activityText: { flex: 2.5 },
    chartContainer: {},
    chartHeader: row,
    chartHeaderText: cell,
    chartRow: row,
    chartRowText: cell,
    container: { marginBottom: 10 * scale },
  });
};

/**
 * Needs no theme and sets nothing; the link keeps the look of its own component.
 */
const missingDataLinkStyles = () => StyleSheet.create({ container: {} });

/**
 * The radius of 25 is half of the 50 given to the icon's box, which makes it a circle at scale 1,
 * so change the two together. Device cards are 105 wide, so three of them take 315 and fit a row
 * of 335, with the other 20 spread between them; a fourth wraps.
 */
const connectedIntegrationsStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    addDeviceContainer: { alignItems: 'center', columnGap: 12 * scale, flexDirection: 'row', minHeight: 50 * scale },
    addDeviceSourceIcon: { ...square(30), color: colorScheme.white },
    addDeviceSourceIconContainer: {
      ...square(50),
      alignItems: 'center',
      backgroundColor: colorScheme.primary,
      borderRadius: 25 * scale,
      justifyContent: 'center',
    },
    connectedDevicesContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginVertical: 10 * scale,
    },
    container: {},
    icon: { ...square(44), color: colorScheme.black },
  }),
  card: {
    container: { alignItems: 'center' as const, minHeight: 105 * scale, padding: 10 * scale, width: 105 * scale },
  },
});

/**
 * Plain styles without a sheet. The line below an item is a box of height 1, visible through its
 * background colour.
 */
const healthConnectInstructionsStyles = ({ colorScheme, scale }: Theme) => ({
  dataInstructionBody: { marginBottom: 10 * scale },
  dataSyncInstructions: { marginTop: 20 * scale },
  headerH2: { marginTop: 20 * scale },
  healthConnectBody: { marginBottom: 10 * scale },
  itemBottomLine: { backgroundColor: colorScheme.gray, height: 1, marginTop: 10 * scale },
  text: { marginBottom: 8 * scale },
});

/**
 * The automatic margin moves the save button to the bottom, provided that its parent is taller
 * than the content. It is nested for the button's container and needs the const assertion to stay
 * the literal 'auto'.
 */
const integrationConflictStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    description: { marginBottom: 20 * scale },
    header: { color: colorScheme.secondary },
  }),
  saveButton: { container: { marginTop: 'auto' as const } },
});

/**
 * The border replaces the field's usual margin as the divider, so the margin is zero and the
 * padding holds the distance to the line. The tooltip gets a minimum height and can still grow
 * with its content.
 */
const integrationItemStyles = ({ colorScheme, scale }: Theme) => ({
  field: {
    container: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      marginBottom: 0,
      paddingVertical: 12 * scale,
    },
  },
  settingsLink: { color: colorScheme.primary },
  tooltipContent: { minHeight: 300 * scale },
});

/**
 * The alert and disclaimer styles lie outside the sheet but are flat as well, so they can be used
 * like the others.
 */
const manageHealthIntegrationsStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    header: {},
    privacyDisclaimer: { marginTop: 20 * scale },
    subtitle: { marginBottom: 15 * scale },
  }),
  alertLinkContainer: { marginTop: 5 * scale },
  alertText: { marginBottom: 5 * scale },
  disclaimerLink: { color: colorScheme.primary },
});

/**
 * The two logos have the same size, so the arrow between them stays in the middle of the centred
 * row. The columnGap sets the distances, and no logo needs a margin.
 */
const validicIntegrationStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    connectionArrow: { ...square(50), color: colorScheme.white },
    container: {},
    integrationLogo: square(64),
    logosContainer: {
      alignItems: 'center',
      backgroundColor: colorScheme.secondary,
      borderRadius: 10 * scale,
      columnGap: 15 * scale,
      flexDirection: 'row',
      justifyContent: 'center',
      marginBottom: 20 * scale,
      padding: 20 * scale,
    },
    tavrinLogo: square(64),
  }),
  button: { container: { marginTop: 20 * scale } },
});

/**
 * The entry point for this group: components read their styles by key from the result, so a
 * builder that is not listed here has no effect.
 */
export const trackingStyles = (theme: Theme) => ({
  activityTrackingGraph: activityTrackingGraphStyles(theme),
  activityTrackingLanding: activityTrackingLandingStyles(theme),
  activityTrackingMetrics: activityTrackingMetricsStyles(theme),
  activityTrackingMetricsHeader: activityTrackingMetricsHeaderStyles(theme),
  connectedIntegrations: connectedIntegrationsStyles(theme),
  healthConnectInstructions: healthConnectInstructionsStyles(theme),
  integrationConflict: integrationConflictStyles(theme),
  integrationItem: integrationItemStyles(theme),
  manageHealthIntegrations: manageHealthIntegrationsStyles(theme),
  missingDataLink: missingDataLinkStyles(),
  stepsConversionChart: stepsConversionChartStyles(theme),
  validicIntegration: validicIntegrationStyles(theme),
});
