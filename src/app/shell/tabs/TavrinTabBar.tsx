/*
 * Puts together the shadow, the chat entry and the row of tabs at the bottom of the screen. The
 * widths come from the layout, and together with the lit tab they tell how far the strip has to
 * scroll. All tabs but the last go into the strip.
 */
import { useWindowDimensions, View } from 'react-native';

import { LinearGradient } from '@platform/gradient';
import { useHasLargeText } from '@ui';

import { ChatEntry } from './ChatEntry';
import { getTabBarStyles, layOutTabs } from './tabBarStyles';
import { TabButton } from './TabButton';
import { TabStrip } from './TabStrip';
import { type TabBarProps, useTabBar } from './useTabBar';

export function TavrinTabBar(props: TabBarProps) {
  const { insets, tabs } = props;
  const { isHidden, isLit, openTab, showsChat, theme } = useTabBar(props);
  const styles = getTabBarStyles(theme);
  const { width: windowWidth } = useWindowDimensions();
  const { maxLabelScale, widths } = layOutTabs(
    tabs.map(({ label }) => label),
    windowWidth,
    theme,
    useHasLargeText(),
  );

  // Where not all tabs fit, the open one is brought into view. More always is, and so brings back the first ones.
  const litIndex = tabs.slice(0, -1).findIndex(isLit);
  // When the last tab or none is lit, the index is -1. The sum is then 0, the tab counts as in
  // view and the offset becomes 0.
  const widthBefore = widths.slice(0, Math.max(litIndex, 0)).reduce((sum, width) => sum + width, 0);
  const isInView = widthBefore + (widths[litIndex] ?? 0) <= windowWidth - (widths.at(-1) ?? 0) + 1;
  // In a window 390 wide, a tab 70 wide that starts at 340 beside a last tab of 50 ends at 410,
  // past the 341 allowed. The offset is 340 - 195 = 145, which brings its left edge to the middle,
  // as far as the row can scroll.
  const offset = isInView ? 0 : Math.max(0, widthBefore - windowWidth / 2);
  // Widths that fill the window exactly may add up to slightly more through rounding, hence the
  // slack of 1.
  const scrolls = widths.reduce((sum, width) => sum + width, 0) > windowWidth + 1;

  const buttons = tabs.map((tab, index) => (
    <TabButton
      key={tab.name}
      focused={isLit(tab)}
      maxLabelScale={maxLabelScale}
      onPress={() => openTab(tab)}
      tab={tab}
      width={widths[index]}
    />
  ));

  if (isHidden) return null;
  return (
    <View>
      <LinearGradient
        colors={[`${theme.colorScheme.utility4}00`, `${theme.colorScheme.utility4}73`]}
        style={styles.shadow}
      />
      {showsChat && <ChatEntry />}
      <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
        {/* The last tab is More, which leads to everything and so never scrolls out of view. */}
        <TabStrip offset={offset} scrolls={scrolls} theme={theme}>
          {buttons.slice(0, -1)}
        </TabStrip>
        {buttons.at(-1)}
      </View>
    </View>
  );
}
