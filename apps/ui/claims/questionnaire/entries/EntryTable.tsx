/*
 * Lays entries out as table rows, with one column per displayed field and a last one for the
 * delete button. It takes the same props as the cards, so the two can be swapped, and reports a
 * deletion by the entry's position in the list it was given.
 */
import { Button, useComponentsContent } from '@microapps/ui';

import { CommonDataTable } from '../../costs/CommonDataTable';
import { type EntryDisplayProps, formatCellValue } from './entryDisplay';

/** The same as the cards, for a window that has room for it. */
export function EntryTable({ columns, entries, onEntryDelete }: EntryDisplayProps) {
  const content = useComponentsContent('entryTable');
  return (
    <CommonDataTable
      headers={[
        ...columns.map(({ id, label }) => ({ fieldKey: id, text: label })),
        { align: 'right', fieldKey: 'action', text: content.action },
      ]}
      rowHeaders
      rows={entries.map((entry, index) => {
        // These follow the order of the headers, and the button comes after them to stand under
        // the action header. The first cell, which heads the row, also names the button for a
        // screen reader.
        const cells = columns.map((column) => formatCellValue(entry, column));
        return {
          cells: [
            ...cells,
            <Button
              accessibilityLabel={`${content.delete}, ${cells[0]}`}
              icon="trash-can-outline"
              key="delete"
              label={content.delete}
              noPadding
              onPress={() => onEntryDelete(index)}
              testID={`entryTable-delete-${index}`}
              variant="text"
            />,
          ],
          key: String(index),
        };
      })}
      testID="entryTable"
    />
  );
}
