import { Text } from '@microapps/ui';
import { type Claim, type ClaimSummaryDetail, ClaimType } from '@models/lib/claims';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { AccordionItem } from './AccordionItem';
import { type OnCodePress, sumAmounts } from './columns';
import { TotalsSection } from './TotalsSection';
import { useCostBreakdown } from './useCostBreakdown';

interface ClaimSummaryCardProps {
  claim: Claim;
  infoBlock?: ReactNode;
  onCodePress: OnCodePress;
  showTotalRow?: boolean;
  summaryDetail: ClaimSummaryDetail;
}

const toggleItem = (items: readonly number[], item: number) =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];

/** The costs on a phone, one service under the other. */
export function ClaimSummaryCard({
  claim,
  infoBlock,
  onCodePress,
  showTotalRow = false,
  summaryDetail: { servicesRendered },
}: ClaimSummaryCardProps) {
  const { content, styles, testId } = useClaimsMicroappContext('claimSummaryCard');
  const { availableColumns, generateServiceRowData, hasCostBreakdownColumns, showCostBreakdownServiceDescription } =
    useCostBreakdown();
  const [expandedItems, setExpandedItems] = useState<number[]>([]);
  if (!hasCostBreakdownColumns) return null;
  return (
    <View style={styles.container} testID={testId`claim-summary-card`}>
      <View style={styles.header} testID={testId`header`}>
        <Text emphasis heading={4} testID={testId`title`} variant="titleMedium">
          {content.costBreakdownTitle}
        </Text>
        {claim.type.code === ClaimType.Vision && (
          <Text color="Schemes/On Surface Variant" testID={testId`subtitle`}>
            {content.visionCostBreakdownSubTitle}
          </Text>
        )}
        {infoBlock}
        <View style={styles.labels}>
          <Text emphasis testID={testId`header-label-service`}>
            {content.service}
          </Text>
          <Text emphasis testID={testId`header-label-what-you-pay`}>
            {content.whatYouPay}
          </Text>
        </View>
      </View>
      {servicesRendered.map((line, index) => (
        <AccordionItem
          availableColumns={availableColumns}
          claimSubType={claim.subType?.code}
          data={generateServiceRowData(line)}
          expanded={expandedItems.includes(index)}
          index={index}
          key={line.traceNumber}
          line={line}
          onCodePress={onCodePress}
          onItemToggle={(item) => setExpandedItems((items) => toggleItem(items, item))}
          showAccordion={showCostBreakdownServiceDescription}
        />
      ))}
      {showTotalRow && <TotalsSection availableColumns={availableColumns} totals={sumAmounts(servicesRendered)} />}
    </View>
  );
}
