/*
 * Shows a header row with optional content in a card beneath it. It keeps no state: a press only
 * calls onToggle, and the parent must pass back the new `expanded` for anything to change.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MIN_TOUCH_TARGET } from '../../theming/metrics';
import { Card } from '../Card/Card';
import { Touchable } from '../Touchable/Touchable';

interface ConditionalAccordionProps {
  /**
   * Decides only whether the header can be pressed and shows the icon. The content follows
   * `expanded` alone, so with this false and `expanded` true the card is open and the user cannot
   * close it.
   */
  canExpand: boolean;
  disabled?: boolean;
  expandIcon?: ReactNode;
  expanded: boolean;
  expandedContent: ReactNode;
  expandedContentStyles?: ViewStyle;
  headerContent: ReactNode;
  headerStyles?: StyleProp<ViewStyle>;
  onToggle: () => void;
}

export function ConditionalAccordion({
  canExpand,
  disabled,
  expandIcon,
  expanded,
  expandedContent,
  expandedContentStyles = {},
  headerContent,
  headerStyles,
  onToggle,
}: ConditionalAccordionProps) {
  // Its flex of 1 takes the free width, which pushes the icon to the end of the row.
  const header = <View style={styles.headerContent}>{headerContent}</View>;
  return (
    <View>
      {canExpand ? (
        <Touchable
          aria-expanded={expanded}
          disabled={disabled}
          onPress={onToggle}
          style={[styles.headerRow, headerStyles]}
        >
          {header}
          {expandIcon}
        </Touchable>
      ) : (
        <View style={[styles.headerRow, headerStyles]}>{header}</View>
      )}
      {expanded && <Card styles={{ container: expandedContentStyles }}>{expandedContent}</Card>}
    </View>
  );
}

const styles = StyleSheet.create({
  headerContent: { flex: 1 },
  headerRow: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: MIN_TOUCH_TARGET,
  },
});
