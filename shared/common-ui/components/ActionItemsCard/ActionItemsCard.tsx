/*
 * Draws a card with a header and, below it, the action items it was given. `count` steers the
 * header's no-items text and badge, while the list follows `actionItems`, so the two may differ
 * when just the first few items are passed. The card keeps no state: it fills in each item's
 * dismiss label and passes the records on with their handlers.
 */
import { View } from 'react-native';

import { useComponentContext } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { Card } from '../Card/Card';
import { NotificationBadge } from '../NotificationBadge/NotificationBadge';
import { Text } from '../Text/Text';
import { TextOrElement } from '../Text/TextOrElement';
import { Touchable } from '../Touchable/Touchable';
import { ActionItem, type ActionItemRecord } from './ActionItem';

export interface ActionItemsCardProps {
  actionItems: readonly ActionItemRecord[];
  /** How many there are in all, when the card shows only the first few. */
  count?: number;
  /**
   * Depends on `count` being 0, not on the list being empty.
   */
  noItemsText?: string;
  /**
   * Without it the view-all link is left out, and the badge inside it too.
   */
  onViewAllPress?: () => void;
  styles?: StyleOverrides<'actionItemsCard'>;
  testID?: string;
  title: string;
}

/**
 * With 3 items and a `count` of 8, three items are drawn and the badge reads 8. With no items and
 * a `count` of 8, neither the list nor the no-items text appears.
 */
export function ActionItemsCard({
  actionItems,
  count = actionItems.length,
  noItemsText,
  onViewAllPress,
  styles: overrides,
  testID,
  title,
}: ActionItemsCardProps) {
  const { styles, content } = useComponentContext('actionItemsCard', overrides);

  // The conditions compare with 0 instead of testing the number itself, because `0 && ...` yields
  // 0, and React Native throws on a bare number outside a Text.
  return (
    <View style={styles.container} testID={testID}>
      <Card styles={styles.card}>
        <View style={styles.headerContainer}>
          <View style={styles.headerIconContainer}>
            <styles.HeaderIcon style={styles.headerIcon} />
          </View>
          <View style={styles.headerTextContainer}>
            <Text h4 styles={styles.titleText}>
              {title}
            </Text>
            {count === 0 && (
              <TextOrElement bodySmall styles={styles.noItemsText}>
                {noItemsText}
              </TextOrElement>
            )}
          </View>
          {onViewAllPress && (
            <Touchable onPress={onViewAllPress} role="link" style={styles.viewAllContainer}>
              <Text h5 styles={styles.viewAllText}>
                {content.viewAll}
              </Text>
              {count > 0 && <NotificationBadge medium label={count} styles={styles.notificationBadge} />}
            </Touchable>
          )}
        </View>
        {actionItems.length > 0 && (
          <View style={styles.actionItemsContainer}>
            {actionItems.map((item) => (
              <ActionItem
                key={item.text}
                actionItem={item}
                dismissAccessibilityLabel={template(content.dismissAccessibilityLabel, { text: item.text })}
                styles={styles.actionItem}
              />
            ))}
          </View>
        )}
      </Card>
    </View>
  );
}
