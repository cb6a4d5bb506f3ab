/*
 * Renders the modal held in the chatbot's state. The type of its block decides twice: renderModal
 * picks the component, and drawers says whether a drawer goes around it. Closing comes down to
 * setting modal to undefined in the state, whether the modal, the drawer or the back button asks
 * for it. A new type therefore needs a case in renderModal, and an entry in drawers unless it
 * fills the chat.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback } from 'react';

import { Chat } from '@core/models';
import { onBackPress } from '@platform/backButton';
import { Drawer } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { BlockKitModal } from '../../services/types';
import { AgentTransition } from '../modals/AgentTransition';
import { ConfirmClose } from '../modals/ConfirmClose';
import { GeneralInfo } from '../modals/GeneralInfo';
import { IdCardDisplay } from '../modals/IdCardDisplay';
import { PanelSelect } from '../modals/PanelSelect';
import { PDFDisplay } from '../modals/PDFDisplay';
import type { ModalProps } from '../modals/types';
import { WelcomeModal } from '../modals/WelcomeModal';
import { fillsChat } from './fillsChat';

const { BlockKitModalType: Type } = Chat;

/** These stand in a drawer. The others fill the chat by themselves. */
const drawers = new Set<string>([Type.CONFIRM_CLOSE, Type.GENERAL_INFO, Type.PANEL_SELECT, Type.PDF_DISPLAY]);

function renderModal(modal: BlockKitModal, props: ModalProps): ReactElement | null {
  switch (modal.type) {
    // Gets no closeModal, and fillsChat is false for it, so the back button is not taken over
    // while it shows.
    case Type.AGENT_TRANSITION:
      return <AgentTransition />;
    case Type.CONFIRM_CLOSE:
      return <ConfirmClose {...props} />;
    case Type.GENERAL_INFO:
      return <GeneralInfo {...props} modal={modal} />;
    case Type.ID_CARD_DISPLAY:
      return <IdCardDisplay {...props} modal={modal} />;
    case Type.PANEL_SELECT:
      return <PanelSelect {...props} modal={modal} />;
    case Type.PDF_DISPLAY:
      return <PDFDisplay {...props} modal={modal} />;
    case Type.WELCOME_MODAL:
      return <WelcomeModal {...props} />;
    default:
      return null;
  }
}

/** What fills the chat goes with the back button, as a window would. */
function useBackToChat(isFilled: boolean): void {
  const { setState } = useChatbotContextOnly();
  // The handler is held only while the screen has focus, and what onBackPress returns serves as
  // the cleanup. Without useCallback the effect would run again after each render.
  useFocusEffect(
    useCallback(() => {
      if (!isFilled) return undefined;
      return onBackPress(() => {
        setState({ modal: undefined });
        return true;
      });
    }, [isFilled, setState]),
  );
}

/** One modal at a time. A newer one takes the place of the open one. */
export function ModalRenderer() {
  const { setState, state } = useChatbotContextOnly();
  const { modal } = state;
  // Called before the early return to keep the order of hooks. It accepts an undefined modal and
  // then registers nothing.
  useBackToChat(fillsChat(modal));
  if (!modal) return null;

  const closeModal = () => setState({ modal: undefined });
  const content = renderModal(modal.uiBlock, { closeModal });
  if (!drawers.has(modal.uiBlock.type)) return content;
  // The id as key gives each modal a fresh drawer, so no state of the previous one is carried
  // over.
  return (
    <Drawer
      key={modal.id}
      hideDrawerHeader
      onRequestClose={closeModal}
      scrollViewEnabled={false}
      showFullScreen
      visible
    >
      {content}
    </Drawer>
  );
}
