/*
 * Shows one service limit as a card: heading, muted caption, progress, used and remaining amounts,
 * and the services that share the limit. Display texts are taken ready-made from the limit.
 */
import { Card, DetailRow, InlineAlert, ProgressBar, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { SharedServices } from '../../components/Details/SharedServices';
import type { ServiceLimit } from '../../contract';

export function ServiceLimitCard({ limit }: { limit: ServiceLimit }) {
  const {
    content,
    styles: { parts },
  } = useBenefitsContextOnly();
  const { remaining, used } = content.benefitNlpSearchDetails;

  // Benefits come before shared situations, and repeated descriptions are not removed here.
  const shared = [
    ...limit.benefit.map(({ benefitDescription }) => benefitDescription),
    ...limit.sharedSituations.map(({ description }) => description),
  ];

  // The period is appended to the limit without a separator, so its text must bring its own blank.
  // For the bar, parseFloat ignores a trailing percent sign: "40%" becomes 40 and then 0.4.
  return (
    <Card flat styles={parts.card} testID="benefits.serviceLimit">
      <Text h4>
        {limit.limitDisplay ? limit.limitDisplay + limit.periodDescriptionDisplay : limit.limitDescriptionDisplay}
      </Text>
      <Text caption style={parts.muted}>
        {[limit.limitDescriptionDisplay, limit.networkNamesDisplay, limit.ageRangeDisplay].filter(Boolean).join(' · ')}
      </Text>
      {limit.accumulatedDisplay !== undefined && (
        <ProgressBar progress={Number.parseFloat(limit.progressPercentage) / 100} size="small" />
      )}
      <DetailRow label={used} value={limit.accumulatedDisplay} />
      <DetailRow label={remaining} value={limit.remainingDisplay} />
      {limit.noRemainingMessage ? (
        <InlineAlert styles={parts.alert} type="info">
          {limit.noRemainingMessage}
        </InlineAlert>
      ) : null}
      <SharedServices names={shared} />
    </Card>
  );
}
