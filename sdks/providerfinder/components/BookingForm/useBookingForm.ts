/*
 * Creates the form of the booking step and keeps it in line with the booking context in both
 * directions. Typed values flow from the form to the context through a subscription, and choices
 * made elsewhere flow from the context into the form through effects. The form's validity is
 * passed on to the context as well.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useMemo } from 'react';
import { useForm } from 'react-hook-form';
import type { z } from 'zod';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { useBookingContext } from '../Booking/BookingProviderContext';
import { createBookingFormSchema } from './createBookingFormSchema';

export type BookingFormValues = z.input<ReturnType<typeof createBookingFormSchema>>;

/** The form's own state starts from the booking each time that the step opens, and reports back whatever is valid. */
export function useBookingForm() {
  const { formErrors } = useProviderFinderContextOnly().content.patientInfoForm;
  const booking = useBookingContext();
  const { answers, bookingResponse, patientFormData, selectedVisitReason } = booking;
  const { setAnswers, setEmail, setFormValid, setPhoneNumber } = booking;

  // Memoized because the subscription below depends on it and would be set up again on every
  // render.
  const schema = useMemo(
    () => createBookingFormSchema({ ...formErrors, phoneInvalid: formErrors.invalidPhoneNumber }, bookingResponse),
    [bookingResponse, formErrors],
  );
  const { appointmentType, email, phoneNumber, selectedMember } = patientFormData;
  const chosen = {
    appointmentType,
    patientId: selectedMember?.userId ?? '',
    visitReasonCode: selectedVisitReason?.code ?? '',
  };
  // The order of the spread matters: the answers come first, so the booking's own patient, reason,
  // type, email and phone win over entries of the same name. The subscription hands setAnswers all
  // values, those fields included.
  const form = useForm({
    defaultValues: { ...answers, ...chosen, email, phoneNumber },
    mode: 'onChange',
    resolver: zodResolver(schema),
  });
  const { setValue, subscribe } = form;

  useEffect(
    () =>
      subscribe({
        // Answers are passed on as they are, valid or not. Email and phone are each checked by
        // their own part of the schema, so a half-typed email does not replace the last valid one,
        // and a wrong phone number does not hold back a good email. The phone arrives trimmed.
        callback({ values }) {
          setAnswers(values);
          const typedEmail = schema.shape.email.safeParse(values.email);
          if (typedEmail.success) setEmail(typedEmail.data);
          const typedPhone = schema.shape.phoneNumber.safeParse(values.phoneNumber);
          if (typedPhone.success) setPhoneNumber(typedPhone.data);
        },
        formState: { values: true },
      }),
    [schema, setAnswers, setEmail, setPhoneNumber, subscribe],
  );

  // These are chosen outside of the form. Each is set by itself, and so leaves what is being typed as it is.
  const { patientId, visitReasonCode } = chosen;
  // Validation has to be asked for, since setValue does not validate by itself. Without it the
  // form could stay invalid after a patient was chosen.
  useEffect(() => setValue('patientId', patientId, { shouldValidate: true }), [patientId, setValue]);
  useEffect(() => setValue('visitReasonCode', visitReasonCode, { shouldValidate: true }), [setValue, visitReasonCode]);
  useEffect(() => setValue('appointmentType', appointmentType, { shouldValidate: true }), [appointmentType, setValue]);

  // Reading isValid during render is what subscribes the component to its changes in
  // react-hook-form.
  const { isValid } = form.formState;
  useEffect(() => setFormValid(isValid), [isValid, setFormValid]);
  return form;
}
