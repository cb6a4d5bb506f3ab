/*
 * Shows removable chips, cut short at first, with buttons to unfold them and to clear them all.
 * The caller owns the chips and changes them through the callbacks; the state kept here is just
 * whether the list is unfolded.
 */
import { useState } from 'react';

import { useFocusAfterRemoval } from '../../hooks/useFocusAfterRemoval';
import { useContent, type ContentOverrides } from '../../theming/ComponentsContext';
import { template } from '../../utils/template';
import { Chip, ChipButton } from '../Chip/Chip';
import { Row } from '../Stack/Stack';

interface FilterChipsProps {
  chips: readonly { key: string; label: string; onRemove: () => void }[];
  content?: ContentOverrides<'filterChips'>;
  onClearAllPress: () => void;
  onVisibilityToggle?: (showsAll: boolean) => void;
}

const SHOWN_AT_FIRST = 4;

/** The applied filters of a list. */
export function FilterChips({
  chips,
  content: contentOverrides,
  onClearAllPress,
  onVisibilityToggle,
}: FilterChipsProps) {
  const content = useContent('filterChips', contentOverrides);
  const [showsAll, setShowsAll] = useState(false);
  const { listRef } = useFocusAfterRemoval(chips.length);
  // Zero or less with up to four chips, which leaves out the toggle. Six chips give 2, the count
  // in the "show more" text.
  const hiddenCount = chips.length - SHOWN_AT_FIRST;
  // Has to stay below the hooks, which must run in the same order on a render without chips.
  if (chips.length === 0) return null;

  function onTogglePress() {
    // Passes on the state about to be set: true when the list unfolds.
    onVisibilityToggle?.(!showsAll);
    setShowsAll(!showsAll);
  }

  return (
    <Row ref={listRef} collapsable={false} style={{ rowGap: 0 }} gap={8} wrap>
      {chips.slice(0, showsAll ? undefined : SHOWN_AT_FIRST).map(({ key, label, onRemove }) => (
        <Chip key={key} label={label} onIconPress={onRemove} />
      ))}
      {hiddenCount > 0 && (
        <ChipButton
          label={showsAll ? content.showLess : template(content.showMore, { count: hiddenCount })}
          onPress={onTogglePress}
        />
      )}
      {chips.length > 1 && <ChipButton label={content.clearAll} onPress={onClearAllPress} />}
    </Row>
  );
}
