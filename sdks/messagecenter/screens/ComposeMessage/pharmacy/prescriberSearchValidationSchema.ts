/*
 * Builds the validation schema for the prescriber search with the given error texts. Both names
 * are required, and the place is given either by a zip code or by a city with its state.
 */
import { z } from 'zod';

import type { MessageCenterContent } from '../../../content';

export function prescriberSearchValidationSchema(labels: MessageCenterContent['prescriberSearch']['errors']) {
  // The pattern ends in `*`, so an empty name is not also reported for invalid characters.
  const name = (field: 'firstName' | 'lastName') =>
    z
      .string()
      .min(1, labels[field])
      .min(2, labels[`${field}MinLength`])
      .regex(/^[A-Za-z.'-]*$/, labels[`${field}InvalidCharacter`]);

  return z
    .object({
      city: z.string(),
      firstName: name('firstName'),
      lastName: name('lastName'),
      state: z.string(),
      zipCode: z.string(),
    })
    .superRefine(({ city, state, zipCode }, context) => {
      const refuse = (field: string, message: string) => context.addIssue({ code: 'custom', message, path: [field] });
      const [hasCity, hasState, hasZipCode] = [city, state, zipCode].map((text) => text.trim() !== '');

      // With only the city "Davis" filled in, the zip code and the state are refused, but not the
      // city.
      if (!hasZipCode && !(hasCity && hasState)) refuse('zipCode', labels.zipCode);
      if (hasZipCode && !/^\d{5}$/.test(zipCode)) refuse('zipCode', labels.zipCodeInvalid);
      if (!hasZipCode && !hasCity) refuse('city', labels.city);
      if (hasCity && !/^[A-Za-z' -]+$/.test(city)) refuse('city', labels.cityInvalidCharacter);
      if (!hasZipCode && hasCity && !hasState) refuse('state', labels.state);
    });
}
