/*
 * Styles the tab strip in its underlined look and in two looks with rounded segments. The base
 * parts hold what all looks share, and Tabs lays the layer of the active look over them. Parts
 * that only some looks need are empty in the base, so that they can be used without a check.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing } from '../../theming/metrics';
import type { Layered, TextPart } from '../../theming/types';
import { FontFamily } from '../../theming/typography';

/**
 * Each name is both a layer of the sheet and a flag in the params that Tabs passes to
 * `applyLayers`.
 */
export const tabsVariants = ['inline', 'inlineDark', 'fullWidth'] as const;

export type TabsSheet = Layered<
  {
    container: ViewStyle;
    contentContainer: ViewStyle;
    tabContainer: ViewStyle;
    line: ViewStyle;
    activeTab: ViewStyle;
    inactiveTab: ViewStyle;
    tabText: TextPart;
    activeText: TextPart;
    inactiveText: TextPart;
  },
  (typeof tabsVariants)[number]
>;

/**
 * Both inline looks differ only in their colors, so they share this shape. The smaller minimum
 * width replaces the 100 of the base.
 */
const segments = (colors: ComponentsColors['tabs']['inline']) => ({
  container: { backgroundColor: colors.inactiveBackground, borderRadius: scaled(24) },
  tabContainer: { borderRadius: scaled(24), minWidth: scaled(72) },
  activeTab: { backgroundColor: colors.activeBackground },
  inactiveTab: { backgroundColor: colors.inactiveBackground },
  activeText: { color: colors.activeText },
  inactiveText: { color: colors.inactiveText },
});

/**
 * The strip itself does not grow, while its content does: a few tabs share the full width, and too
 * many of them overflow and scroll. The underline is positioned absolutely and so adds no height
 * to the selected tab. The inactive text sets a normal weight with its regular face, since
 * `fontFace` would swap in a heavier one for a bold weight.
 */
export const makeTabsStyles = ({ tabs: { fullWidth, inline, inlineDark } }: ComponentsColors): { tabs: TabsSheet } => ({
  tabs: {
    container: { flexGrow: 0, flexShrink: 0 },
    contentContainer: { flexGrow: 1 },
    tabContainer: { ...centered, flexGrow: 1, minHeight: MIN_TOUCH_TARGET, minWidth: scaled(100), padding: spacing.u5 },
    line: {},
    activeTab: {},
    inactiveTab: {},
    tabText: { paddingHorizontal: spacing.u10, textAlign: 'center' },
    activeText: {},
    inactiveText: {},
    inline: segments(inline),
    inlineDark: segments(inlineDark),
    fullWidth: {
      tabContainer: { padding: 0 },
      line: {
        backgroundColor: fullWidth.activeBorder,
        borderRadius: scaled(2),
        bottom: 0,
        height: scaled(4),
        position: 'absolute',
        width: '100%',
      },
      tabText: { paddingVertical: scaled(14.5) },
      activeText: { color: fullWidth.activeText },
      inactiveText: { color: fullWidth.inactiveText, fontFamily: FontFamily.SFProTextRegular, fontWeight: 'normal' },
    },
  },
});
