/*
 * Draws users as a group of radio buttons, each row followed by a divider, with an optional footer
 * after the group. The caller owns the selection: a press only hands the user to `onUserChange`,
 * and the mark moves when a new `selectedUserId` comes in. Two contexts wrap the rows, one with
 * the divider's style and one with the avatar size; the footer sits inside the first alone.
 */
import { createContext, Fragment, type ReactNode, use } from 'react';
import { View, type ViewStyle } from 'react-native';

import { getFullName } from '@core/format';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { scaled } from '../../theming/metrics';
import { Tag } from '../Tag/Tag';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import type { ToggleUser, UserChoice } from './user';
import { UserAvatar, UserAvatarSizeContext } from './UserAvatar';

/**
 * The empty default means that a `Divider` outside a user list still renders, but as a view
 * without height or colour.
 */
const DividerContext = createContext<ViewStyle>({});

/** The line between the rows of a user list; a list's footer can use it too. */
export function Divider() {
  return <View style={use(DividerContext)} />;
}

interface UserToggleListProps<User extends ToggleUser> extends UserChoice<User> {
  content?: ContentOverrides<'userToggleList'>;
  footerComponent?: ReactNode;
  styles?: StyleOverrides<'userToggleList'>;
}

export function UserToggleList<User extends ToggleUser>({
  footerComponent,
  onUserChange,
  primaryUserId,
  selectedUserId,
  users,
  ...overrides
}: UserToggleListProps<User>) {
  const { content, styles } = useComponentContext('userToggleList', overrides.styles, overrides.content);
  const hasLargeText = useHasLargeText();

  // Row keys come from `userId`, so ids must be unique within `users`. The index goes only to the
  // avatar.
  const renderUser = (user: User, index: number) => {
    const selected = user.userId === selectedUserId;
    // Undefined for everyone but the primary user, which drops the tag from the spoken label as
    // well as from the row. Without a `primaryUserId` no row matches.
    const tag = user.userId === primaryUserId ? content.primaryUser : undefined;
    // Built once and placed in one of two spots: at the end of the row, or under the name and date
    // of birth when the text is large, where it no longer takes width from the name.
    const tagElement = tag ? <Tag label={tag} styles={styles.primaryTag} /> : null;
    return (
      <Fragment key={user.userId}>
        <Touchable
          aria-checked={selected}
          aria-label={[getFullName(user), user.dateOfBirth, tag].filter(Boolean).join(', ')}
          onPress={() => onUserChange(user)}
          role="radio"
          style={styles.userListItemContainer}
          testID={selected ? 'selectedUserListitem' : 'userListitem'}
        >
          <UserAvatar index={index} item={user} selected={selected} styles={styles.userAvatar} />
          <View style={styles.userItem}>
            <Text h5 styles={styles.fullName} testID="userFullName">
              {getFullName(user)}
            </Text>
            {user.dateOfBirth ? (
              <Text caption testID="userDob">
                {user.dateOfBirth}
              </Text>
            ) : null}
            {hasLargeText && <View style={styles.tagBelow}>{tagElement}</View>}
          </View>
          {!hasLargeText && tagElement}
        </Touchable>
        <Divider />
      </Fragment>
    );
  };

  return (
    <DividerContext value={styles.userListItemSeparator}>
      <UserAvatarSizeContext value={scaled(38)}>
        <View role="radiogroup" testID="userList">
          {users.map(renderUser)}
        </View>
      </UserAvatarSizeContext>
      {footerComponent}
    </DividerContext>
  );
}
