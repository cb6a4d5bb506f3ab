export { ComponentsContentProvider, formatLabelJsx, kitContent, useComponentsContent } from './content';
export {
  type ActionAnalytics,
  type StateAnalytics,
  useAnalyticsHandler,
  useAnalyticsTracking,
  useStateAnalytics,
} from './analytics';
export {
  applyTokenLayers,
  type ColorName,
  type CornerName,
  defaultTheme,
  type DimensionName,
  MIN_TOUCH_TARGET,
  type Theme,
  type TokenOverrides,
  useComponentsTheme,
  useMicroappTheme,
} from './theme';
export { type Focusable, useFocusElement } from './utils/useFocusElement';

export { Avatar, type AvatarProps } from './components/Avatar/Avatar';
export { Button, type ButtonProps } from './components/Button/Button';
export { IconButton, type IconButtonProps } from './components/Button/IconButton';
export { CardComponent, type CardComponentProps } from './components/Card/CardComponent';
export {
  HorizontalCard,
  HorizontalCardContent,
  type HorizontalCardContentProps,
} from './components/Card/HorizontalCard';
export { StackedCard } from './components/Card/StackedCard';
export { Carousel } from './components/Carousel/Carousel';
export { Chip, type ChipProps } from './components/Chip/Chip';
export { Divider, type DividerProps } from './components/Divider/Divider';
export { Icon, type IconProps, isValidIconName } from './components/Icon/Icon';
export { IllustratedIcon, type IllustratedIconProps } from './components/IllustratedIcon/IllustratedIcon';
export { DefaultLoadingFallback } from './components/Loading/DefaultLoadingFallback';
export { useSnackbar } from './components/Snackbar/SnackbarContext';
export { ScrollSurface } from './components/Surface/ScrollSurface';
export { Surface, type SurfaceProps } from './components/Surface/Surface';
export { Text, type TextProps } from './components/Text/Text';
export { TextLink, type TextLinkProps } from './components/TextLink/TextLink';
export { ThemeProvider } from './components/ThemeProvider/ThemeProvider';
