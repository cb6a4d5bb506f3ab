/*
 * Offers the active card for the wallet of the phone's platform. WalletButtons picks the Apple or
 * Google variant, and each variant supplies an addPass that fetches a pass URL and opens it. The
 * local WalletButton runs that function and deals with progress and errors for both, so the
 * variants hold only what differs between them.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { openLink } from '@core/device';
import { useApi } from '@core/hooks';
import { IdCard } from '@core/models';
import { getStringProp } from '@core/utils';
import { system } from '@platform/system';
import { wallet } from '@platform/wallet';
import { LoadingIndicator, Text, Touchable, usePageAlert } from '@ui';

import { IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';
import { IDCardIllustrationAsset } from '../../illustrations';
import { GoogleWalletError } from '../../services/IDCardService';
import type { IDCard } from '../../services/types';

interface WalletButtonProps {
  addPass: () => Promise<void>;
  caption?: string;
  label: string;
  mark: IDCardIllustrationAsset;
  /**
   * A prefix: 'idCard.appleWallet' becomes 'idCard.appleWallet.button' or
   * 'idCard.appleWallet.loader'.
   */
  testID: string;
}

function WalletButton({ addPass, caption, label, mark, testID }: WalletButtonProps) {
  const {
    content,
    getIllustration,
    logger,
    styles: { wallet: styles },
  } = useIDCardContext();
  const { addError } = usePageAlert();
  const [isLoading, setLoading] = useState(false);

  async function onPress() {
    // Replaces the button with the spinner, which rules out a second press meanwhile.
    setLoading(true);
    await addPass().catch((error: unknown) => {
      // Cancelling ends quietly, without log or alert.
      if (getStringProp(error, 'code') === GoogleWalletError.E_USER_CANCELLED) return;
      logger.error('Failed to add the ID card to the wallet', { error, remote: true });
      addError(content.idCard.walletError);
    });
    // Runs after a failure too, because the catch has already settled the error; without it the
    // spinner would stay.
    setLoading(false);
  }

  return (
    <View style={styles.container}>
      {caption ? (
        <Text caption style={styles.caption}>
          {caption}
        </Text>
      ) : null}
      {isLoading ? (
        <LoadingIndicator size="large" testID={`${testID}.loader`} />
      ) : (
        <Touchable aria-label={label} onPress={() => void onPress()} style={styles.button} testID={`${testID}.button`}>
          {getIllustration(mark)}
          <Text bold style={styles.label}>
            {label}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

function AppleWalletButton({ card }: { card: IDCard }) {
  const { content, features, idCardService, state, styles } = useIDCardContext();
  const { data: canAddPasses } = useApi(wallet.canAddPasses, []);
  const { banner, onlyPrimaryCard, title } = content.idCard.appleWallet;

  // Only cards after the first are affected: index 0 goes on to the device check, index 1 gets the
  // text when the feature is on. The text doesn't depend on whether the device can add passes.
  if (state.activeIdCardIndex > 0 && features.isEnabled(IDCardFeatures.APPLE_WALLET_PRIMARY_CONTRACT_MESSAGE)) {
    return (
      <Text caption style={styles.wallet.caption}>
        {onlyPrimaryCard}
      </Text>
    );
  }
  // Also covers the time before the device has answered, so no button appears that might vanish
  // again.
  if (!canAddPasses) return null;
  return (
    <WalletButton
      addPass={async () => wallet.showAddPassControllerFromURL(await idCardService.getAppleWalletPassUrl(card))}
      caption={features.isEnabled(IDCardFeatures.SHOW_APPLE_WALLET_BANNERS) ? banner : undefined}
      label={title}
      mark={IDCardIllustrationAsset.APPLE_WALLET}
      testID="idCard.appleWallet"
    />
  );
}

/**
 * Unlike the Apple variant it makes no device check, and its caption doesn't depend on a feature.
 */
function GoogleWalletButton({ card }: { card: IDCard }) {
  const { content, idCardService } = useIDCardContext();
  return (
    <WalletButton
      addPass={async () => openLink(await idCardService.getGoogleWalletPassUrl(card, content.brandName))}
      caption={content.idCard.googleWallet.title}
      label={content.idCard.googleWallet.buttonLabel}
      mark={IDCardIllustrationAsset.GOOGLE_WALLET}
      testID="idCard.googleWallet"
    />
  );
}

/** Hands the card shown to this phone's wallet. A transient card has no pass. */
export function WalletButtons() {
  const { features, getActiveIDCard } = useIDCardContext();
  const card = getActiveIDCard();
  // Stops for a missing card as well, so the variants below can rely on having one.
  if (card?.type !== IdCard.CardType.DIGITAL) return null;
  // On iOS the choice ends here: with the Apple feature off nothing is drawn, and the Google
  // button isn't tried instead.
  if (system.isIOS) return features.isEnabled(IDCardFeatures.APPLE_WALLET) && <AppleWalletButton card={card} />;
  return features.isEnabled(IDCardFeatures.GOOGLE_WALLET) && <GoogleWalletButton card={card} />;
}
