/*
 * Decides whether live chat is offered and opens the chatbot asking for a live person.
 */
import { AppUrl, Chat } from '@core/models';

import { ProviderFinderFeatures } from '../../contract';
import { useProviderFinderContext } from '../../ProviderFinderContext';

export function useReroRaroLiveChat() {
  const { content, features, getIconNode, navigationHandler, styles } = useProviderFinderContext('reroRaroLiveChat');
  // Both flags must be on, and the host must be able to open the chatbot link; failing any of
  // these, the entry is not offered.
  const flags = [ProviderFinderFeatures.FC_LIVE_CHAT_SUPPORT, ProviderFinderFeatures.CHAT];

  return {
    content,
    getIconNode,
    isOffered: flags.every((flag) => features.isEnabled(flag)) && navigationHandler.canLinkTo(AppUrl.CHATBOT),
    onLiveAgentPress: () =>
      navigationHandler.linkTo({
        action: AppUrl.CHATBOT,
        params: {
          livePerson: true,
          topic: Chat.ChatTopicName.SELECT_TOPIC,
          topicCode: Chat.ChatTopicCode.SELECT_TOPIC,
        },
      }),
    styles,
  };
}
