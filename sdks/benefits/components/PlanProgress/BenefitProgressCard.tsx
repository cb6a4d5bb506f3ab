import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Accordion, Card, Text, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitProgress } from '../../contract';
import { trackOnExpandPress } from '../../hooks/trackOnExpandPress';
import { useSelectedUserName } from '../../hooks/useSelectedUserName';
import type { Tracker } from './trackers';
import { TrackerView } from './TrackerView';

export function BenefitProgressCard({
  benefit,
  trackers: [featured, ...others],
}: {
  benefit: BenefitProgress;
  trackers: Tracker[];
}) {
  const {
    content,
    metrics,
    styles: { parts },
  } = useBenefitsContextOnly();
  const selectedUserName = useSelectedUserName();
  const { description, name } = benefit.benefitCode;
  const includes = benefit.costShareIncludes?.join(', ');
  const { moreDetails, negativeDeductible } = content.planProgress;

  return (
    <Card styles={parts.card}>
      <View style={parts.row}>
        <Text h4 role="heading" style={[parts.header, parts.grow]}>
          {name}
        </Text>
        {description ? <Tooltip body={description} title={name} /> : null}
      </View>
      {featured && <TrackerView featured tracker={featured} />}
      {benefit.benefitBoundaryConditions.negativeDeductible && <Text bodySmall>{negativeDeductible}</Text>}
      {includes ? (
        <Text caption style={parts.muted}>
          {formatLabel(content.benefitSummary.includes, { includes })}
        </Text>
      ) : null}
      {others.length > 0 && (
        <Accordion
          singleLine
          accessibilityLabel={`${moreDetails}: ${selectedUserName} ${name}`}
          label={moreDetails}
          onVisibilityToggle={(expanded) => trackOnExpandPress(expanded, metrics, name)}
        >
          <View style={parts.section}>
            {others.map((tracker, index) => (
              <TrackerView key={index} tracker={tracker} />
            ))}
          </View>
        </Accordion>
      )}
    </Card>
  );
}
