/*
 * Builds the sheets for the in-app browser and for its header. The browser's sheet carries a
 * nested set of overrides that `InAppBrowser` hands to the header, so the header can be restyled
 * through either one. Only the header has an `inverted` layer, which changes colors and leaves the
 * layout alone.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import type { DrawerCloseButtonSheet, DrawerSheet } from '../Drawer/drawerStyles';
import type { ProgressBarSheet } from '../ProgressBar/progressBarStyles';

/**
 * The literal type makes `inverted` a required layer of the sheet below.
 */
export const inAppBrowserHeaderVariants = ['inverted'] as const;

type InAppBrowserHeaderSheet = Layered<
  Record<
    'browserContentWrapper' | 'closeButtonContainer' | 'container' | 'navigationButton' | 'navigationIconsWrapper',
    ViewStyle
  > & {
    /**
     * Empty by default; a place for overrides that reach the drawer's close button.
     */
    drawerCloseButton: Overrides<DrawerCloseButtonSheet>;
    headerText: TextPart;
    navigationIcon: IconStyle;
    /**
     * The height of 2 and the top margin of -2 cancel out, so the bar lies over the header's
     * bottom edge and the page does not move when loading starts or ends.
     */
    progressBar: Overrides<ProgressBarSheet>;
    /**
     * A plain string, because the header passes it to `ProgressBar` as a prop and not as a style.
     */
    progressBarColor: string;
    urlText: TextPart;
  },
  (typeof inAppBrowserHeaderVariants)[number]
>;

interface InAppBrowserSheet {
  container: ViewStyle;
  /**
   * Removes the drawer's side padding, so that the page runs from edge to edge.
   */
  drawer: Overrides<DrawerSheet>;
  /**
   * Empty by default, so the header keeps its own sheet unless the caller overrides it here.
   */
  inAppBrowserHeader: Overrides<InAppBrowserHeaderSheet>;
}

export const makeInAppBrowserStyles = ({ inAppBrowser }: ComponentsColors): { inAppBrowser: InAppBrowserSheet } => ({
  inAppBrowser: {
    container: { flex: 1 },
    drawer: {
      drawerContainer: { container: { backgroundColor: inAppBrowser.container, flexGrow: 1, paddingHorizontal: 0 } },
    },
    inAppBrowserHeader: {},
  },
});

// Equal sides keep the title in the middle. A long one first takes what the close button leaves free.
const SIDE_WIDTH = 2 * MIN_TOUCH_TARGET;
// The header does not scroll, and has one line for each of its texts.
const oneLine = { letterSpacing: 0, marginBottom: 0, maxFontSizeMultiplier: 1.3, numberOfLines: 1 };

/**
 * The left side is exactly two buttons wide and does not shrink. When a title needs more room, the
 * shrink factor of 1000 against 1 makes the close button's side give way almost alone, from two
 * touch targets down to one plus its padding. Only then does the title itself get cut. The title
 * is off center in that case, but the button stays large enough to press.
 */
export const makeInAppBrowserHeaderStyles = ({
  inAppBrowserHeader: colors,
}: ComponentsColors): { inAppBrowserHeader: InAppBrowserHeaderSheet } => ({
  inAppBrowserHeader: {
    browserContentWrapper: { ...centered, flexGrow: 1, flexShrink: 1 },
    closeButtonContainer: {
      flexShrink: 1000,
      minWidth: MIN_TOUCH_TARGET + spacing.u10,
      paddingRight: spacing.u10,
      width: SIDE_WIDTH,
    },
    container: {
      alignItems: 'center',
      borderBottomColor: colors.containerBorder,
      borderBottomWidth: 1,
      flexDirection: 'row',
      paddingBottom: spacing.u5,
      paddingHorizontal: spacing.u5,
    },
    drawerCloseButton: {},
    headerText: { ...oneLine, color: colors.headerText },
    navigationButton: { ...centered, height: MIN_TOUCH_TARGET, width: MIN_TOUCH_TARGET },
    navigationIcon: { ...square(24), color: colors.navigationIcon },
    navigationIconsWrapper: { flexDirection: 'row', width: SIDE_WIDTH },
    progressBar: {
      bar: { borderRadius: 0, minHeight: 2 },
      container: { backgroundColor: colors.progressBar.background, marginBottom: 0, marginTop: -2, minHeight: 2 },
    },
    progressBarColor: colors.progressBar.color,
    urlText: { ...oneLine, color: colors.urlText },
    inverted: {
      headerText: { color: colors.inverted.headerText },
      navigationIcon: { color: colors.inverted.navigationIcon },
      progressBarColor: colors.inverted.navigationIcon,
      urlText: { color: colors.inverted.urlText },
    },
  },
});
