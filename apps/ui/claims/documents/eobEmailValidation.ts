import { MAX_EMAIL_ADDRESSES } from '@models/lib/procedures';
import { z } from 'zod';

const ADDRESS = /^[^\s@]+@(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i;

/** Addresses that are separated by commas. */
export const parseEmailString = (text: string): string[] =>
  text
    .split(',')
    .map((address) => address.trim())
    .filter(Boolean);

/** Takes one message for each mistake. */
export const eobEmailValidationSchema = (invalid: string, tooMany: string, required: string) =>
  z.object({
    email: z.string().superRefine((text, { addIssue }) => {
      const addresses = parseEmailString(text);
      const isValid = addresses.length > 0 && addresses.every((address) => ADDRESS.test(address));
      if (text === '') addIssue({ code: 'custom', message: required });
      else if (addresses.length > MAX_EMAIL_ADDRESSES) addIssue({ code: 'custom', message: tooMany });
      else if (!isValid) addIssue({ code: 'custom', message: invalid });
    }),
  });
