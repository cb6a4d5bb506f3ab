/*
 * Lays out the top of a cost breakdown: the title, an optional terms button and, for vision
 * services, a subtitle. Both the table and the accordion view use it; the accordion view passes
 * its column captions as children, which go below the title block.
 */
import { Text } from '@microapps/ui';
import { ServiceType } from '@models/lib/spending-accounts';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

interface CostBreakdownHeaderProps {
  children?: ReactNode;
  /**
   * Compared only with Vision, so a claim without a service type gets no subtitle.
   */
  serviceType?: ServiceType;
  viewTermsButton?: ReactNode;
}

export function CostBreakdownHeader({ children, serviceType, viewTermsButton }: CostBreakdownHeaderProps) {
  const { content, styles, testId } = useSpendingAccountsContext('transactionSummary');
  return (
    <View style={styles.headerContainer} testID={testId`header`}>
      <View style={styles.sectionHeaderContainer}>
        <Text heading={4} style={styles.sectionTitle} variant="titleMedium">
          {content.costBreakdownTitle}
        </Text>
        {viewTermsButton && <View style={styles.viewTermsButtonContainer}>{viewTermsButton}</View>}
        {serviceType === ServiceType.Vision && <Text style={styles.headerLabel}>{content.visionSubtitle}</Text>}
      </View>
      {children}
    </View>
  );
}
