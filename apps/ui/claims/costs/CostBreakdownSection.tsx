import { Text } from '@microapps/ui';
import { type Claim, type ClaimSummaryDetail, ClaimType, Feature } from '@models/lib/claims';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SensitiveClaimNoticeForMinor } from '../details/SensitiveClaimNoticeForMinor';
import type { FormatPrice } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ClaimSummaryCard } from './ClaimSummaryCard';
import { type Column, isAmount, isReduction, type OnCodePress, signOf, sumAmounts } from './columns';
import { CommonDataTable, type TableRow } from './CommonDataTable';
import { ServiceDescription } from './ServiceDescription';
import { ServiceItemCode, ServiceItemsList } from './ServiceItemCode';
import { type ServiceRowData, useCostBreakdown } from './useCostBreakdown';

interface CostBreakdownSectionProps {
  claim: Claim;
  formatPrice: FormatPrice;
  onCodePress: OnCodePress;
  summaryDetail: ClaimSummaryDetail;
}

interface RowOptions extends Pick<CostBreakdownSectionProps, 'formatPrice' | 'onCodePress'> {
  columns: readonly Column[];
  numberOfLines?: number;
}

/** The cells of one service, in the order of the columns. */
function toServiceRow(
  { codes, financialData, service: { procedure, renderType }, tier }: ServiceRowData,
  { columns, formatPrice, numberOfLines, onCodePress }: RowOptions,
): ReactNode[] {
  return columns.map(([key]) => {
    if (isAmount(key)) return formatPrice(financialData[key]);
    if (key === 'code') return <ServiceItemsList {...codes} key={key} onCodePress={onCodePress} />;
    if (key !== 'service') return '';
    return (
      <View key={key}>
        <ServiceItemCode
          item={procedure}
          numberOfLines={numberOfLines}
          onCodePress={() => procedure && onCodePress([procedure], 0)}
          renderType={renderType}
        />
        {tier ? <Text color="Schemes/On Surface Variant">({tier})</Text> : null}
      </View>
    );
  });
}

/** What each service cost, and who pays for it. */
export function CostBreakdownSection({ claim, formatPrice, onCodePress, summaryDetail }: CostBreakdownSectionProps) {
  const { content, features, isMobile, testId } = useClaimsMicroappContext('costBreakdownSection');
  const breakdown = useCostBreakdown();
  const { availableColumns, showCostBreakdownServiceDescription } = breakdown;
  if (!breakdown.hasCostBreakdownColumns) return null;

  const infoBlock = claim.supportingInfo.sensitiveForMinor &&
    features.has(Feature.DETAILS_SENSITIVE_MINOR_DESCRIPTION) && <SensitiveClaimNoticeForMinor />;
  if (isMobile) {
    return (
      <ClaimSummaryCard
        claim={claim}
        infoBlock={infoBlock}
        onCodePress={onCodePress}
        showTotalRow
        summaryDetail={summaryDetail}
      />
    );
  }

  const lines = summaryDetail.servicesRendered;
  const claimSubType = claim.subType?.code;
  const rows = lines.flatMap((line): TableRow[] => {
    const cells = toServiceRow(breakdown.generateServiceRowData(line), {
      columns: availableColumns,
      formatPrice,
      numberOfLines: showCostBreakdownServiceDescription ? 1 : undefined,
      onCodePress,
    });
    const row = { cells, key: line.traceNumber };
    if (!showCostBreakdownServiceDescription) return [row];
    const description = (
      <ServiceDescription claimSubType={claimSubType} procedure={line.procedure} revenue={line.revenue} />
    );
    return [row, { cells: [description], isDescriptionRow: true, key: `${line.traceNumber}-description` }];
  });

  const totals = sumAmounts(lines);
  const totalCells = availableColumns.map(([key]) => {
    if (key === 'service') return content.total;
    if (!isAmount(key)) return '';
    if (!isReduction(key)) return formatPrice(totals[key]);
    return (
      <Text color="Schemes/Error" key={key}>
        {formatPrice(totals[key], signOf(key, totals[key]))}
      </Text>
    );
  });
  return (
    <CommonDataTable
      headers={breakdown.generateCostBreakdownHeaders()}
      infoBlock={infoBlock}
      noOuterContainer
      rowHeaders
      rows={rows}
      subTitle={claim.type.code === ClaimType.Vision ? content.visionCostBreakdownSubTitle : undefined}
      testID={testId`table`}
      title={content.costBreakdownTitle}
      titleEmphasis
      titleHeading={4}
      totalRow={{ cells: totalCells }}
    />
  );
}
