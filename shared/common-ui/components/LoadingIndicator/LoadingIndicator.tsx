/*
 * Plays a looping loader animation in one of three sizes. Theme or caller colors become filters
 * aimed at named layers of the animation, and the background flag selects both the animation and
 * the filter set.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Lottie, type ColorFilter } from '@platform/lottie';

import type { LoadingIndicatorColors } from '../../theming/componentsColors';
import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import { square } from '../../theming/metrics';
import { darkenColor, lightenColor } from '../../utils/color';
import { loaderDarkBG, loaderLightBG } from './loaderAnimations';

const SIZES = { large: square(40), default: square(25), small: square(15) };

export interface LoadingIndicatorProps {
  colors?: Partial<LoadingIndicatorColors>;
  content?: ContentOverrides<'loadingIndicator'>;
  darkBackground?: boolean;
  size?: keyof typeof SIZES;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const FILL: ViewStyle = { height: '100%', width: '100%' };

/**
 * Without a primary color the list is empty and the animation keeps its own colors, even if a
 * secondary is given. With just a primary, the secondary equals it: on a light background the lead
 * arc and the trailing arc's stroke both get the primary, and the track a darkened one. The dark
 * set has no entry for the track. The key paths must match the names in the animation source.
 */
function getColorFilters(
  { primary, secondary = primary }: Partial<LoadingIndicatorColors> = {},
  darkBackground = false,
): ColorFilter[] {
  if (!primary || !secondary) return [];
  const light = lightenColor(primary, 0.5);
  const dark = darkenColor(secondary, 0.4);
  const byKeyPath = darkBackground
    ? { 'Bright Blue': light, 'Dark Blue': dark, 'Dark Blue.Ellipse 1.Stroke 1': dark }
    : { 'Bright Blue': primary, 'Dark Blue': light, 'Dark Blue.Ellipse 1.Stroke 1': secondary, 'White 3': dark };
  return Object.entries(byKeyPath).map(([keypath, color]) => ({ color, keypath }));
}

export function LoadingIndicator({
  colors,
  darkBackground,
  size = 'default',
  style,
  testID,
  ...props
}: LoadingIndicatorProps) {
  const { styles, content } = useComponentContext('loadingIndicator', colors && { colors }, props.content);
  const { source } = darkBackground ? loaderDarkBG : loaderLightBG;
  const colorFilters = getColorFilters(styles.colors, darkBackground);

  // The filter array is new on each render, so its JSON text is the key: equal colors keep the
  // animation running, and changed ones mount it again. The caller's style comes last and can
  // replace the preset size.
  return (
    <View
      accessible
      aria-busy
      aria-label={content.loadingAccessibilityLabel}
      role="img"
      style={[styles.container, SIZES[size], style]}
      testID={testID}
    >
      <Lottie
        key={JSON.stringify(colorFilters)}
        autoPlay
        loop
        colorFilters={colorFilters}
        source={source}
        style={FILL}
      />
    </View>
  );
}
