/*
 * Offers the card it is given for Google Wallet. On a press it asks the service for a pass URL
 * made with the brand name and opens it as a link; WalletButton shows the progress and any
 * failure.
 */
import { openLink } from '@core/device';

import { useIDCardContext } from '../../IDCardContext';
import { IDCardIllustrationAsset } from '../../illustrations';
import type { IDCard } from '../../services/types';
import { WalletButton } from './WalletButton';

export function GoogleWalletButton({ card }: { card: IDCard }) {
  const { content, idCardService } = useIDCardContext();
  return (
    <WalletButton
      addPass={async () => openLink(await idCardService.getGoogleWalletPassUrl(card, content.brandName))}
      caption={content.idCard.googleWallet.title}
      label={content.idCard.googleWallet.buttonLabel}
      mark={IDCardIllustrationAsset.GOOGLE_WALLET}
      testIDs={{ button: 'idCard.googleWallet.button', loader: 'idCard.googleWallet.loader' }}
    />
  );
}
