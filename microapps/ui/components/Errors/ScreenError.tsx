/*
 * Shows a whole-screen failure with title, message and, where the error's classification allows
 * it, a retry button. The classification steers the wording as well: for a network failure the
 * kit's own texts replace what the caller passed. Visible text and announcement are built from the
 * same two values.
 */
import { useErrorClassification } from '@microapps/runtime';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useComponentsContent } from '../../content';
import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { Button } from '../Button/Button';
import { IllustratedIcon } from '../IllustratedIcon/IllustratedIcon';
import { extractTextFromChildren } from '../LiveRegion/extractTextFromChildren';
import { LiveRegion } from '../LiveRegion/LiveRegion';
import { Text } from '../Text/Text';
import { useErrorDisplayMessage } from './useErrorDisplayMessage';

export interface ScreenErrorProps {
  error: unknown;
  /**
   * May be more than a string, so its plain text is extracted for the announcement.
   */
  message?: ReactNode;
  /**
   * Reached only through the button, and so never called for an error that is not retryable.
   */
  onRetry: () => void;
  testID?: string;
  title?: string;
  tokens?: TokenOverrides<'screenError'>;
}

/** A screen that could not be had, with a way to ask again unless that is of no use. */
export function ScreenError({ error, message, onRetry, testID, title, tokens: overrides }: ScreenErrorProps) {
  const { tokens } = useComponentsTheme('screenError', overrides);
  const content = useComponentsContent('screenError');
  const { isRetryable, type } = useErrorClassification(error);
  // A network failure overrides the caller's title; otherwise that title wins, and the kit's
  // serves when there is none.
  const shownTitle = type === 'network' ? content.title : (title ?? content.title);
  // Follows the same order for the message, with extra texts for server failures and for an error
  // that carries its own user message.
  const shownMessage = useErrorDisplayMessage(message, error);

  return (
    <View style={[styles.container, { gap: tokens.gap, padding: tokens.containerPadding }]} testID={testID}>
      <View style={{ marginBottom: tokens.illustrationMarginBottom }}>
        <IllustratedIcon
          iconColor={tokens.iconColor}
          iconName="cloud-alert-outline"
          shapeColor={tokens.ghostBackgroundColor}
        />
      </View>
      <LiveRegion message={`${shownTitle}. ${extractTextFromChildren(shownMessage)}`} style={{ gap: tokens.gap }}>
        <Text heading={2} style={[styles.centered, { color: tokens.titleColor }]} variant={tokens.titleVariant}>
          {shownTitle}
        </Text>
        <Text style={[styles.centered, { color: tokens.messageColor }]} variant={tokens.messageVariant}>
          {shownMessage}
        </Text>
      </LiveRegion>
      {isRetryable && (
        <View style={{ marginTop: tokens.retryButtonMarginTop }}>
          <Button
            icon="refresh"
            label={content.retryAction}
            onPress={onRetry}
            testID={testID && `${testID}-retry-button`}
            variant="outlined"
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  container: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
});
