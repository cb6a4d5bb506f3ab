/*
 * Animates the blocks of a new answer into view. Entrance decides once, at mounting, whether a
 * block gets the animation or a plain frame. ZoomIn then runs a single progress value from 0 to 1,
 * from which opacity, shift and scale are all derived.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';

import { hasNativeDriver } from '@platform/animations';

import { useChatbotContextOnly } from '../../ChatbotContext';

/**
 * In milliseconds. The delay is multiplied by the position, so the block at position 2 starts
 * after 600 and is done at 1100, while the one at 0 starts at once.
 */
const DELAY = 300;
const DURATION = 500;

/** By progress. */
const scaleZoomIn = {
  inputRange: [0, 0.3, 0.7, 1],
  opacity: [0, 0.3, 0.7, 1],
  scale: [0.3, 0.3, 0.7, 1],
  shift: [-400, 0, 0, 0],
};

interface EntranceProps {
  children: ReactNode;
  isNewest: boolean;
  /** Of the block within its turn. */
  position: number;
}

function ZoomIn({ children, isNewest, position }: EntranceProps) {
  const { styles, theme } = useChatbotContextOnly();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // A block that stops being the newest jumps to its final look. The cleanup has stopped the
    // running animation by then.
    if (!isNewest) {
      progress.setValue(1);
      return undefined;
    }
    const animation = Animated.timing(progress, {
      delay: DELAY * position,
      duration: DURATION,
      easing: Easing.inOut(Easing.ease),
      toValue: 1,
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [isNewest, position, progress]);

  // At progress 0.15 a block is still shifted by -200 times the theme's scale, at opacity 0.15 and
  // scale 0.3. From 0.3 on it stays in place and only grows and brightens.
  const { inputRange, opacity, scale, shift } = scaleZoomIn;
  return (
    <Animated.View
      style={[
        styles.chat.stylesheet.animatedContainer,
        {
          opacity: progress.interpolate({ inputRange, outputRange: opacity }),
          transform: [
            { translateX: progress.interpolate({ inputRange, outputRange: shift.map((x) => x * theme.scale) }) },
            { scale: progress.interpolate({ inputRange, outputRange: scale }) },
          ],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}

/** Lets the blocks of the newest turn zoom in one after the other. */
export function Entrance(props: EntranceProps) {
  const { animatedContainer } = useChatbotContextOnly().styles.chat.stylesheet;
  // A block that once was the newest keeps its frame.
  const [enters] = useState(props.isNewest);
  // Changing between the two frames later would mount the children anew and lose their state.
  return enters ? <ZoomIn {...props} /> : <View style={animatedContainer}>{props.children}</View>;
}
