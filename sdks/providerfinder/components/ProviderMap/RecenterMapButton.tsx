/*
 * Draws a floating button for a map and leaves its press to `useRecenterMapButton`, which finds
 * the position and moves the map. The parent owns the map and lends it through `mapViewRef`;
 * nothing is kept in state here.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { FloatingActionButton } from '@ui';

import { type RecenterMapButtonProps, useRecenterMapButton } from './useRecenterMapButton';

/** Moves the map to where the member is. */
export function RecenterMapButton({ mapViewRef }: RecenterMapButtonProps) {
  const { content, getIcon, onRecenterPressed, styles, theme } = useRecenterMapButton({ mapViewRef });
  return (
    <View style={styles.container}>
      <FloatingActionButton
        accessibilityLabel={content.currentLocation}
        color={theme.colorScheme.white}
        onPress={onRecenterPressed}
        size="large"
        styles={styles.recenterButton}
        testID="recenterMap"
      >
        {getIcon(Icon.LOCATION_2, { style: styles.icon })}
      </FloatingActionButton>
    </View>
  );
}
