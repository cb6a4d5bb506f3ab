/*
 * Shows the saved cards of one or more members, with a way to sign in and a way to remove a card.
 * A press on a card's button puts that card, its member and patient into the state here, which
 * mounts the dialog. After a removal the dialog calls refreshCards, the shorter list comes down as
 * patients, and dismissing clears the state again.
 */
import { Button, ScrollSurface, Text } from '@microapps/ui';
import type { IdCardPatient } from '@models/lib/idcard';
import { useState } from 'react';
import { View } from 'react-native';

import { IdCardActionButtons } from '../actions/IdCardActionButtons';
import { getCardId, getFullName, getMemberId } from '../data/cards';
import { IdCardContent } from '../display/IdCardContent';
import { MemberChipSelector } from '../landing/MemberChipSelector';
import { AlertRenderer } from '../page/AlertRenderer';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { RemoveIdCardDialog } from './RemoveIdCardDialog';
import { useMemberSelection } from './useMemberSelection';
import type { SavedCard } from './useOfflineCard';

interface SavedPatientProps {
  /**
   * Gets the card that is on show at the moment of the press, not the whole patient's cards.
   */
  onRemovePress: (savedCard: SavedCard) => void;
  patient: IdCardPatient;
}

function DisplayColdStateIdCard({ onRemovePress, patient }: SavedPatientProps) {
  // Undefined until the content reports a card through onCardShown.
  const [shownId, setShownId] = useState<string>();
  const cards = patient.healthIdentificationCard;
  // The id can outlive its card. With cards A and B and B on show, removing B leaves an id that
  // matches nothing, and A takes its place. A patient without cards gives undefined, and then no
  // buttons are drawn.
  const card = cards.find((each) => getCardId(each) === shownId) ?? cards[0];
  return (
    <IdCardContent
      actionButtons={
        card && (
          <IdCardActionButtons
            cardDownloaded
            onColdStatePress={() => onRemovePress({ card, memberId: getMemberId(patient), patient })}
            patientName={getFullName(patient)}
            savingOffline={false}
            showColdStateIdCardButton
          />
        )
      }
      coldState
      onCardShown={(shown) => setShownId(getCardId(shown))}
      patient={patient}
    />
  );
}

interface ColdStateIdCardContentProps {
  onSignIn: () => void;
  patients: IdCardPatient[];
  /**
   * Settles when the list has been read again; the dialog waits for this before it reports
   * success.
   */
  refreshCards: () => Promise<void>;
}

export function ColdStateIdCardContent({ onSignIn, patients, refreshCards }: ColdStateIdCardContentProps) {
  const { content, isMobile, styles, testId } = useIdCardComponentContext('coldStateIdCardContent');
  // On a phone with two or more members patientsToShow holds just the selected one; otherwise it
  // holds everybody and no chips are drawn.
  const selection = useMemberSelection({ isMobile, patients });
  // The dialog is mounted only while this is set, so an error from an earlier attempt is gone when
  // it opens again.
  const [removing, setRemoving] = useState<SavedCard>();
  return (
    <ScrollSurface
      backgroundColor="Schemes/Surface Container Lowest"
      contentContainerStyle={styles.contentContainer}
      style={styles.container}
      testID={testId`container`}
    >
      <AlertRenderer />
      {selection.showChipSelector && (
        <MemberChipSelector
          chips={selection.members}
          componentKey="memberChipSelector"
          onSelect={selection.handleMemberSelect}
          role="button"
          selectedIds={[selection.selectedMemberId ?? '']}
        />
      )}
      {selection.patientsToShow.map((patient) => (
        <DisplayColdStateIdCard key={getMemberId(patient)} onRemovePress={setRemoving} patient={patient} />
      ))}
      <View style={styles.signInButtonContainer}>
        <Button
          expand={isMobile}
          icon="login"
          label={content.signIn}
          onPress={onSignIn}
          testID={testId`sign-in-button`}
          variant="outlined"
        />
        <Text style={styles.signInSubtext} testID={testId`sign-in-subtext`}>
          {content.signInSubtext}
        </Text>
      </View>
      {removing && (
        <RemoveIdCardDialog onDismiss={() => setRemoving(undefined)} onRemoved={refreshCards} savedCard={removing} />
      )}
    </ScrollSurface>
  );
}
