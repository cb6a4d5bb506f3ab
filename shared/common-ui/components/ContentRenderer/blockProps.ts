import type { ReactNode, Ref } from 'react';
import type { HostInstance } from 'react-native';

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
  /** Set for the first heading. */
  titleRef?: Ref<HostInstance>;
}

export const blockText = ({ content }: ContentBlock) => (typeof content === 'string' ? content : '');

export const childrenOf = ({ content }: ContentBlock) => (Array.isArray(content) ? content : []);
