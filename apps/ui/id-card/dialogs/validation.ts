/*
 * Builds the form schemas for email and fax requests from the messages that the caller supplies.
 * The email field gets one message at most, while the fax fields chain a length check and a
 * pattern.
 */
import { MAX_EMAIL_ADDRESSES } from '@models/lib/procedures';
import { z } from 'zod';

import { digitsOf, formatLabel } from '@core/format';

const FAX_DIGITS = 10;
const FAX_NUMBER = /^\(?\d{3}\)?[ .-]?\d{3}[ .-]?\d{4}$/;
/**
 * One letter or digit of any script, then up to 59 more characters, so 60 at most.
 */
const RECIPIENT_NAME = /^[\p{L}\p{N}][\p{L}\p{N} .,'’&-]{0,59}$/u;

/** Addresses that are separated by commas. */
export const parseEmailString = (text: string): string[] => text.split(',').map((address) => address.trim());

type EmailErrors = Record<'emailEmptyError' | 'emailInvalidError' | 'emailLengthInvalidError', string>;

/**
 * The order decides the message: four addresses with a faulty one among them are reported as
 * invalid, not as too many.
 */
function findEmailError(text: string, errors: EmailErrors): string | undefined {
  if (text === '') return errors.emailEmptyError;
  const addresses = parseEmailString(text);
  if (!addresses.every((address) => z.email().safeParse(address).success)) return errors.emailInvalidError;
  if (addresses.length <= MAX_EMAIL_ADDRESSES) return undefined;
  return formatLabel(errors.emailLengthInvalidError, { count: MAX_EMAIL_ADDRESSES });
}

export const emailIdCardValidationSchema = (errors: EmailErrors) =>
  z.object({
    email: z.string().superRefine((text, { addIssue }) => {
      const message = findEmailError(text, errors);
      if (message) addIssue({ code: 'custom', message });
    }),
  });

type FaxErrors = Record<
  'faxNumberEmptyError' | 'faxNumberInvalidError' | 'recipientNameEmptyError' | 'recipientNameInvalidError',
  string
>;

const isFaxNumber = (text: string) => digitsOf(text).length === FAX_DIGITS && FAX_NUMBER.test(text.trim());

/**
 * An empty text would fail the pattern as well, so the length check comes first to put its message
 * first.
 */
export const faxIdCardValidationSchema = (errors: FaxErrors) =>
  z.object({
    faxNumber: z.string().min(1, errors.faxNumberEmptyError).refine(isFaxNumber, errors.faxNumberInvalidError),
    recipientName: z
      .string()
      .min(1, errors.recipientNameEmptyError)
      .refine((text) => RECIPIENT_NAME.test(text.trim()), errors.recipientNameInvalidError),
  });
