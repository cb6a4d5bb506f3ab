import { fromMarkdown } from 'mdast-util-from-markdown';
import { useMemo } from 'react';
import { View } from 'react-native';

import { fromHtml } from '@core/content';

import { useComponentsTheme } from '../../theme';
import { nodeToElements } from './renderBlocks';
import type { HeadingOverrides, RenderOptions } from './types';

export interface MarkdownRendererProps {
  /** Drawn in place of the headings of a level. */
  components?: HeadingOverrides;
  content?: string;
  /** Used when there is no `content`. */
  html?: string;
  /** Told of a pressed link, which then opens outside the app. */
  onLinkPress?: (url: string) => void;
  renderOptions?: RenderOptions;
  testID?: string;
}

/** Draws the back end's markdown or HTML through a syntax tree, so nothing in it can run. */
export function MarkdownRenderer({
  components = {},
  content,
  html,
  onLinkPress,
  renderOptions,
  testID,
}: MarkdownRendererProps) {
  const { tokens } = useComponentsTheme('markdownRenderer');
  const { children } = useMemo(() => (content ? fromMarkdown(content) : fromHtml(html ?? '')), [content, html]);
  const elements = nodeToElements(children, { bodyPreset: 'bodyMedium', ...renderOptions, components, onLinkPress });
  if (!elements) return null;
  return (
    <View style={{ gap: tokens.contentGap }} testID={testID}>
      {elements}
    </View>
  );
}
