/*
 * Drives one animated value between hidden and shown, and decides when the modal may leave the
 * tree. A change of `visible` reruns the effect, which starts a timed run; when that run ends, the
 * settled handler either reports the show, or unmounts and reports the hide.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeDriver } from '@platform/animations';
import { whenWindowsOpen } from '@platform/windows';

const SHOW_DURATION = 240;
const HIDE_DURATION = 160;

export interface TransitionEvents {
  /** Called once the modal has left the screen. */
  onHide?: () => void;
  onShow?: () => void;
}

/** Keeps a modal mounted while it animates out; `progress` runs from 0 (hidden) to 1 (shown). */
export function useModalTransition(visible: boolean, { onHide, onShow }: TransitionEvents = {}) {
  const [progress] = useState(() => new Animated.Value(0));
  const [mounted, setMounted] = useState(visible);
  if (visible && !mounted) setMounted(true);

  const onSettled = useEffectEvent(() => {
    if (visible) return onShow?.();
    setMounted(false);
    onHide?.();
  });

  useEffect(() => {
    if (!mounted) return;
    let current = true;
    const animation = Animated.timing(progress, {
      duration: visible ? SHOW_DURATION : HIDE_DURATION,
      easing: Easing.out(Easing.cubic),
      toValue: visible ? 1 : 0,
      useNativeDriver: hasNativeDriver,
    });
    const start = () => animation.start(() => current && onSettled());
    const stopWaiting = visible ? whenWindowsOpen(start) : start();
    return () => {
      // Cleared before `stop()`, because stopping a run also calls its end callback. Closing
      // halfway through the opening would otherwise count as settled and unmount the modal without
      // its way out.
      current = false;
      stopWaiting?.();
      animation.stop();
    };
  }, [mounted, progress, visible]);

  return { mounted, progress };
}
