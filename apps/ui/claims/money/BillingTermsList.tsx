/*
 * Lists each term's name with its description and a divider, in the order given. Name and
 * description form one accessible element, so a screen reader reads them together.
 */
import { Divider, Text } from '@microapps/ui';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { BillingTerm } from './useBillingTermsData';

/**
 * The name is both the React key and part of the test id, so names must not repeat within a list.
 */
export function BillingTermsList({ billingTerms }: { billingTerms: readonly BillingTerm[] }) {
  const { styles, testId } = useClaimsMicroappContext('billingTermsList');
  return (
    <View testID={testId`billing-terms-list`}>
      {billingTerms.map(({ description, name }) => (
        <View key={`billing-term-${name}`}>
          <View accessible style={styles.term} testID={testId`billing-term-${name}`}>
            <Text variant="bodyLarge">{name}</Text>
            <Text color="Schemes/On Surface Variant">{description}</Text>
          </View>
          <Divider testID={testId`divider`} />
        </View>
      ))}
    </View>
  );
}
