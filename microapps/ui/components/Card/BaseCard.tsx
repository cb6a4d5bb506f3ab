/*
 * Frames the content of a card. Tokens, variant, background and the caller's style make up the
 * look, and `CardContext` hands the press handler and the padding down to the parts inside.
 * Without `onPress` the frame is a plain view, with it a pressable. A `CardTitle` inside reports
 * itself through the context, after which the frame gives up its button role and the title carries
 * it.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '@platform/pressable';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import {
  type ColorName,
  type DimensionName,
  SurfaceColorContextWrapper,
  type TokenOverrides,
  useComponentsTheme,
  useSurfaceColorContextSetup,
} from '../../theme';
import { CardContext } from './CardContext';
import { type CardVariant, useCardVariantStyle } from './useCardVariantStyle';

export interface CardProps extends ActionAnalytics {
  backgroundColor?: ColorName;
  children?: ReactNode;
  onPress?: () => void;
  /**
   * Not applied to the frame itself; parts that want it read it from the context.
   */
  padding?: DimensionName;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  tokens?: TokenOverrides<'card'>;
  variant?: CardVariant;
}

/** The frame of the kit's two cards. */
export function BaseCard({
  analytics,
  analyticsProperties,
  backgroundColor,
  children,
  onPress,
  padding,
  style,
  testID,
  tokens: overrides,
  variant,
}: CardProps) {
  const { colors, dimensions, tokens } = useComponentsTheme('card', overrides);
  const variantStyle = useCardVariantStyle(tokens, variant);
  const { dataSet, handleAnalytics } = useAnalyticsTracking({ analytics: analytics ?? testID, analyticsProperties });
  // Set from an effect of the title, so the first render of a pressable card still has the button
  // role; it goes back to false when the title unmounts.
  const [hasTitle, setHasTitle] = useState(false);

  const cardPadding = padding ? dimensions[padding] : tokens.contentPadding;
  // Stays undefined without `onPress`. That choice is read twice: below, between view and
  // pressable, and in `CardTitle`, between plain text and a button.
  const handlePress = useMemo(() => onPress && handleAnalytics(() => onPress()), [handleAnalytics, onPress]);
  // Kept stable, because a new object on each render would redraw all readers of the context.
  const context = useMemo(
    () => ({ onPress: handlePress, onTitle: setHasTitle, padding: cardPadding }),
    [cardPadding, handlePress],
  );

  // Later entries win: a named background replaces the variant's, and the caller's `style` has the
  // last word.
  const cardStyle = [
    { borderRadius: tokens.borderRadius },
    // On a phone clipping would cut the shadow off as well.
    variant !== 'elevated' && styles.clipped,
    variantStyle,
    backgroundColor && { backgroundColor: colors[backgroundColor] },
    style,
  ];
  const { contextValue } = useSurfaceColorContextSetup({ backgroundColor, style: cardStyle });
  const content = (
    <SurfaceColorContextWrapper contextValue={contextValue}>
      <CardContext value={context}>{children}</CardContext>
    </SurfaceColorContextWrapper>
  );
  const shared = { dataSet, testID };

  if (!handlePress) {
    return (
      <View {...shared} style={cardStyle}>
        {content}
      </View>
    );
  }
  // With a title inside, the frame still reacts to touch but leaves the accessibility tree and the
  // tab order, so the card isn't offered twice.
  return (
    <Pressable
      {...shared}
      accessible={!hasTitle}
      focusable={!hasTitle}
      onPress={handlePress}
      role={hasTitle ? undefined : 'button'}
      style={({ pressed }) => [cardStyle, pressed && styles.pressed]}
      tabIndex={hasTitle ? -1 : 0}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, pressed: { opacity: 0.75 } });
