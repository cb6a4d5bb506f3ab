import { Text, useLargeText } from '@microapps/ui';
import type { ClaimSummaryDetail } from '@models/lib/claims';
import { View } from 'react-native';

import { formatLabel } from '@core/format';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

interface PrescriptionDetailItemProps {
  index: number;
  item: { label: string; value?: string };
}

function PrescriptionDetailItem({ index, item: { label, value = '' } }: PrescriptionDetailItemProps) {
  const { styles, testId } = useClaimsMicroappContext('prescriptionDetails');
  const isLarge = useLargeText();
  return (
    <View style={[styles.item, isLarge && styles.wideItem]}>
      <Text testID={testId`detail-label-${index}`} variant="bodyLarge">
        {label}
      </Text>
      <Text color="Schemes/On Surface Variant" testID={testId`detail-value-${index}`}>
        {value}
      </Text>
    </View>
  );
}

type PharmacyDetail = NonNullable<ClaimSummaryDetail['pharmacyDetails']>[number];
type FactLabel = 'days' | 'daysSupply' | 'drugName' | 'quantity' | 'refillNumber' | 'rxNumber';

export const getPrescriptionFacts = (
  { daysSupply, drugName, quantity, refillNumber, rxNumber }: PharmacyDetail,
  content: Record<FactLabel, string>,
) => [
  { label: content.drugName, value: drugName },
  { label: content.rxNumber, value: rxNumber },
  { label: content.quantity, value: quantity?.toString() },
  // What is not taken by the day comes with a 0.
  { label: content.daysSupply, value: daysSupply ? formatLabel(content.days, { count: daysSupply }) : undefined },
  { label: content.refillNumber, value: refillNumber?.toString() },
];

/** What was dispensed. */
export function PrescriptionDetails({ pharmacyDetails = [] }: Pick<ClaimSummaryDetail, 'pharmacyDetails'>) {
  const { content, styles, testId } = useClaimsMicroappContext('prescriptionDetails');
  if (pharmacyDetails.length === 0) return null;
  return (
    <View style={styles.container} testID={testId`container`}>
      <Text emphasis heading={4} variant="titleMedium">
        {content.title}
      </Text>
      {pharmacyDetails.map((detail) => (
        <View key={detail.rxNumber ?? detail.drugName} style={styles.items}>
          {getPrescriptionFacts(detail, content).map(({ label, value }, index) =>
            value ? <PrescriptionDetailItem index={index} item={{ label, value }} key={label} /> : null,
          )}
        </View>
      ))}
    </View>
  );
}
