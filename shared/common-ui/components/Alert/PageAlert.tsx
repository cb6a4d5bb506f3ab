/*
 * Draws one alert for a page: a tinted background, an icon, the title and body, and a close
 * button. The type picks both the style layer and the way a screen reader learns of the alert: an
 * error or a success gets the focus, while the others can be announced as a live region. One ref
 * on the content serves that focus move and also lets useLogging read a body that isn't plain
 * text.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { View, type HostInstance } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { textOf } from '@platform/text/textOf';

import { useAccessibility } from '../../hooks/useAccessibility';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { useScrollContext } from '../ScrollView/ScrollContext';
import { Text } from '../Text/Text';
import { AlertCloseButton, AlertContent, AlertText } from './AlertParts';
import { pageAlertVariants } from './alertStyles';
import { useLogging } from './useLogging';

export interface PageAlertProps {
  accessibleChildren?: boolean;
  body?: ReactNode;
  /** Makes a note that appears after an action heard. An error or a success always is. */
  isNews?: boolean;
  onDismiss?: () => void;
  styles?: StyleOverrides<'pageAlert'>;
  testID?: string;
  title?: string;
  type?: 'error' | 'info' | 'success' | 'warning';
}

export function PageAlert({
  accessibleChildren,
  body,
  isNews,
  onDismiss,
  styles: overrides,
  testID,
  title,
  type = 'info',
}: PageAlertProps) {
  // The computed key turns the type into a single flag, so a warning gives `{ warning: true }`.
  const styles = applyLayers(useStyles('pageAlert', overrides), {
    params: { [type]: true },
    variants: pageAlertVariants,
  });
  // False outside a scroll context and also when its side padding is 0; the alert then gets no
  // rounded corners or bottom margin.
  const isInset = Boolean(useScrollContext()?.paddingHorizontal);
  const bodyNodeRef = useRef<HostInstance>(null);
  useLogging({ body, bodyNodeRef, componentName: 'PageAlert', level: type === 'error' ? 'error' : 'info', title });

  // The outcome of an action appears away from the button that caused it.
  const isOutcome = type === 'error' || type === 'success';
  // An outcome passes 'off' because the effect below moves the focus to it instead. An info or a
  // warning passes 'polite' only when it is news.
  const liveRegion = useAnnouncement(textOf([title, ' ', body]), {
    politeness: isNews && !isOutcome ? 'polite' : 'off',
  });
  const { setAccessibilityFocus } = useAccessibility();
  // The cleanup cancels a focus move that is still pending when the alert goes away. A change from
  // error to success leaves `isOutcome` true, so that alone doesn't move the focus again.
  useEffect(
    () => (isOutcome ? setAccessibilityFocus(bodyNodeRef).cancel : undefined),
    [isOutcome, setAccessibilityFocus],
  );

  return (
    <View style={[isInset && styles.inset, styles.container]} testID={testID}>
      <View style={styles.background} />
      <styles.AlertIcon style={styles.alertIcon} />
      <AlertContent
        {...liveRegion}
        accessibleChildren={accessibleChildren}
        isLedTo={isOutcome}
        ref={bodyNodeRef}
        role={type === 'info' ? liveRegion && 'status' : 'alert'}
        style={styles.infoContainer}
      >
        {title ? (
          <Text h5 styles={styles.titleText}>
            {title}
          </Text>
        ) : null}
        <AlertText styles={styles.bodyText}>{body}</AlertText>
      </AlertContent>
      <AlertCloseButton onPress={onDismiss} styles={styles} title={title} />
    </View>
  );
}
