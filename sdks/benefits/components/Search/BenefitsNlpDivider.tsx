/*
 * Draws a line between list items, inset at both sides unless fullWidth is set.
 */
import { View } from 'react-native';

import { useBenefitsContextOnly } from '../../BenefitsContext';

export function BenefitsNlpDivider({ fullWidth = false }: { fullWidth?: boolean }) {
  const styles = useBenefitsContextOnly().styles.benefitsNlpSearchResult;
  return <View style={[styles.itemSeparator, !fullWidth && styles.itemSeperatorWithMargin]} />;
}
