/*
 * Slides a banner up from the bottom of the screen over a backdrop. It is shown by the `trigger`
 * handle, which sets inner state, or by the caller's override, and in both cases just while its
 * screen has the focus. That visibility goes through useModalTransition, whose progress drives the
 * frame and the banner's position. The backdrop, a close request and the close button share one
 * dismiss function.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, View } from 'react-native';

import { useInsets } from '@platform/safeArea';

import { InfoIcon } from '../../icons/drawings';
import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { ModalFrame, useIsScreenFocused } from '../Modal/ModalFrame';
import { useModalTransition } from '../Modal/useModalTransition';
import { Text } from '../Text/Text';
import { AlertCloseButton, AlertContent, AlertText } from './AlertParts';

/**
 * While `isVisibleOverride` is given, a trigger sets the inner state but does not decide what
 * shows.
 */
export interface BannerAlertHandle {
  trigger: () => void;
}

interface BannerAlertProps {
  body?: ReactNode;
  children?: ReactNode;
  /** When given, the caller decides whether the banner shows. */
  isVisibleOverride?: boolean;
  /**
   * Dismissing clears the inner state alone, so a caller that passes `isVisibleOverride` has to
   * turn it false here.
   */
  onDismiss?: () => void;
  ref?: Ref<BannerAlertHandle>;
  styles?: StyleOverrides<'bannerAlert'>;
  testID?: string;
  title?: string;
}

export function BannerAlert({
  body,
  children,
  isVisibleOverride,
  onDismiss,
  ref,
  styles: overrides,
  testID,
  title,
}: BannerAlertProps) {
  const styles = useStyles('bannerAlert', overrides);
  const { bottom } = useInsets();
  const [triggered, setTriggered] = useState(false);
  useImperativeHandle(ref, () => ({ trigger: () => setTriggered(true) }), []);
  // With `??` an override of false hides even a triggered banner. Losing the screen's focus leaves
  // `triggered` set, so the banner returns with the focus.
  const visible = useIsScreenFocused() && (isVisibleOverride ?? triggered);
  const { mounted, progress } = useModalTransition(visible);
  // Has to stay below the hooks, since React needs the same ones to run on each render.
  if (!mounted) return null;

  const dismiss = () => {
    setTriggered(false);
    onDismiss?.();
  };
  // Progress 0 puts the banner 240 below its resting place, and 1 lifts it by the bottom inset.
  // With an inset of 34 it travels from 240 to -34 and is at 103 halfway.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [240, -bottom] });

  return (
    <ModalFrame
      backdropColor={styles.backdrop.backgroundColor}
      label={title}
      onBackdropPress={dismiss}
      onRequestClose={dismiss}
      progress={progress}
      visible={visible}
    >
      <Animated.View style={[styles.tooltipContainer, { transform: [{ translateY }] }]} testID={testID}>
        <AlertContent accessibleChildren={Boolean(children)} role="alert">
          {title ? (
            <View style={styles.headlineContainer}>
              <InfoIcon style={styles.icon} />
              <Text h5 styles={styles.headlineText}>
                {title}
              </Text>
            </View>
          ) : null}
          <AlertText styles={styles.bodyText}>{body}</AlertText>
          {children}
        </AlertContent>
        <AlertCloseButton onPress={dismiss} styles={styles} />
      </Animated.View>
    </ModalFrame>
  );
}
