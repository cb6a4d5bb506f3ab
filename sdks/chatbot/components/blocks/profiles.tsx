/*
 * Draws two headers inside the conversation from the content and styles of the chatbot context:
 * one introduces an agent by name and topic, the other opens a survey beside the logo. Neither
 * holds state or reacts to presses.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { LiveAgentIcon } from '../LiveAgentIcon/LiveAgentIcon';
import { LogoExpression } from '../Logo/logoAnimations';
import { TavrinLogoAnimated } from '../Logo/TavrinLogoAnimated';

export function InlineAgentProfile({ name, topic }: { name: string; topic: string }) {
  // The icon grows with theme.scale: 168 at a scale of 1, 252 at 1.5. Its wrapper is hidden from
  // screen readers, which get the name from the heading instead.
  const { content, styles: allStyles, theme } = useChatbotContextOnly();
  const { stylesheet: styles } = allStyles.blockKit.inlineAgentProfile;
  // The department text and the topic are joined by a space further down, so the content string
  // needs none at its end.
  const { agentDepartmentText, introText } = content.liveAgent.profile;

  return (
    <View style={styles.container} testID="chatbot.blockkit.inlineAgentProfile">
      <View aria-hidden style={styles.iconWrapper}>
        <LiveAgentIcon inlineFormat name={name} sizeOverride={168 * theme.scale} />
      </View>
      <View style={styles.textContainer} testID="chatbot.blockkit.inlineAgentProfile.content">
        <Text style={styles.introText}>{introText}</Text>
        <Text role="heading" style={styles.agentNameText}>
          {name}
        </Text>
        <Text style={styles.agentDepartmentText}>{`${agentDepartmentText} ${topic}`}</Text>
      </View>
    </View>
  );
}

/**
 * The logo gets the idle expression with autoPlay and loop switched off, and the intro text is the
 * heading.
 */
export function InlineSurveyProfile() {
  const { content, styles: allStyles } = useChatbotContextOnly();
  const { stylesheet: styles } = allStyles.blockKit.inlineSurveyProfile;

  return (
    <View style={styles.container} testID="chatbot.blockkit.inlineSurveyProfile">
      <TavrinLogoAnimated autoPlay={false} expression={LogoExpression.IDLE} loop={false} style={styles.icon} />
      <View style={styles.textContainer} testID="chatbot.blockkit.inlineSurveyProfile.content">
        <Text role="heading" style={styles.introText}>
          {content.liveAgent.profile.surveyIntro}
        </Text>
      </View>
    </View>
  );
}
