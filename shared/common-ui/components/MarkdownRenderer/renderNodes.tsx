/*
 * Turns a syntax tree into React Native elements. Blocks and phrases have a renderer each: a block
 * hands its phrases to the inline one, while list items, quotes and embedded HTML go back through
 * the block one. The same options travel down the whole way, so a nested link finds the same
 * definitions and handlers as one at the top. Kinds of block that are not handled draw nothing.
 */
import type { Image as ImageNode, Nodes, RootContent } from 'mdast';
import { Fragment, type ReactNode } from 'react';
import { Image, type TextStyle, View } from 'react-native';

import { fromHtml } from '@core/content';
import { isAllowedLink } from '@core/safety';

import { List } from '../List/List';
import { Text } from '../Text/Text';
import type { TextPreset } from '../Text/textPresets';
import { HEADING_PRESETS, type MarkdownSheet } from './markdownStyles';

export interface NodeOptions {
  bodyPreset: TextPreset;
  classStyles: Readonly<Record<string, TextStyle>>;
  /** The addresses that reference-style links point to. */
  definitions: Map<string, string>;
  headerScope: number;
  onArticlePress?: (articleId: string) => void;
  onLinkPress: (url: string) => void;
  styles: MarkdownSheet;
}

/**
 * The rowGap of the surrounding list spaces the items, so they bring no margin of their own.
 */
const LIST_ITEM = { container: { marginBottom: 0 } };

/**
 * Nodes have no identity of their own, so their position serves as the key.
 */
const each = (
  nodes: RootContent[],
  options: NodeOptions,
  render: (node: RootContent, options: NodeOptions) => ReactNode,
) => nodes.map((node, index) => <Fragment key={index}>{render(node, options)}</Fragment>);

/**
 * Merges the looks of a node's classes, the later ones winning. A class without a look adds
 * nothing: of "box pale" with only pale known, the look of pale is left. Without any, the result
 * is undefined, which spares renderInline a wrapper.
 */
function classStyleOf({ data }: RootContent, { classStyles }: NodeOptions): TextStyle | undefined {
  const looks = (data?.classNames ?? []).flatMap((name) => classStyles[name] ?? []);
  return looks.length > 0 ? Object.assign({}, ...looks) : undefined;
}

function renderInline(node: RootContent, options: NodeOptions): ReactNode {
  const style = classStyleOf(node, options);
  const drawn = renderPhrase(node, options);
  return style ? <Text styles={style}>{drawn}</Text> : drawn;
}

/**
 * Draws the children first, whatever the node is, so a kind without a case of its own still shows
 * its text. An image has no children and leaves nothing here; imagesIn collects it for the
 * paragraph.
 */
function renderPhrase(node: RootContent, options: NodeOptions): ReactNode {
  const children = 'children' in node ? each(node.children, options, renderInline) : null;
  switch (node.type) {
    case 'text':
    case 'inlineCode':
      return node.value;
    case 'break':
      return '\n';
    case 'html':
      // Markdown yields inline HTML tag by tag, with the words between as text nodes. Dropping a
      // tag therefore keeps its words, and only a line break has something to show.
      return /^<br\b/i.test(node.value) ? '\n' : null;
    case 'strong':
      return <Text bold>{children}</Text>;
    case 'emphasis':
      return <Text styles={options.styles.emphasis}>{children}</Text>;
    case 'link':
    case 'linkReference': {
      const { articleId } = node.data ?? {};
      const { onArticlePress } = options;
      // The article goes before the address. Without a handler for articles, the link falls
      // through to its address below.
      if (articleId && onArticlePress) {
        return (
          <Text onPress={() => onArticlePress(articleId)} styles={options.styles.link}>
            {children}
          </Text>
        );
      }
      const url = node.type === 'link' ? node.url : (options.definitions.get(node.identifier) ?? '');
      // A refused address leaves the words in their sentence as plain text that cannot be pressed.
      if (!isAllowedLink(url) && !url.startsWith('/')) return children;
      return (
        <Text onPress={() => options.onLinkPress(url)} styles={options.styles.link}>
          {children}
        </Text>
      );
    }
    default:
      return children;
  }
}

function imagesIn(node: Nodes): ImageNode[] {
  if (node.type === 'image') return node.url.startsWith('https://') ? [node] : [];
  return 'children' in node ? node.children.flatMap(imagesIn) : [];
}

function renderBlock(node: RootContent, options: NodeOptions): ReactNode {
  const { bodyPreset, headerScope, styles } = options;
  switch (node.type) {
    case 'heading': {
      // Depth counts from 1 and so does headerScope, hence the 2: "#" with scope 3 gives position
      // 2, which is h3. "#####" would give 6, past the end, and falls back to h6.
      const preset = HEADING_PRESETS[node.depth + headerScope - 2] ?? 'h6';
      return (
        <Text preset={preset} role="heading" styles={{ ...styles[preset], ...classStyleOf(node, options) }}>
          {each(node.children, options, renderInline)}
        </Text>
      );
    }
    // Images are drawn below the text, not within it, whatever their place in the sentence. A
    // paragraph of images alone gets no text element, which would be empty.
    case 'paragraph':
      return (
        <>
          {node.children.some(({ type }) => type !== 'image') && (
            <Text preset={bodyPreset} styles={{ ...styles.text, ...classStyleOf(node, options) }}>
              {each(node.children, options, renderInline)}
            </Text>
          )}
          {imagesIn(node).map(({ alt, url }, index) => (
            <Image
              accessibilityIgnoresInvertColors
              alt={alt ?? undefined}
              key={index}
              resizeMode="contain"
              source={{ uri: url }}
              style={styles.image}
            />
          ))}
        </>
      );
    // The index passed on counts from 0: a list that starts at 3 passes 2 and 3, shown as "3." and
    // "4.". The body preset goes in as a prop of that name set to true.
    case 'list':
      return (
        <View style={styles.list}>
          {node.children.map((item, index) => (
            <List
              {...{ [bodyPreset]: true }}
              index={index + (node.start ?? 1) - 1}
              key={index}
              styles={LIST_ITEM}
              styleType={node.ordered ? 'decimal' : 'disc'}
            >
              <View style={styles.list}>{renderNodes(item.children, options)}</View>
            </List>
          ))}
        </View>
      );
    case 'blockquote':
      return <View style={styles.blockquote}>{renderNodes(node.children, options)}</View>;
    case 'code':
      return (
        <Text preset={bodyPreset} styles={styles.text}>
          {node.value}
        </Text>
      );
    // A block of HTML within markdown becomes the same kind of nodes and is drawn with the same
    // options.
    case 'html':
      return renderNodes(fromHtml(node.value).children, options);
    case 'thematicBreak':
      return <View style={styles.rule} />;
    // Definitions end up here: their addresses are collected before drawing and they show nothing
    // themselves.
    default:
      return null;
  }
}

export const renderNodes = (nodes: RootContent[], options: NodeOptions): ReactNode => each(nodes, options, renderBlock);
