/*
 * Draws one card for each entry, with the first column as its title and the others as a grid of
 * label and value. Values go through formatCellValue, and a delete button hands the entry's
 * position back to the owner of the list, which does the removing.
 */
import { Button, StackedCard, Text, useComponentsContent, useLargeText } from '@microapps/ui';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { type EntryDisplayProps, formatCellValue } from './entryDisplay';

export function EntryCards({ columns: [header, ...columns], entries, onEntryDelete }: EntryDisplayProps) {
  const { styles } = useClaimsMicroappContext('entryCards');
  const content = useComponentsContent('entryCards');
  const isLarge = useLargeText();
  // Without columns there is no title to draw. The hooks stand above this return because they must
  // run in the same order at each render.
  if (!header) return null;
  return entries.map((entry, index) => {
    // It is also part of the delete button's accessibility label, which tells the buttons of
    // several cards apart.
    const title = formatCellValue(entry, header);
    return (
      <StackedCard key={index} testID={`entryCards-card-${index}`} variant="outlined">
        <StackedCard.Header icon="account-group-outline" title={title} />
        <StackedCard.Content style={styles.grid}>
          {columns.map((column) => (
            <View key={column.id} style={isLarge ? styles.wideCell : styles.cell}>
              <Text variant="titleSmall">{column.label}</Text>
              <Text>{formatCellValue(entry, column)}</Text>
            </View>
          ))}
        </StackedCard.Content>
        <StackedCard.Actions variant="center">
          <Button
            accessibilityLabel={`${content.delete}, ${title}`}
            icon="trash-can-outline"
            label={content.delete}
            onPress={() => onEntryDelete(index)}
            testID={`entryCards-delete-${index}`}
            variant="outlined"
          />
        </StackedCard.Actions>
      </StackedCard>
    );
  });
}
