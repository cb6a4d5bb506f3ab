/*
 * Shows its children plainly until their measured height exceeds the threshold, then shows a cut
 * copy with a show-more link instead. The first copy stays mounted as an invisible mirror outside
 * the flow, so its full height is still measured while the accordion draws the children a second
 * time. State inside the children is therefore not shared between the copies.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import { applyStyles } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Accordion } from '../Accordion/Accordion';
import { Text } from '../Text/Text';

export interface AccordionIfNeededProps {
  children?: ReactNode;
  content?: ContentOverrides<'accordionIfNeeded'>;
  /** Taller content is cut to this height, with a show-more link. */
  contentThreshold: number;
  onVisibilityToggle?: (expanded: boolean) => void;
  styles?: StyleOverrides<'accordionIfNeeded'>;
  testID?: string;
}

export function AccordionIfNeeded({
  children,
  contentThreshold,
  onVisibilityToggle,
  testID,
  ...overrides
}: AccordionIfNeededProps) {
  const { styles, content } = useComponentContext('accordionIfNeeded', overrides.styles, overrides.content);
  const [height, setHeight] = useState(0);
  const [expanded, setExpanded] = useState(false);
  // Height starts at 0, so the first render is plain. With a threshold of 100, a height of 100
  // stays plain and 101 brings the accordion.
  const needed = height > contentThreshold;

  // The threshold travels as the content container's `minHeight`, which Accordion turns into the
  // `maxHeight` of its closed content.
  return (
    <View style={{ overflow: 'hidden' }}>
      <View
        aria-hidden={needed}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={needed && styles.mirrorContainer}
        testID={testID}
      >
        {children}
      </View>
      {needed && (
        <Accordion
          singleLine
          expanded={expanded}
          hideContentWhenCollapsed={false}
          label={expanded ? content.showLess : content.showMore}
          onVisibilityToggle={(open) => {
            // Kept here too, since the link's label and the ellipsis depend on it. The accordion
            // already has this state when it comes back as `expanded`, so no focus moves.
            setExpanded(open);
            onVisibilityToggle?.(open);
          }}
          styles={applyStyles(styles, { accordion: { contentContainer: { minHeight: contentThreshold } } }).accordion}
        >
          {children}
          {!expanded && (
            <Text aria-hidden styles={styles.elipsis}>
              {content.elipsis}
            </Text>
          )}
        </Accordion>
      )}
    </View>
  );
}
