/*
 * Joins a form field to a list of places matching its text. The caller draws the input through a
 * render function, which receives the form's events and text, while the parent decides through
 * isSuggesting whether the list may show. Typing updates the form and asks the parent to open this
 * field's list; a pressed place goes to the parent, which fills the field and closes the list.
 */
import { type ReactNode, useRef } from 'react';
import type { Control } from 'react-hook-form';
import type { HostInstance } from 'react-native';

import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { Field } from '@ui';
import { useFormText } from '@ui/form';

import { LocationSuggestion } from '../../components/LocationSuggestion/LocationSuggestion';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { SuggestingField as FieldName } from './useChangeLocationStreetAddress';
import type { CustomAddress } from './useCustomAddressForm';

const MAX_LOCATIONS = 5;
/**
 * Multiplied by the theme's scale before it is used as the expected height: at 1.5 it gives 120.
 */
const LIST_HEIGHT = 80;

interface InputEvents {
  onBlur: () => void;
  onChangeText: (text: string) => void;
  value: string;
}

interface SuggestingFieldProps {
  children: (input: InputEvents) => ReactNode;
  control: Control<CustomAddress>;
  isSuggesting: boolean;
  label: string;
  name: FieldName;
  /**
   * The second argument is the text to put into the field; a place without a name gives an empty
   * string.
   */
  onLocationPress: (field: FieldName, name: string) => void;
  setSuggesting: (field: FieldName | undefined) => void;
}

/** A field with the places that its text may mean. */
export function SuggestingField({
  children,
  control,
  isSuggesting,
  label,
  name,
  onLocationPress,
  setSuggesting,
}: SuggestingFieldProps) {
  const { scale, errorBoundary } = useProviderFinderContextOnly().theme;
  const ref = useRef<HostInstance>(null);
  // The input shows text, while value is what the suggestions are queried with and what must be
  // non-empty for them to appear.
  const { errorMessage, onBlur, onChangeText, text, value } = useFormText({ control, name });

  return (
    <FocusTarget ref={ref}>
      <Field errorMessage={errorMessage} label={label} required>
        {children({
          onBlur,
          // The form takes the text, then this field claims the one open list, which closes the
          // other field's list.
          onChangeText(typed) {
            onChangeText(typed);
            setSuggesting(name);
          },
          value: text,
        })}
      </Field>
      {/* Not hidden on leaving the field: a press on a place, or on the button below, would miss. */}
      {isSuggesting && value !== '' && (
        <errorBoundary.inline expectedHeight={LIST_HEIGHT * scale}>
          <LocationSuggestion
            leadsTo={ref}
            maxLocations={MAX_LOCATIONS}
            onLocationLookupPress={(location) => onLocationPress(name, location.name ?? '')}
            query={value}
          />
        </errorBoundary.inline>
      )}
    </FocusTarget>
  );
}
