/*
 * Draws the form that starts an analytics session; its state and actions come from
 * `useAnalyticsLog`.
 */
import { Button, Field, InputScroll, Text, TextInput } from '@ui';

import { useAnalyticsLog } from './useAnalyticsLog';

/**
 * The input is controlled by the hook's `sessionURL`. Capitalising and correcting are off because
 * either would alter a typed address.
 */
export function AnalyticsLog() {
  const { content, onSessionURLChange, onStartAnalyticsSessionButtonPress, sessionURL, styles } = useAnalyticsLog();
  return (
    <InputScroll>
      <Text style={styles.instructions}>{content.instructions}</Text>
      <Field label={content.label}>
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
          onChangeText={onSessionURLChange}
          placeholder={content.placeholder}
          testID="debug.analytics.session-input"
          value={sessionURL}
        />
      </Field>
      <Button onPress={onStartAnalyticsSessionButtonPress} title={content.start} />
    </InputScroll>
  );
}
