/*
 * Lists service names inside a collapsed-or-expanded section labelled with the shared limit text,
 * and renders nothing when there are no names. The label also serves as the name reported when the
 * section is toggled.
 */
import { View } from 'react-native';

import { Accordion, List, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { trackOnExpandPress } from '../../hooks/trackOnExpandPress';

/** The services that draw on one limit. */
export function SharedServices({ names = [] }: { names?: string[] }) {
  const { content, metrics, styles } = useBenefitsContextOnly();
  const { benefitsIncluded, sharedServiceLimit } = content.benefitNlpSearchDetails;
  // A missing list defaults to an empty one, so both cases end here and no empty accordion
  // appears.
  if (names.length === 0) return null;
  return (
    <Accordion
      singleLine
      label={sharedServiceLimit}
      onVisibilityToggle={(expanded) => trackOnExpandPress(expanded, metrics, sharedServiceLimit)}
    >
      <View style={styles.parts.stack}>
        <Text bodySmall>{benefitsIncluded}</Text>
        <List bodySmall>{names}</List>
      </View>
    </Accordion>
  );
}
