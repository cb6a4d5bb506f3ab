/*
 * Turns the block nodes of a markdown tree into React elements. A flat run of nodes first becomes
 * sections, each an element with the heading depth it stands under, and these are then keyed or
 * wrapped with an indent. List items and overridden headings send their inner blocks back through
 * the same path, so one context serves all depths. Inline content is left to `renderInline`.
 */
import type { TypographyKey } from '@models/lib/common/theme';
import type { Heading, List, RootContent } from 'mdast';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '../Text/Text';
import { TextList } from '../TextList/TextList';
import { phrasingContentToElements, toPlainText } from './renderInline';
import type { HeadingOverrides, RenderContext } from './types';

const INDENTATION = 16;

const HEADINGS: TypographyKey[] = ['headlineSmall', 'titleLarge', 'titleMedium', 'titleSmall'];

/**
 * Depth 2 with a scope of 1 reads index 2, `titleMedium`. Past the end of the list the smallest
 * variant is used.
 */
const getHeaderVariant = (depth: number, headerScope: number): TypographyKey =>
  HEADINGS[depth - 1 + headerScope] ?? 'titleSmall';

const overrideOf = ({ depth }: Heading, components: HeadingOverrides) => components[`h${depth}`];

/** Each paragraph is an entry, with whatever follows it in its item. */
function renderList({ children: items, ordered }: List, context: RenderContext): ReactNode {
  const entries = items.flatMap(({ children }) => {
    // For an item of paragraph, list, paragraph the starts are 0 and 2, so the entries are blocks
    // 0 to 1 and block 2. The last slice has no next start and runs to the end.
    const starts = children.flatMap(({ type }, index) => (type === 'paragraph' ? [index] : []));
    return starts.map((start, index) => children.slice(start, starts[index + 1]));
  });
  return (
    <TextList styleType={ordered ? 'decimal' : 'disc'}>
      {entries.map((blocks, index) => (
        <View key={index} style={{ gap: 8 }}>
          {renderContentNodes(blocks, context)}
        </View>
      ))}
    </TextList>
  );
}

function renderBlock(node: RootContent, context: RenderContext): ReactNode {
  const { bodyPreset, headerScope = 0, onLinkPress } = context;
  switch (node.type) {
    case 'heading':
      // The level stops at 6, however far the scope pushes it.
      return (
        <Text heading={Math.min(6, node.depth + headerScope)} variant={getHeaderVariant(node.depth, headerScope)}>
          {phrasingContentToElements(node.children, bodyPreset, onLinkPress)}
        </Text>
      );
    case 'paragraph':
      return <Text variant={bodyPreset}>{phrasingContentToElements(node.children, bodyPreset, onLinkPress)}</Text>;
    case 'list':
      return renderList(node, context);
    default:
      return null;
  }
}

const endOfSection = (nodes: readonly RootContent[], start: number, depth: number) => {
  // The heading at `start` is passed over, or it would end its own section at once.
  const end = nodes.findIndex((node, index) => index > start && node.type === 'heading' && node.depth <= depth);
  return end === -1 ? nodes.length : end;
};

interface Section {
  element: ReactNode;
  /** The depth of the heading that the block stands under, or is. */
  depth: number;
  isHeading: boolean;
  isOverridden: boolean;
}

/** The blocks that show something. A heading with an override takes its section with it. */
function toSections(nodes: readonly RootContent[], context: RenderContext): Section[] {
  const sections: Section[] = [];
  // Blocks before the first heading keep depth 0, so levels of 1 and up don't indent them.
  let depth = 0;
  for (let index = 0; index < nodes.length; index += 1) {
    const node = nodes[index];
    if (!node) break;
    const isHeading = node.type === 'heading';
    if (isHeading) depth = node.depth;
    const override = isHeading ? overrideOf(node, context.components) : undefined;
    if (isHeading && override) {
      const end = endOfSection(nodes, index, node.depth);
      // The section goes through `toSections` again, so a deeper heading inside it can have an
      // override of its own.
      const children = renderContentNodes(nodes.slice(index + 1, end), context);
      const element = override({ children, text: toPlainText(node.children) });
      sections.push({ depth, element, isHeading, isOverridden: true });
      // The loop adds 1, so it goes on at `end`. A section from 2 with its end at 6 sets 5 here,
      // and the next node is 6.
      index = end - 1;
    } else {
      const element = renderBlock(node, context);
      // Block types that `renderBlock` doesn't draw give null and leave no section, so they add no
      // empty wrapper.
      if (element) sections.push({ depth, element, isHeading, isOverridden: false });
    }
  }
  return sections;
}

/** Nothing when none of the blocks shows anything. */
export function renderContentNodes(nodes: readonly RootContent[], context: RenderContext): ReactNode[] | undefined {
  const sections = toSections(nodes, context);
  if (sections.length === 0) return undefined;
  return sections.map(({ element }, index) => <Fragment key={index}>{element}</Fragment>);
}

/** A whole document, with what stands below the given headings indented. */
export function nodeToElements(nodes: readonly RootContent[], context: RenderContext): ReactNode[] | undefined {
  const { indentationLevels = [] } = context;
  // Without levels the blocks stay in fragments, with no extra views around them.
  if (indentationLevels.length === 0) return renderContentNodes(nodes, context);

  const sections = toSections(nodes, context);
  if (sections.length === 0) return undefined;
  return sections.map(({ depth, element, isHeading, isOverridden }, index) => {
    // A heading isn't indented by its own level, only by those above it.
    const own = isHeading && indentationLevels.includes(depth) ? 1 : 0;
    // An overridden section stays at the margin, since the override draws heading and content as
    // one element. Otherwise, with levels 2 and 3, text at depth 3 counts 2 and moves in by 32.
    const levels = isOverridden ? 0 : indentationLevels.filter((level) => level <= depth).length - own;
    return (
      <View key={index} style={{ marginStart: levels * INDENTATION }}>
        {element}
      </View>
    );
  });
}
