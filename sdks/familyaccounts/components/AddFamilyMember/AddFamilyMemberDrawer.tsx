import { Drawer } from '@ui';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { AddFamilyMember, type AddFamilyMemberProps } from './AddFamilyMember';

/** The form by itself, without the list of accounts before it. */
export function AddFamilyMemberDrawer({ visible, ...props }: AddFamilyMemberProps & { visible: boolean }) {
  const { addFamilyMemberTitle } = useFamilyAccountsContext().content.manageAccounts.nestedAddFamilyDrawer;
  return (
    <Drawer onRequestClose={props.onCancel} title={addFamilyMemberTitle} visible={visible}>
      <AddFamilyMember {...props} />
    </Drawer>
  );
}
