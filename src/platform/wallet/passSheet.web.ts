/*
 * Asks in a dialog instead of showing a phone's pass sheet, and records the pass if the member
 * agrees.
 */
import { showDialog } from '../browser/dialog';
import { recordCall } from '../recorder';
import type { PassSheet } from './types';

async function offerPass(location: string) {
  const message = 'A phone would show the pass here and add it to your wallet.';
  const pressed = await showDialog({ title: 'Wallet', message, buttons: ['Cancel', 'Add'] });
  // The answer is an index into `buttons`, so 1 is 'Add'.
  if (pressed === 1) recordCall('wallet', 'addPass', location);
}

export const passSheet: PassSheet = { fromUrl: offerPass, fromFile: offerPass };
