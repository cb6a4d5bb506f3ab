/*
 * Holds the choices and the search text of a select panel, and turns the final choice into a
 * message from the member. The modal's settings decide whether a press answers at once or waits
 * for the submit button.
 */
import { useState } from 'react';

import { matchesSearch } from '@core/format';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PanelSelectItem, PanelSelectModal } from '../../services/types';
import { handleBotInput } from '../../utils/handleInput';
import type { ModalProps } from './types';

interface PanelSelectOptions extends ModalProps {
  modal: PanelSelectModal;
}

export function usePanelSelect({ closeModal, modal }: PanelSelectOptions) {
  const context = useChatbotContextOnly();
  const { filtering, items = [], multi, noResponse, optional, submitButtonText } = modal;
  // Items are compared by identity, so these must be the very objects in modal.items. A choice
  // stays here when the search hides it, and is still sent.
  const [chosen, setChosen] = useState(() => items.filter(({ checked }) => checked));
  const [search, setSearch] = useState('');
  // One choice without a button of its own is an answer in itself.
  const answersAtOnce = !multi && !submitButtonText;

  function answer(choices: PanelSelectItem[]): void {
    closeModal();
    // Choices are joined in the order they are held, so [{ text: 'Dental', value: 'D1' }, { text:
    // 'Vision' }] gives the text 'Dental, Vision' and the value 'D1, Vision'. An empty choice
    // falls back to noResponse.
    const text = choices.map((item) => item.text).join(', ') || noResponse;
    const value = choices.map((item) => item.value ?? item.text).join(', ') || noResponse;
    // Submitting an optional panel with no choice and no noResponse ends here: the modal has
    // closed and no message is sent.
    if (text && value) void handleBotInput({ sendInput: { text, value }, userMessage: text }, context);
  }

  function onCheckboxPress(item: PanelSelectItem): void {
    // A single choice replaces the one before, and pressing it again keeps it chosen. Only a multi
    // panel lets a press take a choice back.
    if (answersAtOnce) answer([item]);
    else if (!multi) setChosen([item]);
    else setChosen(chosen.includes(item) ? chosen.filter((each) => each !== item) : [...chosen, item]);
  }

  return {
    isChosen: (item: PanelSelectItem) => chosen.includes(item),
    onCheckboxPress,
    onNoResponsePress: noResponse ? () => answer([]) : undefined,
    onSubmitPress: answersAtOnce || items.length === 0 ? undefined : () => answer(chosen),
    canSubmit: optional || chosen.length > 0,
    search: filtering && { onChangeText: setSearch, value: search },
    shown: filtering ? items.filter(({ text }) => matchesSearch(text, search)) : items,
  };
}
