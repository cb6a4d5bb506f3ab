import { Touchable, type TouchableProps } from './Touchable';

/** What keeps a `Touchable` out of the reach of assistive technology and the keyboard. */
export const touchOnly = {
  accessible: false,
  activeOpacity: 1,
  focusable: false,
  importantForAccessibility: 'no',
  role: undefined,
  tabIndex: -1,
} as const;

/** Widens the touch target of a control that assistive technology and the keyboard reach elsewhere. */
export function TouchArea(props: TouchableProps) {
  return <Touchable {...touchOnly} {...props} />;
}
