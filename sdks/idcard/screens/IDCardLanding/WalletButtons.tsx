/*
 * Picks the wallet button by platform for the active card, each behind its own feature flag.
 */
import { IdCard } from '@core/models';
import { system } from '@platform/system';

import { IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';
import { AppleWalletButton } from './AppleWalletButton';
import { GoogleWalletButton } from './GoogleWalletButton';

/** Hands the card shown to this phone's wallet. A transient card has no pass. */
export function WalletButtons() {
  const { features, getActiveIDCard } = useIDCardContext();
  const card = getActiveIDCard();
  // The optional chaining covers a missing card too: its type is undefined, which differs from
  // DIGITAL, so nothing is drawn.
  if (card?.type !== IdCard.CardType.DIGITAL) return null;
  if (system.isIOS) return features.isEnabled(IDCardFeatures.APPLE_WALLET) && <AppleWalletButton card={card} />;
  return features.isEnabled(IDCardFeatures.GOOGLE_WALLET) && <GoogleWalletButton card={card} />;
}
