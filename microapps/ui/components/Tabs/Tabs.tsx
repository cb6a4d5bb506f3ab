/*
 * Draws a strip of tabs that scrolls sideways and marks the selected one with color, emphasis and
 * a bar. A press and a key both end in the same select function, which reports to analytics,
 * stores the index and tells the tab. The index can be kept here or by the caller, whose value
 * wins. The content that belongs to a tab is not drawn here; the caller switches it.
 */
import { useRef, useState } from 'react';
import { type HostInstance, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { accessibility } from '@platform/accessibility';
import { groupTabIndex } from '@platform/accessibility/groupTabIndex';
import { Pressable } from '@platform/pressable';

import { type ActionAnalytics, useAnalyticsHandler } from '../../analytics';
import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { Text } from '../Text/Text';
import { useTabsArrowKeyNavigation } from './useTabsArrowKeyNavigation';

export interface Tab extends ActionAnalytics {
  accessibilityLabel?: string;
  /**
   * Also the React key, so two tabs of one strip may not share a label.
   */
  label: string;
  /**
   * Runs on each press, also on the tab that is already selected.
   */
  onTabSelect?: () => void;
  testID?: string;
}

export interface TabsProps {
  accessibilityLabel?: string;
  /** The chosen tab's index, for a caller that keeps it. */
  activeTab?: number;
  /**
   * Read at the first render alone; a later change does not move the selection.
   */
  initialTab?: number;
  style?: StyleProp<ViewStyle>;
  tabs: readonly Tab[];
  testID?: string;
  tokens?: TokenOverrides<'tabs'>;
}

export function Tabs({
  accessibilityLabel,
  activeTab,
  initialTab = 0,
  style,
  tabs,
  testID,
  tokens: overrides,
}: TabsProps) {
  const { tokens } = useComponentsTheme('tabs', overrides);
  const { createAnalyticsHandler } = useAnalyticsHandler();
  const [ownTab, setOwnTab] = useState(initialTab);
  // An index of 0 from the caller counts as given, as only null or undefined falls back to the own
  // state. A caller that passes an index has to update it in onTabSelect, or the strip stays where
  // it is.
  const selected = activeTab ?? ownTab;

  const select = (index: number) => {
    const tab = tabs[index];
    // Covers an index outside the list, so nothing is reported or stored for a tab that does not
    // exist.
    if (!tab) return;
    // The test id stands in where a tab has no analytics of its own. The call creates a handler,
    // and the second pair of parentheses runs it.
    createAnalyticsHandler({ analytics: tab.analytics ?? tab.testID, analyticsProperties: tab.analyticsProperties })();
    // Stored even when the caller keeps the index, where it has no visible effect as long as
    // activeTab is given.
    setOwnTab(index);
    tab.onTabSelect?.();
  };

  // The mounted element of each tab by index, so that the keyboard can move the focus. React sets
  // an entry to null when its tab goes away.
  const elements = useRef(new Map<number, HostInstance | null>());
  const { handleWebKeyDown } = useTabsArrowKeyNavigation({
    activeTabIndex: selected,
    // Arrow keys select at once and do not just move the focus. The target is already mounted,
    // since all tabs are rendered, so it can take the focus without waiting for the next render.
    onActivateTab(index) {
      select(index);
      accessibility.focus(elements.current.get(index));
    },
    tabCount: tabs.length,
  });

  // The wide type object lets the key handler be spread onto the View without a check against the
  // View's own props.
  const keyProps: object = { onKeyDown: handleWebKeyDown };
  return (
    <View style={[{ backgroundColor: tokens.backgroundColor }, style]} testID={testID}>
      <ScrollView
        contentContainerStyle={[styles.strip, { paddingHorizontal: tokens.containerPaddingHorizontal }]}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        <View
          {...keyProps}
          aria-label={accessibilityLabel}
          role="tablist"
          style={[styles.tabs, { gap: tokens.tabSpacing }]}
        >
          {tabs.map((tab, index) => {
            // Also decides the tab index, so the strip's place in the keyboard order follows the
            // selection.
            const isSelected = index === selected;
            return (
              <Pressable
                aria-label={tab.accessibilityLabel}
                aria-selected={isSelected}
                key={tab.label}
                onPress={() => select(index)}
                ref={(element) => void elements.current.set(index, element)}
                role="tab"
                style={[
                  styles.tab,
                  {
                    minHeight: tokens.minimumTouchTarget,
                    minWidth: tokens.minTabWidth,
                    paddingHorizontal: tokens.paddingHorizontal,
                    paddingVertical: tokens.paddingVertical,
                  },
                ]}
                tabIndex={groupTabIndex(isSelected)}
                testID={tab.testID}
              >
                <Text
                  emphasis={isSelected}
                  style={[styles.label, { color: isSelected ? tokens.activeColor : tokens.inactiveColor }]}
                  variant={tokens.textVariant}
                >
                  {tab.label}
                </Text>
                {isSelected && (
                  <View
                    style={[
                      styles.indicator,
                      {
                        backgroundColor: tokens.indicatorColor,
                        borderTopLeftRadius: tokens.indicatorBorderRadius,
                        borderTopRightRadius: tokens.indicatorBorderRadius,
                        height: tokens.indicatorHeight,
                      },
                    ]}
                  />
                )}
              </Pressable>
            );
          })}
        </View>
      </ScrollView>
      <View style={{ backgroundColor: tokens.dividerColor, height: 1 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  indicator: { bottom: 0, left: 0, position: 'absolute', right: 0 },
  label: { textAlign: 'center' },
  strip: { flexGrow: 1 },
  tab: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  tabs: { flexDirection: 'row', flexGrow: 1 },
});
