/*
 * Builds the style sheets of the drawer's parts from the theme colours and the shared metrics. The
 * container and header sheets hold base styles plus one layer for each variant name, and the
 * components pass the same name lists to `applyLayers` together with their flags. A layer lists
 * just the properties that differ from the base.
 */
import type { ColorValue, ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, closeIconSize, MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import type { TextPreset } from '../Text/textPresets';

/**
 * `as const` keeps the literal names, so that `[number]` below yields the union 'inverted' |
 * 'fullScreen'. A name added here therefore also enters the sheet's type.
 */
export const drawerContainerVariants = ['inverted', 'fullScreen'] as const;
export const drawerHeaderVariants = ['inverted', 'noTitle'] as const;

type DrawerContainerSheet = Layered<
  { container: ViewStyle; footer: ViewStyle; handle: ViewStyle },
  (typeof drawerContainerVariants)[number]
>;

type DrawerHeaderSheet = Layered<
  { container: ViewStyle; headerIcon: IconStyle; headerText: TextPart; headerTextPreset: TextPreset },
  (typeof drawerHeaderVariants)[number]
>;

export interface DrawerCloseButtonSheet {
  closeIcon: IconStyle;
  container: ViewStyle;
}

export interface DrawerSheet {
  backdropColor: ColorValue;
  drawerContainer: Overrides<DrawerContainerSheet>;
  drawerHeader: Overrides<DrawerHeaderSheet>;
  scrollContentContainer: ViewStyle;
}

/**
 * The two empty objects are override slots: a drawer changes nothing in its container or header by
 * default.
 */
export const makeDrawerStyles = ({ backdrop }: ComponentsColors): { drawer: DrawerSheet } => ({
  drawer: {
    backdropColor: backdrop.backdrop,
    drawerContainer: {},
    drawerHeader: {},
    scrollContentContainer: { paddingBottom: spacing.u20, paddingTop: spacing.u5 },
  },
});

/**
 * `overflow: 'hidden'` clips the content to the rounded top corners, and `flexShrink` lets a tall
 * sheet give way to the space it has. `fullScreen` adds `flexGrow`, so that a short one fills that
 * space too.
 */
export const makeDrawerContainerStyles = ({
  drawerContainer: { base, handle, inverted },
}: ComponentsColors): { drawerContainer: DrawerContainerSheet } => ({
  drawerContainer: {
    container: {
      backgroundColor: base.container.backgroundColor,
      borderTopLeftRadius: spacing.u20,
      borderTopRightRadius: spacing.u20,
      flexShrink: 1,
      overflow: 'hidden',
      paddingHorizontal: spacing.u20,
    },
    footer: { paddingVertical: spacing.u10 },
    handle: {
      alignSelf: 'center',
      backgroundColor: handle.borderColor,
      borderRadius: 2,
      height: 4,
      marginBottom: scaled(4),
      marginTop: scaled(8),
      width: scaled(36),
    },
    inverted: {
      container: { backgroundColor: inverted.container.backgroundColor },
      handle: { backgroundColor: inverted.handle },
    },
    fullScreen: { container: { flexGrow: 1 } },
  },
});

/**
 * `flex: 1` gives the title the width left by the icon and the close button, so a long title wraps
 * instead of pushing the button out.
 */
export const makeDrawerHeaderStyles = ({
  drawerHeader: { base, inverted },
}: ComponentsColors): { drawerHeader: DrawerHeaderSheet } => ({
  drawerHeader: {
    container: { alignItems: 'center', flexDirection: 'row', marginBottom: spacing.u5 },
    headerIcon: { ...square(24), color: base.icon, marginRight: spacing.u10 },
    headerText: { color: base.headerText, flex: 1, marginBottom: 0, paddingVertical: spacing.u5 },
    headerTextPreset: 'h3',
    inverted: { headerIcon: { color: inverted.icon }, headerText: { color: inverted.headerText } },
    noTitle: { container: { marginBottom: 0 } },
  },
});

/**
 * `alignItems` follows the spread so that it wins over a value from `centered`. The automatic left
 * margin keeps the button at the end of the row when no title fills it.
 */
export const makeDrawerCloseButtonStyles = (): { drawerCloseButton: DrawerCloseButtonSheet } => ({
  drawerCloseButton: {
    closeIcon: closeIconSize,
    container: {
      ...centered,
      alignItems: 'flex-end',
      marginLeft: 'auto',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
  },
});
