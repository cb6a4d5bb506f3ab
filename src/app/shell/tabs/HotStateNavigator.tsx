import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { memo } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';

import type { FeatureScreen } from '../../features/types';
import { FeatureHost } from '../../navigation/FeatureHost';
import { useTavrinContext } from '../../state';
import { DraggableGenAiButton } from './DraggableGenAiButton';
import { tabsRouter } from './tabsRouter';
import { TavrinTabBar } from './TavrinTabBar';
import { type Tab, useTabs } from './useTabs';

const Tabs = createBottomTabNavigator();

interface TabNavigatorProps {
  background: ColorValue;
  rows: FeatureScreen[];
  tabs: Tab[];
}

/** Every signed-in feature is a route of this navigator, so the bar stays in reach; only the tabs have a button. */
export function HotStateNavigator() {
  const { colorScheme } = useTavrinContext().businessContext.theme;
  return <TabNavigator background={colorScheme.white} {...useTabs()} />;
}

// Memoised, because drawing it anew draws every route anew.
const TabNavigator = memo(function TabNavigator({ background, rows, tabs }: TabNavigatorProps) {
  const isTab = ({ name }: FeatureScreen) => tabs.some((tab) => tab.name === name);
  return (
    <Tabs.Navigator
      UNSTABLE_router={tabsRouter}
      backBehavior="history"
      layout={({ children, state }) => (
        <View style={styles.fill}>
          {children}
          <DraggableGenAiButton state={state} />
        </View>
      )}
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: background } }}
      tabBar={(props) => <TavrinTabBar {...props} tabs={tabs} />}
    >
      {rows.map((row) => (
        <Tabs.Screen key={row.name} name={row.name}>
          {({ route }) => <TabScene isTab={isTab(row)} routeKey={route.key} row={row} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
});

/** A tab keeps its screens. Any other feature is closed once the member has gone back out of it or pressed a tab. */
function TabScene({ isTab, routeKey, row }: { isTab: boolean; routeKey: string; row: FeatureScreen }) {
  const isFocused = useIsFocused();
  const isInHistory = useNavigationState(({ history = [] }) =>
    history.some((entry) => Reflect.get(Object(entry), 'key') === routeKey),
  );
  if (!isTab && !isFocused && !isInHistory) return null;

  return (
    <View style={isFocused ? styles.fill : styles.hidden}>
      <FeatureHost row={row} />
    </View>
  );
}

// In a browser a covered route would otherwise stay within reach of the keyboard.
const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
