/*
 * Checks which message the booking form's schema gives first for one wrong value at a time.
 */
import { ProviderFinder } from '@core/models';
import { getAnswerField } from '@core/utils';

import { createBookingFormSchema } from './createBookingFormSchema';

/**
 * Each rule has a different word, so the expected message also tells which rule failed.
 */
const messages = {
  answerRequired: 'answer',
  appointmentTypeRequired: 'type',
  emailInvalid: 'bad email',
  emailRequired: 'email',
  numberInvalid: 'bad number',
  patientRequired: 'patient',
  phoneInvalid: 'bad phone',
  phoneRequired: 'phone',
  visitReasonRequired: 'reason',
};
/**
 * Passes as it stands, with the optional question left unanswered. Each case overrides one field
 * of it.
 */
const valid = {
  appointmentType: ProviderFinder.AppointmentType.VIRTUAL,
  email: 'a@b.example',
  patientId: 'member-1',
  phoneNumber: '212-555-0142',
  visitReasonCode: 'NEW',
};
const schema = createBookingFormSchema(messages, {
  items: [{ linkId: 'children', text: 'How many children do you have?', type: 'integer' }],
  visitReasons: [{ code: 'NEW', display: 'New' }],
});

// A phone number of one space counts as missing, since it is trimmed first. An integer answer of
// "two" fails while "2 " with a space after it passes.
test.each([
  [{}, undefined],
  [{ email: '' }, 'email'],
  [{ email: 'a@b' }, 'bad email'],
  [{ patientId: '' }, 'patient'],
  [{ phoneNumber: ' ' }, 'phone'],
  [{ phoneNumber: '212-155-0142' }, 'bad phone'],
  [{ phoneNumber: '112-555-0142' }, 'bad phone'],
  [{ visitReasonCode: '' }, 'reason'],
  [{ [getAnswerField('children')]: 'two' }, 'bad number'],
  [{ [getAnswerField('children')]: '2 ' }, undefined],
])('%j is told: %s', (values, message) => {
  // Looks at the first issue alone, so the order of the checks matters: an empty email has to be
  // told as missing before it is told as malformed.
  expect(schema.safeParse({ ...valid, ...values }).error?.issues[0]?.message).toBe(message);
});
