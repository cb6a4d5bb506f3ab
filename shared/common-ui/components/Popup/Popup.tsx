/*
 * Shows a title, a message and answer buttons on a card over a backdrop. The requested visibility
 * first passes the screen's focus and the popup's turn; the outcome drives the transition, which
 * decides whether anything is rendered and supplies the progress that fades and scales the card.
 * Heights measured during layout tell whether the message scrolls, and so whether it gets a
 * dividing line and a tab stop. With large text, the title and the buttons move into the scrolling
 * area.
 */
import { type ReactNode, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { useOpeningGuard } from '@core/hooks/usePressGuard';
import { useInsets } from '@platform/safeArea';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { spacing } from '../../theming/metrics';
import { Button } from '../Button/Button';
import { firstFocus } from '../Modal/firstFocus';
import { ModalPriority, usePopupTurn } from '../Modal/ModalContext';
import { ModalFrame, useIsScreenFocused } from '../Modal/ModalFrame';
import { useModalTransition, type TransitionEvents } from '../Modal/useModalTransition';
import { Text } from '../Text/Text';

export interface PopupButton {
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
  /** "cancel" marks the dismissive choice. */
  style?: 'cancel' | 'default';
  testID?: string;
  text: string;
}

export interface PopupProps extends TransitionEvents {
  buttons?: PopupButton[];
  message?: ReactNode;
  /** The system's back action. A press on the backdrop does nothing: a popup asks for an answer. */
  onRequestClose?: () => void;
  priority?: ModalPriority;
  styles?: StyleOverrides<'popup'>;
  testID?: string;
  title?: string;
  visible: boolean;
}

export function Popup(props: PopupProps) {
  const { buttons = [], message, onRequestClose, priority = ModalPriority.DEFAULT, testID, title } = props;
  const styles = useStyles('popup', props.styles);
  // The focus hook stands first in the `&&` so that it runs on every render. With the operands
  // swapped, a hidden popup would skip it and break the order of hooks.
  const visible = usePopupTurn(useIsScreenFocused() && props.visible, priority);
  // Follows the resolved visibility, not `props.visible`, so `onHide` can also be called when the
  // screen loses focus while the caller still asks for the popup.
  const { mounted, progress } = useModalTransition(visible, props);
  const openingGuard = useOpeningGuard(visible);
  const hasLargeText = useHasLargeText();
  const { bottom, top } = useInsets();
  // Infinite until the first layout, so a message measured before its view does not count as
  // scrolling.
  const [viewHeight, setViewHeight] = useState(Infinity);
  const [messageHeight, setMessageHeight] = useState(0);
  // Has to stay below all the hooks, which must run whether or not the popup is mounted.
  if (!mounted) return null;

  // One unit of slack ignores fractional differences: a message of 300.4 in a view of 300 does not
  // scroll, one of 302 does.
  const scrolls = messageHeight > viewHeight + 1;
  const heading = title ? (
    <Text {...firstFocus} h3 role="heading" styles={styles.titleText}>
      {title}
    </Text>
  ) : null;
  const answers = (
    <View style={[styles.buttonsContainer, buttons.length > 2 && layout.stacked]}>
      {buttons.map(({ style, text, ...button }, index) => (
        <Button key={index} {...button} compact inverted={style === 'cancel'} styles={styles.button} title={text} />
      ))}
    </View>
  );
  // Maps the progress onto the range from `from` to 1. Halfway, the opacity is 0.55 and the scale
  // 0.97.
  const appear = (from: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [from, 1] });

  // Still rendered while `visible` is false and the card animates out. The larger inset pads both
  // top and bottom, which keeps the card centered: insets of 47 and 34 give 47 on either side,
  // provided `spacing.u20` is less.
  return (
    <ModalFrame
      backdropColor={styles.backdropColor}
      label={title}
      onRequestClose={onRequestClose}
      progress={progress}
      visible={visible}
    >
      <View style={[styles.modalContentContainer, { paddingVertical: Math.max(top, bottom, spacing.u20) }]}>
        <Animated.View
          style={[styles.popupContainer, { opacity: appear(0.1), transform: [{ scale: appear(0.94) }] }]}
          testID={testID}
        >
          {!hasLargeText && heading}
          <View style={[styles.contentContainer, hasLargeText && layout.whole]}>
            <ScrollView
              alwaysBounceVertical={false}
              keyboardShouldPersistTaps="handled"
              onContentSizeChange={(_, height) => setMessageHeight(height)}
              onLayout={(event) => setViewHeight(event.nativeEvent.layout.height)}
              style={styles.scrollContainer}
              tabIndex={scrolls ? 0 : undefined}
            >
              {/* Fixed, they would leave the message no room, or each other. */}
              {hasLargeText && heading}
              {typeof message === 'string' ? (
                <Text body styles={styles.messageText}>
                  {message}
                </Text>
              ) : (
                message
              )}
              {hasLargeText && answers}
            </ScrollView>
          </View>
          {scrolls && !hasLargeText && <View style={styles.horizontalRule} />}
          {!hasLargeText && answers}
        </Animated.View>
      </View>
      {openingGuard}
    </ModalFrame>
  );
}

/**
 * These follow the sheet's styles in their arrays because they override them: `stacked` undoes the
 * wrapping row, and `whole` lifts the height limit once the scrolling area also holds the title
 * and the buttons.
 */
const layout = StyleSheet.create({
  // Two stand side by side, the way out first. More stand in their order.
  stacked: { flexDirection: 'column', flexWrap: 'nowrap' },
  whole: { maxHeight: '100%' },
});
