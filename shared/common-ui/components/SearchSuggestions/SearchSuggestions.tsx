/*
 * Lists search suggestions as pressable rows, each with its text and an icon, and passes their
 * number to the hook that announces it. A press runs the suggestion's own handler, then the
 * list's, and last moves the accessibility focus to leadsTo if one is given. The list keeps no
 * state, so it is up to the caller to change or empty the suggestions.
 */
import { View } from 'react-native';

import { type ElementRef, useAccessibility } from '../../hooks/useAccessibility';
import { useHasLargeText } from '../../hooks/useHasLargeText';
import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { useSuggestionCount } from './useSuggestionCount';

export interface Suggestion {
  accessibilityLabel?: string;
  onPress?: () => void;
  testId?: string;
  /**
   * May repeat within a list, since the row's key joins it to the index: two rows of "milk" get
   * "0:milk" and "1:milk".
   */
  text: string;
}

export interface SearchSuggestionsProps<Item extends Suggestion> {
  /** What a press fills in or changes on the same screen. The focus goes there, since the suggestions vanish. */
  leadsTo?: ElementRef;
  /**
   * Gets the whole item, so fields a caller adds to its own Item type come back with their types.
   */
  onSuggestionPress?: (suggestion: Item) => void;
  /**
   * Takes the place of the sheet's RightIcon in each row but is still drawn with the sheet's
   * rightIcon style.
   */
  rightIcon?: IconSource;
  styles?: StyleOverrides<'searchSuggestions'>;
  suggestions: readonly Item[];
}

export function SearchSuggestions<Item extends Suggestion>({
  leadsTo,
  onSuggestionPress,
  rightIcon,
  styles: overrides,
  suggestions,
}: SearchSuggestionsProps<Item>) {
  useSuggestionCount(suggestions.length);
  const { setAccessibilityFocus } = useAccessibility();
  const styles = useStyles('searchSuggestions', overrides);
  // Zero lifts the limit on lines, so large text wraps instead of being cut to the sheet's single
  // line.
  const textStyles = useHasLargeText() ? { ...styles.suggestionText, numberOfLines: 0 } : styles.suggestionText;

  return (
    <View style={styles.suggestionsContainer} testID="searchSuggestions.container">
      {suggestions.map((suggestion, index) => (
        <Touchable
          key={`${index}:${suggestion.text}`}
          aria-label={suggestion.accessibilityLabel}
          onPress={() => {
            // Both handlers run before the focus moves, so the target can already be filled in by
            // the time it is focused.
            suggestion.onPress?.();
            onSuggestionPress?.(suggestion);
            if (leadsTo) setAccessibilityFocus(leadsTo);
          }}
          style={styles.suggestion}
          testID={suggestion.testId}
        >
          <View style={styles.textContainer}>
            <Text body styles={textStyles}>
              {suggestion.text}
            </Text>
          </View>
          <View style={styles.iconContainer}>{renderIcon(rightIcon ?? styles.RightIcon, styles.rightIcon)}</View>
        </Touchable>
      ))}
    </View>
  );
}
