/*
 * Shows form fields in their main states: in error, with a rule list, disabled, and with checkbox,
 * radio and rating inputs. Field supplies the label and messages around an input, while the value
 * lives in Form. Validation is recomputed from state on each render, so messages follow the typing
 * without a submit step.
 */
import { useState } from 'react';

import { CheckBox, Field, Input, Radio, StarRating, TextInput, TextInputMasked } from '@ui';

import { PhoneIcon } from './samples';
import type { GalleryPageProps } from './types';

export function Form({ t }: GalleryPageProps) {
  // Counted with its dashes: the mask ___-___-____ has 3 + 1 + 3 + 1 + 4 = 12 characters, so the
  // error goes away only when setPhone receives the full formatted text. Starting empty, the field
  // opens with its error.
  const [phone, setPhone] = useState('');
  // Six characters, so the page opens with the length rule unmet and the letter rule met.
  const [password, setPassword] = useState('sample');
  const [paperless, setPaperless] = useState(true);
  // Has to match the value of a radio item, email or text, for one to be selected.
  const [contact, setContact] = useState('email');
  const [rating, setRating] = useState(4);
  // Emptying the password fails both rules and also sets inputEmpty, which lets the dropdown tell
  // an untouched field from a wrong entry. The letter test ignores case but accepts only a to z,
  // so accented letters alone do not satisfy it.
  const rules = [
    { message: t('At least 8 characters', 'Al menos 8 caracteres'), valid: password.length >= 8 },
    { message: t('A letter', 'Una letra'), valid: /[a-z]/i.test(password) },
  ];

  return (
    <>
      <Field
        required
        errorMessage={phone.length === 12 ? undefined : t('Enter ten digits.', 'Ingrese diez dígitos.')}
        label={t('Phone', 'Teléfono')}
      >
        <TextInputMasked
          accessoryStart={PhoneIcon}
          mask="___-___-____"
          onChangeText={setPhone}
          placeholder="000-000-0000"
          value={phone}
        />
      </Field>
      <Field label={t('Password', 'Contraseña')} validationDropdown={{ inputEmpty: !password, items: rules }}>
        <Input secureTextEntry onChangeText={setPassword} value={password} />
      </Field>
      <Field disabled label={t('Member ID', 'ID de miembro')}>
        <Input value="TVH204118" />
      </Field>
      <Field label={t('Comments', 'Comentarios')}>
        <TextInput multiline placeholder={t('Tell us more', 'Cuéntenos más')} />
      </Field>
      <Field reverse label={t('Go paperless', 'Recibir todo en formato digital')} type="checkbox">
        <CheckBox checked={paperless} onPress={() => setPaperless(!paperless)} />
      </Field>
      <Field label={t('Contact me by', 'Contactarme por')}>
        <Radio
          items={[
            { label: t('Email', 'Correo electrónico'), value: 'email' },
            { label: t('Text message', 'Mensaje de texto'), value: 'text' },
          ]}
          onValueChange={setContact}
          value={contact}
        />
      </Field>
      <Field label={t('Your rating', 'Su calificación')}>
        <StarRating onChange={setRating} rating={rating} size={24} />
      </Field>
      <Field disabled label="Dental" type="checkboxGroup">
        <CheckBox />
      </Field>
    </>
  );
}
