/*
 * Offers the sort orders of the message list as a group of radio buttons under a heading. It keeps
 * no state: the parent passes the selected order in and gets the new one back.
 */
import { Radio, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { MessageSortOption } from './sortMessages';

/**
 * Pairs each order with the key of its label, in the order shown. The constant assertion keeps the
 * keys literal, so that a key without a text in the content fails type checking.
 */
const SORT_ITEMS = [
  [MessageSortOption.NEWEST_FIRST, 'newest'],
  [MessageSortOption.OLDEST_FIRST, 'oldest'],
  [MessageSortOption.READ, 'read'],
  [MessageSortOption.UNREAD, 'unread'],
  [MessageSortOption.SUBJECT_A_Z, 'subject'],
  [MessageSortOption.SUBJECT_Z_A, 'subjectReversed'],
] as const;

interface DrawerSortersProps {
  onOptionSelect: (option: MessageSortOption) => void;
  selectedOption: MessageSortOption;
}

export function DrawerSorters({ onOptionSelect, selectedOption }: DrawerSortersProps) {
  const { sort, sortBy } = useMessageCenterContextOnly().content.drawer;
  return (
    <>
      <Text h5 role="heading">
        {sortBy}
      </Text>
      <Radio
        accessibilityLabel={sortBy}
        items={SORT_ITEMS.map(([value, text]) => ({ label: sort[text], value }))}
        onValueChange={onOptionSelect}
        value={selectedOption}
      />
    </>
  );
}
