/*
 * Draws the drawer in which the letter list is narrowed. It holds no state: the groups, the
 * visibility and the callbacks come in as the drawer part of the shared filter props, and the
 * texts come from the documents context. Every group reports a changed value through the same
 * callback, while apply and reset are buttons of the drawer itself.
 */
import { Drawer } from '@ui';

import { DocumentFilterGroup } from '../../components/DocumentFilterGroup';
import { useDocumentsContext } from '../../DocumentsContext';
import type { Filters } from '../../hooks/useFilters';
import type { ListedLetter } from './useLetters';

export function NotificationFilter(props: Filters<ListedLetter>['drawer']) {
  const { filterGroups, isVisible, onApplyPress, onFilterValueChange, onRequestClose, onResetSelectionPress } = props;
  const { content } = useDocumentsContext('notificationsFilter');
  const buttons = [
    { onPress: onApplyPress, testID: 'documents.notificationFilter.applyFilter', title: content.applyFilter },
    {
      inverted: true,
      onPress: onResetSelectionPress,
      testID: 'documents.notificationFilter.resetSelection',
      title: content.resetSelections,
    },
  ];
  return (
    <Drawer buttons={buttons} onRequestClose={onRequestClose} title={content.title} visible={isVisible}>
      {filterGroups.map((group) => (
        <DocumentFilterGroup
          key={group.id}
          group={group}
          onFilterValueChange={onFilterValueChange}
          title={group.label}
        />
      ))}
    </Drawer>
  );
}
