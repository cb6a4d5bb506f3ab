/*
 * Fills the place of an empty benefit list with a card: the shared no-results view, then a heading
 * and a list of suggestions, whose wording and bullet symbol come from the content.
 */
import { View } from 'react-native';

import { Card, List, NoResultsFound, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';

export function NoBenefitsFound() {
  const {
    content,
    styles: { parts },
  } = useBenefitsContextOnly();
  const { bulletSymbol, suggestion, suggestions } = content.noBenefitFoundSuggestion;
  return (
    <Card styles={parts.card}>
      <View style={parts.centered}>
        <NoResultsFound />
      </View>
      <Text h5>{suggestion}</Text>
      <List styleType={bulletSymbol}>{suggestions}</List>
    </Card>
  );
}
