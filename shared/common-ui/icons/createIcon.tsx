import type { LucideProps } from 'lucide-react-native';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@core/models';

import { scaled } from '../theming/metrics';
import { fendraColors } from '../theming/palette';

export type { IconProps };

export type IconComponent = (props: IconProps) => ReactNode;

interface IconOptions {
  /** Paints the inside of the outline too. */
  solid?: boolean;
  strokeWidth?: number;
}

const DEFAULT_SIZE = scaled(24);

/** Makes a kit icon of an outline from the icon set. Icons are decoration: the control around one carries the label. */
export function createIcon(
  Outline: ComponentType<LucideProps>,
  { solid = false, strokeWidth = 2 }: IconOptions = {},
): IconComponent {
  return function Icon({ style, fill = 'currentColor', width, height, testID }) {
    const { color = fendraColors.GRAY_333333, ...frame } = StyleSheet.flatten(style) ?? {};
    const paint = fill === 'currentColor' ? color : fill;
    const size = width ?? height ?? frame.width ?? frame.height ?? DEFAULT_SIZE;

    return (
      <View
        aria-hidden
        style={[frame, { width: size, height: height ?? width ?? frame.height ?? size }]}
        testID={testID}
      >
        <Outline color={paint} fill={solid ? paint : 'none'} size="100%" strokeWidth={strokeWidth} />
      </View>
    );
  };
}

/**
 * For a table of icons. An outline is required when it is first drawn, because the bundler would evaluate every default
 * import with the table.
 */
export const lazyIcon =
  (options?: IconOptions) =>
  (getOutline: () => ComponentType<LucideProps>): IconComponent =>
  (props) =>
    createIcon(getOutline(), options)(props);
