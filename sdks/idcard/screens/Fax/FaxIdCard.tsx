/*
 * Form that faxes a card to a named recipient. The recipient and both errors are worked out from
 * the inputs on each render, and `prepare` gives `SendForm` a request only when neither error is
 * set.
 */
import { useState } from 'react';

import { Field, Input, TextInputMasked } from '@ui';

import { SendForm } from '../../components/SendForm';
import { useIDCardContext } from '../../IDCardContext';
import type { IDCard } from '../../services/types';
import { ID_CARDS_TAGS } from '../../tags';

/**
 * Ten digits, the first from 2 to 9: '2125550147' passes, '1125550147' doesn't.
 */
const FAX_NUMBER = /^[2-9]\d{9}$/;
const MAX_NAME_LENGTH = 60;

export function FaxIdCard() {
  const {
    content: { faxIdCard: labels },
    idCardService,
  } = useIDCardContext();
  const [name, setName] = useState('');
  const [number, setNumber] = useState('');
  const [isTouched, setTouched] = useState(false);

  // The mask's dashes go before the test, so '212-555-0147' becomes '2125550147'.
  // `recipientNumber` carries the trimmed name, not a number.
  const recipient = { faxNumber: number.replace(/\D/g, ''), recipientNumber: name.trim() };
  const nameError = recipient.recipientNumber ? undefined : labels.recipientRequired;
  const numberError = FAX_NUMBER.test(recipient.faxNumber) ? undefined : labels.faxNumberInvalid;

  const prepare = () => {
    // Errors stay hidden until the first attempt, and from then on they follow the typing.
    setTouched(true);
    if (nameError || numberError) return undefined;
    return ({ id }: IDCard) => idCardService.faxIdCards({ idCardUid: id, recipient: [recipient] });
  };

  return (
    <SendForm name="faxIdCard" prepare={prepare} tag={ID_CARDS_TAGS.STATES.VIEW_ID_CARD_FAX}>
      <Field errorMessage={isTouched ? nameError : undefined} label={labels.recipient} required>
        <Input autoCapitalize="words" maxLength={MAX_NAME_LENGTH} onChangeText={setName} value={name} />
      </Field>
      <Field errorMessage={isTouched ? numberError : undefined} label={labels.faxNumber} required>
        <TextInputMasked inputMode="tel" mask="___-___-____" onChangeText={setNumber} value={number} />
      </Field>
    </SendForm>
  );
}
