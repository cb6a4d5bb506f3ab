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

/** What was dispensed. */
export function PrescriptionDetails({ pharmacyDetails = [] }: Pick<ClaimSummaryDetail, 'pharmacyDetails'>) {
  const { content, styles, testId } = useClaimsMicroappContext('prescriptionDetails');
  if (pharmacyDetails.length === 0) return null;
  return (
    <View style={styles.container} testID={testId`container`}>
      <Text emphasis heading={4} variant="titleMedium">
        {content.title}
      </Text>
      {pharmacyDetails.map(({ daysSupply, drugName, quantity, refillNumber, rxNumber }) => (
        <View key={rxNumber ?? drugName} style={styles.items}>
          {[
            { label: content.drugName, value: drugName },
            { label: content.rxNumber, value: rxNumber },
            { label: content.quantity, value: quantity?.toString() },
            { label: content.daysSupply, value: daysSupply && formatLabel(content.days, { count: daysSupply }) },
            { label: content.refillNumber, value: refillNumber?.toString() },
          ].map(
            ({ label, value }, index) =>
              value && <PrescriptionDetailItem index={index} item={{ label, value }} key={label} />,
          )}
        </View>
      ))}
    </View>
  );
}
