/*
 * Draws the track, the on or off text and the sliding thumb of a switch. A change of `value` swaps
 * the colors and the text at once, while an effect slides the thumb to its new end. It handles no
 * presses and holds no value, only the position of the thumb.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { hasNativeDriver } from '@platform/animations';

import { CheckIcon } from '../../icons/drawings';
import { useContent, useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { THUMB_TRAVEL, toggleSwitchStates } from './toggleStyles';

interface SwitchTrackProps {
  disabled?: boolean;
  styles?: StyleOverrides<'toggleSwitch'>;
  value: boolean;
}

/** The picture of a switch; the control around it takes the presses. */
export function SwitchTrack({ disabled, styles: overrides, value }: SwitchTrackProps) {
  // The `disabled` layer goes over the base sheet and the caller's overrides only while the switch
  // is disabled.
  const styles = applyLayers(useStyles('toggleSwitch', overrides), {
    params: { disabled },
    states: toggleSwitchStates,
  });
  const content = useContent('toggleSwitch');
  // The lazy initializer makes one animated value for the component's lifetime. It starts at the
  // end that fits `value`, so a switch that mounts as on does not slide into place.
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));

  useEffect(() => {
    const slide = Animated.timing(position, {
      duration: 150,
      toValue: value ? 1 : 0,
      useNativeDriver: hasNativeDriver,
    });
    slide.start();
    // Stops a slide that is still running when `value` flips again or the switch unmounts, so two
    // slides never pull at the same position.
    return () => slide.stop();
  }, [position, value]);

  // The position runs from 0 (off) to 1 (on); halfway, at 0.5, the thumb has moved by half of
  // `THUMB_TRAVEL`.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, THUMB_TRAVEL] });

  return (
    <View style={styles.track}>
      {value && <View style={styles.activeTrack} />}
      <View
        aria-hidden
        style={[styles.textContainer, value ? styles.activeTextContainer : styles.inactiveTextContainer]}
      >
        <Text styles={styles.onOffLabel}>{value ? content.on : content.off}</Text>
      </View>
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]}>
        {value && <CheckIcon style={styles.checkMark} />}
      </Animated.View>
    </View>
  );
}
