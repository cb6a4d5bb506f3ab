/*
 * Defines the rules of the address form and sets up the form that applies them on each change. The
 * schema trims the text before checking it, so a street of spaces counts as missing, and the
 * submit handler receives the trimmed values.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';

import { AddressType } from '@core/models';

type Messages = Record<'cityStateRequired' | 'invalidZipCode' | 'streetAddressRequired' | 'zipCodeRequired', string>;

/** The home address is on file, so only another one has to be typed. */
export function validateCustomAddressSchema(messages: Messages) {
  const required = {
    cityState: messages.cityStateRequired,
    streetAddress1: messages.streetAddressRequired,
    zipCode: messages.zipCodeRequired,
  } as const;
  // The ZIP pattern accepts an empty text, which leaves that case to the required check and its
  // own message; "12a" fails the pattern instead.
  return z
    .object({
      cityState: z.string().trim(),
      searchLocationType: z.enum([AddressType.HOME, AddressType.CUSTOM]),
      streetAddress1: z.string().trim(),
      streetAddress2: z.string().trim(),
      zipCode: z.string().regex(/^[0-9]*$/, messages.invalidZipCode),
    })
    .superRefine((values, context) => {
      // Only the required check is skipped for the home address; the field rules above still
      // apply.
      if (values.searchLocationType === AddressType.HOME) return;
      for (const field of ['streetAddress1', 'cityState', 'zipCode'] as const) {
        // The path ties each issue to its field, so the message appears there.
        if (!values[field]) context.addIssue({ code: 'custom', message: required[field], path: [field] });
      }
    });
}

export type CustomAddress = z.infer<ReturnType<typeof validateCustomAddressSchema>>;

export function useCustomAddressForm(defaultValues: CustomAddress, messages: Messages) {
  const { control, formState, handleSubmit, setError, setValue, trigger } = useForm({
    defaultValues,
    mode: 'onChange',
    resolver: zodResolver(validateCustomAddressSchema(messages)),
  });
  // Whether the form is complete counts from the start.
  useEffect(() => void trigger(), [trigger]);
  return { control, formState, handleSubmit, setError, setValue };
}
