/*
 * Holds the inputs of the fax form, checks them and builds the request. Errors are worked out on
 * each render but held back until `prepare` has been called once.
 */
import { useState } from 'react';

import { digitsOf } from '@core/format';
import { useErrorAnew } from '@ui';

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
  const [attempts, setAttempts] = useState(0);

  // `recipientNumber` carries the trimmed name, so blanks alone raise the error for a missing
  // recipient.
  const recipient = { faxNumber: digitsOf(number), recipientNumber: name.trim() };
  const nameError = recipient.recipientNumber ? undefined : labels.recipientRequired;
  const numberError = FAX_NUMBER.test(recipient.faxNumber) ? undefined : labels.faxNumberInvalid;

  const prepare = () => {
    // A count and not a flag, so that a second attempt with the same mistake still changes what
    // `useErrorAnew` receives.
    setAttempts(attempts + 1);
    if (nameError || numberError) return undefined;
    return ({ id }: IDCard) => idCardService.faxIdCards({ idCardUid: id, recipient: [recipient] });
  };

  return {
    labels,
    name,
    nameError: useErrorAnew(attempts > 0 ? nameError : undefined, attempts),
    number,
    numberError: useErrorAnew(attempts > 0 ? numberError : undefined, attempts),
    prepare,
    setName,
    setNumber,
  };
}
