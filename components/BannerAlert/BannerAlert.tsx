/*
 * Shows a message over the screen until its time is up or the user dismisses it. An effect turns
 * each new message into two timers, one that shows it and one that hides it. What is drawn depends
 * on the shown message still being the current one and on the screen having focus. The transition
 * then decides how long the frame stays mounted.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useInsets } from '@platform/safeArea';
import { firstFocus, ModalFrame, useIsScreenFocused, useModalTransition, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { BodyCopy } from '../Typography/Typography';
import type { BannerAlertMessage } from './BannerAlertMessage';

interface BannerAlertProps {
  /** Shown until its time is up, or until a press. A new message shows anew. */
  message?: BannerAlertMessage;
  styleOverrides?: Overrides<StyleTree['bannerAlert']>;
}

/** A timer that is set for longer ends at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

const selectSheet = (tree: StyleTree) => tree.bannerAlert;

export function BannerAlert({ message, styleOverrides }: BannerAlertProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const { bottom } = useInsets();
  // Set apart from the prop so that a press can hide a message that the parent still passes.
  const [shown, setShown] = useState<BannerAlertMessage>();
  const hide = () => setShown(undefined);

  // Depends on the message object alone: a dismissed one stays away until a different object
  // arrives, even one with the same text. The cleanup stops both timers, so an old message cannot
  // hide its successor.
  useEffect(() => {
    // A missing or expired message gives zero or less and sets no timer.
    const remaining = (message?.showUntilTime ?? 0) - Date.now();
    if (remaining <= 0) return;
    const timers = [setTimeout(setShown, 0, message), setTimeout(hide, Math.min(remaining, LONGEST_TIMER))];
    return () => timers.forEach(clearTimeout);
  }, [message]);

  // Compared by identity, so a replaced message disappears at once, before the timer shows the new
  // one.
  const current = shown === message ? message : undefined;
  // The hook stands first because `&&` would skip it if it came second, and hooks have to run in
  // every render. Losing focus hides the banner without stopping its timers.
  const visible = useIsScreenFocused() && Boolean(current);
  const { mounted, progress } = useModalTransition(visible);
  if (!mounted) return null;

  // A title "Saved" and a body "All done" are read as "Saved. All done"; a missing part leaves no
  // stray separator.
  const label = current?.accessibilityLabel ?? [current?.title, current?.body].filter(Boolean).join('. ');
  return (
    <ModalFrame
      backdropColor={styles.container.backgroundColor}
      label={label}
      onBackdropPress={hide}
      onRequestClose={hide}
      progress={progress}
      visible={visible}
    >
      <Animated.View style={[styles.containerView, layout.stage, { bottom, opacity: progress }]}>
        <View
          accessibilityLabel={label}
          accessible
          onResponderRelease={hide}
          onStartShouldSetResponder={() => visible}
          role="alert"
          style={styles.dialog}
        >
          {current?.title ? (
            <View style={styles.titleContainer}>
              <Icon name={IconNames.INFO} style={styles.titleIcon} />
              <KitText {...firstFocus} look={styles.titleText}>
                {current.title}
              </KitText>
            </View>
          ) : null}
          {current?.body ? <BodyCopy styleOverrides={{ bodyCopy: styles.bodyText }}>{current.body}</BodyCopy> : null}
        </View>
      </Animated.View>
    </ModalFrame>
  );
}

const layout = StyleSheet.create({ stage: { pointerEvents: 'box-none' } });
