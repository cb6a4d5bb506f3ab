/*
 * Styles the place suggestions: no icon, no side padding and the theme's darkest grey for text.
 */
import type { Theme } from '@core/host';

export const locationSuggestionStyles = ({ colorScheme }: Theme) => ({
  searchSuggestions: {
    iconContainer: { display: 'none' },
    suggestion: { paddingHorizontal: 0 },
    suggestionText: { color: colorScheme.darkestGray },
    suggestionsContainer: {},
  } as const,
});
