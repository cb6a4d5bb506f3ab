/*
 * Builds the style sheets of the user avatar, the user toggle, its drawer and the list in that
 * drawer from the theme's colours. Each maker returns its sheet under the component's key, and the
 * sheet types describe which parts a component may read. Sheets nest: the toggle holds overrides
 * for its drawer, the drawer for its list, and the list for its avatars and tags, so a change made
 * at an outer level can be passed down.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { FamilyIcon, MoreIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import type { DrawerSheet } from '../Drawer/drawerStyles';
import type { TagSheet } from '../Tag/tagStyles';

/**
 * `as const` keeps the literal names, from which `UserAvatarSheet` derives its state keys. A name
 * added here is thereby accepted as a layer of the avatar's sheet.
 */
export const userAvatarStates = ['selected', 'disabled'] as const;

export const DEFAULT_AVATAR_SIZE = scaled(26);

/**
 * The second argument turns the array's entries into the union 'selected' | 'disabled'.
 */
type UserAvatarSheet = Layered<
  { FamilyIcon: IconComponent; familyIcon: IconStyle; initialsText: TextPart; user: ViewStyle },
  (typeof userAvatarStates)[number]
>;

/**
 * `primaryTag` and `userAvatar` are overrides for other components' sheets, not styles for a view;
 * the list hands them to `Tag` and `UserAvatar`.
 */
interface UserToggleListSheet {
  fullName: TextPart;
  primaryTag: Overrides<TagSheet>;
  userAvatar: Overrides<UserAvatarSheet>;
  tagBelow: ViewStyle;
  userItem: ViewStyle;
  userListItemContainer: ViewStyle;
  userListItemSeparator: ViewStyle;
}

interface UserToggleDrawerSheet {
  container: ViewStyle;
  drawer: Overrides<DrawerSheet>;
  userToggleList: Overrides<UserToggleListSheet>;
}

/**
 * Besides styles, the sheet carries an icon component and a plain number, `userSize`, so these can
 * be themed in the same way. The two font scale names are layers over the base parts.
 */
type UserToggleSheet = Layered<
  Record<'container' | 'itemWrapper' | 'selectorContainer' | 'userListContainer', ViewStyle> & {
    MoreIcon: IconComponent;
    moreIcon: IconStyle;
    selectedMemberNameText: TextPart;
    userAvatar: Overrides<UserAvatarSheet>;
    userSize: number;
    userToggleDrawer: Overrides<UserToggleDrawerSheet>;
  },
  'fontScaleHigher' | 'fontScaleLower'
>;

/**
 * A layer names only what differs from the base: `disabled` fades the whole avatar and leaves its
 * colours alone, while `selected` recolours icon, initials and circle but keeps the border width.
 * The family icon is sized in percent, so it follows the avatar's size. Initials stop growing at
 * 1.4 times their font size, because the avatar around them does not grow with the text.
 */
export const makeUserAvatarStyles = ({ userToggle: colors }: ComponentsColors): { userAvatar: UserAvatarSheet } => ({
  userAvatar: {
    FamilyIcon,
    familyIcon: { color: colors.familyIcon, height: '60%', width: '60%' },
    initialsText: { color: colors.userInitialsText, maxFontSizeMultiplier: 1.4, numberOfLines: 1 },
    user: { ...centered, backgroundColor: colors.userBackground, borderColor: colors.userBorder, borderWidth: 1 },
    disabled: { user: { opacity: 0.5 } },
    selected: {
      familyIcon: { color: colors.selectedFamilyIcon },
      initialsText: { color: colors.selectedUserInitialsText },
      user: { backgroundColor: colors.selectedUserBackground, borderColor: colors.selectedUserBorder },
    },
  },
});

/**
 * The base `selectorContainer` sets no direction, so its children stack in a column, React
 * Native's default. `fontScaleLower` turns that into a centred row; `fontScaleHigher` keeps the
 * column, aligns it to the start and lets the user list wrap. The empty `userAvatar` and
 * `userToggleDrawer` are required by the sheet type and change nothing.
 */
export const makeUserToggleStyles = ({ userToggle: colors }: ComponentsColors): { userToggle: UserToggleSheet } => ({
  userToggle: {
    MoreIcon,
    container: {
      borderBottomColor: colors.containerBorder,
      borderBottomWidth: 1,
      paddingHorizontal: spacing.u20,
      paddingVertical: spacing.u5,
    },
    itemWrapper: { ...centered, minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET, padding: scaled(4) },
    moreIcon: { ...square(24), color: colors.moreIcon },
    selectedMemberNameText: { flexShrink: 5, marginBottom: 0 },
    selectorContainer: { justifyContent: 'space-between', minHeight: MIN_TOUCH_TARGET, width: '100%' },
    userAvatar: {},
    userListContainer: { flexDirection: 'row', marginRight: scaled(-8) },
    userSize: scaled(32),
    userToggleDrawer: {},
    fontScaleHigher: {
      selectorContainer: { alignItems: 'flex-start' },
      userListContainer: { flexWrap: 'wrap', marginLeft: scaled(-7) },
    },
    fontScaleLower: { selectorContainer: { alignItems: 'center', flexDirection: 'row' } },
  },
});

/**
 * Takes its title colour from the `userToggleDrawer` group of the theme and passes it two levels
 * down, to the text in the drawer's header.
 */
export const makeUserToggleDrawerStyles = ({
  userToggleDrawer,
}: ComponentsColors): { userToggleDrawer: UserToggleDrawerSheet } => ({
  userToggleDrawer: {
    container: { marginBottom: spacing.u20 },
    drawer: { drawerHeader: { headerText: { color: userToggleDrawer.title } } },
    userToggleList: {},
  },
});

/**
 * Reads the same colour group as the drawer, although it fills a sheet of its own. `userItem`
 * takes the width left between avatar and tag, and names are cut after two lines. The separator is
 * as thin as the screen can draw.
 */
export const makeUserToggleListStyles = ({
  userToggleDrawer: colors,
}: ComponentsColors): { userToggleList: UserToggleListSheet } => ({
  userToggleList: {
    fullName: { color: colors.fullName, marginBottom: 0, numberOfLines: 2 },
    primaryTag: { container: { alignSelf: 'center', backgroundColor: colors.primaryTag } },
    tagBelow: { flexDirection: 'row' },
    userAvatar: {},
    userItem: { flex: 1, marginLeft: scaled(16), marginRight: spacing.u10, rowGap: 2 },
    userListItemContainer: {
      alignItems: 'center',
      backgroundColor: colors.userListContainer,
      flexDirection: 'row',
      paddingVertical: scaled(12),
    },
    userListItemSeparator: { backgroundColor: colors.userListItemSeparator, height: StyleSheet.hairlineWidth },
  },
});
