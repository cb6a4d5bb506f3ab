/*
 * The button that closes an agent's chat, its search or the survey, depending on the handler it is
 * given. Screen readers hear the agent's label once a name is known, else the loading one.
 */
import { Icon } from '@core/models';
import { Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';

interface LiveAgentCancelProps {
  disabled: boolean;
  /** Empty until an agent has joined. */
  name?: string;
  /**
   * The footer passes a direct exit for the survey, and a request for confirmation otherwise.
   */
  onClosePress: () => void;
}

export function LiveAgentCancel({ disabled, name, onClosePress }: LiveAgentCancelProps) {
  const { content, getIcon, styles } = useChatbotContextOnly();
  const { agent, loading } = content.liveAgent.footer;
  const { closeContainer, closeImage } = styles.liveAgent.footer.cancel.styleSheet;
  return (
    <Touchable
      aria-disabled={disabled}
      aria-label={name ? agent.closeButton : loading.closeButton}
      disabled={disabled}
      onPress={onClosePress}
      style={closeContainer}
      testID="chatbot.liveAgent.requestCancel"
    >
      {getIcon(Icon.CANCEL, { style: closeImage })}
    </Touchable>
  );
}
