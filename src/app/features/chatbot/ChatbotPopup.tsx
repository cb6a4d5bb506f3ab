import type { ChatbotPopup as Description } from '@sdks/chatbot';
import { ModalPriority, Popup } from '@ui';

interface ChatbotPopupProps {
  clear: () => void;
  popup: Description;
}

/** Clears itself before it carries out an answer, so that the answer may ask for the next popup. */
export function ChatbotPopup({ clear, popup }: ChatbotPopupProps) {
  return (
    <Popup
      {...popup}
      buttons={popup.buttons?.map((button) => ({
        ...button,
        onPress() {
          clear();
          button.onPress?.();
        },
      }))}
      onRequestClose={() => {
        popup.onRequestClose?.();
        clear();
      }}
      priority={ModalPriority.LOW}
      visible
    />
  );
}
