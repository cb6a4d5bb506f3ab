/*
 * Works out the members shown, the cards ticked among them and the handlers that change the ticks.
 * Two lists in the shared data hold the selection: card ids for cards with a box, and member ids
 * for the members' own boxes. Tab and chips filter the members first, so a tick on a hidden member
 * stays stored but isn't in `selected`. The handlers must keep both lists in step.
 */
import { type HealthIdentificationCard, type IdCardPatient, IdCardType } from '@models/lib/idcard';

import {
  filterPatientsByStatus,
  getAllNonTransientCardIdsFromPatients,
  getCardId,
  getMemberId,
  isIdCardId,
  isPrintedCard,
} from '../data/cards';
import { useIdCardDataContext } from '../data/IdCardDataContext';

const without = (ids: readonly string[], removed: readonly string[]) => ids.filter((id) => !removed.includes(id));
/**
 * The set drops ids that are already there: ['1'] with ['1', '2'] gives ['1', '2'].
 */
const withAll = (ids: readonly string[], added: readonly string[]) => [...new Set([...ids, ...added])];

/**
 * A single card never counts, whatever its kind; it takes at least two, one of them not printed.
 */
const hasCardsWithoutBox = ({ healthIdentificationCard: cards }: IdCardPatient) =>
  cards.length > 1 && !cards.every(isPrintedCard);

/** Which cards the member has ticked, of those on the page. */
export function useIdCardList() {
  const data = useIdCardDataContext();
  const { activeTab, idCardData, selectedCardIds, selectedCheckboxIds, selectedChipPatientIds } = data;

  const tabPatients = filterPatientsByStatus(idCardData.patient, activeTab);
  const patients =
    selectedChipPatientIds === 'all'
      ? tabPatients
      : tabPatients.filter((patient) => selectedChipPatientIds.includes(getMemberId(patient)));

  // A card that is drawn from its data has no box of its own, and goes with its owner.
  const isSelected = (patient: IdCardPatient, card: HealthIdentificationCard) =>
    card.cardType === IdCardType.TRANSIENT
      ? selectedCheckboxIds.includes(getMemberId(patient))
      : selectedCardIds.includes(getCardId(card));
  // Members with no ticked card are dropped here, and their `selectedCount` below falls back to 0.
  // The patient objects are passed on as they are, since that lookup compares them by identity.
  const selected = patients
    .map((patient) => ({
      cards: patient.healthIdentificationCard.filter((card) => isSelected(patient, card)),
      patient,
    }))
    .filter(({ cards }) => cards.length > 0);

  const setChecked = (memberId: string, isChecked: boolean) =>
    data.setSelectedCheckboxIds((ids) => (isChecked ? withAll(ids, [memberId]) : without(ids, [memberId])));

  function handleCardSelect(patient: IdCardPatient, cardId: string) {
    // Worked out here and not in an updater, because the member's box below depends on the same
    // result.
    const next = selectedCardIds.includes(cardId) ? without(selectedCardIds, [cardId]) : [...selectedCardIds, cardId];
    data.setSelectedCardIds(next);
    const own = getAllNonTransientCardIdsFromPatients([patient]);
    // The member's box is ticked only once all their own cards are. With cards 1 and 2 and only 1
    // ticked, a press on 2 ticks the box, and another press on 2 clears it. Clearing it also drops
    // any cards drawn from data, which follow the member's id.
    setChecked(
      getMemberId(patient),
      own.every((id) => next.includes(id)),
    );
  }

  function handlePatientSelect(patient: IdCardPatient) {
    const memberId = getMemberId(patient);
    const own = getAllNonTransientCardIdsFromPatients([patient]);
    const isChecked = !selectedCheckboxIds.includes(memberId);
    // Ticks or clears all of this member's cards that have ids of their own and leaves other
    // members' ids alone. The box is set with them, and it alone covers the cards drawn from data.
    data.setSelectedCardIds((ids) => (isChecked ? withAll(ids, own) : without(ids, own)));
    setChecked(memberId, isChecked);
  }

  return {
    entries: patients.map((patient) => ({
      // The chips hide other members, but not the need to choose. Cards without a box of their own need their owner's.
      canBeTicked: tabPatients.length > 1 || hasCardsWithoutBox(patient),
      checked: selectedCheckboxIds.includes(getMemberId(patient)),
      hasSeveralCards: patient.healthIdentificationCard.filter(isIdCardId).length > 1,
      patient,
      selectedCount: selected.find((entry) => entry.patient === patient)?.cards.length ?? 0,
    })),
    handleCardSelect,
    handlePatientSelect,
    /** By patient. */
    selected,
    selectedCards: selected.flatMap(({ cards }) => cards),
  };
}
