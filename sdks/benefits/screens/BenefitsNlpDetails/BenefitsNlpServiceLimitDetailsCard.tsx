/*
 * Shows one service limit as a flat card: its value as the heading, the used and remaining
 * amounts, and the services that share it. A null or undefined amount reads as the unavailable
 * text, while a zero would be kept, because the fallback is ?? and not ||.
 */
import { Card, DetailRow, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { SharedServices } from '../../components/Details/SharedServices';
import type { NlpServiceLimit } from '../../contract';

export function BenefitsNlpServiceLimitDetailsCard({ limit }: { limit: NlpServiceLimit }) {
  const {
    content: { benefitNlpSearchDetails: content },
    styles,
  } = useBenefitsContextOnly();
  return (
    <Card flat styles={styles.parts.card}>
      <Text h4>{limit.value}</Text>
      <DetailRow label={content.used} value={limit.spent ?? content.unavailable} />
      <DetailRow label={content.remaining} value={limit.remaining ?? content.unavailable} />
      <SharedServices names={limit.sharedServices} />
    </Card>
  );
}
