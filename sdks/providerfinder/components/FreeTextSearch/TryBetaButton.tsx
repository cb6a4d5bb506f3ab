/*
 * Renders an animated button that flips `isFreeTextSearchEnabled` in the provider finder's state.
 * Icon, colours and title follow the current value, so the button names the mode that a press
 * leads to. Without the `FC_FTS` feature nothing is rendered.
 */
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { Icon } from '@core/models';
import { Button } from '@ui';

import { ProviderFinderFeatures } from '../../contract';
import { useProviderFinderContext } from '../../ProviderFinderContext';

/** Switches between the lookups and a search in the member's own words. */
export function TryBetaButton({ onPress }: { onPress?: () => void }) {
  const { content, features, getIconNode, setState, state, styles, testId } = useProviderFinderContext('tryBetaButton');
  const { isFreeTextSearchEnabled } = state;
  if (!features.isEnabled(ProviderFinderFeatures.FC_FTS)) return null;

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} layout={LinearTransition}>
      <Button
        icon={getIconNode(isFreeTextSearchEnabled ? Icon.REFRESH : Icon.IDEA)}
        inverted={!isFreeTextSearchEnabled}
        onPress={() => {
          // The caller's handler runs before the switch, so it is called while the old mode is
          // still set.
          onPress?.();
          setState({ isFreeTextSearchEnabled: !isFreeTextSearchEnabled });
        }}
        small
        styles={styles.button}
        testID={testId`button`}
        title={isFreeTextSearchEnabled ? content.switchBack : content.trySearchBeta}
      />
    </Animated.View>
  );
}
