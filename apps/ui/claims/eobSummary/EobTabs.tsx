/*
 * Draws two tabs and reports a press as the key of the tab. The choice itself is kept by the
 * parent, which filters its list by that key.
 */
import { Tabs } from '@microapps/ui';
import type { ClaimType } from '@models/lib/claims';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export type EobTab = 'MONTHLY_EOB' | 'TRANSACTIONAL';

interface EobTabsProps {
  eobType?: ClaimType;
  onTabPress: (tab: EobTab) => void;
  testID?: string;
}

/** Separates the EOBs of single claims from those of a month. */
export function EobTabs({ eobType, onTabPress, testID = 'eob-tabs' }: EobTabsProps) {
  const { analyticsId, content } = useClaimsMicroappContext('eobTabs');
  // Without an eobType no analytics id is built, and the tab works all the same. The given testID
  // is the prefix for the container, the bar and each tab.
  const toTab = (key: EobTab, label: string, id: string, event: string) => ({
    accessibilityLabel: label,
    analytics: eobType && analyticsId`${eobType}-${event}-tab-click`,
    label,
    onTabSelect: () => onTabPress(key),
    testID: `${testID}-${id}`,
  });
  return (
    <View testID={testID}>
      <Tabs
        tabs={[
          toTab('TRANSACTIONAL', content.eobStatements, 'transactional', 'eob-statements'),
          toTab('MONTHLY_EOB', content.monthlyEob, 'monthly', 'monthly-eob'),
        ]}
        testID={`${testID}-tabs`}
      />
    </View>
  );
}
