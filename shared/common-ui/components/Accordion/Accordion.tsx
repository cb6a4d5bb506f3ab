/*
 * Draws a header that opens and closes the content below it, keeping the open state itself while
 * following changes of `expanded`. A press flips the state and reports it to the caller. A changed
 * prop resets the state during render without a report, and if that opens the accordion, an effect
 * moves the accessibility focus to it. The state then picks the style layers and decides whether
 * the children are drawn.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type HostInstance, View, type ViewStyle } from 'react-native';

import { FocusTarget } from '@platform/accessibility/FocusTarget';

import { useAccessibility } from '../../hooks/useAccessibility';
import { renderAccessory, type Accessory } from '../../icons/renderIcon';
import { ComponentsContext, useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { useChildComponentContext } from '../Card/useChildComponentContext';
import { Link } from '../Link/Link';
import { negate, useScrollContext } from '../ScrollView/ScrollContext';
import { Text } from '../Text/Text';
import { TextOrElement } from '../Text/TextOrElement';
import { Touchable } from '../Touchable/Touchable';
import { accordionStates, accordionVariants } from './accordionStyles';

export interface AccordionProps {
  accessibilityLabel?: string;
  accessoryStart?: Accessory | null;
  children?: ReactNode;
  description?: string;
  /**
   * Goes to the header's press target; a change of `expanded` still opens or closes the accordion.
   */
  disabled?: boolean;
  /** The state at first; the accordion also follows every later change of it, and takes the focus if that opens it. */
  expanded?: boolean;
  /** Reaches the edges of the enclosing scroll view. */
  fullWidth?: boolean;
  /** False keeps the content drawn while closed, cut to the content container's `minHeight`. */
  hideContentWhenCollapsed?: boolean;
  inverted?: boolean;
  label: string;
  /**
   * Called on a press with the new state, and not when `expanded` changes.
   */
  onVisibilityToggle?: (expanded: boolean) => void;
  rightNode?: ReactNode;
  /** A show-more link in place of the header row. */
  singleLine?: boolean;
  styles?: StyleOverrides<'accordion'>;
  testID?: string;
}

export function Accordion({
  accessibilityLabel,
  accessoryStart,
  children,
  description,
  disabled,
  expanded: requested = false,
  fullWidth,
  hideContentWhenCollapsed = true,
  inverted,
  label,
  onVisibilityToggle,
  rightNode,
  singleLine,
  styles: overrides,
  testID,
}: AccordionProps) {
  // `requested` holds the prop value last seen, which tells a change of the prop from a press.
  // `isLed` starts false, so an accordion mounted open does not take the focus.
  const [state, setState] = useState({ expanded: requested, isLed: false, requested });
  const { expanded } = state;
  // Setting state during render makes React render again before anything is committed, and storing
  // the new `requested` ends the repetition. If a press has already opened the accordion when the
  // prop turns true, `isLed` stays false and the focus is left alone.
  if (state.requested !== requested) setState({ expanded: requested, isLed: requested && !expanded, requested });

  // A browser gives no focus to a disabled button, such as the header of a section that has to stay open.
  const ledRef = useRef<HostInstance>(null);
  const { setAccessibilityFocus } = useAccessibility();
  // Depends on the whole state object, so the next state change, such as a press, runs the cleanup
  // and cancels the earlier focus request.
  useEffect(() => (state.isLed ? setAccessibilityFocus(ledRef).cancel : undefined), [setAccessibilityFocus, state]);

  const styles = applyLayers(useStyles('accordion', overrides), {
    params: { disabled, expanded, fullWidth, inverted, singleLine },
    states: accordionStates,
    variants: accordionVariants,
  });
  const childContext = useChildComponentContext({ inverted });
  // Cancels the scroll view's side padding for a full-width accordion.
  const marginHorizontal = negate(useScrollContext()?.paddingHorizontal);

  const header = {
    accessibilityLabel,
    accessibilityRole: 'button' as const,
    'aria-expanded': expanded,
    disabled,
    // Keeps `requested` as it is, or the next render would take the press for a change of the prop
    // and undo it.
    onPress: () => {
      setState({ expanded: !expanded, isLed: false, requested });
      onVisibilityToggle?.(!expanded);
    },
    ref: disabled ? undefined : ledRef,
    testID,
  };
  // Limits closed content that stays drawn. A sheet without a `minHeight` leaves `maxHeight`
  // undefined, so nothing is cut then.
  const clipped: ViewStyle = { maxHeight: styles.contentContainer.minHeight, overflow: 'hidden' };

  // The focus ref sits on the wrapper while disabled and on the header otherwise, so one element
  // holds it at a time.
  return (
    <FocusTarget
      ref={disabled ? ledRef : undefined}
      style={[fullWidth && !singleLine && { marginHorizontal }, styles.container]}
    >
      {singleLine ? (
        <Link {...header} iconEnd icon={styles.Icon} inverted={inverted} label={label} styles={styles.link} />
      ) : (
        <Touchable {...header} style={styles.headerContainer}>
          {renderAccessory(accessoryStart, styles.accessoryIcon)}
          <View style={styles.labelsContainer}>
            <Text h5 styles={styles.label}>
              {label}
            </Text>
            <TextOrElement bodySmall styles={styles.description}>
              {description}
            </TextOrElement>
          </View>
          {rightNode}
          <styles.Icon style={styles.icon} />
        </Touchable>
      )}
      {children && (expanded || !hideContentWhenCollapsed) ? (
        <View style={[styles.contentContainer, !expanded && clipped]}>
          <ComponentsContext value={childContext}>{children}</ComponentsContext>
        </View>
      ) : null}
    </FocusTarget>
  );
}
