/*
 * Fills the screen with the primary colour while something loads, with a spinner at once or after
 * a delay.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingIndicator } from '@ui';

import { useTavrinContext } from '../../state';

const SPINNER_DELAY_MS = 500;

/** With `delayed`, a short wait passes without the spinner, whose player would only lengthen it. */
export function AppLoading({ delayed = false }: { delayed?: boolean }) {
  // Without `delayed` the spinner is there from the first draw, and no timer is set.
  const [hasSpinner, setHasSpinner] = useState(!delayed);
  useEffect(() => {
    const timer = delayed ? setTimeout(() => setHasSpinner(true), SPINNER_DELAY_MS) : undefined;
    // A wait shorter than 500 ms unmounts the view and clears the timer, so the spinner never
    // appears. Clearing `undefined` does nothing.
    return () => clearTimeout(timer);
  }, [delayed]);

  const { colorScheme } = useTavrinContext().businessContext.theme;
  return (
    <View style={[styles.container, { backgroundColor: colorScheme.primary }]}>
      {hasSpinner && (
        <LoadingIndicator darkBackground size="large" style={styles.indicator} testID="app.loadingIndicator" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  indicator: { top: 160 },
});
