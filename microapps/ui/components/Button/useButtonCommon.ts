/*
 * Works out how a labelled button looks. Theme tokens are layered by variant, disabled state and
 * size in `resolveTokens`, and `useButtonCommon` turns the result into styles for the wrapper, the
 * container and the label. `useButtonPadding` reads the horizontal padding from the same
 * resolution, so that other layouts can line up with a button's text.
 */
import { useIsDesktop } from '@microapps/runtime/device';
import { buttonStates, buttonVariants, type buttonSizes, type TokenSets } from '@models/lib/common/theme';
import { useMemo } from 'react';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { applyTokenLayers, MIN_TOUCH_TARGET, type TokenOverrides, useComponentsTheme } from '../../theme';
import { translucent } from '../../utils/translucent';

export type ButtonVariant = (typeof buttonVariants)[number];
export type ButtonSize = (typeof buttonSizes)[number];

interface ButtonLook {
  alignLeft: boolean;
  disabled: boolean;
  expand: boolean;
  iconRight: boolean;
  loading: boolean;
  noPadding: boolean;
  size: ButtonSize;
  tokens?: TokenOverrides<'button'>;
  variant: ButtonVariant;
}

/** A variant decides the colors, and the size, which is laid last, the measures. */
function resolveTokens(tokens: TokenSets['button'], variant: ButtonVariant, size: ButtonSize, disabled: boolean) {
  const layered = applyTokenLayers(tokens, {
    active: { [variant]: true, disabled },
    states: buttonStates,
    variants: buttonVariants,
  });
  // The order of the spreads decides who wins: 18 is just a fallback for the icon, and the size's
  // own entries beat the layered ones. With a horizontal padding of 12 from the variant and 16
  // from the size, the result is 16.
  return { iconSize: 18, ...layered, ...tokens[size] };
}

const DISABLED_FILL = 0.12;
const DISABLED_LABEL = 0.56;

export function useButtonCommon({
  alignLeft,
  disabled,
  expand,
  iconRight,
  loading,
  noPadding,
  size,
  tokens: overrides,
  variant,
}: ButtonLook) {
  const { effects, tokens } = useComponentsTheme('button', overrides);
  const isDesktop = useIsDesktop();
  // Loading blocks presses as `disabled` does, but the colors below follow `disabled` alone, so a
  // loading button doesn't fade.
  const isDisabled = disabled || loading;

  return useMemo(() => {
    const look = resolveTokens(tokens, variant, size, disabled);
    // Outlined and text buttons get no background, even if their tokens name one.
    const hasFill = variant !== 'outlined' && variant !== 'text';
    const fill = disabled ? translucent(look.backgroundColor, DISABLED_FILL) : look.backgroundColor;
    // Without a color there is no border width either, so a missing token leaves no border behind.
    const border = variant === 'outlined' || variant === 'elevated' ? look.borderColor : undefined;

    // The icon comes before the label in the tree, and `row-reverse` is what moves it to the
    // right. That also turns the main axis round, so a left-aligned button then needs `flex-end`
    // where a plain row needs `flex-start`. A disabled elevated button loses its shadow. An
    // expanded one is capped in width on a desktop and grows freely elsewhere.
    const container: ViewStyle = {
      ...(variant === 'elevated' && !disabled && effects.elevation[1]),
      ...(hasFill && { backgroundColor: fill }),
      ...(border && { borderColor: border, borderWidth: 1 }),
      borderRadius: look.borderRadius,
      flexDirection: iconRight ? 'row-reverse' : 'row',
      justifyContent: alignLeft ? (iconRight ? 'flex-end' : 'flex-start') : 'center',
      paddingHorizontal: noPadding ? 0 : look.paddingHorizontal,
      paddingVertical: noPadding ? 0 : look.paddingVertical,
      ...(expand && { flexGrow: 1, maxWidth: isDesktop ? look.desktopMaxWidth : undefined }),
    };
    const labelColor = disabled ? translucent(look.labelColor, DISABLED_LABEL) : look.labelColor;
    // `flexShrink` lets a long label wrap inside the button instead of pushing past its edge.
    const label: TextStyle = { color: labelColor, flexShrink: 1, textAlign: alignLeft ? undefined : 'center' };

    return {
      disabled: isDisabled,
      iconSize: look.iconSize,
      styles: {
        container: [styles.container, container],
        label,
        typographyKey: look.typographyKey,
        wrapper: [styles.wrapper, expand && styles.expanded],
      },
    };
  }, [alignLeft, disabled, effects, expand, iconRight, isDesktop, isDisabled, noPadding, size, tokens, variant]);
}

/** How far the label of a button stands from its edge. */
export function useButtonPadding(variant: ButtonVariant, size: ButtonSize = 'sm'): number {
  // Takes no overrides and knows nothing of `noPadding`, so the number holds for a button drawn
  // with the plain theme.
  const { tokens } = useComponentsTheme('button');
  // `disabled` is fixed to false, as the caller asks about a variant and a size, not about one
  // button's state.
  return useMemo(() => resolveTokens(tokens, variant, size, false).paddingHorizontal, [size, tokens, variant]);
}

/**
 * The minimum width and height keep a button with a very short label, or without padding, large
 * enough to touch.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', flexShrink: 1, gap: 8, minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET },
  expanded: { alignSelf: 'stretch' },
  // Inside a row of its own a button is as wide as its label, wherever the parent aligns it.
  wrapper: { flexDirection: 'row', flexShrink: 1 },
});
