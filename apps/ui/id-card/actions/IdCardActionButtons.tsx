/*
 * Shows the buttons for one patient's cards: one that saves the card or removes the saved one, and
 * one for the wallet. It keeps no state of its own; the parent says what to show and handles the
 * presses.
 */
import { Button, Divider } from '@microapps/ui';
import { View } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { AddToWallet } from './WalletBadge';

interface IdCardActionButtonsProps {
  /**
   * Decides which of the two the button is: remove when true, save when false.
   */
  cardDownloaded: boolean;
  /** Saves the card, or removes the saved one. */
  onColdStatePress: () => void;
  /**
   * Leaving it out hides the wallet button.
   */
  onWalletAddPress?: () => void;
  /**
   * Follows the label in what a screen reader says, to tell apart the same button of several
   * patients.
   */
  patientName: string;
  /**
   * Only the save button shows this as loading.
   */
  savingOffline: boolean;
  showColdStateIdCardButton: boolean;
}

/** Under a patient's cards. */
export function IdCardActionButtons({
  cardDownloaded,
  onColdStatePress,
  onWalletAddPress,
  patientName,
  savingOffline,
  showColdStateIdCardButton,
}: IdCardActionButtonsProps) {
  const { content, styles, testId } = useIdCardComponentContext('idCardActionButtons');
  // With neither button, the container's own styles could still take up room.
  if (!showColdStateIdCardButton && !onWalletAddPress) return null;
  return (
    <View style={styles.container}>
      {showColdStateIdCardButton &&
        (cardDownloaded ? (
          <Button
            accessibilityLabel={`${content.removeSavedIdCard}: ${patientName}`}
            icon="trash-can-outline"
            label={content.removeSavedIdCard}
            onPress={onColdStatePress}
            size="sm"
            testID={testId`remove-saved-id-card-link`}
            variant="text"
          />
        ) : (
          <Button
            accessibilityLabel={`${content.idCardWithoutSignIn}: ${patientName}`}
            icon="member-id-card"
            label={content.idCardWithoutSignIn}
            loading={savingOffline}
            onPress={onColdStatePress}
            size="sm"
            testID={testId`id-card-without-sign-in-button`}
            variant="text"
          />
        ))}
      {showColdStateIdCardButton && onWalletAddPress && <Divider />}
      {onWalletAddPress && (
        <View style={styles.wallet}>
          <AddToWallet onPress={onWalletAddPress} patientName={patientName} testID={testId`add-to-wallet-button`} />
        </View>
      )}
    </View>
  );
}
