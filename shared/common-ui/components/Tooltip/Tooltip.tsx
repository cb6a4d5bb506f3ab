/*
 * Opens a drawer with an explanation when its icon, or the content beside the icon, is pressed.
 * The open state lives here; a press, a close request from the drawer and the `toggle` of the ref
 * all go through the same function, which also tells the parent. Texts and styles come from the
 * theme context, with variants for the size and for a missing icon.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';

import { renderAccessory, type Accessory } from '../../icons/renderIcon';
import { useComponentContext } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { Drawer } from '../Drawer/Drawer';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { tooltipVariants } from './tooltipStyles';

/**
 * Lets a parent open or close the drawer without a press on the tooltip.
 */
export interface TooltipHandle {
  toggle: () => void;
}

export interface TooltipProps {
  accessibilityLabel?: string;
  accessoryStart?: Accessory;
  body?: ReactNode;
  /** What the icon stands beside. */
  children?: ReactNode;
  noIcon?: boolean;
  /**
   * Called on opening and on closing, with the new state.
   */
  onToggle?: (opened: boolean) => void;
  ref?: Ref<TooltipHandle>;
  size?: 'body' | 'bodySmall';
  styles?: StyleOverrides<'tooltip'>;
  testID?: string;
  title?: string;
}

export function Tooltip({
  accessibilityLabel,
  accessoryStart,
  body,
  children,
  noIcon,
  onToggle,
  ref,
  size,
  styles: overrides,
  testID,
  title,
}: TooltipProps) {
  const { content, styles: sheet } = useComponentContext('tooltip', overrides);
  // Without a `size` neither size variant applies: the icon keeps its base size, while a string
  // child is still set in the `body` preset.
  const styles = applyLayers(sheet, {
    params: { body: size === 'body', bodySmall: size === 'bodySmall', noIcon },
    variants: tooltipVariants,
  });
  const [opened, setOpened] = useState(false);
  const toggle = () => {
    setOpened(!opened);
    onToggle?.(!opened);
  };
  // Without a dependency list the handle is renewed after each render, so `toggle` sees the
  // current `opened`. A handle made only once would keep asking to open.
  useImperativeHandle(ref, () => ({ toggle }));

  // With children, their text names the control and the purpose becomes its hint. A lone icon has
  // no text, so the purpose is its label. An `accessibilityLabel` from the caller wins in both
  // cases.
  const purpose = title ? template(content.aboutAccessibilityLabel, { title }) : content.accessibilityLabel;

  // A plain string as child or body is wrapped in a styled `Text`; any other node is rendered as
  // it is given. The drawer is visible whenever it asks to be closed, so `toggle` closes it then.
  return (
    <View style={styles.container}>
      <Touchable
        accessibilityHint={children ? purpose : undefined}
        aria-expanded={opened}
        aria-label={accessibilityLabel ?? (children ? undefined : purpose)}
        onPress={toggle}
        style={styles.touchableContainer}
        testID={testID}
      >
        {renderAccessory(accessoryStart, styles.accessoryStart)}
        {typeof children === 'string' ? (
          <Text preset={size ?? 'body'} styles={styles.label}>
            {children}
          </Text>
        ) : (
          children && <View style={styles.childrenContainer}>{children}</View>
        )}
        {!noIcon && <styles.Icon style={styles.icon} />}
      </Touchable>
      <Drawer accessibilityLabel={title ?? purpose} onRequestClose={toggle} title={title} visible={opened}>
        {typeof body === 'string' ? (
          <Text body styles={styles.bodyText}>
            {body}
          </Text>
        ) : (
          body
        )}
      </Drawer>
    </View>
  );
}
