/*
 * Holds the values of the e-mail form and builds its request. `prepare` validates through
 * `useEmailField`, which also brings the address error into view, and gives a request only if the
 * address passes.
 */
import { useState } from 'react';

import { useEmailField } from '../../hooks/useEmailField';
import { useIDCardContext } from '../../IDCardContext';
import type { IDCard } from '../../services/types';

export function useEmailIdCard() {
  const { content, idCardService } = useIDCardContext();
  const email = useEmailField();
  const [subject, setSubject] = useState('');

  const prepare = () => {
    const emailAddress = email.validate();
    // ' My card ' is sent as 'My card', and blanks alone as undefined.
    const subjectText = subject.trim() || undefined;
    return (
      emailAddress && (({ id }: IDCard) => idCardService.emailIdCards({ emailAddress, idCardUid: id, subjectText }))
    );
  };

  return {
    email,
    hasSubject: idCardService.acceptsEmailSubject,
    labels: content.emailIdCard,
    onSubjectChange: setSubject,
    prepare,
    subject,
  };
}
