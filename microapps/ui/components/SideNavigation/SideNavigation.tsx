/*
 * Lays out navigation entries in a scrolling column, followed by groups that can be opened and
 * closed. One record of toggles serves groups and entries alike, and until something has been
 * pressed its open state follows the current place. Rows get that state as a prop and report
 * presses back, while `isItemActive` and `onNavigation` pass straight through to them.
 */
import { Fragment, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Surface } from '../Surface/Surface';
import { GroupHeader } from './GroupHeader';
import { type SideNavigationCallbacks, type SideNavigationEntry, SideNavigationItem } from './SideNavigationItem';

interface SideNavigationGroup {
  /**
   * Shares the toggle record with the entry ids, so a group and an entry need different ids to
   * open separately.
   */
  id: string;
  items: readonly SideNavigationEntry[];
  subtitle?: string;
  title: string;
}

export interface SideNavigationProps extends SideNavigationCallbacks {
  accessibilityLabel?: string;
  /** Below the items, each under a header that opens it. */
  groups?: readonly SideNavigationGroup[];
  items: readonly SideNavigationEntry[];
  style?: StyleProp<ViewStyle>;
  testId?: string;
  tokens?: TokenOverrides<'sideNavigation'>;
}

/** The places of a micro app, beside its screens on a wide window. */
export function SideNavigation({
  accessibilityLabel,
  groups = [],
  items,
  style,
  testId,
  tokens: overrides,
  ...callbacks
}: SideNavigationProps) {
  // The overrides are resolved once here, and the entries get the finished tokens.
  const { tokens } = useComponentsTheme('sideNavigation', overrides);
  // Holds only what the user has pressed. A missing id means "follow the current place", which
  // differs from a stored false.
  const [toggled, setToggled] = useState<Readonly<Record<string, boolean>>>({});

  // An entry also counts as active when one of its sub items is, so a group opens for a place two
  // levels down.
  const isActive = ({ id, subItems = [] }: SideNavigationEntry) =>
    callbacks.isItemActive(id) || subItems.some((subItem) => callbacks.isItemActive(id, subItem.id));
  // What holds the current place starts open.
  const isOpen = (id: string, entries: readonly SideNavigationEntry[]) => toggled[id] ?? entries.some(isActive);
  // Stores the opposite of what is shown, not of what is stored. A group that is open because it
  // holds the current place has no record yet; the first press writes false, and it then stays
  // closed even while its place is current.
  const toggle = (id: string, entries: readonly SideNavigationEntry[]) =>
    setToggled({ ...toggled, [id]: !isOpen(id, entries) });

  // Used for the loose entries and for those in groups. The entry is passed to `isOpen` as a list
  // of one, so that it opens for its own place just as a group does for any of its entries. The
  // start border is added only when the tokens give it a width, and takes the divider's colour if
  // it has none of its own.
  const renderItem = (item: SideNavigationEntry) => (
    <SideNavigationItem
      {...callbacks}
      expanded={isOpen(item.id, [item])}
      item={item}
      key={item.id}
      onItemToggle={() => toggle(item.id, [item])}
      subItemContainerStyle={{ paddingStart: tokens.subItemPaddingLeft }}
      subItemStyle={[
        { minHeight: tokens.subItemHeight },
        tokens.subItemBorderWidth !== undefined && {
          borderStartColor: tokens.subItemBorderColor ?? tokens.dividerColor,
          borderStartWidth: tokens.subItemBorderWidth,
        },
      ]}
      testId={testId}
      tokens={tokens}
    />
  );

  return (
    <Surface
      aria-label={accessibilityLabel}
      role="navigation"
      style={[styles.surface, { backgroundColor: tokens.surfaceBackgroundColor }, style]}
    >
      <ScrollView contentContainerStyle={styles.content}>
        {items.map(renderItem)}
        {groups.map(({ id, items: groupItems, subtitle, title }) => {
          // The items of a closed group aren't mounted. Their toggles live in this component, so
          // they are as they were when the group opens again.
          const expanded = isOpen(id, groupItems);
          return (
            <Fragment key={id}>
              <View
                style={{
                  borderTopColor: tokens.dividerColor,
                  borderTopWidth: 1,
                  marginVertical: tokens.dividerMarginVertical,
                }}
              />
              <GroupHeader
                expanded={expanded}
                groupName={title}
                groupSubtitle={subtitle}
                onPress={() => toggle(id, groupItems)}
                renderRight={() => <Icon name={expanded ? 'chevron-up' : 'chevron-down'} size={tokens.iconSize} />}
              />
              {expanded && (
                <View style={{ paddingStart: tokens.groupedItemsPaddingLeft }}>{groupItems.map(renderItem)}</View>
              )}
            </Fragment>
          );
        })}
      </ScrollView>
    </Surface>
  );
}

/**
 * `flexGrow` lets the content fill the height when there are few entries, and it still scrolls
 * when there are many.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 4, paddingVertical: 12 },
  surface: { flex: 1 },
});
