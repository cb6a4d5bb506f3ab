/*
 * Shows a row of member avatars to choose from, the selected member's name above it and a button
 * that opens a drawer for the same choice. The selection belongs to the parent: a press reports
 * the user, and the new `selectedUserId` comes back as a prop. The measured width and the system's
 * font scale together set the avatar size, which reaches the avatars through a context.
 */
import { type ReactNode, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { namesAmong } from '@core/format';
import { clamp } from '@core/utils';

import { useComponentContext } from '../../theming/ComponentsContext';
import { applyStyles } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import type { ToggleUser, UserChoice } from './user';
import { UserAvatar, UserAvatarSizeContext } from './UserAvatar';
import { UserToggleDrawer } from './UserToggleDrawer';

/**
 * Caps the avatars in the row and also divides the width into places when the avatar size is
 * worked out.
 */
const USER_TOGGLE_MAX_NUM_USERS = 5;
const DEFAULT_NUM_USERS_DISPLAYED = 3;
/**
 * Even with `numUsersDisplayed` at 0 or below, one avatar is shown if there are users.
 */
const MIN_VALUE_FOR_AVATAR = 1;
/**
 * Avatars grow with the system font only up to this factor.
 */
const MAX_AVATAR_SCALE = 1.6;

interface UserToggleProps<User extends ToggleUser> extends UserChoice<User> {
  /** Replaces the selected member's name. */
  defaultTitle?: string;
  /** The more icon then only calls `onMoreIconPress`. */
  disableDrawer?: boolean;
  drawerFooterComponent?: ReactNode;
  drawerTitle?: string;
  numUsersDisplayed?: number;
  onMoreIconPress?: () => void;
  styles?: StyleOverrides<'userToggle'>;
}

/** The first members; the selected one takes the last place when it is not among them. */
function usersInRow<User>(users: readonly User[], selected: User | undefined, places: number) {
  // The number of places is held between 1 and 5: 0 gives one user, 9 gives five.
  const first = users.slice(0, Math.max(MIN_VALUE_FOR_AVATAR, Math.min(places, USER_TOGGLE_MAX_NUM_USERS)));
  // With users A to E, three places and E selected, the row is A, B, E. `includes` compares by
  // identity, which works because the selected user is looked up in the same array.
  return selected && !first.includes(selected) ? [...first.slice(0, -1), selected] : first;
}

export function UserToggle<User extends ToggleUser>({
  defaultTitle,
  disableDrawer,
  drawerFooterComponent,
  drawerTitle,
  numUsersDisplayed = DEFAULT_NUM_USERS_DISPLAYED,
  onMoreIconPress,
  styles: overrides,
  ...choice
}: UserToggleProps<User>) {
  const { content, styles: sheet } = useComponentContext('userToggle', overrides);
  const { fontScale, width: windowWidth } = useWindowDimensions();
  // Exactly one of the two font scale layers is applied; a scale of 1 counts as lower.
  const styles = applyStyles(sheet, fontScale > 1 ? sheet.fontScaleHigher : sheet.fontScaleLower);
  // The window's width stands in until the first layout reports the real one.
  const [width, setWidth] = useState(windowWidth);
  const [isDrawerVisible, setDrawerVisible] = useState(false);

  const { onUserChange, selectedUserId, users } = choice;
  // Undefined when no user has the id. Then no name is shown unless `defaultTitle` is given, and
  // no avatar is marked.
  const selected = users.find(({ userId }) => userId === selectedUserId);
  // The date of birth is offered as the detail for telling members apart, with an empty string
  // when there is none.
  const nameOf = namesAmong(users, { detailOf: ({ dateOfBirth = '' }) => dateOfBirth });
  // The width left for an avatar in one of five equal places, after the padding on both sides. A
  // width of 375 with a padding of 5 gives 375 / 5 - 2 * 5 = 65.
  const place = width / USER_TOGGLE_MAX_NUM_USERS - 2 * Number(styles.itemWrapper.padding ?? 0);
  // The smaller one wins, so enlarged avatars do not outgrow their place. A user size of 40 at a
  // font scale of 2 is clamped to 40 * 1.6 = 64, which fits in 65; in a place of 54 the avatar
  // would be 54.
  const avatarSize = Math.min(place, styles.userSize * clamp(fontScale, 1, MAX_AVATAR_SCALE));

  // The callback runs in either case; with `disableDrawer` the drawer's state is merely set to
  // closed.
  const showMore = () => {
    onMoreIconPress?.();
    setDrawerVisible(!disableDrawer);
  };

  // A layout of zero width is ignored, as it would give avatars without a positive size. Pressing
  // the member who is already selected reports nothing. The drawer gets the same `choice` props as
  // the row, so both offer the same users and report through the same callback. An empty
  // `drawerTitle` falls back to the one from the content.
  return (
    <View style={styles.container} testID="userToggle">
      <View
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
        style={styles.selectorContainer}
      >
        <Text aria-live="polite" h5 styles={styles.selectedMemberNameText}>
          {defaultTitle ?? (selected && nameOf(selected))}
        </Text>
        <View style={styles.userListContainer}>
          <UserAvatarSizeContext value={avatarSize}>
            {usersInRow(users, selected, numUsersDisplayed).map((user, index) => (
              <Touchable
                aria-checked={user === selected}
                aria-label={nameOf(user)}
                key={user.userId}
                onPress={() => user !== selected && onUserChange(user)}
                role="radio"
                style={styles.itemWrapper}
              >
                <UserAvatar index={index} item={user} selected={user === selected} styles={styles.userAvatar} />
              </Touchable>
            ))}
          </UserAvatarSizeContext>
          <Touchable
            aria-label={content.moreAccessibilityLabel}
            onPress={showMore}
            style={styles.itemWrapper}
            testID="userToggle.more"
          >
            <styles.MoreIcon style={styles.moreIcon} />
          </Touchable>
        </View>
      </View>
      <UserToggleDrawer
        {...choice}
        drawerFooterComponent={drawerFooterComponent}
        isVisible={isDrawerVisible}
        onRequestClose={() => setDrawerVisible(false)}
        styles={styles.userToggleDrawer}
        title={drawerTitle || content.drawerTitle}
      />
    </View>
  );
}
