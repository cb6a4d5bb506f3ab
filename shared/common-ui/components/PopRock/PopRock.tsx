/*
 * Scatters colored discs over a box and moves them to random places for a limited time. The outer
 * component expands the color counts into a flat list and mounts one particle for each entry. A
 * particle owns its animated position and its timers, so the discs move independently of each
 * other.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, View, type ViewStyle } from 'react-native';

import { accessibility } from '@platform/accessibility';
import { hasNativeDriver } from '@platform/animations';

/**
 * Both the length of a move and the pause between two starts, so one move ends about when the next
 * begins.
 */
const MOVE_DURATION = 1500;
/**
 * Limits the starting of moves, not the moves themselves: at one every 1500 ms there are about
 * ten, and the last still runs to its end.
 */
const DRIFT_DURATION = 15000;

interface Bound {
  height: number;
  width: number;
}

interface PopRockProps {
  bound?: Bound;
  /** How many discs of each color. */
  particles: Record<string, number>;
  particleSize?: number;
  styles?: { container?: ViewStyle };
  testID?: string;
}

/**
 * Taking off the disc's size keeps it wholly inside the box: with a width of 200 and a size of 20,
 * `x` lies from 0 to just under 180.
 */
const randomPlace = (width: number, height: number, size: number) => ({
  x: Math.random() * (width - size),
  y: Math.random() * (height - size),
});

function Particle({
  bound: { height, width },
  color,
  particleSize: size,
}: {
  bound: Bound;
  color: string;
  particleSize: number;
}) {
  // Created in a state initializer, so a rerender keeps the disc where it is instead of drawing a
  // new random place.
  const [position] = useState(() => new Animated.ValueXY(randomPlace(width, height, size)));

  useEffect(() => {
    const move = async () => {
      // Asked again before each move, so a change of the setting takes effect while the discs are
      // already drifting.
      if (await accessibility.isReduceMotionEnabled()) return;
      Animated.timing(position, {
        duration: MOVE_DURATION,
        easing: Easing.linear,
        toValue: randomPlace(width, height, size),
        useNativeDriver: hasNativeDriver,
      }).start();
    };
    const interval = setInterval(() => void move(), MOVE_DURATION);
    const limit = setTimeout(() => clearInterval(interval), DRIFT_DURATION);
    return () => {
      clearInterval(interval);
      clearTimeout(limit);
    };
  }, [height, position, size, width]);

  return (
    <Animated.View
      style={{
        backgroundColor: color,
        borderRadius: size / 2,
        height: size,
        position: 'absolute',
        transform: position.getTranslateTransform(),
        width: size,
      }}
    />
  );
}

/** Colored discs that drift about for a short while. */
export function PopRock({
  bound = { height: 200, width: 200 },
  particles,
  particleSize = 20,
  styles,
  testID = 'commonui.poprock',
}: PopRockProps) {
  // `{ red: 2, blue: 1 }` becomes `['red', 'red', 'blue']`, and a count of 0 adds nothing. The
  // position in this list is also the key, so a changed count can give a mounted disc another
  // color.
  const colors = Object.entries(particles).flatMap(([color, count]) => Array.from({ length: count }, () => color));
  return (
    <View style={styles?.container}>
      <View style={bound} testID={testID}>
        {colors.map((color, index) => (
          <Particle bound={bound} color={color} key={index} particleSize={particleSize} />
        ))}
      </View>
    </View>
  );
}
