/*
 * Shows labelled amounts in a section that can be folded. The open state lives here and is handed
 * to Accordion, so onExpandedChange has to store the new value for the section to follow. The same
 * callback reports the change to the metrics.
 */
import { useMetrics } from '@microapps/runtime';
import { Accordion, Text } from '@microapps/ui';
import { useState } from 'react';
import { View } from 'react-native';

import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

interface BreakdownItem {
  amount?: number;
  id: string;
  label: string;
}

interface FinancialBreakdownAccordionProps {
  items: readonly BreakdownItem[];
  notAvailableLabel: string;
  title: string;
}

/** Amounts under a title, open at first. */
export function FinancialBreakdownAccordion({ items, notAvailableLabel, title }: FinancialBreakdownAccordionProps) {
  const { styles, testId } = useClaimsMicroappContext('financialBreakdownAccordion');
  const formatCurrencySafe = useFormatCurrencySafe();
  const { trackAction } = useMetrics('financialBreakdownAccordion');
  const [expanded, setExpanded] = useState(true);

  return (
    <Accordion
      expanded={expanded}
      onExpandedChange={(open) => {
        // Not awaited, so the section opens or closes without waiting for the metric.
        void trackAction(open ? 'accordion-expand-click' : 'accordion-collapse-click');
        setExpanded(open);
      }}
      testID={testId`accordion`}
      title={title}
      variant="compact"
    >
      {items.map(({ amount, id, label }) => {
        // Tests for undefined and not for a falsy value, because 0 is a real amount and must be
        // shown as money. The text is also used in the aria-label, which joins it with its label.
        const value = amount === undefined ? notAvailableLabel : formatCurrencySafe(amount);
        return (
          <View key={id} style={styles.row}>
            <Text style={styles.label} testID={testId`label-${label}`}>
              {label}
            </Text>
            <Text aria-label={`${label} ${value}`} emphasis testID={testId`value-${id}`}>
              {value}
            </Text>
          </View>
        );
      })}
    </Accordion>
  );
}
