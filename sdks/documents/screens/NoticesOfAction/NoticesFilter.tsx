/*
 * Draws the filter drawer for notices from the shared filter props, with a single button that
 * applies the choice. Choices travel up through onFilterValueChange and closing through
 * onRequestClose, so nothing is stored here. The groups get no title of their own; the drawer
 * carries the heading.
 */
import { Drawer } from '@ui';

import { DocumentFilterGroup } from '../../components/DocumentFilterGroup';
import type { MemberNotice } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';
import type { Filters } from '../../hooks/useFilters';

export function NoticesFilter({
  filterGroups,
  isVisible,
  onApplyPress,
  onFilterValueChange,
  onRequestClose,
}: Filters<MemberNotice>['drawer']) {
  const { content } = useDocumentsContext('noticesFilter');
  const apply = { onPress: onApplyPress, testID: 'documents.noticesFilter.applyFilter', title: content.applyFilter };
  return (
    <Drawer buttons={[apply]} onRequestClose={onRequestClose} title={content.title} visible={isVisible}>
      {filterGroups.map((group) => (
        <DocumentFilterGroup key={group.id} group={group} onFilterValueChange={onFilterValueChange} />
      ))}
    </Drawer>
  );
}
