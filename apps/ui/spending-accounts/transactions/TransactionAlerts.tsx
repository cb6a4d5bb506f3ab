/*
 * Tells the member how many transactions need attention, or that none do. The count and the press
 * handler come from the caller, and no state is held here. Otherwise the number shows in a badge,
 * and a link button joins it only when ssoEnabled is true.
 */
import { Badge, Button, Text } from '@microapps/ui';
import { View } from 'react-native';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

interface TransactionAlertsProps {
  itemsNeedingAttention: number;
  onItemsButtonPress: () => void;
  ssoEnabled: boolean;
}

/** How many transactions wait for the member. */
export function TransactionAlerts({ itemsNeedingAttention, onItemsButtonPress, ssoEnabled }: TransactionAlertsProps) {
  const { content, isMobile, styles, testId } = useSpendingAccountsContext('transactionAlerts');
  const analyticsProperties = useAccountAnalytics();
  // Test ids differ by layout: on mobile 'badge' is passed on with the suffix 'Mobile', elsewhere
  // without it, so a test has to ask for the id of the layout it renders.
  const id = (name: string) => testId`${name}${isMobile ? 'Mobile' : ''}`;

  // Zero gets a sentence in place of the badge, and no button even when ssoEnabled is true.
  if (itemsNeedingAttention === 0) {
    return (
      <View style={styles.container} testID={id('container')}>
        <Text testID={id('noItemsText')} variant="bodyLarge">
          {content.noItemsNeedAttention}
        </Text>
      </View>
    );
  }
  // Used only in the button's accessibility label, because the badge is a separate element. For 3
  // items the label reads the button text, then 3 with the content's words, then the notice about
  // a new window.
  const count = `${itemsNeedingAttention} ${content.trustedPartnerButton}`;
  return (
    <View style={styles.container} testID={id('container')}>
      <View style={styles.itemsNeedingAttention} testID={id('itemsNeedingAttention')}>
        <View style={styles.textWithBadge} testID={id('textWithBadge')}>
          <Text style={styles.supportingText} testID={id('supportingText')} variant="bodyLarge">
            {content.supporting}
          </Text>
          <View style={styles.badgeWrapper}>
            <Badge size="large" testID={id('badge')}>
              {itemsNeedingAttention}
            </Badge>
          </View>
        </View>
        {ssoEnabled && (
          <View style={styles.itemsButtonBadgeContainer} testID={id('itemsButtonBadgeContainer')}>
            <Button
              accessibilityLabel={`${content.viewItems}. ${count}. ${content.opensInNewWindow}.`}
              analyticsProperties={analyticsProperties}
              icon="arrow-top-right"
              label={content.viewItems}
              onPress={onItemsButtonPress}
              role="link"
              size="xs"
              testID={id('itemsButton')}
              variant="text"
            />
          </View>
        )}
      </View>
    </View>
  );
}
