/*
 * Shows a bar during compare mode with a hint on what to pick next and a button to cancel. The
 * hint is a polite live region, so a screen reader can announce its change after the first pick.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, Text, useHasLargeText } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useCompareSelection } from './useCompareSelection';

/** Says how many providers are still to be picked for the comparison. */
export function CompareBar() {
  const { content, styles } = useProviderFinderContext('compareContext');
  const { compareProviders, isCompareMode, onCancelComparePress } = useCompareSelection();
  const hasLargeText = useHasLargeText();
  if (!isCompareMode) return null;

  // One pick at most is expected here, since the second one ends compare mode. None gives the
  // pickTwo text, one gives pickAnother with that provider's name.
  const [first] = compareProviders;
  return (
    <View style={[styles.cancelCompareContainer, hasLargeText && styles.stacked]}>
      <Text aria-live="polite" bodySmall role="status" style={!hasLargeText && styles.cancelCompareText}>
        {first ? formatLabel(content.pickAnother, { name: first.providerName }) : content.pickTwo}
      </Text>
      <Button
        inverted
        onPress={onCancelComparePress}
        small
        styles={styles.cancelCompareButton}
        testID="cancelCompare"
        title={content.cancel}
      />
    </View>
  );
}
