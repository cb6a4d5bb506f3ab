/*
 * Draws a text button between two dividers, with a label and a chevron that follow the expanded
 * prop. It does not hold the open state: a press only calls onPress, and the caller answers by
 * passing a new value. That change swaps the label and starts the turn of the icon.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import type { ActionAnalytics } from '../../analytics';
import { useComponentsContent } from '../../content';
import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { Button } from '../Button/Button';
import { Divider } from '../Divider/Divider';

export interface ExpandableActionProps extends ActionAnalytics {
  accessibilityLabel?: string;
  'aria-controls'?: string;
  /**
   * Replaces the kit's wording while the section is open; expandLabel does so while it is closed.
   */
  collapseLabel?: string;
  expanded: boolean;
  expandLabel?: string;
  id?: string;
  onPress: () => void;
  testID?: string;
  tokens?: TokenOverrides<'expandableAction'>;
}

const ANIMATION_DURATION = 200;

/** Opens and closes a section, which the caller draws. */
export function ExpandableAction({
  collapseLabel,
  expanded,
  expandLabel,
  testID = 'expandable-action',
  tokens: overrides,
  ...props
}: ExpandableActionProps) {
  const { tokens } = useComponentsTheme('expandableAction', overrides);
  const content = useComponentsContent('expandableAction');

  // Starts at the angle that fits the first value, so a section that is open from the outset shows
  // no turning.
  const turn = useSharedValue(expanded ? 180 : 0);
  useEffect(() => {
    // The downward chevron turns by 180 degrees to point up, and back to 0 on closing.
    turn.set(withTiming(expanded ? 180 : 0, { duration: ANIMATION_DURATION }));
  }, [expanded, turn]);
  const iconStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));

  // One element serves on both sides of the button; each takes an equal share of the free width,
  // which keeps the button centred.
  const divider = <Divider style={[styles.divider, { backgroundColor: tokens.dividerColor }]} />;
  return (
    <View style={[styles.container, { gap: tokens.gap }]} testID={testID}>
      {divider}
      <Button
        {...props}
        accessibilityState={{ expanded }}
        animatedIconStyle={iconStyle}
        aria-expanded={expanded}
        icon="chevron-down"
        label={expanded ? (collapseLabel ?? content.collapse) : (expandLabel ?? content.expand)}
        testID={`${testID}-button`}
        variant="text"
      />
      {divider}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flexDirection: 'row' },
  divider: { flex: 1 },
});
