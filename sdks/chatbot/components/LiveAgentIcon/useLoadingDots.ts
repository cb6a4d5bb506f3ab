import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@platform/animations';
import { useIsScreenFocused } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';

const FADE = { half: 700, stagger: 150 };
const JUMP = { half: 200, stagger: 350 };
const JUMP_HEIGHT = -8;

const threeValues = () => [0, 0, 0].map((value) => new Animated.Value(value));

/** Takes each value to its peak and back, one after the other, for ever. */
function wave(values: Animated.Value[], peak: number, { half: duration, stagger }: typeof FADE) {
  const to = (value: Animated.Value, toValue: number) =>
    Animated.timing(value, { duration, isInteraction: false, toValue, useNativeDriver: hasNativeDriver });
  return Animated.loop(
    Animated.stagger(
      stagger,
      values.map((value) => Animated.sequence([to(value, peak), to(value, 0)])),
    ),
  );
}

export function useLoadingDots(jumpEnabled: boolean) {
  const { styles } = useChatbotContextOnly().styles.modals.agentTransition.loadingDots;
  // In a browser each step is a render, of which enough would hold up the screen that covers the chat.
  const isFocused = useIsScreenFocused();
  const [fadeValues] = useState(threeValues);
  const [jumpValues] = useState(threeValues);

  useEffect(() => {
    if (!isFocused) return undefined;
    const fading = wave(fadeValues, 1, jumpEnabled ? JUMP : FADE);
    fading.start();
    return () => fading.stop();
  }, [fadeValues, isFocused, jumpEnabled]);

  useEffect(() => {
    if (!isFocused) return undefined;
    const jumping = wave(jumpValues, JUMP_HEIGHT, JUMP);
    jumping.start();
    return () => jumping.stop();
  }, [isFocused, jumpValues]);

  return { fadeValues, jumpValues, styles };
}
