import { formatLabel } from '@core/format';
import type { ContentBlock } from '@core/models';

/** A text of the finder with its placeholders filled. Its links stay as they are. */
export const fillBlock = (block: ContentBlock, values: Record<string, string | undefined>): ContentBlock => ({
  ...block,
  content: typeof block.content === 'string' ? formatLabel(block.content, values) : block.content,
});
