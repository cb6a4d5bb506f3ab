import { fendraColors as colors, gradients, nonFendraColors } from '../palette';

const actionItemsCardColors = {
  icon: colors.PRIMARY,
  iconBackground: colors.BLUE_E6EFFF,
  titleText: colors.BLUE_003389,
  noActionItemsText: colors.GRAY_666666,
  viewAllText: colors.BLUE_003389,
  notificationBackground: colors.ACCENT_CB0042,
  notificationText: colors.WHITE,
  actionItem: {
    background: `${colors.BLUE_E6EFFF}80`,
    border: colors.PRIMARY,
    text: colors.BLUE_2453A6,
    dismissIcon: colors.PRIMARY,
  },
  inverted: {},
};

const ctaCardColors = {
  iconBackground: colors.PRIMARY,
  icon: colors.WHITE,
  titleText: colors.GRAY_333333,
  subtitleText: colors.GRAY_333333,
  rightIcon: colors.PRIMARY,
  footerBackground: colors.BLUE_003389,
  footerText: colors.WHITE,
  footerForeground: colors.WHITE,
};

const imageLinkColors = { titleText: colors.GRAY_333333, subtitleText: colors.GRAY_333333, rightIcon: colors.PRIMARY };

const listItemCardColors = {
  background: colors.GRAY_F7F7F7,
  text: colors.GRAY_333333,
  description: colors.GRAY_4A4A4A,
  icon: colors.PRIMARY,
  inverted: { text: colors.PRIMARY },
};

const featureLinkColors = {
  icon: colors.WHITE,
  iconCircleBackground: colors.BLUE_0899FF,
  iconCircleBorder: colors.BLUE_0899FF,
};

const circleColors = {
  base: { border: colors.PRIMARY, background: colors.PRIMARY, content: colors.WHITE },
  dark: { border: colors.BLUE_003389, background: colors.BLUE_003389, content: colors.WHITE },
  inverted: { border: colors.PRIMARY, background: colors.WHITE, content: colors.PRIMARY },
};

const circleGraphColors = {
  dotBackground: colors.GRAY_E4E4E4,
  dotBorder: colors.WHITE,
  dotShadow: `${colors.BLACK}80`,
  trackBackground: colors.GRAY_E4E4E4,
  progressColor: gradients.GRADIENT_PRIMARY,
};

const graphColors = {
  dateSelectorIcon: colors.PRIMARY,
  disabled: { dateSelectorIcon: colors.BLUE_BED2F6 },
  plot: {
    background: colors.WHITE,
    bar: { gradient: gradients.GRADIENT_114181_TO_459DFF },
    normalizedValues: { background: colors.ACCENT_00D795, border: colors.ACCENT_3BB273 },
    yAxisLine: colors.GRAY_F7F7F7,
  },
  series: [
    colors.BLUE_2453A6,
    colors.ACCENT_511284,
    colors.ACCENT_3BB273,
    colors.ACCENT_00D795,
    colors.ACCENT_005555,
    colors.ACCENT_CB0042,
    colors.ACCENT_F2BC35,
  ] as readonly string[],
};

const progressBarColors = {
  background: colors.BLUE_E6EFFF,
  barGradient: gradients.GRADIENT_114181_TO_459DFF,
  text: colors.WHITE,
};

const notificationBadgeColors = {
  background: colors.ACCENT_CB0042,
  text: colors.WHITE,
  large: { background: colors.BLUE_003389 },
};

const tagColors = {
  background: colors.PRIMARY,
  text: colors.WHITE,
  colors: {
    error: colors.ACCENT_CB0042,
    info: colors.BLUE_2453A6,
    pending: colors.ACCENT_A35C00,
    success: colors.ACCENT_108808,
    utility1: colors.BLUE_003389,
    utility2: colors.BLUE_113966,
    utility3: colors.BLUE_2453A6,
    utility4: colors.BLUE_BED2F6,
    utility5: colors.BLUE_E6EFFF,
    utility6: colors.BLUE_4BB6FF,
    utility7: colors.BLUE_0899FF,
    utility8: colors.BLUE_4399FA,
    utility9: colors.BLUE_00E5FB,
    dataVis1: colors.ACCENT_00D795,
    dataVis2: colors.ACCENT_3BB273,
    dataVis3: colors.ACCENT_108808,
    dataVis4: colors.ACCENT_BFF5E4,
    dataVis5: colors.ACCENT_005555,
    dataVis6: colors.ACCENT_511284,
    dataVis7: colors.ACCENT_CB0042,
    dataVis8: colors.ACCENT_CB2A73,
    dataVis9: colors.ACCENT_FF4D61,
    darkestGray: colors.GRAY_333333,
    darkerGray: colors.GRAY_4A4A4A,
    darkGray: colors.GRAY_666666,
    midDarkGray: colors.GRAY_949494,
    gray: colors.GRAY_CCCCCC,
    midLightGray: colors.GRAY_E4E4E4,
    lightGray: colors.GRAY_EEEEEE,
    lighterGray: colors.GRAY_F7F7F7,
    lightestGray: colors.GRAY_F9F9F9,
  },
  textColors: { lightGray: colors.GRAY_333333 },
};

const listColors = { marker: colors.GRAY_333333 };

const scrollViewColors = {};

const swiperColors = {
  dotActive: nonFendraColors.BLUE_3C70CD,
  dotInactive: nonFendraColors.BLUE_D4E0F4,
  button: { fill: colors.PRIMARY, background: colors.WHITE },
  inactiveSlide: colors.GRAY_EEEEEE,
};

const borderGradientColors = { gradient: gradients.GRADIENT_PRIMARY };

const textGradientColors = { gradient: gradients.GRADIENT_PRIMARY };

const cardColors = {
  base: { background: colors.WHITE },
  inverted: { background: nonFendraColors.BLUE_MILD },
  shaded: { background: colors.GRAY_F7F7F7, border: colors.GRAY_CCCCCC },
  gradient: { cardGradient: gradients.GRADIENT_0069DA_TO_1DBCFF },
};

const accordionColors = {
  container: { border: colors.GRAY_CCCCCC },
  headerContainer: { background: colors.WHITE },
  label: { text: colors.BLUE_2453A6 },
  icon: colors.PRIMARY,
  description: colors.GRAY_333333,
  contentContainer: { border: colors.GRAY_CCCCCC, background: colors.GRAY_F7F7F7 },
  singleLine: { contentContainer: colors.WHITE },
  link: { baseLabel: nonFendraColors.BLUE_MILD, iconEnd: nonFendraColors.BLUE_MILD },
  inverted: { background: 'transparent', border: `${colors.BLACK}28`, icon: colors.WHITE, text: colors.WHITE },
};

const ctaCardListColors = {
  iconBackground: colors.PRIMARY,
  icon: colors.WHITE,
  titleText: colors.GRAY_333333,
  subtitleText: colors.GRAY_333333,
  itemText: colors.GRAY_333333,
  divider: colors.GRAY_EEEEEE,
  itemRightIcon: colors.PRIMARY,
  itemLeftIcon: colors.GRAY_949494,
  contentBackground: colors.WHITE,
};

const linkColors = {
  baseLabel: colors.PRIMARY,
  largeLabel: colors.GRAY_333333,
  icon: colors.GRAY_949494,
  iconEnd: colors.PRIMARY,
  largeIcon: colors.WHITE,
  inverted: { label: colors.WHITE, icon: colors.WHITE },
};

const navigationLinkColors = {
  base: {
    linkText: colors.PRIMARY,
    subtitleText: colors.GRAY_333333,
    labelText: colors.GRAY_333333,
    borderColor: colors.GRAY_CCCCCC,
    iconFill: colors.PRIMARY,
    withLinkIconFill: colors.GRAY_949494,
    linkIconFill: colors.PRIMARY,
    actionIconCircle: colors.PRIMARY,
    actionIconFill: colors.WHITE,
  },
  inverted: {
    labelText: colors.WHITE,
    subtitleText: colors.WHITE,
    linkText: colors.WHITE,
    borderBottom: colors.BLUE_003389,
    iconFill: colors.WHITE,
    withLinkIconFill: colors.GRAY_949494,
    linkIconFill: colors.WHITE,
    actionIconCircle: colors.WHITE,
    actionIconFill: colors.PRIMARY,
  },
};

const textColors = {
  text: colors.GRAY_333333,
  h1: colors.GRAY_333333,
  h2: colors.GRAY_333333,
  h3: colors.GRAY_333333,
  h4: colors.GRAY_333333,
  h5: colors.GRAY_333333,
  h6: colors.GRAY_333333,
  body: colors.GRAY_333333,
  bodySmall: colors.GRAY_333333,
  caption: colors.GRAY_333333,
  caption2: colors.GRAY_333333,
  navigation: colors.GRAY_333333,
  dataHuge: colors.GRAY_333333,
  dataLarge: colors.GRAY_333333,
  dataNormal: colors.GRAY_333333,
  textInverted: colors.WHITE,
  h1Inverted: colors.WHITE,
  h2Inverted: colors.WHITE,
  h3Inverted: colors.WHITE,
  h4Inverted: colors.WHITE,
  h5Inverted: colors.WHITE,
  h6Inverted: colors.WHITE,
  bodyInverted: colors.WHITE,
  bodySmallInverted: colors.WHITE,
  captionInverted: colors.WHITE,
  caption2Inverted: colors.WHITE,
  navigationInverted: colors.WHITE,
  dataHugeInverted: colors.WHITE,
  dataLargeInverted: colors.WHITE,
  dataNormalInverted: colors.WHITE,
};

export const surfaceColors = {
  accordion: accordionColors,
  actionItemsCard: actionItemsCardColors,
  borderGradient: borderGradientColors,
  card: cardColors,
  circle: circleColors,
  circleGraph: circleGraphColors,
  ctaCard: ctaCardColors,
  ctaCardList: ctaCardListColors,
  featureLink: featureLinkColors,
  graph: graphColors,
  imageLink: imageLinkColors,
  link: linkColors,
  list: listColors,
  listItemCard: listItemCardColors,
  navigationLink: navigationLinkColors,
  notificationBadge: notificationBadgeColors,
  progressBar: progressBarColors,
  scrollView: scrollViewColors,
  swiper: swiperColors,
  tag: tagColors,
  text: textColors,
  textGradient: textGradientColors,
};
