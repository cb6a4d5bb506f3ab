import type { WalletApi } from '@microapps/runtime';

import { openLink } from '@core/device';
import { consoleLog } from '@core/utils';
import { system } from '@platform/system';
import { wallet } from '@platform/wallet';

/** A pass is the web address from which the phone's wallet takes it. */
export const walletApi: WalletApi = {
  async addToWallet(pass) {
    try {
      await (system.isIOS ? wallet.showAddPassControllerFromURL(pass) : openLink(pass));
      return true;
    } catch (error) {
      consoleLog.error('[useLumenoWalletAPI] Error adding pass to wallet:', error);
      throw error;
    }
  },
  // On Android the address leads to the wallet's own page, which every phone can open.
  canAddToWallet: async () => system.isAndroid || wallet.canAddPasses(),
};
