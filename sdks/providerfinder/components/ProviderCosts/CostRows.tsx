/*
 * Lays out two lists of costs, one for a single visit or procedure and one for a whole treatment.
 * In both, a name selects the amount as well as the title and description from the content, and
 * the order of the names is the order on screen. Rows without an amount are dropped by
 * CostEstimateItem, so neither list filters them. The member's own share comes last, shaded and
 * without a separator.
 */
import { View } from 'react-native';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProcedureCosts } from '../../services/types';
import type { CostInfo, EycCostInfo } from '../../services/wire';
import { CostEstimateItem, getFormattedPrice } from './CostEstimateItem';

/**
 * Each name must exist both in CostInfo and in content.costs; "as const" keeps them literal so
 * that the compiler checks this.
 */
const VISIT_ROWS = [
  'estimatedBill',
  'planPays',
  'appliedDeductible',
  'coinsurance',
  'copay',
  'memberResponsibility',
] as const;

/** How the bill of a visit or a procedure is shared between plan and member. */
export function MemberCostRows({ costInfo }: { costInfo: CostInfo }) {
  const { content, styles } = useProviderFinderContext('procedureCostInfo');
  return (
    <View style={styles.costEstimateSection} testID="memberCosts">
      {VISIT_ROWS.map((name) => (
        <CostEstimateItem
          additionalInfo={name === 'memberResponsibility'}
          description={content.costs[name].description}
          hideSeparator={name === 'memberResponsibility'}
          key={name}
          price={costInfo[name]}
          title={content.costs[name].title}
        />
      ))}
    </View>
  );
}

/** "$90.00 - $120.00", or the one end that is known. */
function toRange(low: number, high: number) {
  // The set merges equal ends after formatting, so 90 and 90 give "$90.00" once. With one end
  // unknown the other stands alone, and with neither the empty string becomes undefined, which
  // removes the row.
  const ends = [...new Set([getFormattedPrice(low), getFormattedPrice(high)])];
  return ends.filter(Boolean).join(' - ') || undefined;
}

/**
 * Either source may be missing: without costInfo the typical and inpatient ranges drop out,
 * without eycCostInfo the other four rows do.
 */
interface TreatmentCostRowsProps {
  costInfo?: ProcedureCosts;
  eycCostInfo?: EycCostInfo;
}

/** What a whole treatment costs, with all its visits. */
export function TreatmentCostRows({ costInfo, eycCostInfo = {} }: TreatmentCostRowsProps) {
  const { content, styles } = useProviderFinderContext('providerProcedureCostInfo');
  const { noOfVisitsVal, totalAverageCost, totalAverageCostRange, totalEstimateCost, totalYouPay } = eycCostInfo;
  // A range is preferred to a single average. The number of visits is made a string because
  // numbers are formatted as money: 3 would read "$3.00", while "3" stays as it is.
  const rows: [name: keyof typeof content.costs, price: number | string | undefined][] = [
    ['totalEstimateCost', totalEstimateCost],
    ['totalAverageCost', totalAverageCostRange ?? totalAverageCost],
    ['typicalCost', costInfo && toRange(costInfo.typicalLowCost, costInfo.typicalHighCost)],
    ['inpatientCost', costInfo && toRange(costInfo.inpatientLowCost, costInfo.inpatientHighCost)],
    ['visits', noOfVisitsVal === undefined ? undefined : String(noOfVisitsVal)],
    ['totalYouPay', totalYouPay],
  ];
  return (
    <View style={styles.costEstimateSection} testID="treatmentCosts">
      {rows.map(([name, price]) => (
        <CostEstimateItem
          additionalInfo={name === 'totalYouPay'}
          description={content.costs[name].description}
          hideSeparator={name === 'totalYouPay'}
          key={name}
          price={price}
          title={content.costs[name].title}
        />
      ))}
    </View>
  );
}
