/*
 * Shows a heading and a two-option radio for picking English or Spanish. It keeps no state: the
 * caller owns `value` and must update it in `onChange`. The title also names the radio group for
 * screen readers, as the Field here is given no label.
 */
import type { Language } from '@core/models';

import { Field } from '../Field/Field';
import { Radio } from '../Radio/Radio';
import { Text } from '../Text/Text';

interface LanguageChoiceProps {
  labels: { english: string; spanish: string };
  onChange: (language: Language) => void;
  title: string;
  value: Language;
}

export function LanguageChoice({ labels, onChange, title, value }: LanguageChoiceProps) {
  return (
    <>
      <Text h1 role="heading">
        {title}
      </Text>
      <Field>
        <Radio<Language>
          accessibilityLabel={title}
          items={[
            { label: labels.english, value: 'EN' },
            { label: labels.spanish, value: 'ES' },
          ]}
          onValueChange={onChange}
          value={value}
        />
      </Field>
    </>
  );
}
