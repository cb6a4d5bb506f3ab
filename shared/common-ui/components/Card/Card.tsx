/*
 * Draws the card surface and prepares two contexts for what lies inside it. One gives nested
 * components styles that suit a dark card, the other hands the card's resolved sheet to
 * `CardContent`. A `CardContent` can thereby cancel exactly the padding that its card applied.
 */
import { createContext, type ReactNode, use } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ComponentsContext, useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { cardVariants, type CardSheet } from './cardStyles';
import { useChildComponentContext } from './useChildComponentContext';

export interface CardProps {
  center?: boolean;
  children?: ReactNode;
  /** Outlined instead of raised. */
  flat?: boolean;
  /** Dark, with light text. */
  inverted?: boolean;
  noPadding?: boolean;
  row?: boolean;
  shaded?: boolean;
  size?: 'small' | 'medium' | 'large';
  styles?: StyleOverrides<'card'>;
  testID?: string;
}

/**
 * Stays `undefined` outside a card, which `CardContent` takes as the cue to use the default sheet.
 */
const CardSheetContext = createContext<CardSheet | undefined>(undefined);

/**
 * `size` is turned into a flag of its own name and joins the others: `size="large"` with `flat`
 * gives `{ flat: true, large: true }` as the params for the layers.
 */
export function Card({ children, size = 'medium', styles: overrides, testID, ...flags }: CardProps) {
  const styles = applyLayers(useStyles('card', overrides), {
    params: { ...flags, [size]: true },
    variants: cardVariants,
  });
  // Affects the children alone; the card's own sheet was read above from the surrounding context.
  const childContext = useChildComponentContext({ inverted: flags.inverted });

  return (
    <View style={styles.container} testID={testID}>
      <ComponentsContext value={childContext}>
        <CardSheetContext value={styles}>{children}</CardSheetContext>
      </ComponentsContext>
    </View>
  );
}

export interface CardContentProps {
  children?: ReactNode;
  /**
   * Left out, the section cancels the side padding but keeps the vertical one, as suits a place in
   * the middle of the card.
   */
  position?: 'header' | 'footer';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A section that runs to the edges of its card, such as a picture or a colored strip. */
export function CardContent({ children, position, style, testID }: CardContentProps) {
  // Read unconditionally, since `useStyles` is a hook and may not depend on whether a card is
  // present.
  const defaultSheet = useStyles('card');
  const styles = use(CardSheetContext) ?? defaultSheet;

  return (
    <View
      style={[
        styles.fullContentContainer,
        position === 'header' && styles.fullContentHeaderContainer,
        position === 'footer' && styles.fullContentFooterContainer,
        style,
      ]}
      testID={testID}
    >
      {children}
    </View>
  );
}
