export { defaultContent, kitContent, type ComponentsContent } from '../content';
export { defaultComponentsColors, type ComponentsColors } from './componentsColors';
export { ComponentsContext, useComponentContext, useStyles, type ComponentsContextValue } from './ComponentsContext';
export { applyLayers, applyStyles } from './layers';
export { makeStyles, restyle, type ComponentsStyles, type StyleOverrides } from './makeStyles';
export { IS_TABLET, MIN_TOUCH_TARGET, SCALE_FACTOR, spacing } from './metrics';
export { fendraColors as colors, gradients, nonFendraColors, type Gradient } from './palette';
export type { IconStyle, Overrides, TextPart } from './types';
export { FontFamily, FontWeight, typography } from './typography';
