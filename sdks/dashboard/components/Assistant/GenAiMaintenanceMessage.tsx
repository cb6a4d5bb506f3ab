/*
 * Draws the notice that GenAiConversationArea shows in place of the question field and chatbot
 * banner during maintenance, and reports that state to analytics.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { BorderGradient, Text } from '@ui';

import { DASHBOARD_TAGS } from '../../contract';
import { useAssistant } from './useAssistant';

export function GenAiMaintenanceMessage() {
  const { colors, content, getIllustration, metrics, styles } = useAssistant('genAiMaintenanceMessage');
  // Runs after mounting and again only if the metrics object changes, so ordinary re-renders do
  // not report the state again.
  useEffect(() => metrics.trackState(DASHBOARD_TAGS.STATES.GEN_AI.MAINTAINANCE), [metrics]);
  return (
    <View style={styles.container}>
      <BorderGradient blur borderRadius={10} gradientColors={colors.gradients.form}>
        <View style={styles.body}>
          {getIllustration('GENAI_ERROR', { style: styles.illustration })}
          <Text style={styles.message} testID="dashboard.genAiMaintenanceMessage.message">
            {content.genAiMaintenanceMessage.message}
          </Text>
        </View>
      </BorderGradient>
    </View>
  );
}
