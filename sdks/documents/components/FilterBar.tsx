import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Chip, Link, Text } from '@ui';

import { useDocumentsContext } from '../DocumentsContext';
import type { Filters } from '../hooks/useFilters';

export function FilterBar({ chips, onFilterPress, shown, total }: Filters<unknown>['bar'] & { shown: number }) {
  const { content, getIconNode, styles } = useDocumentsContext('filterBar');
  return (
    <View>
      <View style={styles.row}>
        <Text aria-live="polite" bodySmall style={styles.count}>
          {formatLabel(content.showing, { shown, total })}
        </Text>
        <Link
          accessibilityRole="button"
          icon={getIconNode(Icon.SORTING_OPTIONS)}
          label={content.filter}
          onPress={onFilterPress}
        />
      </View>
      <View style={styles.chips}>
        {chips.map(({ id, label, onRemove }) => (
          <Chip key={id} label={label} onIconPress={onRemove} />
        ))}
      </View>
    </View>
  );
}
