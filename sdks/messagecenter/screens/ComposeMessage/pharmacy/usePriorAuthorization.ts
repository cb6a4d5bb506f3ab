/*
 * Keeps the state of a prior authorization request: the chosen prescriber, whether the search
 * drawer is open and how the sending went. Opening the drawer leads to `onSelect`, and the chosen
 * prescriber is then passed to `onRequestPress`.
 */
import { useState } from 'react';

import type { Prescriber } from '@sdks/pharmacy/contract';

import { useSend } from '../../../hooks/useSend';
import { useMessageCenterContextOnly } from '../../../MessageCenterContext';

export function usePriorAuthorization(ndcId: string) {
  const {
    content: { priorAuthorization: texts },
    messageCenterService,
    state,
    styles,
  } = useMessageCenterContextOnly();
  const [prescriber, setPrescriber] = useState<Prescriber>();
  const [isSearching, setIsSearching] = useState(false);
  const { send, status } = useSend('Failed to request a prior authorization');

  async function request({ faxNumber = '', lastName: prescriberLastName }: Prescriber) {
    const { dateOfBirth = '', firstName = '', lastName = '' } = state.memberContext.profile ?? {};
    const { message, success } = await messageCenterService.submitPriorAuthorization({
      ndcId,
      patientDob: dateOfBirth,
      patientFirstName: firstName,
      patientLastName: lastName,
      prescriberFaxNumber: faxNumber,
      prescriberLastName,
    });
    // The service can report a refusal in its answer instead of rejecting; throwing turns that
    // into a failed promise for `send`.
    if (!success) throw new Error(message);
  }

  // The former prescriber stays until another is selected, so closing the drawer without a choice
  // changes nothing.
  function onSelect(chosen: Prescriber) {
    setPrescriber(chosen);
    setIsSearching(false);
  }

  return {
    drawer: { onRequestClose: () => setIsSearching(false), onSelect, visible: isSearching },
    onFindPrescriberPress: () => setIsSearching(true),
    onRequestPress: (chosen: Prescriber) => void send(() => request(chosen)),
    prescriber,
    status,
    styles,
    texts,
  };
}
