/*
 * Previews the page in a dialog and, in place of printing, records the call.
 */
import { element, showDialog } from '../browser/dialog';
import { recordCall } from '../recorder';
import { openSystemScreen } from '../windows/systemScreen';
import type { PrintPage } from './types';

/** Shows the page as it would be printed. */
export const printPage: PrintPage = async ({ html, title }) => {
  const frame = element('iframe', { srcdoc: html, title });
  Object.assign(frame.style, { border: '0', flex: '1', minHeight: '0', width: '100%' });
  const pressed = await openSystemScreen(() => showDialog({ title, buttons: ['Cancel', 'Print'], content: frame }));
  // The answer is the index of the button: 1 is Print, while 0 is Cancel and records nothing.
  if (pressed === 1) recordCall('print', 'printPage', html);
};
