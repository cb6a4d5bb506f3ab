/*
 * Draws a card that has no press handling of its own: a view with a variant's style, and with
 * padding, corner and background looked up by name in the theme. The finished style also goes to
 * the surface color hook, whose context wraps the children.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

import {
  type ColorName,
  type CornerName,
  type DimensionName,
  SurfaceColorContextWrapper,
  useComponentsTheme,
  useSurfaceColorContextSetup,
} from '../../theme';
import { useCardVariantStyle } from './useCardVariantStyle';

export interface CardComponentProps extends Omit<ViewProps, 'style'> {
  backgroundColor?: ColorName;
  borderRadius?: CornerName;
  mode?: 'contained' | 'elevated' | 'outlined';
  padding?: DimensionName;
  style?: StyleProp<ViewStyle>;
}

/** A plain card, given by the names of theme entries. */
export function CardComponent({
  backgroundColor,
  borderRadius = 'Corner/Medium',
  children,
  mode = 'contained',
  padding,
  style,
  ...props
}: CardComponentProps) {
  const theme = useComponentsTheme('card');
  // `contained` is this component's word for the `filled` variant; the other two modes pass
  // through under their own names.
  const variantStyle = useCardVariantStyle(theme.tokens, mode === 'contained' ? 'filled' : mode);
  // The order matters: the named corner and background replace those of the variant, and `style`
  // can override all of them. Without a `padding` name this adds none.
  const cardStyle = [
    variantStyle,
    { borderRadius: theme.borderRadius[borderRadius] },
    padding && { padding: theme.dimensions[padding] },
    backgroundColor && { backgroundColor: theme.colors[backgroundColor] },
    style,
  ];
  const { contextValue } = useSurfaceColorContextSetup({ backgroundColor, style: cardStyle });
  return (
    <View {...props} style={cardStyle}>
      <SurfaceColorContextWrapper contextValue={contextValue}>{children}</SurfaceColorContextWrapper>
    </View>
  );
}
