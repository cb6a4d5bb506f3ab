/*
 * Finds out whether the device can take passes and gives the dialog its handlers and state. Either
 * handler starts the same mutation, which fetches one pass for the given cards and then offers it
 * to the wallet. The dialog is dismissed only after both steps succeed.
 */
import { useWalletApi } from '@microapps/runtime';
import { SupportedPlatform } from '@models/lib/common';
import type { HealthIdentificationCard } from '@models/lib/idcard';
import { useMutation, useQuery } from '@tanstack/react-query';

import { system } from '@platform/system';

import { hasImage, isIdCardId } from '../data/cards';
import { idCardRpc } from '../rpc';
import type { SavedCard } from '../saved/useOfflineCard';

const WALLETS = {
  [SupportedPlatform.ANDROID]: 'Google Wallet',
  [SupportedPlatform.IOS]: 'Apple Wallet',
};

/** Hands one card or all of a patient's to the phone's wallet. */
export function useAddToWalletModal({ card, patient }: SavedCard, onDismiss: () => void) {
  const wallet = useWalletApi();
  const { walletPass } = idCardRpc.useProcedureClient().idcard.v1;
  const platform = system.isIOS ? SupportedPlatform.IOS : SupportedPlatform.ANDROID;
  // The device answers this and not the network, so the query runs offline too. With gcTime 0 the
  // answer is dropped once unused, and the next opening asks again.
  const { data: canAddToWallet } = useQuery({
    gcTime: 0,
    networkMode: 'always',
    // A failed check counts as a no and shows up as 'unavailable'.
    queryFn: () => wallet.canAddToWallet().catch(() => false),
    queryKey: ['canAddToWallet'],
  });

  const { isError, isPending, mutate } = useMutation({
    async mutationFn(cards: readonly HealthIdentificationCard[]) {
      const { pass } = await walletPass.query({ identifier: cards.map(({ identifier }) => identifier), platform });
      // A wallet that declines need not throw, so this turns its answer into a failed mutation.
      if (!(await wallet.addToWallet(pass))) throw new Error('The wallet took no pass');
    },
    onSuccess: onDismiss,
  });
  const all = patient.healthIdentificationCard.filter((each) => isIdCardId(each) && hasImage(each));
  return {
    canAddToWallet: canAddToWallet === true,
    handleAddAllCardsPress: () => mutate(all),
    handleAddThisCardPress: () => mutate([card]),
    hasSeveralCards: all.length > 1,
    isAdding: isPending,
    problem: canAddToWallet === false ? ('unavailable' as const) : isError ? ('failed' as const) : undefined,
    walletName: WALLETS[platform],
  };
}
