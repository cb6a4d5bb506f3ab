/*
 * Builds the assistant's style sheets from the theme, one entry per component, which components
 * pick by key through useAssistant or read from the dashboard context. Flat view and text styles
 * go through StyleSheet.create. Nested overrides for shared components such as BannerAlert and
 * Drawer stay plain objects, because their values are grouped by the part they style rather than
 * being single styles. Most literal sizes are multiplied by scale, so a new size normally needs
 * that factor too.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { centered } from '@ui';

import { HEADER_GAP } from '../Header/headerStyles';

/**
 * Sets the background under the inverted variant only, so a drawer styled with this has to be
 * passed inverted, as GenAiDashboardProgramsDrawer does.
 */
export const darkDrawer = ({ colorScheme }: Theme) => ({
  drawerContainer: { inverted: { container: { backgroundColor: colorScheme.dashboard.genAi.primary } } },
});

/**
 * The minimum sizes of 44 are deliberately left unscaled, so pressable areas do not shrink with
 * the drawing inside them. At scale 0.8 the result drawer's close circle is 17.6 + 2 × 5.6 = 28.8
 * wide, yet its button still measures at least 44. MINIMIZE_SCROLL_THRESHOLD is a plain number
 * compared with the scroll offset, so it sits outside StyleSheet.create.
 */
export function assistantSheets({ colorScheme, layout, scale }: Theme) {
  const { genAi } = colorScheme.dashboard;
  // Used as the layout gives it, without multiplying by scale as the literal sizes are.
  const { paddingHorizontal } = layout;

  return {
    genAiChatbotBanner: {
      bannerAlert: { closeIcon: { color: genAi.white }, tooltipContainer: { backgroundColor: genAi.secondary } },
      ...StyleSheet.create({ button: { justifyContent: 'center', minHeight: 44 }, text: { color: genAi.white } }),
    },
    genAiErrorBoundary: StyleSheet.create({
      errorContainer: { ...centered, rowGap: 10 * scale },
      loadingContainer: { ...centered, flexGrow: 1 },
      icon: { color: genAi.gray, height: 29 * scale, width: 29 * scale },
      text: { color: genAi.white, marginHorizontal: 50 * scale, textAlign: 'center' },
    }),
    genAiHomeScreen: StyleSheet.create({
      backLink: { alignSelf: 'flex-start', marginBottom: -20 * scale, marginTop: -16 * scale },
      gradient: { backgroundColor: genAi.secondary, flex: 1 },
      content: { flexGrow: 1 },
      contentRedesigned: { backgroundColor: genAi.secondary },
      inset: { paddingHorizontal: 20 * scale },
    }),
    genAiHomeScreenRedesigned: {
      MINIMIZE_SCROLL_THRESHOLD: 50 * scale,
      ...StyleSheet.create({
        genAiRedesignedContainer: {
          backgroundColor: genAi.secondary,
          borderBottomLeftRadius: 24 * scale,
          borderBottomRightRadius: 24 * scale,
          marginBottom: HEADER_GAP * scale,
          marginHorizontal: -20 * scale,
          paddingTop: HEADER_GAP * scale,
        },
      }),
    },
    genAiMaintenanceMessage: StyleSheet.create({
      container: { marginBottom: 30 * scale, marginTop: 40 * scale, paddingHorizontal },
      body: { ...centered, padding: 28 * scale, rowGap: 16 * scale },
      illustration: { color: genAi.blueDark, height: 56 * scale, width: 56 * scale },
      message: { color: genAi.white, lineHeight: 22 * scale, textAlign: 'center' },
    }),
    genAiStickyHeader: StyleSheet.create({
      container: {
        backgroundColor: genAi.secondary,
        borderBottomLeftRadius: 24 * scale,
        borderBottomRightRadius: 24 * scale,
        paddingTop: 12 * scale,
      },
      expandButton: {
        ...centered,
        alignSelf: 'center',
        borderRadius: 20 * scale,
        columnGap: 6 * scale,
        flexDirection: 'row',
        minHeight: 44,
        paddingHorizontal: 16 * scale,
      },
      expandLabel: { color: genAi.white },
      chevron: { color: genAi.white, height: 18 * scale, width: 18 * scale },
    }),
    genAiQueryResultDrawer: {
      drawer: {
        drawerContainer: {
          container: { borderTopLeftRadius: 0, borderTopRightRadius: 0, maxHeight: '100%', paddingHorizontal: 0 },
          inverted: { container: { backgroundColor: genAi.primary } },
        },
      } as const,
      ...StyleSheet.create({
        closeButton: { ...centered, alignSelf: 'flex-end', marginRight: 12 * scale, minHeight: 44, minWidth: 44 },
        closeCircle: { borderRadius: 999, padding: 7 * scale },
        closeIcon: { color: genAi.secondary, height: 22 * scale, width: 22 * scale },
        page: { flex: 1 },
        loading: { ...StyleSheet.absoluteFill, ...centered, backgroundColor: genAi.primary },
        popRockBound: { height: 75 * scale, width: 60 * scale },
      }),
    },
    genAiWebView: StyleSheet.create({ container: { backgroundColor: genAi.primary, flex: 1 } }),
  };
}
