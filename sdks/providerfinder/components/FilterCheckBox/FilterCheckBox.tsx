import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CheckBox, Field } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

interface FilterCheckBoxProps {
  checked: boolean;
  /** What the filter means, below its name. */
  children?: ReactNode;
  label: string;
  onPress: () => void;
  testID: string;
}

/** A row that turns one filter on or off. */
export function FilterCheckBox({ checked, children, label, onPress, testID }: FilterCheckBoxProps) {
  const { styles } = useProviderFinderContext('keySearchFilters');
  return (
    <View style={styles.divider}>
      <Field label={label} styles={styles.field} type="checkbox">
        <CheckBox checked={checked} onPress={onPress} testID={testID} />
        {children}
      </Field>
    </View>
  );
}
