/*
 * Shows a card over the screen with a title, a body, children and a row of buttons, in that order
 * and each optional. isVisible and the focus of the screen together drive the opening guard, the
 * transition and the modal frame, and the transition's progress fades the card. Whether it is open
 * is not stored here: a press only calls the caller back, and the popup goes when isVisible turns
 * false or the screen loses focus.
 */
import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { useInsets } from '@platform/safeArea';
import {
  ModalFrame,
  useHasLargeText,
  useIsScreenFocused,
  useModalTransition,
  useOpeningGuard,
  type Overrides,
} from '@ui';

import { Button } from '../Buttons/Button';
import { ButtonType } from '../Buttons/variants';
import { HorizontalRule } from '../HorizontalRule/HorizontalRule';
import type { StyleTree } from '../theming/createStyles';
import { centered } from '../theming/shapes';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy, H3 } from '../Typography/Typography';

interface PopupButton {
  onPress?: () => void;
  text: string;
  /**
   * Left out, it counts as secondary.
   */
  type?: 'primary' | 'secondary';
}

interface PopupProps {
  body?: string;
  /**
   * An empty array still draws the rule above the buttons; undefined leaves out both.
   */
  buttons?: PopupButton[];
  children?: ReactNode;
  /** The caller hides the popup, after a press on a button too. */
  isVisible: boolean;
  /** A press outside the card, or the system's back button. */
  onBackdropPress?: () => void;
  styleOverrides?: Overrides<StyleTree['popup']>;
  title?: string;
}

const selectSheet = (tree: StyleTree) => tree.popup;

const buttonOverrides = { buttonText: { fontSize: 12 }, stretchGuard: { flex: 0 } };

export function Popup({ body, buttons, children, isVisible, onBackdropPress, styleOverrides, title }: PopupProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const hasLargeText = useHasLargeText();
  // The larger inset pads both ends, which keeps the card in the middle: 59 and 34 give 59 above
  // and below, and without insets it is 20.
  const { bottom, top } = useInsets();
  // The hook stands first: behind isVisible it would be skipped while that is false, and React
  // needs the same hooks on each render.
  const visible = useIsScreenFocused() && isVisible;
  const openingGuard = useOpeningGuard(visible);
  const { mounted, progress } = useModalTransition(visible);
  // mounted decides here and not visible, which leaves the transition free to keep the card drawn
  // after visible turns false. New hooks belong above this return.
  if (!mounted) return null;

  // Built in one place for two spots: inside the scroll view with large text, below it otherwise.
  // The index is the key, since two buttons may carry the same text.
  const answers = buttons ? (
    <View>
      <HorizontalRule />
      <View style={styles.buttonContainer}>
        {buttons.map(({ onPress, text, type }, index) => (
          <Button
            accessibilityLabel={text}
            buttonText={text}
            key={index}
            onPress={onPress}
            styleOverrides={buttonOverrides}
            type={type === 'primary' ? ButtonType.SMALL_PRIMARY_ACTIVE : ButtonType.SMALL_SECONDARY_ACTIVE}
          />
        ))}
      </View>
    </View>
  ) : null;

  // The scroll view repeats the container's gap, which by itself reaches only the card's direct
  // children.
  return (
    <ModalFrame
      label={title ?? body}
      onBackdropPress={onBackdropPress}
      onRequestClose={onBackdropPress}
      progress={progress}
      visible={visible}
    >
      <View style={[layout.stage, { paddingVertical: Math.max(top, bottom, 20) }]}>
        <Animated.View style={[layout.card, styles.container, { opacity: progress }]}>
          <ScrollView
            alwaysBounceVertical={false}
            contentContainerStyle={{ gap: styles.container.gap }}
            // Takes the first focus: a key that was meant for the screen must not press a button.
            tabIndex={0}
          >
            {title ? (
              <H3 accessibilityLabel={title} styleOverrides={{ h3: styles.title }} testID={title}>
                {title}
              </H3>
            ) : null}
            {body ? <BodyCopy style={styles.body}>{body}</BodyCopy> : null}
            {children}
            {/* Fixed, they would leave the text no room. */}
            {hasLargeText && answers}
          </ScrollView>
          {!hasLargeText && answers}
        </Animated.View>
      </View>
      {openingGuard}
    </ModalFrame>
  );
}

/**
 * box-none lets a press beside the card through to what lies behind the stage, while the card
 * still takes its own. The card grows no higher than the stage; longer content scrolls.
 */
const layout = StyleSheet.create({
  card: { maxHeight: '100%' },
  stage: { ...centered, flex: 1, padding: 20, pointerEvents: 'box-none' },
});
