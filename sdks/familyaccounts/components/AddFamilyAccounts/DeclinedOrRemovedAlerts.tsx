import { useState } from 'react';
import { View } from 'react-native';

import { InlineAlert, Text } from '@ui';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { getDeclinedOrRemovedFamilyMembersAlerts } from '../../utils/household';

export function DeclinedOrRemovedAlerts() {
  const { content, familyAccountDetails } = useFamilyAccountsContext();
  const [dismissed, setDismissed] = useState<ReadonlySet<string>>(new Set());
  const alerts = getDeclinedOrRemovedFamilyMembersAlerts(familyAccountDetails?.memberInfo, content, dismissed);

  return alerts.map(({ alertBody, alertTitle, healthCareId, testID }) => (
    <InlineAlert
      key={healthCareId}
      onDismiss={() => setDismissed(new Set([...dismissed, healthCareId]))}
      testID={testID}
      type="info"
    >
      <View>
        <Text h5>{alertTitle}</Text>
        <Text bodySmall>{alertBody}</Text>
      </View>
    </InlineAlert>
  ));
}
