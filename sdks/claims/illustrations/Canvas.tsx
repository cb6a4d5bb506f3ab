/*
 * Scales a drawing made in fixed units to the width it is given, and presents it to assistive
 * technology as one labelled image.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg from 'react-native-svg';

export interface DrawingProps {
  /** The whole width of the parent by default. The height follows. */
  width?: number;
}

interface Props extends DrawingProps {
  children: ReactNode;
  label: string;
  size: [width: number, height: number];
}

/**
 * The height comes from the aspect ratio: a size of [320, 160] shown 160 wide is 80 high.
 */
export function Canvas({ children, label, size: [across, down], width }: Props) {
  return (
    <View accessible aria-label={label} role="img" style={{ aspectRatio: across / down, width: width ?? '100%' }}>
      <Svg height="100%" viewBox={`0 0 ${across} ${down}`} width="100%">
        {children}
      </Svg>
    </View>
  );
}
