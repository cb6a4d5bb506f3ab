/*
 * Renders one block per network, with its title above its values, in a wrapping row. The 45%
 * minimum width in the networks' style lets two blocks share a row, and a third wraps to the next.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { useTextColumn } from '../../hooks/useTextColumn';

/** What a service costs in each network, two networks abreast. */
export function NetworkColumns({ columns }: { columns: { title: string; values: string[] }[] }) {
  const { benefitDetails: styles, parts } = useBenefitsContextOnly().styles;
  // Placed last in the style array, so where it sets the same property as styles.network, it wins.
  const column = useTextColumn(100);
  return (
    <View style={styles.networks}>
      {columns.map(({ title, values }, index) => (
        <View key={index} accessible style={[styles.network, column]}>
          <Text h5 unmask style={parts.header}>
            {title}
          </Text>
          {values.map((value, row) => (
            <Text key={row} bodySmall unmask>
              {value}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}
