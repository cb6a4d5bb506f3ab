/*
 * Resolves the content into blocks and draws them in order inside one container. The hook supplies
 * the blocks and the press handlers, which are bundled with the styles and the render function
 * into props that every block receives. Groups use that render function for their children.
 */
import { View } from 'react-native';

import { useThemeStyles } from '../../hooks/useThemeStyles';
import type { Overrides } from '../../theming/types';
import { ScrollView } from '../ScrollView/ScrollView';
import type { BlockProps } from './blockProps';
import { contentRendererStyles, type ContentRendererSheet } from './contentRendererStyles';
import { mapTypeToComponent } from './mapTypeToComponent';
import { useContentRenderer, type ContentOptions } from './useContentRenderer';

export interface ContentRendererProps
  extends ContentOptions, Pick<BlockProps, 'numberOfLines' | 'onElipsizeChange' | 'titleRef'> {
  /**
   * For a caller that already scrolls, or wants the blocks inline.
   */
  noScrollView?: boolean;
  styles?: Overrides<ContentRendererSheet>;
}

/** Draws content blocks, and wires their links to navigation, the browser and the dialler. */
export function ContentRenderer({
  noScrollView,
  numberOfLines,
  onElipsizeChange,
  styles: overrides,
  titleRef,
  ...options
}: ContentRendererProps) {
  const { contentBlocks, ...handlers } = useContentRenderer(options);
  const styles = useThemeStyles(contentRendererStyles, overrides);
  const shared = { ...handlers, numberOfLines, onElipsizeChange, renderBlock: mapTypeToComponent, styles };
  // The first top-level heading, H1 to H5 alike; headings inside groups are not searched.
  // Comparing by identity below gives the ref to that block alone.
  const title = contentBlocks.find(({ type }) => /^H\d$/.test(type));

  const page = (
    <View style={styles.container}>
      {contentBlocks.map((contentBlock, index) =>
        mapTypeToComponent(index, {
          ...shared,
          contentBlock,
          titleRef: contentBlock === title ? titleRef : undefined,
        }),
      )}
    </View>
  );
  return noScrollView ? page : <ScrollView>{page}</ScrollView>;
}
