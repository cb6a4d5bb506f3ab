import { controlColors } from './colors/controls';
import { overlayColors } from './colors/overlays';
import { surfaceColors } from './colors/surfaces';

export interface LoadingIndicatorColors {
  primary: string;
  secondary: string;
}

/** Every color that the style factories read, by component. A brand supplies a whole table of this shape. */
export type ComponentsColors = typeof controlColors &
  typeof overlayColors &
  typeof surfaceColors & {
    /** Without it the spinner keeps its animation's own colors. */
    loadingIndicator?: LoadingIndicatorColors;
  };

export const defaultComponentsColors: ComponentsColors = { ...controlColors, ...overlayColors, ...surfaceColors };
