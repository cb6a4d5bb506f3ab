/*
 * Draws a notice within the page, with an icon, its text and an optional close button, and adds an
 * offline note above the text of an error when the device has no connection. The type, large text
 * and a link at the end pick the style layers. The note and the text are joined into one string
 * for useAnnouncement, whose result is spread onto AlertContent together with the ref that logging
 * also receives.
 */
import { Children, isValidElement, type ReactNode, type RefObject, use, useRef } from 'react';
import { View, type HostInstance } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { textOf } from '@platform/text/textOf';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { useContent, useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { NetInfoContext } from '../../theming/NetInfoContext';
import { Link } from '../../unmaskable';
import { ArrowLink, ExternalLink } from '../Link/iconLinks';
import { Text } from '../Text/Text';
import { AlertCloseButton, AlertContent, AlertText } from './AlertParts';
import { inlineAlertVariants } from './alertStyles';
import { useLogging } from './useLogging';

export interface InlineAlertProps {
  /** Makes a note that appears after an action heard. An error or a success always is. */
  accessibilityLiveRegion?: 'assertive' | 'polite';
  /**
   * When true, the parts are reached one by one. Otherwise the alert is one element until a
   * control inside it registers through AlertContext.
   */
  accessibleChildren?: boolean;
  children?: ReactNode;
  /** An error also says so when the device is offline, unless this is false. */
  networkRelated?: boolean;
  /**
   * Without it there is no close button. The alert does not hide itself, so the caller has to stop
   * drawing it.
   */
  onDismiss?: () => void;
  /** For a caller that leads the screen reader here. It reads the alert then, so that nothing else has to. */
  ref?: RefObject<HostInstance | null>;
  styles?: StyleOverrides<'inlineAlert'>;
  testID?: string;
  type?: 'error' | 'info' | 'success';
}

/**
 * Compares with false, so a missing context or a state not yet known does not count as offline.
 */
export const useIsOffline = () => use(NetInfoContext)?.isConnected === false;

/**
 * Matched by component identity: a custom component that draws one of these inside itself is not
 * recognized.
 */
const LINKS: unknown[] = [ArrowLink, ExternalLink, Link];

/**
 * Follows the last child down until it meets a known link. Text followed by a Text whose last
 * child is a Link gives true, while words after the link give false. Children.toArray drops null
 * and booleans, so a trailing condition that draws nothing does not hide the link before it.
 */
function endsInLink(children: ReactNode): boolean {
  const last = Children.toArray(children).at(-1);
  if (!isValidElement<{ children?: ReactNode }>(last)) return false;
  return LINKS.includes(last.type) || endsInLink(last.props.children);
}

/** Which stands for a title. */
const firstSentence = (children: ReactNode) => /^[^.!?]+/.exec(textOf(Children.toArray(children)[0]))?.[0];

export function InlineAlert({
  accessibilityLiveRegion,
  accessibleChildren,
  children,
  networkRelated = true,
  onDismiss,
  ref,
  styles: overrides,
  testID,
  type = 'info',
}: InlineAlertProps) {
  const isError = type === 'error';
  const showOffline = useIsOffline() && isError && networkRelated;
  const content = useContent('alert');
  // The computed key turns the type into a layer name, so an error passes `error: true` and the
  // other types' layers stay off.
  const styles = applyLayers(useStyles('inlineAlert', overrides), {
    params: { [type]: true, endsInLink: endsInLink(children), stacked: useHasLargeText() },
    variants: inlineAlertVariants,
  });
  // The trailing space keeps the note apart from the children's text when both are announced.
  const offlineTexts = showOffline ? `${content.offlineTitle} ${content.offlineBody} ` : '';
  // The caller's choice wins. Without one, an info or an alert with a caller's `ref` is 'off', and
  // an error or success is 'polite'.
  const liveRegion = useAnnouncement(offlineTexts + textOf(children), {
    politeness: accessibilityLiveRegion ?? (type === 'info' || ref ? 'off' : 'polite'),
  });
  const ownRef = useRef<HostInstance>(null);
  // Logging needs the node even when the caller passes no ref. `isLedTo` tests the caller's `ref`
  // and not this one, which is never undefined.
  const bodyNodeRef = ref ?? ownRef;
  useLogging({ body: children, bodyNodeRef, componentName: 'InlineAlert', level: isError ? 'error' : 'info' });

  // The close button is named after the first sentence: "Payment failed. Try again." gives
  // "Payment failed", which tells several alerts apart.
  return (
    <View style={styles.container} testID={testID}>
      <View style={styles.colorBar} />
      <styles.AlertIcon style={styles.icon} />
      <AlertContent
        {...liveRegion}
        accessibleChildren={accessibleChildren}
        isLedTo={ref !== undefined}
        ref={bodyNodeRef}
        role={isError ? 'alert' : liveRegion && 'status'}
        style={styles.contentContainer}
      >
        {showOffline && (
          <>
            <Text h5 styles={styles.offlineTitle}>
              {content.offlineTitle}
            </Text>
            <AlertText styles={styles.offlineBody}>{content.offlineBody}</AlertText>
          </>
        )}
        <AlertText>{children}</AlertText>
      </AlertContent>
      <AlertCloseButton onPress={onDismiss} styles={styles} title={firstSentence(children)} />
    </View>
  );
}
