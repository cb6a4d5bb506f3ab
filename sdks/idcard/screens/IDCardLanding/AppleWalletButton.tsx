/*
 * Offers the card it is given for Apple Wallet. The pass URL is fetched only on a press and then
 * handed to the platform's add-pass controller, while WalletButton takes care of the busy state
 * and of errors.
 */
import { useApi } from '@core/hooks';
import { wallet } from '@platform/wallet';
import { Text } from '@ui';

import { IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';
import { IDCardIllustrationAsset } from '../../illustrations';
import type { IDCard } from '../../services/types';
import { WalletButton } from './WalletButton';

export function AppleWalletButton({ card }: { card: IDCard }) {
  const { content, features, idCardService, state, styles } = useIDCardContext();
  const { data: canAddPasses } = useApi(wallet.canAddPasses, []);
  const { banner, onlyPrimaryCard, title } = content.idCard.appleWallet;

  // Index 0 is the first card, so with the feature on the second card (index 1) already gets the
  // text. The test precedes the device check, so the text also shows where passes can't be added.
  if (state.activeIdCardIndex > 0 && features.isEnabled(IDCardFeatures.APPLE_WALLET_PRIMARY_CONTRACT_MESSAGE)) {
    return (
      <Text caption style={styles.wallet.caption}>
        {onlyPrimaryCard}
      </Text>
    );
  }
  // A missing answer counts as no: the button appears only once the check has yielded true.
  if (!canAddPasses) return null;
  return (
    <WalletButton
      addPass={async () => wallet.showAddPassControllerFromURL(await idCardService.getAppleWalletPassUrl(card))}
      caption={features.isEnabled(IDCardFeatures.SHOW_APPLE_WALLET_BANNERS) ? banner : undefined}
      label={title}
      mark={IDCardIllustrationAsset.APPLE_WALLET}
      testIDs={{ button: 'idCard.appleWallet.button', loader: 'idCard.appleWallet.loader' }}
    />
  );
}
