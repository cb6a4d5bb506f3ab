import { fromMarkdown } from 'mdast-util-from-markdown';
import { useMemo } from 'react';
import { type TextStyle, View } from 'react-native';

import { fromHtml } from '@core/content';
import { openOutside } from '@core/device';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import type { TextPreset } from '../Text/textPresets';
import { renderNodes } from './renderNodes';

interface MarkdownRendererProps {
  /** The looks of the HTML's classes. A `display` of "none" leaves their elements out. */
  classStyles?: Readonly<Record<string, TextStyle>>;
  content?: string;
  /** Used when there is no `content`. */
  html?: string;
  /** Follows a link that names another article of ours. Without it such a link goes by its address. */
  onArticlePress?: (articleId: string) => void;
  /** Opens the address outside the app unless given. */
  onLinkPress?: (url: string) => void;
  /** `headerScope` is the preset level of a top heading: with 3, "#" is drawn as h3 and "##" as h4. */
  renderOptions?: { bodyPreset?: TextPreset; headerScope?: number };
  styles?: StyleOverrides<'markdown'>;
  testID?: string;
}

const NO_CLASSES = {};

const hiddenIn = (classStyles: Readonly<Record<string, TextStyle>>) =>
  Object.keys(classStyles).filter((name) => classStyles[name]?.display === 'none');

/** Draws outside markdown or HTML through a syntax tree, so nothing in it can run. */
export function MarkdownRenderer({
  classStyles = NO_CLASSES,
  content,
  html = '',
  onArticlePress,
  onLinkPress = openOutside,
  renderOptions,
  styles: overrides,
  testID,
}: MarkdownRendererProps) {
  const styles = useStyles('markdown', overrides);
  const { children } = useMemo(
    () => (typeof content === 'string' ? fromMarkdown(content) : fromHtml(html, hiddenIn(classStyles))),
    [classStyles, content, html],
  );
  const definitions = new Map(
    children.filter((node) => node.type === 'definition').map(({ identifier, url }) => [identifier, url]),
  );
  const { bodyPreset = 'body', headerScope = 1 } = renderOptions ?? {};

  return (
    <View style={styles.container} testID={testID}>
      {renderNodes(children, {
        bodyPreset,
        classStyles,
        definitions,
        headerScope,
        onArticlePress,
        onLinkPress,
        styles,
      })}
    </View>
  );
}
