/*
 * Runs the list of patients with their cards, the action buttons above it and the dialogs that
 * both can open. useIdCardList holds the selection; from it come the buttons on offer and the
 * cards that an action works on. A button press goes through start, which prints, downloads or
 * opens a dialog, while remove, save and wallet are opened from an entry for one particular card.
 * A single dialog state covers them all, so two can't be open at once.
 */
import { Button, useLargeText } from '@microapps/ui';
import { Feature } from '@models/lib/idcard';
import { useDeferredValue, useState } from 'react';
import { View } from 'react-native';

import { type RequestKind, useActionButtons } from '../actions/useActionButtons';
import { getMemberId } from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';
import { AddToWalletModal } from '../dialogs/AddToWalletModal';
import { DownloadColdStateDialog } from '../dialogs/DownloadColdStateDialog';
import { DownloadIdCardDialog } from '../dialogs/DownloadIdCardDialog';
import { EmailIdCard } from '../dialogs/EmailIdCard';
import { FaxIdCard } from '../dialogs/FaxIdCard';
import { MailIdCardDialog } from '../dialogs/MailIdCardDialog';
import { ViewWithoutSigninDialog } from '../dialogs/ViewWithoutSigninDialog';
import { RemoveIdCardDialog } from '../saved/RemoveIdCardDialog';
import type { SavedCard } from '../saved/useOfflineCard';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { PatientEntry } from './PatientEntry';
import { useCardFileActions } from './useCardFileActions';
import { useIdCardList } from './useIdCardList';
import { useRequestedAction } from './useRequestedAction';
import { useSaveCards } from './useSaveCards';

/**
 * Remove, save and wallet concern the one card they were pressed on and carry it along, whatever
 * is ticked. The other kinds work on the selection. Print is excluded because it never opens a
 * dialog.
 */
type OpenDialog =
  | { kind: 'remove' | 'save' | 'wallet'; savedCard: SavedCard }
  | { kind: Exclude<RequestKind, 'print'> };

export function IdCardList() {
  const { features, isMobile, styles } = useIdCardComponentContext('idCardList');
  const isLarge = useLargeText();
  // Called once a card has been removed, so that what depends on the trigger is read again.
  const { incrementRefreshTrigger } = useIdCardDataContext();
  // selected groups the ticked cards by patient, while selectedCards is passed on as plain cards.
  // Actions that need to know whose card it is take the former.
  const { entries, handleCardSelect, handlePatientSelect, selected, selectedCards } = useIdCardList();
  // The first card shows while those of the family are still being drawn.
  const drawnCount = useDeferredValue(entries.length, 1);
  // Depends on the selection, so the row of buttons can change with each tick and goes away
  // altogether when none is left.
  const buttons = useActionButtons(selectedCards);
  const { downloadSelectedCards, handlePrintButtonPress, isDownloading } = useCardFileActions(selected);
  const { saveAll, saveOne } = useSaveCards();
  const [dialog, setDialog] = useState<OpenDialog>();
  const close = () => setDialog(undefined);

  // Download has two routes: with the PDF feature the file is fetched at once, without it a dialog
  // opens first. Print goes straight to its handler, and each remaining kind just opens the dialog
  // of the same name.
  function start(kind: RequestKind) {
    if (kind === 'print') handlePrintButtonPress();
    else if (kind === 'download' && features.has(Feature.ID_CARD_DOWNLOAD_PDF)) downloadSelectedCards();
    else setDialog({ kind });
  }
  // Gets the kinds that have a button at the moment, and start itself, so an action begun from
  // here takes the same route as a press.
  useRequestedAction(
    buttons.map(({ kind }) => kind),
    start,
  );
  // Used by the dialog for saving a card for use before login, which is opened from a button and
  // so carries no card of its own.
  async function saveSelected() {
    // Takes the first card of the first selected patient and looks no further. With nothing
    // selected, or a patient without cards, it does nothing.
    const [only] = selected;
    if (only?.cards[0]) await saveOne({ card: only.cards[0], patient: only.patient });
  }

  // Needed by the fax dialog, which is given the patients besides their cards.
  const patients = selected.map(({ patient }) => patient);
  // An entry gets a checkbox handler only if canBeTicked is set. Counts are adjusted on the way
  // down: with one card of patient A ticked, patient B has a selectedCount of 0 but is passed 1;
  // with nothing ticked at all, B is passed 0.
  return (
    <View style={styles.container}>
      {buttons.length > 0 && (
        <View style={styles.actions}>
          {buttons.map(({ kind, ...button }) => (
            <View key={kind} style={isLarge ? styles.wideAction : styles.action}>
              <Button
                {...button}
                alignLeft={isMobile}
                loading={kind === 'download' && isDownloading}
                onPress={() => start(kind)}
                size="sm"
                variant="text"
              />
            </View>
          ))}
        </View>
      )}
      {entries.slice(0, drawnCount).map(({ canBeTicked, patient, selectedCount, ...entry }) => (
        <PatientEntry
          {...entry}
          key={getMemberId(patient)}
          onCardSelect={handleCardSelect}
          onCheckboxPress={canBeTicked ? () => handlePatientSelect(patient) : undefined}
          onRemovePress={(savedCard) => setDialog({ kind: 'remove', savedCard })}
          onSavePress={(savedCard) => setDialog({ kind: 'save', savedCard })}
          onWalletPress={(savedCard) => setDialog({ kind: 'wallet', savedCard })}
          patient={patient}
          // With a card of somebody else's ticked there is nothing left to choose.
          selectedCardsCount={selectedCount === 0 && selectedCards.length > 0 ? 1 : selectedCount}
        />
      ))}

      {dialog?.kind === 'download' && <DownloadIdCardDialog cards={selectedCards} onDismiss={close} />}
      {dialog?.kind === 'downloadColdState' && <DownloadColdStateDialog onDismiss={close} onSave={saveSelected} />}
      {dialog?.kind === 'email' && <EmailIdCard cards={selectedCards} onDismiss={close} />}
      {dialog?.kind === 'fax' && <FaxIdCard cards={selectedCards} onDismiss={close} patients={patients} />}
      {dialog?.kind === 'mailToMe' && <MailIdCardDialog cards={selectedCards} onDismiss={close} />}
      {dialog?.kind === 'remove' && (
        <RemoveIdCardDialog onDismiss={close} onRemoved={incrementRefreshTrigger} savedCard={dialog.savedCard} />
      )}
      {dialog?.kind === 'save' && (
        <ViewWithoutSigninDialog
          onActionPress={(which) => void (which === 'all' ? saveAll() : saveOne(dialog.savedCard))}
          onDismiss={close}
        />
      )}
      {dialog?.kind === 'wallet' && <AddToWalletModal onDismiss={close} savedCard={dialog.savedCard} />}
    </View>
  );
}
