/*
 * Joins one patient's card display to the save, remove and wallet actions. The ticked card ids
 * come from the shared card data and the offline state from useOfflineCard, while each press goes
 * up to the parent through a callback, with the patient or saved card it concerns.
 */
import type { IdCardPatient } from '@models/lib/idcard';

import { IdCardActionButtons } from '../actions/IdCardActionButtons';
import { getFullName } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { IdCardContent } from '../display/IdCardContent';
import { type SavedCard, useOfflineCard } from '../saved/useOfflineCard';

interface PatientEntryProps {
  checked: boolean;
  /**
   * When false, IdCardContent gets no `selection`, so the cards here can't be ticked one by one.
   */
  hasSeveralCards: boolean;
  onCardSelect: (patient: IdCardPatient, cardId: string) => void;
  /**
   * Reaches IdCardContent through the spread props, as do `checked` and `selectedCardsCount`.
   */
  onCheckboxPress?: () => void;
  onRemovePress: (savedCard: SavedCard) => void;
  onSavePress: (savedCard: SavedCard) => void;
  onWalletPress: (savedCard: SavedCard) => void;
  patient: IdCardPatient;
  selectedCardsCount: number;
}

/** A signed-in member of the family, with cards to tick, save and add to the wallet. */
export function PatientEntry({
  hasSeveralCards,
  onCardSelect,
  onRemovePress,
  onSavePress,
  onWalletPress,
  patient,
  ...props
}: PatientEntryProps) {
  const { selectedCardIds } = useIdCardDataContext();
  // Without an offlineCard there are no action buttons at all. isDownloaded decides whether the
  // same button removes or saves, and without hasWallet no wallet handler is passed on.
  const { hasWallet, isDownloaded, offlineCard, savingOffline, showColdStateIdCardButton } = useOfflineCard(patient);
  return (
    <IdCardContent
      {...props}
      actionButtons={
        offlineCard && (
          <IdCardActionButtons
            cardDownloaded={isDownloaded}
            onColdStatePress={() => (isDownloaded ? onRemovePress : onSavePress)(offlineCard)}
            onWalletAddPress={hasWallet ? () => onWalletPress(offlineCard) : undefined}
            patientName={getFullName(patient)}
            savingOffline={savingOffline}
            showColdStateIdCardButton={showColdStateIdCardButton}
          />
        )
      }
      patient={patient}
      selection={
        hasSeveralCards ? { onCardSelect: (cardId) => onCardSelect(patient, cardId), selectedCardIds } : undefined
      }
    />
  );
}
