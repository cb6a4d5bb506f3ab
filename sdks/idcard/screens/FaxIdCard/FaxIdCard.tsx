/*
 * Lays out the fax form on top of `useFaxIdCard`. The errors arrive only when they are due, so the
 * fields show them without a condition of their own.
 */
import { Field, Input, TextInputMasked } from '@ui';

import { SendForm } from '../../components/SendForm';
import { ID_CARDS_TAGS } from '../../tags';
import { useFaxIdCard } from './useFaxIdCard';

const MAX_NAME_LENGTH = 60;

export function FaxIdCard() {
  const { labels, name, nameError, number, numberError, prepare, setName, setNumber } = useFaxIdCard();

  // `isFilled` looks at the raw values, so a name of blanks counts as input here although
  // `prepare` turns it down.
  return (
    <SendForm
      isFilled={Boolean(name || number)}
      name="faxIdCard"
      prepare={prepare}
      tag={ID_CARDS_TAGS.STATES.VIEW_ID_CARD_FAX}
    >
      <Field errorMessage={nameError} label={labels.recipient} required>
        <Input autoCapitalize="words" maxLength={MAX_NAME_LENGTH} onChangeText={setName} value={name} />
      </Field>
      <Field errorMessage={numberError} label={labels.faxNumber} required>
        <TextInputMasked inputMode="tel" mask="___-___-____" onChangeText={setNumber} value={number} />
      </Field>
    </SendForm>
  );
}
