/*
 * Shows a card per additional plan item, with its name, a tooltip and the amounts spent and
 * remaining, beneath an introductory line. Progress arrives already worked out, and the card
 * passes it on unchanged.
 */
import { View } from 'react-native';

import { Card, Text, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { SpentAndRemaining } from '../SpentAndRemaining';
import type { ProgressDetails } from './planLevels';

export function AdditionalPlanInformation({
  additionalPlanInformation,
}: {
  additionalPlanInformation: ProgressDetails[];
}) {
  const {
    content,
    styles: { parts },
  } = useBenefitsContextOnly();
  // Also drops the introductory line, which would otherwise stand above nothing.
  if (additionalPlanInformation.length === 0) return null;
  // The name is both key and tooltip title, so two items with the same name would clash as
  // siblings.
  return (
    <>
      <Text bodySmall>{content.medicalPlanAtGlance.additionalBenefits}</Text>
      {additionalPlanInformation.map(({ description, name, progress, remaining, spent }) => (
        <Card key={name} flat styles={parts.card}>
          <View style={parts.row}>
            <Text h5 role="heading" style={parts.grow}>
              {name}
            </Text>
            <Tooltip body={description} title={name} />
          </View>
          <SpentAndRemaining progress={progress} remaining={remaining} spent={spent} />
        </Card>
      ))}
    </>
  );
}
