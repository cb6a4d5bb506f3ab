/*
 * Turns inline markdown nodes into text, nested `Text` elements and links.
 * `phrasingContentToElements` and `renderNode` call each other, so bold text inside a link's
 * neighbour or italics inside bold keep the same variant and link handler. A link is drawn only
 * when its address is allowed, or is a path that a handler can take.
 */
import type { TypographyKey } from '@models/lib/common/theme';
import type { PhrasingContent } from 'mdast';
import { Fragment, type ReactNode } from 'react';

import { openOutside } from '@core/device';
import { isAllowedLink } from '@core/safety';

import { Text } from '../Text/Text';
import { TextLink } from '../TextLink/TextLink';
import type { RenderContext } from './types';

type LinkPress = RenderContext['onLinkPress'];

/** The words of a run of inline nodes. */
export function toPlainText(nodes: readonly PhrasingContent[]): string {
  return nodes
    .map((node) => {
      if (node.type === 'text' || node.type === 'inlineCode') return node.value;
      // Nodes with neither a value read above nor children, such as a line break, add nothing.
      return 'children' in node ? toPlainText(node.children) : '';
    })
    .join('');
}

function renderNode(node: PhrasingContent, variant: TypographyKey, onLinkPress: LinkPress): ReactNode {
  switch (node.type) {
    case 'text':
    case 'inlineCode':
      return node.value;
    case 'break':
      return '\n';
    case 'strong':
      return (
        <Text emphasis variant={variant}>
          {phrasingContentToElements(node.children, variant, onLinkPress)}
        </Text>
      );
    case 'emphasis':
      return (
        <Text italics variant={variant}>
          {phrasingContentToElements(node.children, variant, onLinkPress)}
        </Text>
      );
    case 'link':
      // An address of the back end's own can mean something to the caller.
      if (!isAllowedLink(node.url) && !(onLinkPress && node.url.startsWith('/'))) {
        // A refused link keeps its words, with their emphasis, but can't be pressed.
        return phrasingContentToElements(node.children, variant, onLinkPress);
      }
      // The label is a plain string, so emphasis within the link is dropped. A link without words
      // shows its address.
      return (
        <TextLink
          label={toPlainText(node.children) || node.url}
          onPress={() => {
            // The handler hears of the press first. A path such as `/plan` gets here only with a
            // handler, and is opened outside only if it also passes the check.
            onLinkPress?.(node.url);
            if (isAllowedLink(node.url)) openOutside(node.url);
          }}
        />
      );
    default:
      return null;
  }
}

export const phrasingContentToElements = (
  nodes: readonly PhrasingContent[],
  variant: TypographyKey,
  onLinkPress: LinkPress,
): ReactNode => nodes.map((node, index) => <Fragment key={index}>{renderNode(node, variant, onLinkPress)}</Fragment>);
