/*
 * Works out what the live agent's bar shows and what its close button does. All of it derives from
 * the shared state, and closing goes back through that state or the bot's input.
 */
import { Chat } from '@core/models';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { type LiveAgentState, LiveAgentStep } from '../../state';
import { handleBotInput, leaveSurveyFor, MENU } from '../../utils/handleInput';
import { generateNodeID } from '../../utils/nodes';

export enum DisplayFormat {
  AGENT = 'agent',
  LOADING = 'loading',
  SURVEY = 'survey',
}

function getDisplayFormat({ agentName, currentStep }: LiveAgentState): DisplayFormat {
  // Checked before the name, since a survey may still carry the agent's name.
  if (currentStep === LiveAgentStep.SURVEY_ACTIVE) return DisplayFormat.SURVEY;
  return agentName ? DisplayFormat.AGENT : DisplayFormat.LOADING;
}

export function useLiveAgentFooter() {
  const context = useChatbotContextOnly();
  const { setState, state, styles } = context;
  const { liveAgent } = state;

  return {
    agentName: liveAgent?.agentName,
    disableCloseButton: liveAgent?.endSessionCommand !== undefined,
    displayFormat: liveAgent && getDisplayFormat(liveAgent),
    /** Skips the survey, and has the bot show its menu again. */
    onClose() {
      void handleBotInput({ sendInput: MENU }, leaveSurveyFor(context));
    },
    // Ends nothing by itself: it only opens the dialog that asks for confirmation.
    onRequestClose: () =>
      setState({ modal: { id: generateNodeID(), uiBlock: { type: Chat.BlockKitModalType.CONFIRM_CLOSE } } }),
    styles: styles.liveAgent.footer.styleSheet,
  };
}
