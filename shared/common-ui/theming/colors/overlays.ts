import { fendraColors as colors } from '../palette';

const drawerHeaderColors = {
  base: { headerText: colors.GRAY_4A4A4A, icon: colors.PRIMARY },
  inverted: { headerText: colors.WHITE, icon: colors.WHITE },
};

const backdropColors = { backdrop: colors.BACKDROP };

const bannerAlertColors = {
  backdrop: colors.BACKDROP,
  bodyText: colors.GRAY_333333,
  headlineText: colors.BLUE_003389,
  iconFill: colors.GRAY_949494,
  tooltipBackground: colors.WHITE,
  tooltipShadow: colors.BLACK,
};

const inlineAlertColors = {
  base: {
    background: colors.WHITE,
    border: colors.GRAY_CCCCCC,
    closeIconFill: colors.GRAY_949494,
    colorbar: colors.BLUE_2453A6,
    iconFill: colors.BLUE_2453A6,
  },
  error: { colorbar: colors.ACCENT_CB0042, iconFill: colors.ACCENT_CB0042 },
  success: { colorbar: colors.ACCENT_0C7905, iconFill: colors.ACCENT_0C7905 },
};

const pageAlertColors = {
  base: {
    background: colors.BLUE_2453A6,
    border: colors.GRAY_CCCCCC,
    container: colors.WHITE,
    iconFill: colors.BLUE_2453A6,
    closeIconFill: colors.GRAY_949494,
  },
  error: { background: colors.ACCENT_CB0042, iconFill: colors.ACCENT_CB0042 },
  success: { background: colors.ACCENT_00D795, iconFill: colors.ACCENT_108808 },
  warning: { background: colors.ACCENT_FF790B, iconFill: colors.ACCENT_A35C00 },
};

const popupColors = {
  popupContainer: { popupBackgroundColor: colors.WHITE, popupShadowColor: `${colors.BLACK}33` },
  titleText: colors.BLUE_2453A6,
  messageText: colors.GRAY_333333,
  buttonsContainer: colors.GRAY_CCCCCC,
};

const tooltipColors = {
  accessoryIcon: colors.GRAY_949494,
  label: colors.PRIMARY,
  bodyText: colors.GRAY_333333,
  icon: colors.PRIMARY,
};

const inAppBrowserColors = { container: colors.GRAY_F9F9F9 };

const inAppBrowserHeaderColors = {
  containerBorder: colors.GRAY_CCCCCC,
  headerText: colors.GRAY_333333,
  navigationIcon: colors.PRIMARY,
  progressBar: { background: 'transparent', color: colors.PRIMARY },
  urlText: colors.GRAY_666666,
  inverted: { headerText: colors.WHITE, navigationIcon: colors.WHITE, urlText: colors.WHITE },
};

const internalScreenHeaderColors = { containerBackground: colors.BLUE_003389 };

const subsectionHeaderColors = {
  containerBackground: colors.GRAY_F7F7F7,
  headerText: colors.GRAY_666666,
  accessoryIcon: colors.PRIMARY,
};

const userToggleColors = {
  containerBorder: colors.GRAY_CCCCCC,
  headerText: colors.GRAY_666666,
  moreIcon: colors.PRIMARY,
  userInitialsText: colors.PRIMARY,
  userBackground: colors.WHITE,
  userBorder: colors.PRIMARY,
  selectedUserInitialsText: colors.WHITE,
  selectedUserBackground: colors.PRIMARY,
  selectedUserBorder: `${colors.BLUE_0899FF}66`,
  familyIcon: colors.PRIMARY,
  selectedFamilyIcon: colors.WHITE,
};

const userToggleDrawerColors = {
  fullName: colors.BLUE_003389,
  userListContainer: colors.WHITE,
  userListItemSeparator: colors.GRAY_CCCCCC,
  primaryTag: colors.BLUE_003389,
  initialsText: colors.PRIMARY,
  userBackground: colors.GRAY_666666,
  userBorder: 'transparent',
  selectedUserBackground: colors.PRIMARY,
  selectedUserBorder: `${colors.BLUE_0899FF}66`,
  primaryUserBackground: colors.PRIMARY,
  primaryUserText: colors.WHITE,
  title: drawerHeaderColors.base.headerText,
};

const drawerContainerColors = {
  base: { container: { backgroundColor: colors.WHITE } },
  handle: { borderColor: colors.GRAY_CCCCCC },
  inverted: { container: { backgroundColor: colors.PRIMARY }, handle: colors.WHITE },
};

export const overlayColors = {
  backdrop: backdropColors,
  bannerAlert: bannerAlertColors,
  drawerContainer: drawerContainerColors,
  drawerHeader: drawerHeaderColors,
  inAppBrowser: inAppBrowserColors,
  inAppBrowserHeader: inAppBrowserHeaderColors,
  inlineAlert: inlineAlertColors,
  internalScreenHeader: internalScreenHeaderColors,
  pageAlert: pageAlertColors,
  popup: popupColors,
  subsectionHeader: subsectionHeaderColors,
  tooltip: tooltipColors,
  userToggle: userToggleColors,
  userToggleDrawer: userToggleDrawerColors,
};
