import { makeAccordionStyles } from '../components/Accordion/accordionStyles';
import { makeAccordionIfNeededStyles } from '../components/AccordionIfNeeded/accordionIfNeededStyles';
import { makeActionItemsCardStyles } from '../components/ActionItemsCard/actionItemsCardStyles';
import { makeBorderGradientStyles } from '../components/BorderGradient/borderGradientStyles';
import { makeButtonStyles } from '../components/Button/buttonStyles';
import { makeCardStyles } from '../components/Card/cardStyles';
import { makeCheckBoxStyles } from '../components/CheckBox/checkBoxStyles';
import { makeChipStyles } from '../components/Chip/chipStyles';
import { makeCircleStyles } from '../components/Circle/circleStyles';
import { makeCtaCardStyles } from '../components/CTACard/ctaCardStyles';
import { makeCtaCardListStyles } from '../components/CTACardList/ctaCardListStyles';
import { makeDotStyles } from '../components/Dot/dotStyles';
import { makeFeatureLinkStyles } from '../components/FeatureLink/featureLinkStyles';
import { makeFieldStyles } from '../components/Field/fieldStyles';
import { makeFieldErrorStyles } from '../components/FieldError/fieldErrorStyles';
import { makeTextInputStyles } from '../components/Input/textInputStyles';
import { makeLinkStyles } from '../components/Link/linkStyles';
import { makeListStyles } from '../components/List/listStyles';
import { makeLoadingIndicatorStyles } from '../components/LoadingIndicator/loadingIndicatorStyles';
import { makeNavigationLinkStyles } from '../components/NavigationLink/navigationLinkStyles';
import { makeNotificationBadgeStyles } from '../components/NotificationBadge/notificationBadgeStyles';
import { makeRadioStyles } from '../components/Radio/radioStyles';
import { makeScrollViewStyles } from '../components/ScrollView/scrollViewStyles';
import { makeSearchInputStyles } from '../components/SearchInput/searchInputStyles';
import { makeSearchSuggestionsStyles } from '../components/SearchSuggestions/searchSuggestionsStyles';
import { makeStarRatingStyles } from '../components/StarRating/starRatingStyles';
import { makeTabsStyles } from '../components/Tabs/tabsStyles';
import { makeTagStyles } from '../components/Tag/tagStyles';
import { makeTextStyles } from '../components/Text/textStyles';
import { makeTextGradientStyles } from '../components/TextGradient/textGradientStyles';
import { makeValidationDropdownStyles } from '../components/ValidationDropdown/validationDropdownStyles';
import type { ComponentsColors } from './componentsColors';
import type { Overrides } from './types';

/** The style table: one sheet per component, and one entry per text preset. */
export const makeStyles = (colors: ComponentsColors) => ({
  ...makeAccordionStyles(colors),
  ...makeAccordionIfNeededStyles(),
  ...makeActionItemsCardStyles(colors),
  ...makeBorderGradientStyles(colors),
  ...makeButtonStyles(colors),
  ...makeCtaCardStyles(colors),
  ...makeCtaCardListStyles(colors),
  ...makeCardStyles(colors),
  ...makeCheckBoxStyles(colors),
  ...makeChipStyles(colors),
  ...makeCircleStyles(colors),
  ...makeDotStyles(colors),
  ...makeFeatureLinkStyles(colors),
  ...makeFieldStyles(colors),
  ...makeFieldErrorStyles(colors),
  ...makeTextInputStyles(colors),
  ...makeLinkStyles(colors),
  ...makeListStyles(colors),
  ...makeLoadingIndicatorStyles(colors),
  ...makeNavigationLinkStyles(colors),
  ...makeNotificationBadgeStyles(colors),
  ...makeRadioStyles(colors),
  ...makeScrollViewStyles(),
  ...makeSearchInputStyles(colors),
  ...makeSearchSuggestionsStyles(colors),
  ...makeStarRatingStyles(colors),
  ...makeTabsStyles(colors),
  ...makeTagStyles(colors),
  ...makeTextStyles(colors),
  ...makeTextGradientStyles(colors),
  ...makeValidationDropdownStyles(colors),
});

export type ComponentsStyles = ReturnType<typeof makeStyles>;

export type StyleKey = keyof ComponentsStyles;

/** The type of a component's `styles` prop. */
export type StyleOverrides<Key extends StyleKey> = Overrides<ComponentsStyles[Key]>;
