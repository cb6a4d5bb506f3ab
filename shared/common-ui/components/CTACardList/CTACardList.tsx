/*
 * Lays out a heading block and maps `items` onto `NavigationLink` rows within a single `Card`. One
 * large-text check governs the heading's icon and the icons of the rows. The title is shown as the
 * heading and also names the whole group for assistive technology.
 */
import { View } from 'react-native';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Card } from '../Card/Card';
import { NavigationLink, type NavigationLinkProps } from '../NavigationLink/NavigationLink';
import { Text } from '../Text/Text';
import { TextOrElement } from '../Text/TextOrElement';

/**
 * Fields are picked from the link's own props so that an item can be spread onto its row.
 */
export interface CTACardListItem extends Pick<
  NavigationLinkProps,
  'accessibilityLabel' | 'external' | 'icon' | 'onPress' | 'subtitle' | 'testID'
> {
  /**
   * Becomes the link's `label` and also the row's React key, so titles must be unique within a
   * list.
   */
  title: string;
}

export interface CTACardListProps {
  icon?: IconSource;
  /**
   * An empty array leaves the heading alone in the card.
   */
  items: readonly CTACardListItem[];
  styles?: StyleOverrides<'ctaCardList'>;
  subtitle?: string;
  testID?: string;
  title: string;
}

/** A card with a heading and one row per destination. */
export function CTACardList({ icon, items, styles: overrides, subtitle, testID, title }: CTACardListProps) {
  const styles = useStyles('ctaCardList', overrides);
  // In the rows, `icon` is set after the item is spread. In the opposite order the item's own icon
  // would come back with large text.
  const showsIcons = !useHasLargeText();

  return (
    <View aria-label={title} role="group" style={styles.container} testID={testID}>
      <Card styles={styles.card}>
        <View style={styles.headerContainer}>
          {showsIcons && icon && <View style={styles.iconContainer}>{renderIcon(icon, styles.icon)}</View>}
          <View style={styles.textContainer}>
            <Text h3 role="heading" styles={styles.titleText}>
              {title}
            </Text>
            <TextOrElement bodySmall styles={styles.subtitleText}>
              {subtitle}
            </TextOrElement>
          </View>
        </View>
        {items.map(({ title: label, ...item }) => (
          <NavigationLink
            key={label}
            {...item}
            icon={showsIcons ? item.icon : undefined}
            label={label}
            styles={styles.item}
          />
        ))}
      </Card>
    </View>
  );
}
