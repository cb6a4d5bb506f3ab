/*
 * Draws the button shared by the Apple and Google wallets and runs the caller's addPass on a
 * press. useAction supplies the loading flag, which swaps the mark for a spinner while the label
 * stays in place.
 */
import { View } from 'react-native';

import { useAction } from '@core/hooks';
import { getStringProp } from '@core/utils';
import { LoadingIndicator, Text, Touchable, usePageAlert } from '@ui';

import { useIDCardContext } from '../../IDCardContext';
import type { IDCardIllustrationAsset } from '../../illustrations';
import { GoogleWalletError } from '../../services/IDCardService';

interface WalletButtonProps {
  /**
   * Must reject when adding fails; a swallowed error would look like success here.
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
  const { loading, run } = useAction(addPass, (error) => {
    // A member who backs out has made a choice, so this code is neither logged nor shown. Other
    // errors go to the remote log and to the page alert.
    if (getStringProp(error, 'code') === GoogleWalletError.E_USER_CANCELLED) return;
    logger.error('Failed to add the ID card to the wallet', { error, remote: true });
    addError(content.idCard.walletError);
  });

  return (
    <View style={styles.container}>
      {caption ? (
        <Text caption style={styles.caption}>
          {caption}
        </Text>
      ) : null}
      <Touchable
        aria-busy={loading}
        aria-label={label}
        onPress={() => void run()}
        style={styles.button}
        testID={testIDs.button}
      >
        {loading ? <LoadingIndicator darkBackground testID={testIDs.loader} /> : <View>{getIllustration(mark)}</View>}
        <Text bold style={styles.label}>
          {label}
        </Text>
      </Touchable>
    </View>
  );
}
