/*
 * Computes the renderer's sheet from the theme's colours and scale. Vertical rhythm comes almost
 * wholly from bottom margins, so blocks can be stacked in any order without knowing their
 * neighbours; groups later override those margins for their children.
 */
import type { ViewStyle } from 'react-native';

import type { Theme } from '@core/host';

import type { TextPart } from '../../theming/types';

/**
 * The looks a text block can have. Each is a key of the sheet, so one name finds its style
 * directly.
 */
export type TextKey = 'bodySmall' | 'caption' | 'h1' | 'h2' | 'h3' | 'h5' | 'text';

export type ContentRendererSheet = Record<TextKey | 'actionGroupText' | 'hideContainer' | 'textLink', TextPart> &
  Record<
    | 'actionGroupButtonContainer'
    | 'actionGroupContainer'
    | 'actionGroupHorizontalRule'
    | 'actionGroupTextContainer'
    | 'bulletContainer'
    | 'bulletItemContainer'
    | 'buttonContainer'
    | 'cardLinkContainer'
    | 'container'
    | 'images'
    | 'lineBreak'
    | 'linkContainer',
    ViewStyle
  >;

export function contentRendererStyles({ colorScheme, scale }: Theme): ContentRendererSheet {
  // With a scale of 1.5, below(30) gives a margin of 45.
  const below = (units: number) => ({ marginBottom: units * scale });
  // The hidden copy is pinned left and right so that it wraps at the width of the visible text. In
  // an action group the texts start at 40% and grow into the free space, and buttons that do not
  // fit wrap underneath; the undefined minWidth lets those buttons shrink to their titles.
  return {
    actionGroupButtonContainer: { ...below(5), minWidth: undefined, paddingHorizontal: 25 * scale },
    actionGroupContainer: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 10 * scale,
      justifyContent: 'space-between',
      width: '100%',
    },
    actionGroupHorizontalRule: { marginTop: 18 * scale },
    actionGroupText: below(0),
    actionGroupTextContainer: { flexBasis: '40%', flexGrow: 1, flexShrink: 1 },
    bodySmall: below(30),
    bulletContainer: { ...below(15), marginLeft: 5 * scale, marginRight: 20 * scale },
    bulletItemContainer: { ...below(15), flexDirection: 'row' },
    buttonContainer: {},
    caption: below(15),
    cardLinkContainer: below(24),
    container: {},
    h1: { ...below(30), color: colorScheme.secondary },
    h2: { ...below(30), color: colorScheme.secondary },
    h3: below(30),
    h5: below(30),
    hideContainer: { left: 0, opacity: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
    images: below(30),
    lineBreak: { ...below(30), borderBottomColor: colorScheme.gray, borderBottomWidth: 1 },
    // A link's touch target already holds part of the space around it.
    linkContainer: { ...below(18), alignSelf: 'flex-start', marginTop: -12 * scale },
    text: below(30),
    textLink: { color: colorScheme.primary, textDecorationLine: 'underline' },
  };
}
