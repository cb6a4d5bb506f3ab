import { memo, useEffect, useState } from 'react';

import { BlockKitRenderer, type BlockKitRendererProps } from '../../components/blocks/BlockKitRenderer';
import { Entrance } from './Entrance';

interface ChatRowProps extends BlockKitRendererProps {
  /** By key. Grows as rows are drawn. */
  drawnRows: Set<string>;
  isAnswer: boolean;
  isNewest: boolean;
  position: number;
  rowKey: string;
}

/**
 * One block. It enters once, and not again when it comes back into view. Kept between renders, because
 * the list draws all its rows anew for each one that it adds.
 */
export const ChatRow = memo(function ChatRow(props: ChatRowProps) {
  const { drawnRows, isAnswer, isNewest, position, rowKey, ...block } = props;
  const [isNews] = useState(() => isAnswer && !drawnRows.has(rowKey));
  useEffect(() => void drawnRows.add(rowKey), [drawnRows, rowKey]);
  return (
    <Entrance isNewest={isNewest && isNews} position={position}>
      <BlockKitRenderer {...block} />
    </Entrance>
  );
});
