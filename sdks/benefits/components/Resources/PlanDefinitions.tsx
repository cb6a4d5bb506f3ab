/*
 * Shows the plan's terms and their explanations in an accordion; which terms and in what order is
 * up to getPlanDefinitions.
 */
import { View } from 'react-native';

import { Accordion, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { type DefinitionsOptions, getPlanDefinitions } from './resourceRules';

export function PlanDefinitions(options: DefinitionsOptions) {
  const {
    content,
    styles: { parts },
  } = useBenefitsContextOnly();
  // Titles are the keys, so a dental definition must not repeat the title of a base definition it
  // is merged with.
  return (
    <Accordion label={content.planDefinitions.title} styles={parts.accordion}>
      {getPlanDefinitions(content.planDefinitions, options).map(({ title, value }) => (
        <View key={title}>
          <Text h5 role="heading">
            {title}
          </Text>
          <Text bodySmall>{value}</Text>
        </View>
      ))}
    </Accordion>
  );
}
