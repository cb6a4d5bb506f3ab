import { Touchable, type TouchableProps } from './Touchable';

/** Widens the touch target of a control that assistive technology and the keyboard reach elsewhere. */
export function TouchArea(props: TouchableProps) {
  return (
    <Touchable
      accessible={false}
      activeOpacity={1}
      focusable={false}
      importantForAccessibility="no"
      role={undefined}
      tabIndex={-1}
      {...props}
    />
  );
}
