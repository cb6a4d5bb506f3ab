/*
 * Builds the sheet for the suggestion rows from their theme colors, including the default icon
 * component, so that a style override can swap the icon as well as its look.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ArrowUpLeftIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { spacing, square } from '../../theming/metrics';
import type { IconStyle, TextPart } from '../../theming/types';

interface SearchSuggestionsSheet {
  suggestionsContainer: ViewStyle;
  suggestion: ViewStyle;
  /**
   * Carries the Text props for cutting long text beside its color.
   */
  suggestionText: TextPart;
  textContainer: ViewStyle;
  iconContainer: ViewStyle;
  rightIcon: IconStyle;
  /**
   * The component to draw; the lowercase rightIcon is the style it is drawn with.
   */
  RightIcon: IconComponent;
}

/**
 * A row is at least 50 high and grows when its text wraps. Cutting in the middle keeps both the
 * start and the end of a long suggestion readable.
 */
export const makeSearchSuggestionsStyles = ({
  searchSuggestions: colors,
}: ComponentsColors): { searchSuggestions: SearchSuggestionsSheet } => ({
  searchSuggestions: {
    suggestionsContainer: { backgroundColor: colors.background },
    suggestion: {
      alignItems: 'center',
      borderBottomColor: colors.suggestionDivider,
      borderBottomWidth: 1,
      columnGap: spacing.u10,
      flexDirection: 'row',
      minHeight: 50,
      paddingRight: spacing.u10,
      paddingVertical: spacing.u15,
    },
    suggestionText: { color: colors.suggestionText, ellipsizeMode: 'middle', numberOfLines: 1 },
    textContainer: { flex: 1 },
    iconContainer: { alignItems: 'flex-end' },
    rightIcon: { ...square(20), color: colors.rightIcon },
    RightIcon: ArrowUpLeftIcon,
  },
});
