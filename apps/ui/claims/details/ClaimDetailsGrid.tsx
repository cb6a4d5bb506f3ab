/*
 * Draws the facts of one claim as a grid of labels and values, some with small print beneath.
 * getClaimDetailsFields decides which facts there are and in what order; the grid only places them
 * and leaves the drawing of each to DetailColumn. Being selected changes the background and
 * nothing else.
 */
import { Surface, Text, useLargeText } from '@microapps/ui';
import { View } from 'react-native';

import type { ClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { type DetailsField, useClaimFormatting } from './useClaimFormatting';

/**
 * The key of a field is the stem of its test ids and also its React key in the grid, so it has to
 * be unique within a claim.
 */
function DetailColumn({ field: { additionalInfo, key, label, value } }: { field: DetailsField }) {
  const { styles, testId } = useClaimsMicroappContext('detailColumn');
  return (
    <View style={styles.column}>
      <Text testID={testId`${key}-title`} variant="bodyLarge">
        {label}
      </Text>
      <Text color="Schemes/On Surface Variant" testID={testId`${key}-value`}>
        {value}
      </Text>
      {additionalInfo ? (
        <Text color="Schemes/On Surface Variant" testID={testId`${key}-additional-info`} variant="bodySmall">
          {additionalInfo}
        </Text>
      ) : null}
    </View>
  );
}

/** The facts of a claim: two beside each other on a phone, all in one row elsewhere. */
export function ClaimDetailsGrid({ claim, selected }: { claim: ClaimSummaryItem; selected: boolean }) {
  const { styles, testId } = useClaimsMicroappContext('claimDetailsGrid');
  // With large text a field gets wideField after field in the style array, so the wide values win
  // where both set the same property.
  const isLarge = useLargeText();
  const { getClaimDetailsFields } = useClaimFormatting();
  return (
    <Surface
      backgroundColor={selected ? 'Schemes/Surface' : 'Schemes/Surface Container'}
      style={styles.grid}
      testID={testId`details-grid`}
    >
      {getClaimDetailsFields(claim).map((field) => (
        <View key={field.key} style={[styles.field, isLarge && styles.wideField]}>
          <DetailColumn field={field} />
        </View>
      ))}
    </Surface>
  );
}
