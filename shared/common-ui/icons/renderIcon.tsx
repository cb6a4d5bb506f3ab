import { cloneElement, isValidElement, type ComponentType, type ReactElement, type ReactNode } from 'react';
import type { StyleProp } from 'react-native';

import type { IconStyle } from '../theming/types';
import type { IconComponent, IconProps } from './createIcon';

/** What an `icon` prop takes: a component, a function of `{ style, fill }` or a ready element. */
export type IconSource = ComponentType<IconProps> | ReactElement;

/** What a header or field shows at its start or end. Unlike an icon, an element is shown as it is. */
export type Accessory = ReactElement | IconComponent | { render: IconComponent | ReactElement };

/** Draws an icon in the given size and color; a ready element's own style wins. */
export function renderIcon(Source: IconSource | null | undefined, style: StyleProp<IconStyle>): ReactNode {
  if (!Source) return null;
  if (isValidElement<IconProps>(Source)) return cloneElement(Source, { style: [style, Source.props.style] });
  return 'props' in Source ? Source : <Source fill="currentColor" style={style} />;
}

// Calling the function, rather than mounting it, keeps the state of what an inline function draws (an open tooltip).
function Drawn({ draw, style }: { draw: IconComponent; style: StyleProp<IconStyle> }) {
  return draw({ style, fill: 'currentColor' });
}

export function renderAccessory(accessory: Accessory | null | undefined, style?: StyleProp<IconStyle>): ReactNode {
  if (!accessory) return null;
  if (typeof accessory === 'function') return <Drawn draw={accessory} style={style} />;
  if (!('render' in accessory)) return accessory;
  const { render } = accessory;
  return typeof render === 'function' ? <Drawn draw={render} style={style} /> : renderIcon(render, style);
}
