/*
 * Animates the height of its children between 0 and their measured height, and goes back to
 * automatic height once unfolded. `openness` runs from 0 to 1, and the frame's height is that
 * value times the content's height, so 0.5 of 200 gives 100.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';

export interface ExpandableAreaProps {
  children?: ReactNode;
  /** In milliseconds. */
  duration?: number;
  isCollapsed: boolean;
  testID?: string;
}

// Out of the flow, the content keeps its natural height while its frame is shorter.
const whileMoving: ViewStyle = { left: 0, position: 'absolute', right: 0, top: 0 };

/** Folds and unfolds its children. Folded, they are not mounted. */
export function ExpandableArea({ children, duration = 300, isCollapsed, testID }: ExpandableAreaProps) {
  const [openness] = useState(() => new Animated.Value(isCollapsed ? 0 : 1));
  // The state in which the area last came to rest, or `undefined` from the start of a move until
  // it finishes.
  const [restsCollapsed, setRestsCollapsed] = useState<boolean | undefined>(isCollapsed);
  const [contentHeight, setContentHeight] = useState(0);
  // Set during rendering, so the move begins before the new state is drawn. Clearing the value
  // also keeps `isMoving` true if the prop flips back halfway.
  if (restsCollapsed === !isCollapsed) setRestsCollapsed(undefined);
  const isMoving = restsCollapsed !== isCollapsed;

  useEffect(() => {
    if (!isMoving) return undefined;
    // The native driver cannot animate `height`, so this runs in JavaScript.
    const animation = Animated.timing(openness, { duration, toValue: isCollapsed ? 0 : 1, useNativeDriver: false });
    animation.start(({ finished }) => {
      // A stopped animation reports `finished` as false and must not count as rest; the next one
      // goes on from the current openness.
      if (finished) setRestsCollapsed(isCollapsed);
    });
    return () => animation.stop();
  }, [duration, isCollapsed, isMoving, openness]);

  // While folding, the children stay mounted until the animation has finished.
  if (isCollapsed && !isMoving) return null;
  return (
    <Animated.View
      aria-hidden={isCollapsed}
      style={{
        height: isMoving ? Animated.multiply(openness, contentHeight) : 'auto',
        overflow: isMoving ? 'hidden' : 'visible',
      }}
      testID={testID}
    >
      <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)} style={isMoving && whileMoving}>
        {children}
      </View>
    </Animated.View>
  );
}
