import { ScrollView, useWindowDimensions, View } from 'react-native';

import { LinearGradient } from '@platform/gradient';

import { ChatEntry } from './ChatEntry';
import { getTabBarStyles, layOutTabs } from './tabBarStyles';
import { TabButton } from './TabButton';
import { type TabBarProps, useTabBar } from './useTabBar';

// With more tabs than fit they scroll, and the half tab at the edge shows that they do.
const MAX_TABS_IN_VIEW = 5.5;

export function TavrinTabBar(props: TabBarProps) {
  const { insets, tabs } = props;
  const { isHidden, isLit, openTab, showsChat, theme } = useTabBar(props);
  const styles = getTabBarStyles(theme);
  const barWidth = useWindowDimensions().width * Math.max(tabs.length / MAX_TABS_IN_VIEW, 1);
  const { maxLabelScale, widths } = layOutTabs(
    tabs.map(({ label }) => label),
    barWidth,
    theme,
  );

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
        <ScrollView alwaysBounceHorizontal={false} horizontal showsHorizontalScrollIndicator={false}>
          {buttons.slice(0, -1)}
        </ScrollView>
        {buttons.at(-1)}
      </View>
    </View>
  );
}
