/*
 * Draws a pressable tile with a refresh icon and a retry text in place of a photo. The caller owns
 * the loading flag and the retry: a press only calls onPress, and the icon turns once isLoading
 * comes back true. One animated value drives the rotation for the life of the component.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { Icon } from '@core/models';
import { hasNativeDriver } from '@platform/animations';
import { renderIcon, Text, Touchable } from '@ui';

import { useHealthPassContext } from '../HealthPassContext';

interface ErrorThumbnailProps {
  accessibilityLabel: string;
  /**
   * While true the icon spins and the tile is disabled, so a second press can't ask for another
   * load.
   */
  isLoading: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * Milliseconds for one turn. Easing is linear, so after 250 the value is 0.25 and the icon stands
 * at 90 degrees.
 */
const TURN_DURATION = 1000;

/** The tile of a photo that failed to load. */
export function VaccineCardErrorThumbnail({ accessibilityLabel, isLoading, onPress, testID }: ErrorThumbnailProps) {
  const {
    content,
    getIcon,
    styles: { vaccineCardImage: styles },
  } = useHealthPassContext();
  // The lazy initialiser creates the value once; a new one on each render would cut the icon off
  // from the running animation.
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isLoading) return undefined;
    const spin = Animated.loop(
      Animated.timing(turn, {
        duration: TURN_DURATION,
        easing: Easing.linear,
        toValue: 1,
        useNativeDriver: hasNativeDriver,
      }),
    );
    spin.start();
    // Stops the loop and sets the value back to 0, so the icon rests upright when loading ends.
    return () => spin.reset();
  }, [isLoading, turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Touchable
      aria-label={accessibilityLabel}
      disabled={isLoading}
      onPress={onPress}
      style={styles.tile}
      testID={testID}
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        {renderIcon(getIcon(Icon.REFRESH), styles.errorIcon)}
      </Animated.View>
      <Text bodySmall style={styles.label}>
        {content.vaccineCardImage.loadError}
      </Text>
    </Touchable>
  );
}
