/*
 * Draws themed text and, on a phone, turns a sentence with links into one element for a screen
 * reader. The outermost text that holds elements provides a context, and the links inside it
 * register there once they have mounted. That registration changes `links`, which renders the text
 * again, now wrapped in `Sentence`. A nested text finds the outer context and provides none of its
 * own.
 */
import { useIsMobile } from '@microapps/runtime/device';
import type { TypographyKey } from '@models/lib/common/theme';
import { Children, type ComponentProps, type ReactNode, type Ref } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { NativeText } from '@platform/text';

import { type ColorName, useComponentsTheme, useSurfaceColorContext } from '../../theme';
import { useFirstTextFocus } from '../../utils/OpenedContent';
import { type Focusable, useFocusable } from '../../utils/useFocusElement';
import { type RegisteredLink, TextContext, useLinkHost, useTextContext } from './TextContext';
import { getTypographyKey } from './typographyKeys';

export interface TextProps extends Omit<ComponentProps<typeof NativeText>, 'ref' | 'style'> {
  color?: ColorName;
  emphasis?: boolean;
  /** The level of a heading, from 1 to 6. */
  heading?: number;
  italics?: boolean;
  ref?: Ref<Focusable>;
  style?: StyleProp<TextStyle>;
  variant?: TypographyKey;
}

// Any larger, and a long word of a heading no longer fits a line of a small phone.
const MAX_HEADING_SCALE = 1.6;
/**
 * From this size up the cap above applies: a font of 20 grows to 32 at most, while one of 16 gets
 * no cap here. A caller's own `maxFontSizeMultiplier` wins, because the props are spread after it.
 */
const HEADING_SIZE = 20;

/**
 * `toArray` drops null, undefined and booleans and keeps strings and numbers as they are, so an
 * object is something like an element. Plain text needs no provider.
 */
const holdsElements = (children: ReactNode) => Children.toArray(children).some((child) => typeof child === 'object');

export function Text({
  children,
  color,
  emphasis = false,
  heading,
  italics = false,
  ref,
  style,
  variant = 'bodyMedium',
  ...props
}: TextProps) {
  const { colors, typography } = useComponentsTheme();
  const surface = useSurfaceColorContext();
  const isMobile = useIsMobile();
  const outerText = useTextContext();
  // A hook can't be conditional, so a nested text holds this state too; there it stays empty, as
  // its context is not provided.
  const { context, links } = useLinkHost(variant);

  const element = useFocusable(ref);
  useFirstTextFocus(element);

  // A phrase inside a sentence keeps the sentence's color.
  const colorName = color ?? (outerText ? undefined : (surface?.textColor ?? 'Schemes/On Surface'));
  const font = typography[getTypographyKey(variant, emphasis)];
  // A second provider inside the sentence would take the links away from the element that lists
  // them as actions.
  const isHost = !outerText && holdsElements(children);
  const text = (
    <NativeText
      maxFontSizeMultiplier={font.fontSize >= HEADING_SIZE ? MAX_HEADING_SCALE : undefined}
      role={heading ? 'heading' : undefined}
      aria-level={heading}
      {...props}
      ref={element}
      style={[font, colorName && { color: colors[colorName] }, italics && styles.italics, style]}
    >
      {isHost ? <TextContext value={context}>{children}</TextContext> : children}
    </NativeText>
  );
  return isMobile && links.size > 0 ? <Sentence links={links}>{text}</Sentence> : text;
}

/** One element for a screen reader, whose links are its actions. */
function Sentence({ children, links }: { children: ReactNode; links: ReadonlyMap<string, RegisteredLink> }) {
  // An action is named by the link's id and not by its label, so two links with the same label
  // still run their own handlers.
  return (
    <View
      accessible
      accessibilityActions={[...links.values()].map(({ id, label }) => ({ name: id, label }))}
      onAccessibilityAction={({ nativeEvent }) => links.get(nativeEvent.actionName)?.onPress()}
      style={styles.sentence}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ italics: { fontStyle: 'italic' }, sentence: { flexShrink: 1 } });
