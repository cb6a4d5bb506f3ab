/*
 * Turns one color table into the table of styles that components draw with. `makeStyles` hands a
 * factory per component to `lazyParts`, so a sheet is built on its first read, and writes the text
 * presets, which are built at once, into the same object. `restyle` lays partial changes over such
 * a table without touching it: the changed sheets go on a new object whose prototype is the old
 * table, and reads of other keys fall through to that. Merged sheets come from a cache keyed by
 * sheet and layer, so treat both as read-only once they are in use.
 */
import { lazyParts } from '@core/utils';

import { makeAccordionStyles } from '../components/Accordion/accordionStyles';
import { makeAccordionIfNeededStyles } from '../components/AccordionIfNeeded/accordionIfNeededStyles';
import { makeActionItemsCardStyles } from '../components/ActionItemsCard/actionItemsCardStyles';
import { makeBannerAlertStyles, makeInlineAlertStyles, makePageAlertStyles } from '../components/Alert/alertStyles';
import { makeAttachmentStyles } from '../components/Attachment/attachmentStyles';
import { makeBorderGradientStyles } from '../components/BorderGradient/borderGradientStyles';
import { makeButtonStyles } from '../components/Button/buttonStyles';
import { makeCardStyles } from '../components/Card/cardStyles';
import { makeCheckBoxStyles } from '../components/CheckBox/checkBoxStyles';
import { makeChipStyles } from '../components/Chip/chipStyles';
import { makeCircleStyles } from '../components/Circle/circleStyles';
import { makeCircleGraphStyles } from '../components/CircleGraph/circleGraphStyles';
import { makeCtaCardStyles } from '../components/CTACard/ctaCardStyles';
import { makeCtaCardListStyles } from '../components/CTACardList/ctaCardListStyles';
import { makeDatePickerStyles } from '../components/DatePicker/datePickerStyles';
import { makeDotStyles } from '../components/Dot/dotStyles';
import {
  makeDrawerCloseButtonStyles,
  makeDrawerContainerStyles,
  makeDrawerHeaderStyles,
  makeDrawerStyles,
} from '../components/Drawer/drawerStyles';
import { makeEmptyStateStyles } from '../components/EmptyState/emptyStateStyles';
import { makeWidgetErrorBoundaryStyles } from '../components/ErrorBoundary/widgetErrorBoundaryStyles';
import { makeFeatureLinkStyles } from '../components/FeatureLink/featureLinkStyles';
import { makeFieldStyles } from '../components/Field/fieldStyles';
import { makeFieldErrorStyles } from '../components/FieldError/fieldErrorStyles';
import { makeGraphStyles } from '../components/Graph/graphStyles';
import { makeInternalScreenHeaderStyles, makeSubsectionHeaderStyles } from '../components/Headers/headerStyles';
import { makeIllustrationStyles } from '../components/Illustrations/illustrationStyles';
import { makeImageLinkStyles } from '../components/ImageLink/imageLinkStyles';
import { makeInAppBrowserHeaderStyles, makeInAppBrowserStyles } from '../components/InAppBrowser/inAppBrowserStyles';
import { makeTextInputStyles } from '../components/Input/textInputStyles';
import { makeLevelTwoModalStyles } from '../components/LevelTwoModal/levelTwoModalStyles';
import { makeLinkStyles } from '../components/Link/linkStyles';
import { makeListStyles } from '../components/List/listStyles';
import { makeListItemCardStyles } from '../components/ListItemCard/listItemCardStyles';
import { makeLoadingIndicatorStyles } from '../components/LoadingIndicator/loadingIndicatorStyles';
import { makeMarkdownStyles } from '../components/MarkdownRenderer/markdownStyles';
import { makeNavigationLinkStyles } from '../components/NavigationLink/navigationLinkStyles';
import { makeNotificationBadgeStyles } from '../components/NotificationBadge/notificationBadgeStyles';
import { makePopupStyles } from '../components/Popup/popupStyles';
import { makeProgressBarStyles } from '../components/ProgressBar/progressBarStyles';
import { makeRadioStyles } from '../components/Radio/radioStyles';
import { makeScrollViewStyles } from '../components/ScrollView/scrollViewStyles';
import { makeSearchInputStyles } from '../components/SearchInput/searchInputStyles';
import { makeSearchSuggestionsStyles } from '../components/SearchSuggestions/searchSuggestionsStyles';
import { makeSelectStyles } from '../components/Select/selectStyles';
import { makeSelectorStyles } from '../components/Selector/selectorStyles';
import { makeSliderStyles } from '../components/Slider/sliderStyles';
import { makeSpecialToggleGroupStyles, makeSpecialToggleStyles } from '../components/SpecialToggle/specialToggleStyles';
import { makeStarRatingStyles } from '../components/StarRating/starRatingStyles';
import { makeSwiperStyles } from '../components/Swiper/swiperStyles';
import { makeTabsStyles } from '../components/Tabs/tabsStyles';
import { makeTagStyles } from '../components/Tag/tagStyles';
import { makeTextStyles } from '../components/Text/textStyles';
import { makeTextGradientStyles } from '../components/TextGradient/textGradientStyles';
import { makeTextSelectStyles } from '../components/TextSelect/textSelectStyles';
import { makeTimePickerStyles } from '../components/TimePicker/timePickerStyles';
import {
  makeToggleOptionGroupStyles,
  makeToggleOptionStyles,
  makeToggleSwitchStyles,
} from '../components/Toggle/toggleStyles';
import { makeTooltipStyles } from '../components/Tooltip/tooltipStyles';
import {
  makeUserAvatarStyles,
  makeUserToggleDrawerStyles,
  makeUserToggleListStyles,
  makeUserToggleStyles,
} from '../components/UserToggle/userToggleStyles';
import { makeValidationDropdownStyles } from '../components/ValidationDropdown/validationDropdownStyles';
import { makeWheelPickerStyles } from '../components/WheelPicker/wheelPickerStyles';
import type { ComponentsColors } from './componentsColors';
import { mergeOnce } from './layers';
import type { Overrides } from './types';

/**
 * The entries are functions, so no factory runs here; `colors` stays captured until a sheet is
 * read. Don't change a color table in place after passing it in: sheets already built would keep
 * the old colors while later ones picked up the new. A factory returns its sheet under the sheet's
 * own name, which is why the same key is picked off the result. That key must also differ from the
 * text presets' names, since `makeStyles` assigns the presets onto this very object.
 */
const componentSheets = (colors: ComponentsColors) =>
  lazyParts({
    // No colors are passed here, nor to `drawerCloseButton`, `levelTwoModal` and `scrollView`, so
    // a brand's color table cannot change these four sheets. Their looks can still be changed
    // through `restyle` or a component's `styles`.
    accordionIfNeeded: () => makeAccordionIfNeededStyles().accordionIfNeeded,
    accordion: () => makeAccordionStyles(colors).accordion,
    actionItemsCard: () => makeActionItemsCardStyles(colors).actionItemsCard,
    attachment: () => makeAttachmentStyles(colors).attachment,
    // The banner, inline and page alerts share a module but have a factory each, so drawing a
    // banner does not build the sheets of the other two. The drawer, toggle and user toggle
    // entries are split in the same way.
    bannerAlert: () => makeBannerAlertStyles(colors).bannerAlert,
    borderGradient: () => makeBorderGradientStyles(colors).borderGradient,
    // With `button.base.background` set to `#511284` in the color table, the drawn button gets
    // that as its `backgroundColor`. A color change of this kind needs a new table from
    // `makeStyles`, because a sheet that exists already does not look at the colors again.
    button: () => makeButtonStyles(colors).button,
    card: () => makeCardStyles(colors).card,
    checkbox: () => makeCheckBoxStyles(colors).checkbox,
    chip: () => makeChipStyles(colors).chip,
    circleGraph: () => makeCircleGraphStyles(colors).circleGraph,
    circle: () => makeCircleStyles(colors).circle,
    ctaCardList: () => makeCtaCardListStyles(colors).ctaCardList,
    ctaCard: () => makeCtaCardStyles(colors).ctaCard,
    datePicker: () => makeDatePickerStyles(colors).datePicker,
    dot: () => makeDotStyles(colors).dot,
    drawerCloseButton: () => makeDrawerCloseButtonStyles().drawerCloseButton,
    drawerContainer: () => makeDrawerContainerStyles(colors).drawerContainer,
    drawerHeader: () => makeDrawerHeaderStyles(colors).drawerHeader,
    drawer: () => makeDrawerStyles(colors).drawer,
    emptyState: () => makeEmptyStateStyles(colors).emptyState,
    featureLink: () => makeFeatureLinkStyles(colors).featureLink,
    fieldError: () => makeFieldErrorStyles(colors).fieldError,
    field: () => makeFieldStyles(colors).field,
    graph: () => makeGraphStyles(colors).graph,
    illustration: () => makeIllustrationStyles(colors).illustration,
    imageLink: () => makeImageLinkStyles(colors).imageLink,
    inAppBrowserHeader: () => makeInAppBrowserHeaderStyles(colors).inAppBrowserHeader,
    inAppBrowser: () => makeInAppBrowserStyles(colors).inAppBrowser,
    inlineAlert: () => makeInlineAlertStyles(colors).inlineAlert,
    internalScreenHeader: () => makeInternalScreenHeaderStyles(colors).internalScreenHeader,
    levelTwoModal: () => makeLevelTwoModalStyles().levelTwoModal,
    link: () => makeLinkStyles(colors).link,
    listItemCard: () => makeListItemCardStyles(colors).listItemCard,
    list: () => makeListStyles(colors).list,
    // `loadingIndicator` is optional in `ComponentsColors`, so this factory has to cope with
    // finding `undefined` there.
    loadingIndicator: () => makeLoadingIndicatorStyles(colors).loadingIndicator,
    markdown: () => makeMarkdownStyles(colors).markdown,
    navigationLink: () => makeNavigationLinkStyles(colors).navigationLink,
    notificationBadge: () => makeNotificationBadgeStyles(colors).notificationBadge,
    pageAlert: () => makePageAlertStyles(colors).pageAlert,
    popup: () => makePopupStyles(colors).popup,
    progressBar: () => makeProgressBarStyles(colors).progressBar,
    radio: () => makeRadioStyles(colors).radio,
    scrollView: () => makeScrollViewStyles().scrollView,
    searchInput: () => makeSearchInputStyles(colors).searchInput,
    searchSuggestions: () => makeSearchSuggestionsStyles(colors).searchSuggestions,
    selector: () => makeSelectorStyles(colors).selector,
    select: () => makeSelectStyles(colors).select,
    slider: () => makeSliderStyles(colors).slider,
    specialToggleGroup: () => makeSpecialToggleGroupStyles(colors).specialToggleGroup,
    specialToggle: () => makeSpecialToggleStyles(colors).specialToggle,
    starRating: () => makeStarRatingStyles(colors).starRating,
    subsectionHeader: () => makeSubsectionHeaderStyles(colors).subsectionHeader,
    swiper: () => makeSwiperStyles(colors).swiper,
    tabs: () => makeTabsStyles(colors).tabs,
    tag: () => makeTagStyles(colors).tag,
    // This sheet holds a list, `gradientColors`, and a layer replaces a list whole instead of
    // merging it by index: `['red']` laid over it leaves one color, not `red` followed by the old
    // later stops.
    textGradient: () => makeTextGradientStyles(colors).textGradient,
    // The key is `input`, although the factory is named after the text input. The key is what
    // counts for `useStyles`, `StyleOverrides` and layers, so renaming it changes the type that
    // callers see.
    input: () => makeTextInputStyles(colors).input,
    textSelect: () => makeTextSelectStyles(colors).textSelect,
    timePicker: () => makeTimePickerStyles(colors).timePicker,
    toggleOptionGroup: () => makeToggleOptionGroupStyles(colors).toggleOptionGroup,
    toggleOption: () => makeToggleOptionStyles(colors).toggleOption,
    toggleSwitch: () => makeToggleSwitchStyles(colors).toggleSwitch,
    tooltip: () => makeTooltipStyles(colors).tooltip,
    userAvatar: () => makeUserAvatarStyles(colors).userAvatar,
    userToggleDrawer: () => makeUserToggleDrawerStyles(colors).userToggleDrawer,
    userToggleList: () => makeUserToggleListStyles(colors).userToggleList,
    userToggle: () => makeUserToggleStyles(colors).userToggle,
    validationDropdown: () => makeValidationDropdownStyles(colors).validationDropdown,
    wheelPicker: () => makeWheelPickerStyles(colors).wheelPicker,
    widgetErrorBoundary: () => makeWidgetErrorBoundaryStyles(colors).widgetErrorBoundary,
  });

/** The style table: one entry per text preset, and one sheet per component, built when that is first drawn. */
export const makeStyles = (colors: ComponentsColors) => Object.assign(componentSheets(colors), makeTextStyles(colors));

/**
 * Derived from the function, so an entry added to `componentSheets` or a preset added to the text
 * styles shows up here, and in the types below, with no list to keep in step.
 */
export type ComponentsStyles = ReturnType<typeof makeStyles>;

/**
 * Covers the text presets as well as the components, because the table's type is the intersection
 * of the two objects that `Object.assign` joins.
 */
export type StyleKey = keyof ComponentsStyles;

/** The type of a component's `styles` prop. */
export type StyleOverrides<Key extends StyleKey> = Overrides<ComponentsStyles[Key]>;

/** The table with `layer` laid over it. Spreading or merging a table would build every sheet. */
export function restyle(styles: ComponentsStyles, layer: Overrides<ComponentsStyles> | undefined): ComponentsStyles {
  // Without a layer the very same table comes back, so code that compares tables by identity sees
  // no change. With a layer, even an empty one, the result is a new object on each call, so a
  // caller that needs a stable table has to hold on to it.
  if (!layer) return styles;
  // Only the sheets named in the layer are read, and so built. `Object.entries` loses the link
  // between a key and its sheet's type, hence `Reflect.get` and `mergeOnce` in place of the typed
  // `applyStyles`. A key set to `undefined` keeps its sheet as it was. A key with a layer must
  // exist in the table, since the merge cache is a `WeakMap` and cannot take `undefined` as a key.
  const changed = Object.entries(layer).map(([key, sheet]) => [key, mergeOnce(Reflect.get(styles, key), sheet)]);
  // A layer of `{ card: … }` gives an object with one own key, `card`; reading `button` from it
  // goes up the prototype to `styles`, which builds that sheet if need be. Restyling the result
  // again adds one more link to the chain. `Object.keys` and spread see own keys only, so on a
  // restyled table they yield just the changed sheets.
  return Object.setPrototypeOf(Object.fromEntries(changed), styles);
}
