export { applyTokenLayers } from './applyTokenLayers';
export { buildTheme, type Theme } from './buildTheme';
export { defaultTheme } from './defaultTheme';
export type { ColorName } from './colors';
export {
  ComponentsThemeContext,
  type TokenOverrides,
  useComponentsTheme,
  useMicroappTheme,
} from './ComponentsThemeContext';
export { type CornerName, type DimensionName, MIN_TOUCH_TARGET } from './dimensions';
export {
  SurfaceColorContextWrapper,
  SurfaceColorReset,
  useSurfaceColorContext,
  useSurfaceColorContextSetup,
} from './surfaceColor';
export { themes } from './themes';
