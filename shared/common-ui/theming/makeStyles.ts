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
import type { Overrides } from './types';

/** The style table: one sheet per component, and one entry per text preset. */
export const makeStyles = (colors: ComponentsColors) => ({
  ...makeAccordionIfNeededStyles(),
  ...makeAccordionStyles(colors),
  ...makeActionItemsCardStyles(colors),
  ...makeAttachmentStyles(colors),
  ...makeBannerAlertStyles(colors),
  ...makeBorderGradientStyles(colors),
  ...makeButtonStyles(colors),
  ...makeCardStyles(colors),
  ...makeCheckBoxStyles(colors),
  ...makeChipStyles(colors),
  ...makeCircleGraphStyles(colors),
  ...makeCircleStyles(colors),
  ...makeCtaCardListStyles(colors),
  ...makeCtaCardStyles(colors),
  ...makeDatePickerStyles(colors),
  ...makeDotStyles(colors),
  ...makeDrawerCloseButtonStyles(),
  ...makeDrawerContainerStyles(colors),
  ...makeDrawerHeaderStyles(colors),
  ...makeDrawerStyles(colors),
  ...makeEmptyStateStyles(colors),
  ...makeFeatureLinkStyles(colors),
  ...makeFieldErrorStyles(colors),
  ...makeFieldStyles(colors),
  ...makeGraphStyles(colors),
  ...makeIllustrationStyles(colors),
  ...makeImageLinkStyles(colors),
  ...makeInAppBrowserHeaderStyles(colors),
  ...makeInAppBrowserStyles(colors),
  ...makeInlineAlertStyles(colors),
  ...makeInternalScreenHeaderStyles(colors),
  ...makeLevelTwoModalStyles(),
  ...makeLinkStyles(colors),
  ...makeListItemCardStyles(colors),
  ...makeListStyles(colors),
  ...makeLoadingIndicatorStyles(colors),
  ...makeMarkdownStyles(colors),
  ...makeNavigationLinkStyles(colors),
  ...makeNotificationBadgeStyles(colors),
  ...makePageAlertStyles(colors),
  ...makePopupStyles(colors),
  ...makeProgressBarStyles(colors),
  ...makeRadioStyles(colors),
  ...makeScrollViewStyles(),
  ...makeSearchInputStyles(colors),
  ...makeSearchSuggestionsStyles(colors),
  ...makeSelectorStyles(colors),
  ...makeSelectStyles(colors),
  ...makeSpecialToggleGroupStyles(colors),
  ...makeSpecialToggleStyles(colors),
  ...makeStarRatingStyles(colors),
  ...makeSubsectionHeaderStyles(colors),
  ...makeSwiperStyles(colors),
  ...makeTabsStyles(colors),
  ...makeTagStyles(colors),
  ...makeTextGradientStyles(colors),
  ...makeTextInputStyles(colors),
  ...makeTextSelectStyles(colors),
  ...makeTextStyles(colors),
  ...makeTimePickerStyles(colors),
  ...makeToggleOptionGroupStyles(colors),
  ...makeToggleOptionStyles(colors),
  ...makeToggleSwitchStyles(colors),
  ...makeTooltipStyles(colors),
  ...makeUserAvatarStyles(colors),
  ...makeUserToggleDrawerStyles(colors),
  ...makeUserToggleListStyles(colors),
  ...makeUserToggleStyles(colors),
  ...makeValidationDropdownStyles(colors),
  ...makeWheelPickerStyles(colors),
  ...makeWidgetErrorBoundaryStyles(colors),
});

export type ComponentsStyles = ReturnType<typeof makeStyles>;

export type StyleKey = keyof ComponentsStyles;

/** The type of a component's `styles` prop. */
export type StyleOverrides<Key extends StyleKey> = Overrides<ComponentsStyles[Key]>;
