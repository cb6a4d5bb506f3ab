import { useErrorClassification } from '@microapps/runtime';
import { type AnalyticsData } from '@microapps/runtime/analytics';
import { type ReactNode, use, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { Pressable } from '@platform/pressable';

import { useComponentsContent } from '../../content';
import { MIN_TOUCH_TARGET, useComponentsTheme } from '../../theme';
import { useLargeText } from '../../utils/useLargeText';
import { Button, type ButtonProps } from '../Button/Button';
import { useErrorDisplayMessage } from '../Errors/useErrorDisplayMessage';
import { Icon } from '../Icon/Icon';
import { extractTextFromChildren } from '../LiveRegion/extractTextFromChildren';
import { LiveRegionContext } from '../LiveRegion/LiveRegion';
import { Text } from '../Text/Text';
import { useRegisteredLinks } from '../Text/TextContext';
import { AlertContext } from './AlertContext';

const icons = {
  error: 'alert-circle-outline',
  info: 'information-variant',
  success: 'check',
  urgent: 'exclamation-thick',
};

export interface AlertProps {
  buttons?: ButtonProps[];
  children?: ReactNode;
  /** Shows the text for this failure when there are no children. */
  error?: unknown;
  /** Shows a control that closes the alert. */
  onClose?: () => void;
  onRetry?: () => void;
  retryAnalytics?: string;
  retryAnalyticsProperties?: AnalyticsData;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  type?: keyof typeof icons;
}

/** The alert's text is one element for a screen reader, so the links in it become its actions. */
function useAlertLinks() {
  const { links, register: registerChild, unregister: unregisterChild } = useRegisteredLinks();
  const context = useMemo(() => ({ registerChild, unregisterChild }), [registerChild, unregisterChild]);
  return { context, links };
}

export function Alert({
  buttons = [],
  children,
  error,
  onClose,
  onRetry,
  retryAnalytics,
  retryAnalyticsProperties,
  style,
  testID,
  type = 'info',
}: AlertProps) {
  const { tokens } = useComponentsTheme('alert');
  const content = useComponentsContent('alert');
  const { retryAction } = useComponentsContent('screenError');
  const message = useErrorDisplayMessage(undefined, error);
  const { isRetryable } = useErrorClassification(error);
  const { context, links } = useAlertLinks();
  const isLarge = useLargeText();

  const { borderColor, iconBackgroundColor, textColor } = tokens[type];
  const body = children ?? (error ? message : undefined);
  const isSpokenAlready = use(LiveRegionContext);
  const liveRegion = useAnnouncement(extractTextFromChildren(body), {
    politeness: type === 'error' && !isSpokenAlready ? 'polite' : 'off',
  });
  const actions: ButtonProps[] = [...buttons];
  if (onRetry && isRetryable) {
    actions.push({
      analytics: retryAnalytics,
      analyticsProperties: retryAnalyticsProperties,
      icon: 'refresh',
      label: retryAction,
      onPress: onRetry,
      testID: testID && `${testID}-retry-button`,
    });
  }

  const disc = (
    <View style={[styles.disc, { backgroundColor: iconBackgroundColor }]}>
      <Icon color="Schemes/Surface Container Lowest" name={icons[type]} size={tokens.iconSize * 0.8} />
    </View>
  );

  return (
    <View
      style={[
        styles.container,
        {
          backgroundColor: tokens.containerBackgroundColor,
          borderColor,
          borderRadius: tokens.borderRadius,
          borderWidth: tokens.borderBottomWidth,
          paddingHorizontal: tokens.paddingHorizontal,
          paddingVertical: tokens.paddingVertical,
        },
        style,
      ]}
      testID={testID}
    >
      {!isLarge && disc}
      <View style={styles.column}>
        {isLarge && <View style={styles.above}>{disc}</View>}
        <View
          accessibilityActions={[...links.values()].map(({ id, label }) => ({ name: id, label }))}
          accessible
          onAccessibilityAction={({ nativeEvent }) => links.get(nativeEvent.actionName)?.onPress()}
          role="alert"
          {...liveRegion}
        >
          <AlertContext value={context}>
            {typeof body === 'string' ? (
              <Text style={{ color: textColor }} variant={tokens.textVariant}>
                {body}
              </Text>
            ) : (
              body
            )}
          </AlertContext>
        </View>
        {actions.length > 0 && (
          <View style={styles.actions}>
            {actions.map((button) => (
              <Button key={button.label} noPadding variant="text" {...button} />
            ))}
          </View>
        )}
      </View>
      {onClose && (
        <Pressable
          aria-label={content.close}
          onPress={onClose}
          role="button"
          style={styles.close}
          testID={testID && `${testID}-close-button`}
        >
          <Icon color="Schemes/On Surface Variant" name="close" size={20} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  above: { marginBottom: 8 },
  // The buttons' targets are larger than their drawings, and reach into the padding.
  actions: { columnGap: 20, flexDirection: 'row', flexWrap: 'wrap', marginBottom: -12 },
  close: {
    alignItems: 'center',
    height: MIN_TOUCH_TARGET,
    justifyContent: 'center',
    margin: -12,
    width: MIN_TOUCH_TARGET,
  },
  column: { flex: 1, paddingVertical: 2 },
  container: { flexDirection: 'row', gap: 12 },
  disc: { alignItems: 'center', borderRadius: 12, height: 24, justifyContent: 'center', width: 24 },
});
