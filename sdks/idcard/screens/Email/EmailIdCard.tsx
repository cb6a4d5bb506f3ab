/*
 * Form that e-mails a card, with a subject field only where the service accepts one. `SendForm`
 * gets `prepare`, which gives either a request that still needs its card, or a falsy value when
 * there is no usable address.
 */
import { useState } from 'react';

import { Field, Input } from '@ui';

import { EmailField, useEmailField } from '../../components/EmailField';
import { SendForm } from '../../components/SendForm';
import { useIDCardContext } from '../../IDCardContext';
import type { IDCard } from '../../services/types';
import { ID_CARDS_TAGS } from '../../tags';

const MAX_SUBJECT_LENGTH = 100;

export function EmailIdCard() {
  const { content, idCardService } = useIDCardContext();
  const email = useEmailField();
  const [subject, setSubject] = useState('');

  const prepare = () => {
    const emailAddress = email.validate();
    // Blanks alone count as no subject: '  ' trims to '' and becomes undefined.
    const subjectText = subject.trim() || undefined;
    // The id is read from the card passed in later, not from one captured here.
    return (
      emailAddress && (({ id }: IDCard) => idCardService.emailIdCards({ emailAddress, idCardUid: id, subjectText }))
    );
  };

  return (
    <SendForm name="emailIdCard" prepare={prepare} tag={ID_CARDS_TAGS.STATES.VIEW_ID_CARD_EMAIL}>
      <EmailField {...email} />
      {idCardService.acceptsEmailSubject && (
        <Field label={content.emailIdCard.subject}>
          <Input maxLength={MAX_SUBJECT_LENGTH} onChangeText={setSubject} value={subject} />
        </Field>
      )}
    </SendForm>
  );
}
