/*
 * Assembles the sheets of the kit's components into one tree. `TavrinComponents` calls
 * `createStyles` at its start and after each config change and publishes the result, from which
 * `useStyles` hands a component its branch. The colors go in first and the style overrides are
 * laid over the finished sheets, so a color in `styleOverrides` wins over the one from the scheme.
 * With `typography.h1` set to `green` in the colors and a `lineHeight` of 50 in the style
 * overrides, the heading gets both.
 */
import type { Overrides } from '@ui';

import { defaultAccordionStyles } from '../Accordion/accordionStyles';
import { defaultStyles as apiError } from '../ApiError/apiErrorStyles';
import { badge1Styles, badge2Styles } from '../Badge/badgeStyles';
import { defaultBannerAlertStyle } from '../BannerAlert/bannerAlertStyles';
import { defaultEmptyStateBlockStyles, defaultZeroDataBlockStyles } from '../Blocks/blockStyles';
import { defaultBottomDrawerStyle } from '../BottomDrawer/bottomDrawerStyles';
import { defaultStyles as bulletItem } from '../BulletItem/bulletItemStyles';
import {
  defaultCardLargeHorizontal2Styles,
  defaultCardLargeHorizontalStyles,
} from '../CardLargeHorizontal/cardLargeHorizontalStyles';
import { defaultCardSmallStyles } from '../CardSmall/cardSmallStyles';
import { defaultFendraBarChartStyle, defaultFendraLineChartStyle } from '../Charts/chartStyles';
import { defaultStyles as checkBox } from '../CheckBox/checkBoxStyles';
import { defaultDataBlockStyles } from '../DataBlock/dataBlockStyles';
import { defaultDatePickerStyles } from '../DatePicker/datePickerStyles';
import { defaultStyles as headerImage } from '../HeaderImage/headerImageStyles';
import { defaultStyles as heroImage } from '../HeroImage/heroImageStyles';
import { defaultStyles as horizontalRule } from '../HorizontalRule/horizontalRuleStyles';
import {
  largeHorizontal,
  largeHorizontal2,
  largeHorizontalCenter,
  smallVertical,
} from '../IllustrationCard/illustrationCardStyles';
import { inlineAlertStyles } from '../InlineAlert/inlineAlertStyles';
import {
  defaultBodyCopyWithLinksStyles,
  defaultNavigationLinkStyles,
  defaultStyles as bodyLinks,
} from '../Links/linkStyles';
import {
  defaultComponentLoadingIndicatorStyles,
  defaultModalLoadingIndicatorStyles,
} from '../LoadingIndicator/loadingIndicatorStyles';
import { horizontal, small, vertical } from '../MediaCard/mediaCardStyles';
import { defaultStyles as moveToTop } from '../MoveToTop/moveToTopStyles';
import { defaultPageAlertStyles } from '../PageAlert/pageAlertStyles';
import { defaultPopupStyles } from '../Popup/popupStyles';
import { defaultStyles as programHeader } from '../ProgramHeader/programHeaderStyles';
import { defaultStyles as progressBar } from '../ProgressBar/progressBarStyles';
import { defaultStyles as radioButtons } from '../RadioButton/radioButtonStyles';
import { defaultStyles as selectList } from '../SelectList/selectListStyles';
import { defaultStyles as activityCard } from '../sheets/activityCardStyles';
import {
  darkStyles,
  largeHorizontalStyles,
  largeScrollStyles,
  mediumStyles,
  smallStyles,
} from '../sheets/iconCardStyles';
import { defaultStyles as slider } from '../sheets/sliderStyles';
import { defaultStyles as titledCard } from '../sheets/titledCardStyles';
import { defaultStyles as specialToggle } from '../SpecialToggle/specialToggleStyles';
import { defaultStyles as textField } from '../TextField/textFieldStyles';
import { defaultStyles as toggleableIcon } from '../ToggleableIcon/toggleableIconStyles';
import { defaultFendraTooltipStyles } from '../Tooltip/tooltipStyles';
import { defaultSubsectionHeaderStyles } from '../Typography/subsectionHeaderStyles';
import { defaultBodyCopyStyles, defaultStyles as typography } from '../Typography/typographyStyles';
import { defaultStyles as videoMask } from '../VideoMask/videoMaskStyles';
import type { ColorScheme } from './colors';
import { merge } from './merge';

/**
 * Runs in full on each `createStyles`, even when a single style override has changed.
 * `iconCards.dark` is one object shared by all trees, so it must not be written to. Sheets called
 * without `colors`, such as `titledCard`, `badges.badge1` and `videoMask`, do not follow a color
 * override; within the tree they change through `styleOverrides` only. In `typography` the spread
 * comes first, so the three keys after it would replace sheets of the same name. A heading's path
 * names the sheet and then its entry, as in `typography.h1.h1`.
 */
const defaultTree = (colors: ColorScheme) => ({
  accordion: defaultAccordionStyles(colors),
  activityCard: activityCard(colors),
  apiError: apiError(),
  badges: { badge1: badge1Styles(), badge2: badge2Styles(colors) },
  bannerAlert: defaultBannerAlertStyle(colors),
  barChart: defaultFendraBarChartStyle(colors),
  bottomDrawer: defaultBottomDrawerStyle(colors),
  cardLargeHorizontal: defaultCardLargeHorizontalStyles(colors),
  cardLargeHorizontal2: defaultCardLargeHorizontal2Styles(colors),
  cardSmall: defaultCardSmallStyles(colors),
  checkbox: checkBox(colors),
  dataBlock: defaultDataBlockStyles(colors),
  datepicker: defaultDatePickerStyles(colors),
  emptyStateBlock: defaultEmptyStateBlockStyles(colors),
  header: { subsection: defaultSubsectionHeaderStyles(colors) },
  headerImage: headerImage(),
  heroImage: heroImage(colors),
  horizontalRule: horizontalRule(colors),
  iconCards: {
    dark: darkStyles,
    largeHorizontal: largeHorizontalStyles(colors),
    largeScroll: largeScrollStyles(colors),
    medium: mediumStyles(colors),
    small: smallStyles(colors),
  },
  illustrationCards: {
    largeHorizontal: largeHorizontal(colors),
    largeHorizontal2: largeHorizontal2(colors),
    largeHorizontalCenter: largeHorizontalCenter(colors),
    smallVertical: smallVertical(colors),
  },
  inlineAlert: inlineAlertStyles(),
  lineChart: defaultFendraLineChartStyle(),
  links: {
    bodyLinks: bodyLinks(colors),
    navigationLink: defaultNavigationLinkStyles(colors),
  },
  loadingIndicator: defaultModalLoadingIndicatorStyles(),
  loadingIndicator2: defaultComponentLoadingIndicatorStyles(colors),
  mediaCards: { horizontal: horizontal(colors), small: small(colors), vertical: vertical(colors) },
  moveToTop: moveToTop(),
  pageAlert: defaultPageAlertStyles(colors),
  popup: defaultPopupStyles(colors),
  programHeader: programHeader(),
  progressBar: progressBar(colors),
  radioButtons: radioButtons(colors),
  selectList: selectList(colors),
  slider: slider(colors),
  specialToggle: specialToggle(colors),
  textField: textField(colors),
  titledCard: titledCard(),
  toggleableIcon: toggleableIcon(colors),
  tooltip: defaultFendraTooltipStyles(colors),
  typography: {
    ...typography(colors),
    bodyCopy: defaultBodyCopyStyles(colors),
    bodyCopyWithLinks: defaultBodyCopyWithLinksStyles(colors),
    bulletItem: bulletItem(colors),
  },
  videoMask: videoMask(),
  zeroDataBlock: defaultZeroDataBlockStyles(colors),
});

/**
 * Inferred from the tree, so a sheet added there can be selected and overridden without being
 * declared again. The keys are the paths that `useStyles` selectors and an app's `styleOverrides`
 * go by, so renaming one breaks both. What is known of an entry depends on the type its sheet
 * function declares: `iconCards.small` has full `ViewStyle` and `TextStyle` entries, which admit
 * properties its default does not set, while `iconCards.dark` is inferred from its literals and
 * knows only `color` and `backgroundColor`.
 */
export type StyleTree = ReturnType<typeof defaultTree>;

/** A sheet for each component, in the given colors. */
export const createStyles = (colors: ColorScheme, styleOverrides?: Overrides<StyleTree>): StyleTree =>
  merge(defaultTree(colors), styleOverrides);
