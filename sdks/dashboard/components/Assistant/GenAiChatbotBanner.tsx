/*
 * Shows a dismissible banner when the host's assistantChatbot reports an intervention. One hook
 * subscribes and keeps the latest intervention, and GenAiChatbot mounts the banner only once there
 * is one. A second hook turns that intervention into text, visibility and press handling. Pressing
 * the banner or dismissing it marks that intervention as answered, which hides the banner.
 */
import { useEffect, useState } from 'react';

import { formatLabel } from '@core/format';
import { BannerAlert, Text, Touchable } from '@ui';

import { type ChatbotIntervention, DASHBOARD_TAGS, Screen } from '../../contract';
import { useDashboardContext, useDashboardContextOnly } from '../../DashboardContext';
import { useAssistant } from './useAssistant';

function useGenAiChatbotIntervention() {
  const { assistantChatbot } = useDashboardContextOnly();
  const [intervention, setIntervention] = useState<ChatbotIntervention>();
  // What onIntervention returns becomes the effect's cleanup, so it has to be an unsubscribe
  // function or undefined. Without an assistantChatbot nothing is subscribed and the intervention
  // stays undefined.
  useEffect(() => assistantChatbot?.onIntervention(setIntervention), [assistantChatbot]);
  return intervention;
}

function useGenAiChatbotBanner(intervention: ChatbotIntervention) {
  const { content, metrics, navigation } = useDashboardContext();
  const [answered, setAnswered] = useState<ChatbotIntervention>();
  const { agentID, appUrl, message } = intervention;
  // Stores the object itself and isVisible compares by identity, so a later intervention object
  // brings the banner back even if its message is the same.
  const handleDismiss = () => setAnswered(intervention);
  return {
    bannerMessage: message,
    genAiBannerAccessibilityLabel: formatLabel(content.genAiContent.accessibilityText.chatbotBanner, { message }),
    handleBannerPress() {
      // Answers the intervention first, so the banner is gone when the member returns from the web
      // view.
      handleDismiss();
      metrics.trackAction(DASHBOARD_TAGS.ACTIONS.GEN_AI.CHATBOT_BANNER);
      navigation.navigate(Screen.GENERATIVE_AI_WEBVIEW, { agentID, appUrl, isChatFlow: true });
    },
    handleDismiss,
    isVisible: answered !== intervention,
  };
}

function GenAiChatbotBanner({ intervention }: { intervention: ChatbotIntervention }) {
  const { styles } = useAssistant('genAiChatbotBanner');
  const banner = useGenAiChatbotBanner(intervention);
  return (
    <BannerAlert isVisibleOverride={banner.isVisible} onDismiss={banner.handleDismiss} styles={styles.bannerAlert}>
      <Touchable
        aria-label={banner.genAiBannerAccessibilityLabel}
        onPress={() => banner.handleBannerPress()}
        style={styles.button}
      >
        <Text style={styles.text}>{banner.bannerMessage}</Text>
      </Touchable>
    </BannerAlert>
  );
}

/** Draws nothing until the host's chatbot offers a live agent. */
export function GenAiChatbot() {
  const intervention = useGenAiChatbotIntervention();
  return intervention ? <GenAiChatbotBanner intervention={intervention} /> : null;
}
