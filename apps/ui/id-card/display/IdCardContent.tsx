/*
 * Puts a patient's header, card pictures, transient cards and action buttons into one frame. The
 * display hook sorts the cards into groups, and each group has its own part of the layout. The
 * swiper and the plain list get the same naming and zoom functions, and the zoom state lives here,
 * so the header's button and a press on a card open the same view.
 */
import { useMicroAppContext } from '@microapps/runtime';
import { Alert, StackedCard, Text } from '@microapps/ui';
import type { HealthIdentificationCard, IdCardPatient } from '@models/lib/idcard';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { formatLabel, spellOut } from '@core/format';
import { getStringProp } from '@core/utils';

import { getCardId } from '../data/cards';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { CardHeader } from './CardHeader';
import { CardSelectionAlert } from './CardSelectionAlert';
import { type CardSelection, NormalCardsContent } from './NormalCardsContent';
import { SavedCardsSwiper } from './SavedCardsSwiper';
import { TransientIdCard } from './TransientIdCard';
import { useIdCardDisplayData } from './useIdCardDisplayData';
import { ZoomView } from './ZoomView';

interface IdCardContentProps {
  actionButtons: ReactNode;
  checked?: boolean;
  /** Before login several cards are leafed through. */
  coldState?: boolean;
  /**
   * Passed to the swiper alone, so it isn't called when a single card is shown or outside the cold
   * state.
   */
  onCardShown?: (card: HealthIdentificationCard) => void;
  onCheckboxPress?: () => void;
  patient: IdCardPatient;
  /**
   * The default of 1 is the count for which the selection alert shows nothing.
   */
  selectedCardsCount?: number;
  /**
   * Turns on the selection alert and goes on to the plain list. The swiper doesn't receive it.
   */
  selection?: CardSelection;
}

/** One patient with all their cards. */
export function IdCardContent({
  actionButtons,
  checked,
  coldState = false,
  onCardShown,
  onCheckboxPress,
  patient,
  selectedCardsCount = 1,
  selection,
}: IdCardContentProps) {
  const { content, styles, testId } = useIdCardComponentContext('idCardContent');
  const display = useIdCardDisplayData(patient);
  const { cardRecipientLevelAlert, fullName, hasNormalCards, normalCards, transientCards } = display;
  // Undefined means that no zoom is open. The header's button puts in all normal cards, a press on
  // a card just that one.
  const [zoomedCards, setZoomedCards] = useState<HealthIdentificationCard[]>();

  const showOne = (card: HealthIdentificationCard) => setZoomedCards([card]);
  const total = normalCards.length;
  // The pictures say it to nobody who can't see them.
  const healthCardId = getStringProp(useMicroAppContext().data.member, 'healthCardId');
  // Spoken name of a picture. The second of three cards gets the full name, the pagination with
  // current 2 and total 3, and the member id spelled out, joined by ". ". A single card has no
  // pagination, and a missing id is filtered out. The position is looked up by identity, so pass
  // the objects from normalCards: a copy would be numbered 0.
  const nameCard = (card: HealthIdentificationCard) =>
    [
      fullName,
      total > 1 && formatLabel(content.pagination, { current: normalCards.indexOf(card) + 1, total }),
      healthCardId && `${content.memberId} ${spellOut(healthCardId)}`,
    ]
      .filter(Boolean)
      .join('. ');
  const cards = { cards: normalCards, nameCard, onZoomPress: showOne };
  return (
    <StackedCard testID={testId`${display.memberId}`} variant="outlined">
      <CardHeader
        checked={checked}
        dateOfBirth={display.dateOfBirth}
        fullName={fullName}
        onCheckboxPress={onCheckboxPress}
        onZoomPress={hasNormalCards ? () => setZoomedCards(normalCards) : undefined}
        primaryPatient={patient.subscriber === true}
      />
      <View style={styles.container}>
        {cardRecipientLevelAlert && !coldState && (
          <Alert style={styles.alert} testID={testId`card-recipient-alert`} type="info">
            {cardRecipientLevelAlert}
          </Alert>
        )}
        {selection && hasNormalCards && <CardSelectionAlert count={selectedCardsCount} style={styles.alert} />}
        {hasNormalCards &&
          (coldState && normalCards.length > 1 ? (
            // Anew for another list, so that it starts at a card that is still there.
            <SavedCardsSwiper {...cards} key={normalCards.map(getCardId).join()} onCardShown={onCardShown} />
          ) : (
            <NormalCardsContent {...cards} selection={selection} />
          ))}
        {transientCards.map((cardInfo, index) => (
          <View key={index} style={styles.transient}>
            <TransientIdCard cardInfo={cardInfo} fullName={fullName} />
          </View>
        ))}
        {display.hasEmptyCards && (
          <Text style={styles.noPicture} testID={testId`no-picture`}>
            {content.noPicture}
          </Text>
        )}
        {actionButtons}
      </View>
      {zoomedCards && <ZoomView cards={zoomedCards} nameCard={nameCard} onDismiss={() => setZoomedCards(undefined)} />}
    </StackedCard>
  );
}
