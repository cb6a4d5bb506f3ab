import { Chat } from '@core/models';

import type { ChatModal } from '../../services/types';

const { ID_CARD_DISPLAY, WELCOME_MODAL } = Chat.BlockKitModalType;

/** Whether a modal lies over the whole chat without a window of its own. */
export const fillsChat = (modal?: ChatModal): boolean =>
  modal?.uiBlock.type === ID_CARD_DISPLAY || modal?.uiBlock.type === WELCOME_MODAL;
