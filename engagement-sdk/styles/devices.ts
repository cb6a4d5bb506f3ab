/*
 * Builds the sheets for adding devices, tracking health, showing measurements, converting steps
 * and entering values by hand. Colors come from three places: fixed names, the generic palette of
 * the components and, for some grounds and the shadows, the SdkColors passed in. Two small
 * factories turn a few colors into a whole sheet; devices calls each of them once for light and
 * once for dark, so both variants keep the same shape.
 */
import { fendraNativeGenericColors as palette, shadowStyles } from '@components';
import type { TextStyle, ViewStyle } from 'react-native';

import { colorNames } from './colorNames';
import type { SdkColors } from './colors';

const { bodyText, graniteGray, lightGrey, white } = colorNames;
/**
 * night has to be a six-digit hex color, because the dark progress graph appends two more digits
 * to it as opacity: hex 40 is 64 of 255, about a quarter opaque. A named or rgb() color would
 * become an invalid string there.
 */
const { currentValue: accent, primary, utilityMidnightBlue: night } = palette;

/**
 * Spread it first: entries after it may then replace alignItems or flexDirection, and the copy
 * leaves this shared object unchanged.
 */
const row: ViewStyle = { alignItems: 'center', flexDirection: 'row' };

/**
 * On a light ground the two colors differ, primary for the value and bodyText for the caption; on
 * a dark one both are white.
 */
const snapshot = (value: string, caption: string) => ({
  activityIndicatorContainer: { height: 84, justifyContent: 'center' } as const,
  container: { ...row, gap: 16, paddingVertical: 10 } as const,
  icon: { marginRight: 10 },
  texts: { flexShrink: 1 },
  value: { color: value },
  valueCaption: { color: caption },
});

/**
 * Only the chart receives the ground. The container sets none, so whatever lies behind it stays
 * visible around the chart. The waiting entry reserves a height of at least 200.
 */
const progressGraph = (ground: string, title: string, text: string) => ({
  chart: { backgroundColor: ground },
  container: { gap: 10 },
  linkDeviceBodyCopy: { color: text, flex: 1 } as TextStyle,
  linkDeviceContainer: { gap: 16, paddingVertical: 10 },
  linkDeviceRow: { ...row, gap: 16 } as const,
  metricHeader: { color: title },
  reported: { color: text, textAlign: 'center' } as TextStyle,
  waiting: { justifyContent: 'center', minHeight: 200 } as ViewStyle,
});

/** Everything about devices and what they measure. */
export const devices = ({ common, deviceIntegration }: SdkColors) => {
  // The shadow is laid down first, so the white ground and the radius of 10 hold whatever it
  // contains. addDevice.card is this very object, while the other cards are copies with their own
  // padding; changing it in place would alter a sheet already handed out.
  const card: ViewStyle = { ...shadowStyles(common.shadowColorSchema), backgroundColor: white, borderRadius: 10 };
  // Zero on all four sides stretches updatingIndicator over its parent, and pointerEvents 'none'
  // lets touches through to what lies beneath. The mark is a dot because its radius of 3 is half
  // of its 6 by 6 size. In trackedMetricView, marginLeft 'auto' takes up the free space, which
  // keeps the values at the right edge even after they wrap to a line of their own.
  return {
    addDevice: {
      card,
      connectPhone: { paddingBottom: 20 },
      inlineAlertContainer: { marginTop: 20 },
      // The switch leaves room below itself.
      item: { borderBottomWidth: 1, paddingTop: 12 },
      itemBottomLine: { backgroundColor: lightGrey },
      itemTitle: { ...row, gap: 8 } as const,
      screen: { flex: 1 },
      title: { flexShrink: 1 },
    },
    allDevicesCard: { container: { gap: 10 }, scrollView: { gap: 12, paddingVertical: 6 } },
    dentalTab: {
      buttons: { ...row, flexWrap: 'wrap', gap: 12, justifyContent: 'center' } as const,
      container: { ...row, flexWrap: 'wrap', gap: 24, paddingVertical: 10 } as const,
      day: { alignItems: 'center', borderRadius: 10, flex: 1, gap: 2, minHeight: 56, paddingVertical: 6 } as const,
      form: { ...card, gap: 16, padding: 16 } as const,
      futureDay: { opacity: 0.4 },
      mark: { backgroundColor: primary, borderRadius: 3, height: 6, width: 6 },
      selectedDay: { backgroundColor: palette.utilityLightSlateBlue },
      week: { flexDirection: 'row' } as const,
    },
    healthTrackingCard: {
      buttons: { ...row, flexWrap: 'wrap', gap: 12, justifyContent: 'center', paddingTop: 14 } as const,
      container: { ...card, padding: 16 } as const,
      header: { ...row, flexWrap: 'wrap', justifyContent: 'space-between' } as const,
      icon: { color: accent },
      title: { flexShrink: 1 },
    },
    historicalData: { container: { alignItems: 'center', gap: 16, paddingBottom: 20 } as const },
    landing: {
      page: { backgroundColor: deviceIntegration.landing.pageBackground, flex: 1 },
      graph: { ...card, gap: 10, padding: 12 } as const,
      section: { gap: 16, padding: 16 },
      stack: { gap: 16 },
      tabContainer: { backgroundColor: white },
      updatingIndicator: {
        alignItems: 'center',
        bottom: 0,
        justifyContent: 'center',
        left: 0,
        pointerEvents: 'none',
        position: 'absolute',
        right: 0,
        top: 0,
      } as const,
    },
    primaryTracker: { bodyCopy: { marginVertical: 12 }, container: { paddingHorizontal: 20, paddingVertical: 16 } },
    progressGraph: progressGraph(white, palette.emphasizedText, bodyText),
    // A hint of color, so that the chart knows its ground to be dark and the picture behind it still shows.
    progressGraphDarkMode: progressGraph(`${night}40`, white, white),
    snapshot: snapshot(primary, bodyText),
    snapshotDarkMode: snapshot(white, white),
    trackedMetricView: {
      // With large text the value goes under its name.
      container: { ...row, columnGap: 12, flexWrap: 'wrap', minHeight: 70, paddingVertical: 8 } as const,
      labelContainer: { flexGrow: 1, flexShrink: 1 } as const,
      measurement: { color: graniteGray, textAlign: 'right' } as TextStyle,
      unit: { color: graniteGray },
      value: { color: primary, textAlign: 'right' } as TextStyle,
      values: { alignItems: 'flex-end', marginLeft: 'auto' } as const,
      waitingForData: { color: graniteGray, marginLeft: 'auto', textAlign: 'right' } as TextStyle,
    },
  };
};

/**
 * The palette branch is renamed to colors because it bears the function's own name. Only the
 * header's ground depends on it.
 */
export const stepConversion = ({ stepConversion: colors }: SdkColors) => ({
  activityBody: { fontFamily: 'SFProText-Semibold', fontSize: 16, textAlign: 'center' } as TextStyle,
  drawerView: { maxHeight: '95%' } as ViewStyle,
  h3: { fontSize: 15, textAlign: 'left' } as TextStyle,
  header: { backgroundColor: colors.activityContainer, flexDirection: 'row', gap: 10, padding: 10 } as ViewStyle,
  row: { flexDirection: 'row', gap: 10, padding: 10 } as ViewStyle,
  itemsText: { fontFamily: 'SFProText-Regular', fontSize: 16 } as TextStyle,
  stepsConversionContainer: { paddingBottom: 50 },
});

/**
 * Setting marginTop to 0 on the field leaves the spacing inside an entry to its gap of 20.
 */
export const selfReported = ({ common }: SdkColors) => ({
  content: { gap: 16, paddingBottom: 20 },
  entry: { ...shadowStyles(common.shadowColorSchema), backgroundColor: white, gap: 20, padding: 16 } as const,
  field: { rootContainer: { marginTop: 0 } },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 } as ViewStyle,
  page: { padding: 16 },
});
