/*
 * Slides the login screen's choices and links up from one window height below their place, and
 * fades a text in once the logo's animation has finished. With reduced motion the values start at
 * their final state or jump to it. preloadMotionSetting has to finish before the screen mounts to
 * have an effect on its first frame, since the hook reads the answer once.
 */
import { useCallback, useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';

import { accessibility } from '@platform/accessibility';

const STAGGER_MS = 80;
/**
 * With the stagger of 80 ms, the choices move from 500 to 1300 ms and the links from 580 to 1380
 * ms.
 */
const MOVE = { delay: 500, duration: 800, easing: Easing.out(Easing.cubic), toValue: 0, useNativeDriver: true };
const FADE_IN = { duration: 300, toValue: 1, useNativeDriver: true };

let startsStill = false;

/** Asked ahead, so that with reduced motion the screen's first frame is its last. */
export async function preloadMotionSetting(): Promise<void> {
  startsStill = await accessibility.isReduceMotionEnabled().catch(() => true);
}

/** The entry of the login screen: its elements slide up one after another. */
export function useLoginAnimation() {
  const { height } = useWindowDimensions();
  const [isStill, setIsStill] = useState(startsStill);
  const offset = isStill ? 0 : height;
  // The state keeps the first offset, so a later change of the window's height moves nothing.
  const [animatedValues] = useState(() => ({ choices: new Animated.Value(offset), links: new Animated.Value(offset) }));
  const [tavrinTextOpacity] = useState(() => new Animated.Value(isStill ? 1 : 0));

  useEffect(() => {
    if (isStill) return;
    const values = Object.values(animatedValues);
    const animateFields = () =>
      Animated.stagger(
        STAGGER_MS,
        values.map((value) => Animated.timing(value, MOVE)),
      ).start();
    const showAtOnce = () => {
      for (const value of values) value.setValue(0);
      tavrinTextOpacity.setValue(1);
      setIsStill(true);
    };
    // Asks again, as the preloaded answer may be missing or old. A failed query counts as reduced
    // motion, so the elements can't stay off screen.
    accessibility.isReduceMotionEnabled().then((isReduced) => (isReduced ? showAtOnce() : animateFields()), showAtOnce);
  }, [animatedValues, isStill, tavrinTextOpacity]);

  const onLogoAnimationFinish = useCallback(
    () => Animated.timing(tavrinTextOpacity, FADE_IN).start(),
    [tavrinTextOpacity],
  );

  return { animatedValues, isStill, onLogoAnimationFinish, tavrinTextOpacity };
}
