/*
 * Lays out a label and its value as one accessible element, or nothing when there is no value.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';

interface ClaimDetailRowProps {
  label: string;
  labelTestID?: string;
  /** Read out in place of the two texts. */
  spoken?: string;
  /** Without one the row is left out. */
  value: string | undefined;
  valueTestID?: string;
}

export function ClaimDetailRow({ label, labelTestID, spoken, value, valueTestID }: ClaimDetailRowProps) {
  // Read ahead of the early return, because a hook has to run on each render.
  const styles = useClaimsContextOnly().styles.claimDetailRow;
  // An empty string is left out too, but the text "0" stays.
  if (!value) return null;
  return (
    <View accessible aria-label={spoken} role={spoken ? 'group' : undefined} style={styles.container}>
      <Text style={styles.label} testID={labelTestID}>
        {label}
      </Text>
      <Text h5 style={styles.value} testID={valueTestID}>
        {value}
      </Text>
    </View>
  );
}
