/*
 * Renders a pressable link with an optional label and an icon on either side. The flags choose
 * layers of the style sheet, and the icon passes through two steps: a loading indicator may
 * replace it, then a circle may surround it. The result is placed before or after the label.
 */
import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Circle } from '../Circle/Circle';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';
import { Text } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';
import { linkStates, linkVariants } from './linkStyles';

export interface LinkProps extends Omit<TouchableProps, 'children' | 'disabled' | 'style'> {
  disabled?: boolean;
  icon?: IconSource;
  /** Draws the icon after the label. */
  iconEnd?: boolean;
  inverted?: boolean;
  label?: string;
  /** Draws the icon in a circle. */
  large?: boolean;
  loading?: boolean;
  small?: boolean;
  styles?: StyleOverrides<'link'>;
}

/**
 * The default of `disabled` reads `loading`, so `loading` must come first in the list. A loading
 * link is therefore disabled unless the caller passes `disabled={false}`.
 */
export function Link({
  accessibilityLabel,
  accessibilityRole = 'link',
  accessibilityState,
  icon,
  iconEnd,
  inverted,
  label,
  large,
  loading = false,
  disabled = loading,
  small,
  styles: overrides,
  ...props
}: LinkProps) {
  const styles = applyLayers(useStyles('link', overrides), {
    params: { disabled, iconEnd, inverted, large, small },
    states: linkStates,
    variants: linkVariants,
  });

  // The caller's icon wins over the one from the style sheet. With neither, loading draws no
  // indicator and large draws no circle, so a text link stays plain text.
  const source = icon ?? styles.Icon;
  const drawing = source && loading ? <LoadingIndicator style={styles.icon} /> : renderIcon(source, styles.icon);
  const iconElement = source && large ? <Circle>{drawing}</Circle> : drawing;

  // Spread props can replace the role and aria values above them, but not `disabled` or the style,
  // which follow.
  return (
    <Touchable
      accessibilityRole={accessibilityRole}
      accessibilityState={accessibilityState}
      aria-busy={accessibilityState?.busy ?? loading}
      aria-expanded={accessibilityState?.expanded}
      aria-label={accessibilityLabel ?? label}
      {...props}
      disabled={disabled}
      style={styles.container}
    >
      {!iconEnd && iconElement}
      {label ? (
        <Text preset={styles.textPreset} styles={styles.label}>
          {label}
        </Text>
      ) : null}
      {iconEnd && iconElement}
    </Touchable>
  );
}
