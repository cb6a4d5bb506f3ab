import { LevelTwoModal, useLevelTwoModalContext } from '@ui';

import type { useHouseholdStatus } from '../../hooks/useHouseholdStatus';
import { AddFamilyAccounts } from '../AddFamilyAccounts/AddFamilyAccounts';
import { AddFamilyMember, type AddFamilyMemberProps } from '../AddFamilyMember/AddFamilyMember';
import { useNestedAddFamilyDrawer } from './useNestedAddFamilyDrawer';

enum AddFamilyDrawers {
  ADD_FAMILY_ACCOUNTS,
  ADD_FAMILY_MEMBER,
}

interface NestedAddFamilyDrawerProps {
  isAddFamilyDrawerVisible: boolean;
  onRequestClose: () => void;
}

function AccountsLevel(props: ReturnType<typeof useHouseholdStatus> & { onCancel: () => void }) {
  const { changeLevel } = useLevelTwoModalContext();
  return <AddFamilyAccounts {...props} onAddPress={() => changeLevel(AddFamilyDrawers.ADD_FAMILY_MEMBER)} />;
}

function FormLevel({ onAddFamilyMember, onCancel }: AddFamilyMemberProps) {
  const { changeLevel } = useLevelTwoModalContext();
  const close = () => {
    changeLevel(AddFamilyDrawers.ADD_FAMILY_ACCOUNTS);
    onCancel();
  };
  return <AddFamilyMember onAddFamilyMember={onAddFamilyMember} onCancel={close} />;
}

export function NestedAddFamilyDrawer({ isAddFamilyDrawerVisible, onRequestClose }: NestedAddFamilyDrawerProps) {
  const { content, onAddFamilyMember, status, title } = useNestedAddFamilyDrawer(isAddFamilyDrawerVisible);

  function close() {
    // The switch can't be taken back, and would come upon whoever has gone on to something else.
    if (!status.isSwitching) onRequestClose();
  }

  return (
    <LevelTwoModal
      levels={[
        { render: () => <AccountsLevel {...status} onCancel={onRequestClose} />, title },
        {
          render: () => <FormLevel onAddFamilyMember={onAddFamilyMember} onCancel={onRequestClose} />,
          title: content.addFamilyMemberTitle,
        },
      ]}
      onRequestClose={close}
      testID="familyAccounts.drawer"
      visible={isAddFamilyDrawerVisible}
    />
  );
}
