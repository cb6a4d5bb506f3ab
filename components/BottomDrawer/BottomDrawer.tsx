/*
 * Slides a dialog up from the bottom edge of the screen over a backdrop. The caller's flag and the
 * focus of the screen together decide the visibility, which drives a transition: its progress
 * moves the panel and goes to the frame, and its mounted flag decides whether anything is
 * rendered. No open state is kept here. The close button, the backdrop and a close request from
 * the frame all end in the caller's handler.
 */
import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useInsets } from '@platform/safeArea';
import { ModalFrame, Touchable, useIsScreenFocused, useModalTransition, useOpeningGuard, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { touchTargetAround } from '../theming/shapes';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { BodyCopy } from '../Typography/Typography';
import { Mascot } from './Mascot';

interface BottomDrawerProps {
  body?: string;
  children?: ReactNode;
  heading?: string;
  /** The caller then hides the drawer. */
  onClosePressed?: () => void;
  /** Puts the mascot beside the title, which is smaller then. */
  showTavrin?: boolean;
  /**
   * Not enough by itself: the screen must have focus too.
   */
  showing: boolean;
  styleOverrides?: Overrides<StyleTree['bottomDrawer']>;
  /**
   * Labels the frame as well. The heading stands in only for a title that is null or undefined,
   * not for an empty one.
   */
  title?: string;
}

const selectSheet = (tree: StyleTree) => tree.bottomDrawer;

export function BottomDrawer(props: BottomDrawerProps) {
  const { body, children, heading, onClosePressed, showTavrin, title } = props;
  const styles = useStyles(selectSheet, props.styleOverrides);
  const texts = useTexts();
  // The hook has to stand on the left. On the right of && it would be skipped while showing is
  // false, and the order of hooks would change between renders.
  const visible = useIsScreenFocused() && props.showing;
  const openingGuard = useOpeningGuard(visible);
  const { mounted, progress } = useModalTransition(visible);
  const { height } = useWindowDimensions();
  const { bottom, top } = useInsets();
  // Hooks must stay above this return, or their number would change when the drawer mounts.
  if (!mounted) return null;

  // The colour goes to the frame's backdrop. Left in the stage, it would slide along with the
  // panel.
  const { backgroundColor, ...stage } = styles.container;
  // At progress 0 the panel lies one window height too low, at 1 it is in place. In a window 800
  // high, a progress of 0.25 gives an offset of 600.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <ModalFrame
      backdropColor={backgroundColor}
      label={title ?? heading}
      onBackdropPress={onClosePressed}
      onRequestClose={onClosePressed}
      progress={progress}
      visible={visible}
    >
      <Animated.View style={[stage, layout.stage, { paddingTop: top + 40, transform: [{ translateY }] }]}>
        <View style={[layout.dialog, styles.dialog]}>
          <ScrollView
            alwaysBounceVertical={false}
            contentContainerStyle={{ paddingBottom: bottom }}
            keyboardShouldPersistTaps="handled"
            tabIndex={0}
          >
            <View style={styles.titleContainer}>
              {showTavrin ? <Mascot /> : null}
              {title ? (
                <KitText
                  accessibilityRole="header"
                  look={showTavrin ? styles.titleTextSmall : styles.titleText}
                  maxFontSizeMultiplier={1.5}
                >
                  {title}
                </KitText>
              ) : null}
            </View>
            {heading ? <BodyCopy styleOverrides={{ bodyCopy: styles.tooltipHeader }}>{heading}</BodyCopy> : null}
            {body ? <BodyCopy styleOverrides={{ bodyCopy: styles.tooltipBody }}>{body}</BodyCopy> : null}
            {children}
          </ScrollView>
          <View style={styles.closeButton}>
            <Touchable accessibilityLabel={texts.close} onPress={onClosePressed} style={touchTargetAround(20)}>
              <Icon name={IconNames.DELETE} style={styles.closeIcon} />
            </Touchable>
          </View>
        </View>
      </Animated.View>
      {openingGuard}
    </ModalFrame>
  );
}

/**
 * With box-none the stage itself takes no presses, so those above the dialog reach what lies
 * behind, while the dialog still gets its own. The maximum height holds the dialog within the
 * stage, and longer content scrolls.
 */
const layout = StyleSheet.create({ dialog: { maxHeight: '100%' }, stage: { pointerEvents: 'box-none' } });
