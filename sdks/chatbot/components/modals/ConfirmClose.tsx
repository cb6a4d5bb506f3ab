/*
 * Asks the member to confirm before a live agent session ends, and records the answer in the
 * shared chatbot state. The hook works out the question and the confirm handler from that state,
 * and the component draws them with a yes button, a no button and a close button. Confirming does
 * not end the session by itself: it leaves endSessionCommand in the state. Both ways of declining
 * only call closeModal.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, DrawerCloseButton, Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { DEFAULT_LIVE_AGENT_STATE, LiveAgentEndSessionInitiator } from '../../state';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';
import { LiveAgentNamePlate } from '../LiveAgentFooter/LiveAgentNamePlate';
import { LiveAgentIcon } from '../LiveAgentIcon/LiveAgentIcon';
import type { ModalProps } from './types';

function useConfirmClose(closeModal: ModalProps['closeModal']) {
  const { content, metrics, setState, state } = useChatbotContextOnly();
  const { confirmLeaveAgent, confirmStopWaiting } = content.liveAgent.disconnect;
  // Without a name the member is taken to be still waiting. This picks the question and also
  // decides whether confirming closes the modal at once.
  const name = state.liveAgent?.agentName;
  // A ref changes at once, without waiting for a render, so a second quick press already finds it
  // true and the command is written once per mounted modal.
  const isConfirmed = useRef(false);

  return {
    confirmExitText: name ? formatLabel(confirmLeaveAgent, { name }) : confirmStopWaiting,
    name,
    onConfirmPress() {
      if (!isConfirmed.current) {
        isConfirmed.current = true;
        // The defaults come first and the present session over them, so a missing liveAgent still
        // yields a full object. endSessionCommand comes last, because the spread of liveAgent
        // would otherwise overwrite it.
        setState(({ liveAgent }) => ({
          liveAgent: {
            ...DEFAULT_LIVE_AGENT_STATE,
            ...liveAgent,
            endSessionCommand: LiveAgentEndSessionInitiator.USER,
          },
        }));
        // With an agent it goes when the chat has ended.
        if (!name) closeModal();
      }
      metrics.trackAction(CHATBOT_ANALYTIC_TAGS.liveAgent.action.USER_CLOSES_AGENT_CHAT);
    },
    texts: content.modal.confirmClose,
  };
}

/** Asks before the wait for an agent or the talk with one is ended. */
export function ConfirmClose({ closeModal }: ModalProps) {
  const { buttonOverrides, drawerCloseOverrides, styles } = useChatbotContextOnly().styles.modals.confirmClose;
  const { confirmExitText, name, onConfirmPress, texts } = useConfirmClose(closeModal);

  return (
    <View style={styles.container} testID="chatbot.modal.confirmClose">
      <View style={styles.headerContainer}>
        <LiveAgentIcon inlineFormat name={name} />
        <LiveAgentNamePlate />
        <DrawerCloseButton onPress={() => closeModal()} styles={drawerCloseOverrides} />
      </View>
      <View style={styles.descriptionContainer}>
        <Text role="heading" style={styles.descriptionText}>
          {confirmExitText}
        </Text>
      </View>
      <View style={styles.buttonContainer}>
        <Button
          onPress={onConfirmPress}
          styles={buttonOverrides}
          testID="chatbot.modal.confirmClose.yesButton"
          title={texts.confirm}
        />
        <Button
          inverted
          onPress={() => closeModal()}
          styles={buttonOverrides}
          testID="chatbot.modal.confirmClose.noButton"
          title={texts.deny}
        />
      </View>
    </View>
  );
}
