/** What each modal is given. The flag says that the member has closed it without an answer. */
export interface ModalProps {
  closeModal: (isDismissed?: boolean) => void;
}
