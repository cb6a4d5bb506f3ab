export * from './theming';
export { createIcon, type IconComponent, type IconProps } from './icons/createIcon';
export { renderAccessory, renderIcon, type Accessory, type IconSource } from './icons/renderIcon';

export { Button, type ButtonProps } from './components/Button/Button';
export { Circle } from './components/Circle/Circle';
export { Link, type LinkProps } from './components/Link/Link';
export { LoadingIndicator } from './components/LoadingIndicator/LoadingIndicator';
export { Text, type TextProps } from './components/Text/Text';
export type { TextPreset } from './components/Text/textPresets';
export { Touchable } from './components/Touchable/Touchable';
