/*
 * Draws one found benefit as a pressable row: its places of service, its name, a coloured tag for
 * its cover and an arrow. A press hands the same summary object back to the parent, so the card
 * keeps no state and does no navigation itself.
 */
import { View } from 'react-native';

import { Benefits, Icon } from '@core/models';
import { Tag, Text, Touchable } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { NlpBenefitSummary } from '../../contract';
import { getDescriptionLabel, isNotCoveredInNetwork } from '../../utils/coverage/text';

/**
 * The not-covered test comes first and wins over the network code, so such a benefit is 'error'
 * even when its code is in outOfNetworkCodes.
 */
function getStatusTagColor({ network }: NlpBenefitSummary) {
  if (isNotCoveredInNetwork(network)) return 'error';
  return Benefits.outOfNetworkCodes.has(network.networkCode.code) ? 'pending' : 'success';
}

interface SummaryCardProps {
  benefitSummary: NlpBenefitSummary;
  onBenefitSummaryPress: (summary: NlpBenefitSummary) => void;
}

export function BenefitNlpSummaryCard({ benefitSummary, onBenefitSummaryPress }: SummaryCardProps) {
  const {
    content,
    getIcon,
    styles: { nlpSummaryCard: styles },
  } = useBenefitsContextOnly();
  const descriptionLabel = getDescriptionLabel(benefitSummary, content);
  // A missing list gives undefined and an empty one gives '', and both leave the line out.
  // ['Home', 'Office'] reads "Home | Office".
  const locations = benefitSummary.network.serviceLocations?.join(' | ');

  return (
    <Touchable
      onPress={() => onBenefitSummaryPress(benefitSummary)}
      role="link"
      style={styles.container}
      testID="benefits.benefitNlpSummary.summaryDetailPress"
    >
      <View style={styles.textColumn}>
        {locations ? (
          <Text caption style={styles.locations}>
            {locations}
          </Text>
        ) : null}
        <Text h5>{benefitSummary.benefit.name}</Text>
        {descriptionLabel ? (
          <Tag color={getStatusTagColor(benefitSummary)} label={descriptionLabel} numberOfLines={3} />
        ) : null}
      </View>
      {getIcon(Icon.ANGLE_RIGHT, { style: styles.icon })}
    </Touchable>
  );
}
