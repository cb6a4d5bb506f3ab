import { Accordion, Text } from '@microapps/ui';
import type { ClaimSubType, ServiceLine } from '@models/lib/claims';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { replacePatientViewOnly } from '../claim/claimRecord';
import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { type Column, isAmount, type OnCodePress } from './columns';
import { ServiceDescription } from './ServiceDescription';
import { ServiceItemCode, ServiceItemsList } from './ServiceItemCode';
import type { ServiceRowData } from './useCostBreakdown';

interface AccordionItemProps {
  availableColumns: readonly Column[];
  claimSubType?: ClaimSubType;
  data: ServiceRowData;
  expanded: boolean;
  index: number;
  line: ServiceLine;
  onCodePress: OnCodePress;
  onItemToggle: (index: number) => void;
  /** Without it the service is always open. */
  showAccordion: boolean;
}

/** One service of a claim. */
export function AccordionItem({
  availableColumns,
  claimSubType,
  data: { codes, financialData, service, tier },
  expanded,
  index,
  line,
  onCodePress,
  onItemToggle,
  showAccordion,
}: AccordionItemProps) {
  const { content, styles, testId } = useClaimsMicroappContext('accordionItem');
  const formatCurrencySafe = useFormatCurrencySafe();
  const { procedure } = service;

  const name = replacePatientViewOnly(procedure?.display ?? procedure?.text ?? '', content.patientViewOnly);
  const title = `${name || content.notAvailable}${tier ? ` (${tier})` : ''}`;
  const price = formatCurrencySafe(financialData.whatYouPay);

  const renderRow = (label: string, value: ReactNode) => (
    <View key={label} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.value}>{typeof value === 'string' ? <Text>{value}</Text> : value}</View>
    </View>
  );
  const details = (
    <View style={styles.details}>
      {service.renderType === 'code' &&
        renderRow(
          content.serviceCode,
          <ServiceItemCode
            item={procedure}
            onCodePress={() => procedure && onCodePress([procedure], 0)}
            renderType="code"
          />,
        )}
      {availableColumns.map(([key, label]) => {
        if (key === 'code') return renderRow(label, <ServiceItemsList {...codes} onCodePress={onCodePress} />);
        return isAmount(key) && renderRow(label, formatCurrencySafe(financialData[key]));
      })}
      {showAccordion && (
        <ServiceDescription claimSubType={claimSubType} procedure={line.procedure} revenue={line.revenue} />
      )}
    </View>
  );

  if (!showAccordion) {
    return (
      <View style={styles.openItem} testID={testId`item-${index}`}>
        <View style={styles.row}>
          <Text emphasis style={styles.label}>
            {title}
          </Text>
          <Text emphasis>{price}</Text>
        </View>
        {details}
      </View>
    );
  }
  return (
    <Accordion
      expanded={expanded}
      headerRight={price}
      onExpandedChange={() => onItemToggle(index)}
      testID={testId`item-${index}`}
      title={title}
      variant="compact"
    >
      {details}
    </Accordion>
  );
}
