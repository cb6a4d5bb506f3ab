/*
 * Renders a pressable button with a caption and optional icons, or a spinner in their place while
 * loading. The look comes from style layers chosen by the flags, and other props go on to
 * Touchable.
 */
import { ExternalLinkIcon } from '../../icons/drawings';
import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';
import { Text } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';
import { buttonStates, buttonVariants } from './buttonStyles';

/**
 * `style` and `children` are left out because the button sets both itself; its look is changed
 * through `styles`.
 */
export interface ButtonProps extends Omit<TouchableProps, 'children' | 'disabled' | 'style'> {
  compact?: boolean;
  /** Passed to the spinner. */
  darkBackground?: boolean;
  disabled?: boolean;
  external?: boolean;
  icon?: IconSource;
  /** The secondary, outlined look. */
  inverted?: boolean;
  /** Wins over `title`. */
  label?: string;
  loading?: boolean;
  /** As wide as its caption, and centered. */
  small?: boolean;
  styles?: StyleOverrides<'button'>;
  title?: string;
  /** A white outline, for dark backgrounds. */
  transparent?: boolean;
}

export function Button({
  accessibilityLabel,
  compact,
  darkBackground,
  disabled = false,
  external,
  icon,
  inverted,
  label,
  loading = false,
  small,
  styles: overrides,
  title,
  transparent,
  ...props
}: ButtonProps) {
  // Only a missing `label` falls back to `title`: an empty one wins and leaves the button without
  // text.
  const caption = label ?? title;
  // Loading also disables, so a second press can't start the action again, and the button takes
  // its disabled colors.
  const isDisabled = disabled || loading;
  const styles = applyLayers(useStyles('button', overrides), {
    params: { compact, disabled: isDisabled, inverted, small, transparent },
    states: buttonStates,
    variants: buttonVariants,
  });

  // The order of the props matters: a caller can replace those before the spread, but not
  // `disabled` or `style` after it. The spoken name is set explicitly because the caption isn't
  // rendered while the spinner shows. The external icon takes the color of `icon`, and
  // `externalIcon` then changes its size.
  return (
    <Touchable
      activeOpacity={0.75}
      aria-busy={loading}
      aria-label={accessibilityLabel ?? caption}
      {...props}
      disabled={isDisabled}
      style={styles.container}
    >
      {loading ? (
        <LoadingIndicator darkBackground={darkBackground} size={small ? 'small' : 'default'} />
      ) : (
        <>
          {renderIcon(icon, styles.icon)}
          {caption ? (
            // Any larger, and a long word no longer fits a button of a small phone.
            <Text h5 maxFontSizeMultiplier={2} styles={styles.text}>
              {caption}
            </Text>
          ) : null}
          {external && <ExternalLinkIcon style={[styles.icon, styles.externalIcon]} />}
        </>
      )}
    </Touchable>
  );
}
