import { ScrollView, useWindowDimensions, View } from 'react-native';

import { LinearGradient } from '@platform/gradient';
import { useHasLargeText } from '@ui';

import { ChatEntry } from './ChatEntry';
import { getTabBarStyles, layOutTabs } from './tabBarStyles';
import { TabButton } from './TabButton';
import { type TabBarProps, useTabBar } from './useTabBar';

export function TavrinTabBar(props: TabBarProps) {
  const { insets, tabs } = props;
  const { isHidden, isLit, openTab, showsChat, theme } = useTabBar(props);
  const styles = getTabBarStyles(theme);
  const { maxLabelScale, widths } = layOutTabs(
    tabs.map(({ label }) => label),
    useWindowDimensions().width,
    theme,
    useHasLargeText(),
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
