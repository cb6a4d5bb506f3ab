/*
 * Draws a wallet button and runs the caller's addPass on a press. While that is under way a
 * spinner takes the button's place, so a second press can't start the same request again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { getStringProp } from '@core/utils';
import { LoadingIndicator, Text, Touchable, usePageAlert } from '@ui';

import { useIDCardContext } from '../../IDCardContext';
import type { IDCardIllustrationAsset } from '../../illustrations';
import { GoogleWalletError } from '../../services/IDCardService';

interface WalletButtonProps {
  /**
   * Has to return a promise that rejects on failure, since errors are caught on that promise and
   * not around the call.
   */
  addPass: () => Promise<void>;
  caption?: string;
  label: string;
  mark: IDCardIllustrationAsset;
  testIDs: Record<'button' | 'loader', string>;
}

export function WalletButton({ addPass, caption, label, mark, testIDs }: WalletButtonProps) {
  const {
    content,
    getIllustration,
    logger,
    styles: { wallet: styles },
  } = useIDCardContext();
  const { addError } = usePageAlert();
  const [isLoading, setLoading] = useState(false);

  async function onPress() {
    setLoading(true);
    await addPass().catch((error: unknown) => {
      // Backing out is the member's own choice and passes silently; other errors are logged
      // remotely and shown.
      if (getStringProp(error, 'code') === GoogleWalletError.E_USER_CANCELLED) return;
      logger.error('Failed to add the ID card to the wallet', { error, remote: true });
      addError(content.idCard.walletError);
    });
    // The catch above turns a failure into a normal end, so the spinner goes away either way.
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
        <LoadingIndicator size="large" testID={testIDs.loader} />
      ) : (
        <Touchable aria-label={label} onPress={() => void onPress()} style={styles.button} testID={testIDs.button}>
          <View>{getIllustration(mark)}</View>
          <Text bold style={styles.label}>
            {label}
          </Text>
        </Touchable>
      )}
    </View>
  );
}
