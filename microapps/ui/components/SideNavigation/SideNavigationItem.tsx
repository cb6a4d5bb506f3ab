/*
 * Draws an entry as a row and, when it is open, its sub items as further rows below it. The open
 * state comes from the parent; a press asks the parent to navigate and, if there are sub items, to
 * toggle. Colours are resolved for each row from its active state, so the entry and its current
 * sub item are marked at the same time.
 */
import type { TokenSets } from '@models/lib/common/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { DrawerItem } from './DrawerItem';
import { resolveDrawerItemColors } from './itemColors';

export interface SideNavigationEntry {
  icon: string;
  id: string;
  /**
   * An empty list counts as none: the row gets no arrow and its press doesn't toggle.
   */
  subItems?: readonly { icon?: string; id: string; title: string }[];
  title: string;
}

export interface SideNavigationCallbacks {
  /**
   * Without `subItemId` the question is about the entry itself, with it about that sub item.
   */
  isItemActive: (itemId: string, subItemId?: string) => boolean;
  onNavigation: (itemId: string, subItemId?: string) => void;
}

interface SideNavigationItemProps extends SideNavigationCallbacks {
  expanded?: boolean;
  item: SideNavigationEntry;
  onItemToggle?: (itemId: string) => void;
  subItemContainerStyle?: StyleProp<ViewStyle>;
  subItemStyle?: StyleProp<ViewStyle>;
  /** Put before the test ids of the rows. */
  testId?: string;
  /**
   * Already resolved tokens, with any overrides applied by the parent.
   */
  tokens: TokenSets['sideNavigation'];
}

/** An entry, with the entries below it when it is open. */
export function SideNavigationItem({
  expanded = false,
  isItemActive,
  item: { icon, id, subItems = [], title },
  onItemToggle,
  onNavigation,
  subItemContainerStyle,
  subItemStyle,
  testId = '',
  tokens,
}: SideNavigationItemProps) {
  const hasSubItems = subItems.length > 0;
  // The entry is marked for its sub items too, so the current place can be seen while the entry is
  // closed.
  const isActive = isItemActive(id) || subItems.some((subItem) => isItemActive(id, subItem.id));
  const colors = resolveDrawerItemColors(tokens, { isActive });

  return (
    <>
      <DrawerItem
        active={isActive}
        colors={colors}
        expanded={hasSubItems ? expanded : undefined}
        icon={icon}
        iconColor={colors.textColor}
        iconSize={tokens.iconSize}
        onPress={() => {
          // One press does both: it goes to the entry and flips its list. Navigation is reported
          // first.
          onNavigation(id);
          if (hasSubItems) onItemToggle?.(id);
        }}
        testID={`${testId}drawer-item-${id}`}
        title={title}
      />
      {hasSubItems && expanded && (
        <View style={subItemContainerStyle}>
          {subItems.map((subItem) => {
            const isActiveSubItem = isItemActive(id, subItem.id);
            // The same flag is passed twice: the first chooses active over inactive colours, the
            // second lets the sub item tokens come before the entry's.
            const subItemColors = resolveDrawerItemColors(tokens, { isActive: isActiveSubItem, isActiveSubItem });
            // The active border colour comes last, so it replaces the one in `subItemStyle`. It
            // sets no width, so it shows only where that style gives one.
            return (
              <DrawerItem
                active={isActiveSubItem}
                colors={subItemColors}
                icon={subItem.icon}
                iconColor={subItemColors.textColor}
                iconSize={tokens.iconSize}
                key={subItem.id}
                labelStyle={{ fontSize: tokens.subItemFontSize }}
                onPress={() => onNavigation(id, subItem.id)}
                style={[
                  styles.subItem,
                  subItemStyle,
                  isActiveSubItem &&
                    tokens.activeSubItemBorderColor && { borderStartColor: tokens.activeSubItemBorderColor },
                ]}
                testID={`${testId}drawer-item-${subItem.id}`}
                title={subItem.title}
              />
            );
          })}
        </View>
      )}
    </>
  );
}

/**
 * Undoes the rounded corners and the start margin of the row, so that the start borders of
 * neighbouring sub items form a straight edge. The end margin stays.
 */
const styles = StyleSheet.create({ subItem: { borderRadius: 0, marginStart: 0 } });
