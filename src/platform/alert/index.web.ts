import { showDialog } from '../browser/dialog';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title, message, buttons = [], { cancelable = false, onDismiss } = {}) => {
  const labels = buttons.length > 0 ? buttons.map(({ text }) => text) : ['OK'];
  void showDialog({ role: 'alertdialog', title, message, buttons: labels, dismissible: cancelable }).then((pressed) =>
    pressed === undefined ? onDismiss?.() : buttons[pressed]?.onPress?.(),
  );
};
