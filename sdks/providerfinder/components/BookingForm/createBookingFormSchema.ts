/*
 * Builds the validation of the booking form from fixed fields and from the questions of one
 * provider. The fixed fields have their own rules; the questions are known only at run time, so a
 * check over the whole object goes through them.
 */
import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import { isPhoneNumberInvalid } from '@core/validators';

import type { BookingForm } from '../../services/types';
import { getNumberFields, getRequiredFields, isAnswered, VISIT_REASON_ID } from '../../utils/bookingAnswers';

type Messages = Record<
  | 'answerRequired'
  | 'appointmentTypeRequired'
  | 'emailInvalid'
  | 'emailRequired'
  | 'numberInvalid'
  | 'patientRequired'
  | 'phoneInvalid'
  | 'phoneRequired'
  | 'visitReasonRequired',
  string
>;

/**
 * Serves as a refinement after the length check, so that an empty email and a malformed one have
 * separate messages.
 */
const isEmail = (text: string) => z.email().safeParse(text).success;

/** The answers of the questionnaire stand beside the fields of the form's own. */
export function createBookingFormSchema(messages: Messages, booking?: Pick<BookingForm, 'items' | 'visitReasons'>) {
  const required = getRequiredFields(booking?.items);
  const numbers = getNumberFields(booking?.items);
  // The object is loose so that the answers, which are not declared here, are kept for the check
  // below to read.
  return z
    .looseObject({
      appointmentType: z.enum(ProviderFinder.AppointmentType, messages.appointmentTypeRequired),
      email: z.string().min(1, messages.emailRequired).refine(isEmail, messages.emailInvalid),
      patientId: z.string().min(1, messages.patientRequired),
      phoneNumber: z
        .string()
        .trim()
        .min(1, messages.phoneRequired)
        .refine((phone) => !isPhoneNumberInvalid(phone), messages.phoneInvalid),
      // A provider may ask for no reason.
      visitReasonCode: z.string().min(booking?.visitReasons.length ? 1 : 0, messages.visitReasonRequired),
    })
    .check(({ issues, value }) => {
      // The question for the visit reason uses the message of the reason; other required questions
      // share one.
      for (const field of required) {
        if (isAnswered(value[field])) continue;
        const message = field === VISIT_REASON_ID ? messages.visitReasonRequired : messages.answerRequired;
        issues.push({ code: 'custom', input: value[field], message, path: [field] });
      }
      for (const { field, isNumber } of numbers) {
        const answer = value[field];
        // An empty answer is no number error: if it is required, the loop above has reported it.
        // The answer is made a string first, as isNumber takes text.
        if (!isAnswered(answer) || isNumber(String(answer))) continue;
        issues.push({ code: 'custom', input: answer, message: messages.numberInvalid, path: [field] });
      }
    });
}
