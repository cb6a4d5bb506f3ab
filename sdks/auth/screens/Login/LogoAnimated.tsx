import { useState } from 'react';
import { View } from 'react-native';

import { Lottie } from '@platform/lottie';

import { useAuthContextOnly } from '../../AuthContext';
import { introAnimation, PULSE_LAYER, stillLogo, thinkingAnimation } from './logoAnimations';

interface LogoAnimatedProps {
  loading?: boolean;
  onAnimationFinish?: () => void;
  /** Shows the finished logo at once. */
  still?: boolean;
}

export function LogoAnimated({ loading = false, onAnimationFinish, still = false }: LogoAnimatedProps) {
  const { styles, theme } = useAuthContextOnly();
  // A player that has ended may rewind when its screen is shown again, so a still takes its place.
  const [hasPlayed, setHasPlayed] = useState(false);
  const phase = loading ? 'thinking' : still || hasPlayed ? 'still' : 'intro';
  const source = { intro: introAnimation, still: stillLogo, thinking: thinkingAnimation }[phase];

  function onFinish() {
    setHasPlayed(true);
    onAnimationFinish?.();
  }

  return (
    <View aria-hidden style={styles.login.logo} testID="auth.login.tavrinIcon">
      <Lottie
        autoPlay={phase !== 'still'}
        colorFilters={[{ keypath: PULSE_LAYER, color: theme.colorScheme.primary }]}
        key={phase}
        loop={loading}
        onAnimationFinish={onFinish}
        source={source}
        style={styles.login.player}
      />
    </View>
  );
}
