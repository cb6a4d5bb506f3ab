import type { ReactNode } from 'react';

import type { ContentBlock } from '@core/models';

import type { ContentRendererSheet } from './contentRendererStyles';

export interface BlockProps {
  contentBlock: ContentBlock;
  /** Set for the children of an action group, whose buttons are small. */
  inActionGroup?: boolean;
  numberOfLines?: number;
  onElipsizeChange?: (isCut: boolean) => void;
  onInlinePress: (item: ContentBlock) => void;
  onPress: (block: ContentBlock) => void;
  /** Draws the children of a group. */
  renderBlock: (index: number, props: BlockProps) => ReactNode;
  styles: ContentRendererSheet;
}

export const blockText = ({ content }: ContentBlock) => (typeof content === 'string' ? content : '');

export const childrenOf = ({ content }: ContentBlock) => (Array.isArray(content) ? content : []);
