/*
 * Draws a sideways scrolling row of chips and marks the selected ones. The selection belongs to
 * the caller: a press only reports the chip's id, and the row changes when new selectedIds come
 * in.
 */
import { Chip } from '@microapps/ui';
import { ScrollView } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';

export interface MemberChip {
  id: string;
  label: string;
}

interface ChipRowProps {
  chips: readonly MemberChip[];
  /**
   * Chooses the texts, styles and test ids, so one row serves both selectors.
   */
  componentKey: 'memberChipSelector' | 'patientChipSelector';
  onSelect: (id: string) => void;
  /** Several can be chosen at once. */
  role: 'button' | 'checkbox';
  /**
   * The word 'all' stands for no narrowing and is not the same as a list of every id, which would
   * light each person's chip.
   */
  selectedIds: readonly string[] | 'all';
  showAllChip?: boolean;
}

/** Narrows a family's cards to those of one or some. */
export function ChipRow({ chips, componentKey, onSelect, role, selectedIds, showAllChip = false }: ChipRowProps) {
  const { content, styles, testId } = useIdCardComponentContext(componentKey);
  // The extra chip reports 'all' as its id, so onSelect has to accept that word and no person may
  // have it as an id.
  const all = showAllChip ? [{ id: 'all', label: content.all }] : [];
  return (
    <ScrollView
      contentContainerStyle={styles.chips}
      horizontal
      showsHorizontalScrollIndicator={false}
      testID={testId`container`}
    >
      {[...all, ...chips].map(({ id, label }) => {
        // With 'all' only the extra chip is lit; with ['a', 'b'] those two are and it isn't. An
        // empty list lights none.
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
