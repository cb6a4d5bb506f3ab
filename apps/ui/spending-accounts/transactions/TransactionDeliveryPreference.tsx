/*
 * Shows a card about delivery preferences for the selected account, with a link button that opens
 * the vendor's site. It takes no props: the account, the texts and the function that opens the
 * site come from hooks. The button's text does double duty, as its label and as the argument to
 * openVendorSite, so rewording it also changes what that function receives.
 */
import { Avatar, Button, StackedCard, Text } from '@microapps/ui';
import { View } from 'react-native';

import { useAccountAnalytics, useSelectedAccount } from '../account/useSelectedAccount';
import { useVendorSite } from '../account/useSpendingAccountSSO';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

/** Leads to where the vendor's statements can be had without paper. */
export function TransactionDeliveryPreference() {
  const { content, styles, testId } = useSpendingAccountsContext('transactionDeliveryPreference');
  const { selectedAccount } = useSelectedAccount();
  const analyticsProperties = useAccountAnalytics();
  const { openVendorSite } = useVendorSite();
  // The optional chain covers a missing account as well as one without supportingInfo; in both
  // cases, as with a false flag, nothing is drawn. The check has to follow the hooks above, which
  // must run in the same order on each render.
  if (!selectedAccount?.supportingInfo?.isDeliveryPreferenceEnabled) return null;
  return (
    <View style={styles.container} testID={testId`container`}>
      <StackedCard testID={testId`card`} variant="outlined">
        <StackedCard.Content style={styles.content}>
          <View style={styles.cardContent} testID={testId`cardContent`}>
            <Avatar icon="leaf" size="md" style={styles.avatar} testID={testId`avatar`} />
            <View style={styles.textContent} testID={testId`textContent`}>
              <Text heading={4} style={styles.title} testID={testId`title`} variant="titleMedium">
                {content.deliveryPreferenceTitle}
              </Text>
              <Text style={styles.description} testID={testId`description`}>
                {content.deliveryPreferenceDescription}
              </Text>
              <Button
                accessibilityLabel={content.deliveryPreferenceButton}
                analyticsProperties={analyticsProperties}
                icon="arrow-top-right"
                label={content.deliveryPreferenceButton}
                noPadding
                onPress={() => openVendorSite(content.deliveryPreferenceButton)}
                role="link"
                size="sm"
                testID={testId`button`}
                variant="text"
              />
            </View>
          </View>
        </StackedCard.Content>
      </StackedCard>
    </View>
  );
}
