/*
 * Offers people as chips in a row that scrolls sideways, with an optional chip in front for
 * everybody. It keeps no state: the caller gets the pressed id, works out the new selection and
 * passes it back in.
 */
import { Chip } from '@microapps/ui';
import { ScrollView } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';

/**
 * The id is reported on a press and also serves as React key and in the test id, so it has to be
 * unique within the row.
 */
export interface MemberChip {
  id: string;
  label: string;
}

interface MemberChipSelectorProps {
  chips: readonly MemberChip[];
  componentKey: 'memberChipSelector' | 'patientChipSelector';
  onSelect: (id: string) => void;
  /** Several can be chosen at once. */
  role: 'button' | 'checkbox';
  /**
   * Either a list of ids or the word 'all', which matches the extra chip alone.
   */
  selectedIds: readonly string[] | 'all';
  /**
   * Test id of the row itself; give it when several rows share a componentKey and must be told
   * apart.
   */
  rowId?: string;
  showAllChip?: boolean;
}

/** Narrows a family's cards to those of one or some. */
export function MemberChipSelector({
  chips,
  componentKey,
  onSelect,
  role,
  rowId = 'container',
  selectedIds,
  showAllChip = false,
}: MemberChipSelectorProps) {
  const { content, styles, testId } = useIdCardComponentContext(componentKey);
  // Comes first in the row. If it is hidden while selectedIds is 'all', no chip looks selected.
  const all = showAllChip ? [{ id: 'all', label: content.all }] : [];
  return (
    <ScrollView
      contentContainerStyle={styles.chips}
      horizontal
      showsHorizontalScrollIndicator={false}
      testID={testId`${rowId}`}
    >
      {[...all, ...chips].map(({ id, label }) => {
        // For 'all' the chip's own id is compared with that word; otherwise the list is searched,
        // so ['b'] lights b alone. The check icon is added for buttons only, as a checkbox role
        // already tells its state.
        const isSelected = selectedIds === 'all' ? id === 'all' : selectedIds.includes(id);
        return (
          <Chip
            accessibilityRole={role}
            icon={isSelected && role === 'button' ? 'check' : undefined}
            key={id}
            label={label}
            onPress={() => onSelect(id)}
            selected={isSelected}
            testID={testId`chip-${id}`}
          />
        );
      })}
    </ScrollView>
  );
}
