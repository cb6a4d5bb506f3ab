/*
 * Holds the chosen reason and sends the cancellation of one appointment. A run counts as done only
 * when the answer carries the cancelled status; then the drawer's own flag is set and the parent
 * receives the updated appointment. Anything else ends as an error, which is logged and turned
 * into a text for the member.
 */
import { useState } from 'react';

import { useAction } from '@core/hooks';
import { ProviderFinder } from '@core/models';
import { UnsettledWriteError } from '@core/service';
import { keysOf } from '@core/utils';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Appointment } from '../../services/types';

const { AppointmentStatus, CancellationReason } = ProviderFinder;

/**
 * Supplies both the choices and their labels. `as const` keeps the values as literal keys, so each
 * one is checked against the content when it is looked up.
 */
const CANCELLATION_REASON_TO_CONTENT_KEY = {
  [CancellationReason.OTHER]: 'otherPatientReason',
  [CancellationReason.PATIENT_NO_LONGER_AVAILABLE]: 'patientNoLongerAvailable',
  [CancellationReason.PATIENT_NO_LONGER_NEEDS_APPOINTMENT]: 'patientNoLongerNeedsAppointment',
} as const;

interface CancelAppointmentProps {
  appointment: Appointment;
  mbrUid: string;
  onCancelled: (appointment: Appointment) => void;
  onRequestClose: () => void;
}

export function useCancelAppointment({ appointment, mbrUid, onCancelled, onRequestClose }: CancelAppointmentProps) {
  const context = useProviderFinderContext('appointmentDetails');
  const { content, logger, providerFinderService, state } = context;
  const [reason, setReason] = useState<ProviderFinder.CancellationReason>();
  const [isCancelled, setCancelled] = useState(false);

  const cancellation = useAction(
    async (cancellationReason: ProviderFinder.CancellationReason) => {
      const request = { appointmentId: appointment.id, cancellationReason, mbrUid };
      const { status } = (await providerFinderService.cancelAppointment(request)).appointment;
      // A call that succeeds may still leave the appointment in another status. Throwing here
      // keeps the two steps below from reporting a cancellation that did not happen.
      if (status !== AppointmentStatus.CANCELLED) throw new Error('The cancellation was refused');
      setCancelled(true);
      // Only the status is taken from the answer; the rest is the appointment as it was passed in.
      onCancelled({ ...appointment, status });
    },
    (error) => logger.warn('Could not cancel the appointment', { error }),
  );

  const { error } = cancellation;
  // Chosen on each render, but handed out only when there is an error.
  const failure = error instanceof UnsettledWriteError ? content.cancelUnsettled : content.cancelFailed;
  return {
    ...context,
    canSubmit: reason !== undefined && !state.memberContext.emulation,
    failure: error === undefined ? undefined : failure,
    isCancelled,
    isSending: cancellation.loading,
    // The hook outlives a closed drawer, as its parent hides it through `visible`. The error is
    // dismissed first so that the old alert is gone when the drawer opens again; the chosen reason
    // stays.
    onClose() {
      cancellation.dismissError();
      onRequestClose();
    },
    // Does nothing until a reason is chosen, which also narrows the type for `run`.
    onSubmit: () => reason && void cancellation.run(reason),
    reason,
    reasons: keysOf(CANCELLATION_REASON_TO_CONTENT_KEY).map((value) => ({
      label: content[CANCELLATION_REASON_TO_CONTENT_KEY[value]],
      value,
    })),
    setReason,
  };
}
