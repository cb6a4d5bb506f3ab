/*
 * Shows a spinner with a text under it on a small raised box, in the normal flow of the page.
 */
import { ActivityIndicator, View } from 'react-native';

import type { Overrides } from '@ui';

import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';

interface ComponentLoadingIndicatorProps {
  /**
   * Leaving it out hides the indicator.
   */
  isVisible?: boolean;
  loadingText?: string;
  styleOverrides?: Overrides<StyleTree['loadingIndicator2']>;
}

const selectSheet = (tree: StyleTree) => tree.loadingIndicator2;

/** Stands in place of a section while that loads. */
export function ComponentLoadingIndicator({
  isVisible,
  loadingText = '',
  styleOverrides,
}: ComponentLoadingIndicatorProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  // Comes after the hooks, which have to run in the same order on each render, hidden or not.
  if (!isVisible) return null;

  // Without a `loadingText` the line under the spinner is empty, and the spinner is announced with
  // the general loading text instead.
  return (
    <View style={styles.rootContainer}>
      <ActivityIndicator
        accessibilityLabel={loadingText || texts.loading}
        color={styles.indicator.color}
        size="large"
        testID="activityIndicator"
      />
      <KitText look={styles.indicatorText}>{loadingText}</KitText>
    </View>
  );
}
