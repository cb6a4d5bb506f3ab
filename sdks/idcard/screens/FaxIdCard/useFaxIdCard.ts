import { useState } from 'react';

import { digitsOf } from '@core/format';

import { useIDCardContext } from '../../IDCardContext';
import type { IDCard } from '../../services/types';

const FAX_NUMBER = /^[2-9]\d{9}$/;

export function useFaxIdCard() {
  const {
    content: { faxIdCard: labels },
    idCardService,
  } = useIDCardContext();
  const [name, setName] = useState('');
  const [number, setNumber] = useState('');
  const [isTouched, setTouched] = useState(false);

  const recipient = { faxNumber: digitsOf(number), recipientNumber: name.trim() };
  const nameError = recipient.recipientNumber ? undefined : labels.recipientRequired;
  const numberError = FAX_NUMBER.test(recipient.faxNumber) ? undefined : labels.faxNumberInvalid;

  const prepare = () => {
    setTouched(true);
    if (nameError || numberError) return undefined;
    return ({ id }: IDCard) => idCardService.faxIdCards({ idCardUid: id, recipient: [recipient] });
  };

  return {
    labels,
    name,
    nameError: isTouched ? nameError : undefined,
    number,
    numberError: isTouched ? numberError : undefined,
    prepare,
    setName,
    setNumber,
  };
}
