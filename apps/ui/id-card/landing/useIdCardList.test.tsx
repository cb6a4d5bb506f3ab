/*
 * Checks when a member's box is offered and that it still works after the chips have hidden the
 * others. Members are built from short strings, and the list hook is rendered together with the
 * context it writes to, so a test can set the chips and read the entries that follow.
 */
import { PatientIdentifierType } from '@models/lib/common';
import {
  HealthIdentificationCardStatus,
  IdCardIdentifierType,
  type IdCardPatient,
  IdCardType,
} from '@models/lib/idcard';
import { act, renderHook } from '@testing-library/react-native';

import { IdCardDataContextProvider, useIdCardDataContext } from '../data/IdCardDataContext';
import { useIdCardList } from './useIdCardList';

/** A letter for each card: printed, or drawn from its data. */
const patient = (id: string, cards: string): IdCardPatient => ({
  healthIdentificationCard: Array.from(cards, (kind, index) => ({
    cardType: kind === 'P' ? IdCardType.NORMAL : IdCardType.TRANSIENT,
    frontImageUri: kind === 'P' ? 'data:' : undefined,
    identifier: {
      type: kind === 'P' ? IdCardIdentifierType.IdCardId : IdCardIdentifierType.IdCardTransientId,
      value: `${id}${index}`,
    },
    status: HealthIdentificationCardStatus.Active,
  })),
  identifier: [{ type: PatientIdentifierType.EncryptedMemberId, value: id }],
  name: { family: 'Alvarez', given: [id] },
});

/**
 * Both hooks run in one render under the real provider, so a write through `data` shows in the
 * entries.
 */
const open = (...patients: IdCardPatient[]) =>
  renderHook(() => ({ ...useIdCardList(), data: useIdCardDataContext() }), {
    wrapper: ({ children }) => (
      <IdCardDataContextProvider idCardData={{ patient: patients }}>{children}</IdCardDataContextProvider>
    ),
  });

test('a member who is shown alone by their chip can still be ticked', async () => {
  const { result } = await open(patient('A', 'P'), patient('B', 'P'));
  // B is the only entry left, but the tab still holds two members, so `canBeTicked` stays true.
  await act(async () => result.current.data.setSelectedChipPatientIds(['B']));
  const [entry] = result.current.entries;
  expect(entry).toMatchObject({ canBeTicked: true, checked: false });

  // This is a new object with the same ids as the rendered one. It works because the selection is
  // kept by id.
  await act(async () => result.current.handlePatientSelect(patient('B', 'P')));
  expect(result.current.selectedCards).toHaveLength(1);
});

test.each([
  ['P', false],
  ['T', false],
  ['PP', false],
  ['TT', true],
  ['PT', true],
])('a member without a family and with the cards %s has a box for all: %s', async (cards, canBeTicked) => {
  // With one member the family rule is out of play, so the cards decide. 'PP' needs no common box
  // as each card has its own, while 'PT' needs one for the T card.
  const { result } = await open(patient('A', cards));
  expect(result.current.entries).toMatchObject([{ canBeTicked }]);
});
