/*
 * Lays out the e-mail form, while `useEmailIdCard` holds its values and builds the request.
 */
import { Field, Input } from '@ui';

import { EmailField } from '../../components/EmailField';
import { SendForm } from '../../components/SendForm';
import { ID_CARDS_TAGS } from '../../tags';
import { useEmailIdCard } from './useEmailIdCard';

const MAX_SUBJECT_LENGTH = 100;

export function EmailIdCard() {
  const { email, hasSubject, labels, onSubjectChange, prepare, subject } = useEmailIdCard();

  // A suggested address doesn't count as input. `isFilled` is true once the member has changed the
  // address, even if they emptied it again, or while there is a subject.
  return (
    <SendForm
      isFilled={email.isTyped || subject !== ''}
      name="emailIdCard"
      prepare={prepare}
      tag={ID_CARDS_TAGS.STATES.VIEW_ID_CARD_EMAIL}
    >
      <EmailField {...email} />
      {hasSubject && (
        <Field label={labels.subject}>
          <Input maxLength={MAX_SUBJECT_LENGTH} onChangeText={onSubjectChange} value={subject} />
        </Field>
      )}
    </SendForm>
  );
}
