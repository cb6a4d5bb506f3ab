/*
 * Shows a list of users in a titled drawer and asks to be closed shortly after one is chosen.
 * Whether the drawer is visible stays with the caller: a press on a row and the drawer's own close
 * request both end in `onRequestClose`, and nothing here hides the drawer by itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Drawer } from '../Drawer/Drawer';
import type { ToggleUser, UserChoice } from './user';
import { UserToggleList } from './UserToggleList';

// Long enough to see the new member marked.
const CLOSE_DELAY = 100;

interface UserToggleDrawerProps<User extends ToggleUser> extends UserChoice<User> {
  drawerFooterComponent?: ReactNode;
  isVisible: boolean;
  onRequestClose: () => void;
  styles?: StyleOverrides<'userToggleDrawer'>;
  title: string;
}

export function UserToggleDrawer<User extends ToggleUser>({
  drawerFooterComponent,
  isVisible,
  onRequestClose,
  onUserChange,
  styles: overrides,
  title,
  ...choice
}: UserToggleDrawerProps<User>) {
  const styles = useStyles('userToggleDrawer', overrides);
  // Stands in for the caller's `onUserChange` in the list. The choice goes out at once and only
  // the closing waits, so the caller can pass a new `selectedUserId` while the drawer is still
  // open.
  const choose = (user: User) => {
    onUserChange(user);
    setTimeout(onRequestClose, CLOSE_DELAY);
  };

  return (
    <Drawer onRequestClose={onRequestClose} styles={styles.drawer} title={title} visible={isVisible}>
      <View style={styles.container}>
        <UserToggleList
          {...choice}
          footerComponent={drawerFooterComponent}
          onUserChange={choose}
          styles={styles.userToggleList}
        />
      </View>
    </Drawer>
  );
}
