/*
 * Draws one collapsible group of the menu: a header that toggles it, and a white card with a row
 * for each entry. Entries arrive ready to use, with their press action and optional badge already
 * worked out by useMoreMenu, so nothing here decides what is offered. Whether the group is open is
 * state of this component alone.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text, Touchable, useHasLargeText } from '@ui';

import { useTavrinContext } from '../../state';
import { NotificationBadge } from '../notifications/NotificationBadge';
import { menuStyles } from './menuStyles';
import type { MenuEntry } from './useMoreMenu';

export function MenuSection({ entries, icon, title }: { entries: MenuEntry[]; icon: Icon; title: string }) {
  const { businessContext, content } = useTavrinContext();
  const { getIcon, theme } = businessContext;
  const styles = menuStyles(theme);
  // Each section starts open and toggles by itself. Collapsing takes the rows out of the tree
  // instead of hiding them, and a section that is mounted anew is open again.
  const [isExpanded, setIsExpanded] = useState(true);
  // With large text the labels need the icons' room.
  const showsIcons = !useHasLargeText();

  // The rule is a top border on all rows but the first, so three entries show two rules and none
  // at the card's edge. The subLabel goes through a ternary because an empty string passed on by
  // && would land as bare text inside a View, which React Native does not accept.
  return (
    <View>
      <Touchable
        accessibilityHint={isExpanded ? content.menuConfig.collapse : content.menuConfig.expand}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.sectionHeader}
      >
        {showsIcons && getIcon(icon, { style: styles.sectionIcon })}
        <Text h5 style={styles.sectionTitle}>
          {title}
        </Text>
        {getIcon(isExpanded ? Icon.ANGLE_UP : Icon.ANGLE_DOWN, { style: styles.sectionIcon })}
      </Touchable>
      {isExpanded && (
        <View style={styles.card}>
          {entries.map(({ badge, icon: entryIcon, id, label, onPress, subLabel }, index) => (
            <Touchable
              key={id}
              onPress={onPress}
              role="link"
              style={[styles.item, index > 0 && styles.itemRule]}
              testID={`app.menuItem.${id}`}
            >
              {showsIcons && getIcon(entryIcon, { style: styles.itemIcon })}
              <View style={styles.itemTexts}>
                <Text body>{label}</Text>
                {subLabel ? (
                  <Text caption style={styles.subLabel}>
                    {subLabel}
                  </Text>
                ) : null}
              </View>
              {badge && <NotificationBadge accessibilityLabel={badge.label} badgeCount={badge.count} />}
              {showsIcons && getIcon(Icon.ANGLE_RIGHT, { style: styles.chevron })}
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}
