/*
 * Dims the whole screen behind a spinner in a modal frame. Visibility feeds the transition hook,
 * which hands back whether to render at all and the progress that the frame animates with.
 */
import { ActivityIndicator, View } from 'react-native';

import { consoleLog } from '@core/utils';
import { ModalFrame, useIsScreenFocused, useModalTransition, type Overrides } from '@ui';

import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';

interface ModalLoadingIndicatorProps {
  isVisible: boolean;
  styleOverrides?: Overrides<StyleTree['loadingIndicator']>;
}

const selectSheet = (tree: StyleTree) => tree.loadingIndicator;

/** Blocks the screen until the caller hides it. */
export function ModalLoadingIndicator({ isVisible, styleOverrides }: ModalLoadingIndicatorProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  // The hook must stand first: after `isVisible &&` it would be skipped while that is false, and
  // the order of hooks would change between renders. The indicator also goes away while its screen
  // is not the focused one.
  const visible = useIsScreenFocused() && isVisible;
  const { mounted, progress } = useModalTransition(visible);
  // Asks `mounted` and not `visible`, so the transition decides when the frame leaves.
  if (!mounted) return null;

  // A request to close, such as Android's back button, is logged and changes no state.
  return (
    <ModalFrame
      label={texts.loading}
      onRequestClose={() => consoleLog.debug('The loading indicator stays until loading ends')}
      progress={progress}
      visible={visible}
    >
      <View style={styles.overlay}>
        <View style={styles.rootContainer}>
          <ActivityIndicator
            accessibilityLabel={texts.loading}
            color={styles.indicator.color}
            size="large"
            testID="activityIndicator"
          />
        </View>
      </View>
    </ModalFrame>
  );
}
