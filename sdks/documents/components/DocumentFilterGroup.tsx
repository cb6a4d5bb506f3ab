import { View } from 'react-native';

import type { FilterGroup } from '@core/utils';
import { Radio, Text } from '@ui';

import { useDocumentsContext } from '../DocumentsContext';

interface DocumentFilterGroupProps<T> {
  group: FilterGroup<T>;
  onFilterValueChange: (group: FilterGroup<T>, index: number) => void;
  title?: string;
}

export function DocumentFilterGroup<T>({ group, onFilterValueChange, title }: DocumentFilterGroupProps<T>) {
  const { styles } = useDocumentsContext('documentFilterGroup');
  const options = group.modifiers.map(({ label }, value) => ({ label, value })).filter(({ label }) => label);
  return (
    <View style={styles.container}>
      {title ? (
        <Text h5 role="heading" testID={`documents.documentFilterGroup.${title}`}>
          {title}
        </Text>
      ) : null}
      <Radio
        accessibilityLabel={group.label}
        items={options}
        onValueChange={(index) => onFilterValueChange(group, index)}
        value={group.modifiers.findIndex(({ isSelected }) => isSelected)}
      />
    </View>
  );
}
