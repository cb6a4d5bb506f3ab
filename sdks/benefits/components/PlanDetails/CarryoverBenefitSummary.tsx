import { DetailRow, Text, Tooltip } from '@ui';

import type { SummaryBenefit } from '../../contract';
import { useCarryoverBenefitSummary } from './useCarryoverBenefitSummary';

export function CarryoverBenefitSummary({ benefits }: { benefits: SummaryBenefit[] }) {
  const { content, onCarryoverAmountPress, rows } = useCarryoverBenefitSummary(benefits);
  return (
    <>
      <Text bodySmall>{content.carryoverAmountDescription}</Text>
      {rows.map(({ body, title, value }, index) => (
        <DetailRow
          key={index}
          label={
            <Tooltip body={body} onToggle={onCarryoverAmountPress} title={title}>
              <Text h5>{title}</Text>
            </Tooltip>
          }
          value={value}
        />
      ))}
    </>
  );
}
