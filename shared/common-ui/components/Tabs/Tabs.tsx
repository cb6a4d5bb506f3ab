/*
 * Shows a scrollable strip of tabs and keeps track of the selected one. A press goes through
 * `select`, which stores the index, scrolls the tab into view and then tells the tab and the
 * caller. The positions for scrolling come from each tab's layout event and sit in a ref, since
 * nothing drawn depends on them. The content belonging to a tab is left to the caller.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { ScrollView, View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { spacing } from '../../theming/metrics';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { tabsVariants } from './tabsStyles';

export interface Tab {
  label: string;
  onTabSelect?: () => void;
  testID?: string;
}

/**
 * `Item` is generic so that `onTabChange` hands back the caller's own type with its extra fields.
 */
export interface TabsProps<Item extends Tab> {
  /** The tabs also follow every later change of it. */
  initialTab?: number;
  /** Rounded segments instead of an underline. */
  inline?: boolean;
  inlineDark?: boolean;
  onTabChange?: (tab: Item, index: number) => void;
  styles?: StyleOverrides<'tabs'>;
  /** Each may carry fields of the caller's own, such as `key` or `value`. */
  tabs: readonly Item[];
  testID?: string;
}

export function Tabs<Item extends Tab>({
  initialTab = 0,
  inline,
  inlineDark,
  onTabChange,
  styles: overrides,
  tabs,
  testID,
}: TabsProps<Item>) {
  // The underline look is the default: `fullWidth` applies only when neither inline flag is set.
  const styles = applyLayers(useStyles('tabs', overrides), {
    params: { fullWidth: !inline && !inlineDark, inline, inlineDark },
    variants: tabsVariants,
  });
  const [{ initial, selectedIndex }, setState] = useState({ initial: initialTab, selectedIndex: initialTab });
  // Setting state during render makes React start over with the new tab before anything is shown.
  // Keeping `initial` beside the selection tells a new prop from a press: with `initialTab` at 0 a
  // pressed tab 2 stays, until the prop becomes 1 and selects tab 1. The callbacks are not called
  // for such a change.
  if (initial !== initialTab) setState({ initial: initialTab, selectedIndex: initialTab });
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const offsets = useRef<number[]>([]);

  // Leaves the end of the previous tab in view, as a sign that the strip scrolls.
  const reveal = (index: number, animated: boolean) =>
    strip.current?.scrollTo({ animated, x: Math.max(0, (offsets.current[index] ?? 0) - spacing.u40) });

  const select = (tab: Item, index: number) => {
    // Pressing the selected tab again does nothing, so the callbacks run only for a real change.
    if (index === selectedIndex) return;
    // `initial` must be carried over unchanged, or the check during render would undo the press.
    setState({ initial, selectedIndex: index });
    reveal(index, true);
    tab.onTabSelect?.();
    onTabChange?.(tab, index);
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      alwaysBounceHorizontal={false}
      contentContainerStyle={styles.contentContainer}
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.container}
      testID={testID}
    >
      {tabs.map((tab, index) => {
        const selected = index === selectedIndex;
        return (
          <Touchable
            key={index}
            aria-selected={selected}
            onLayout={({ nativeEvent }) => {
              // The position has to be stored first, because `reveal` reads it. This also brings a
              // tab selected from the start into view, without animation, once its place is known.
              offsets.current[index] = nativeEvent.layout.x;
              if (selected) reveal(index, false);
            }}
            onPress={() => select(tab, index)}
            role="tab"
            style={[styles.tabContainer, selected ? styles.activeTab : styles.inactiveTab]}
            testID={tab.testID}
          >
            <Text h5 style={selected ? styles.activeText : styles.inactiveText} styles={styles.tabText}>
              {tab.label}
            </Text>
            {selected && <View style={styles.line} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}
