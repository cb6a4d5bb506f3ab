export enum AppointmentType {
  IN_PERSON = 'in_person',
  VIRTUAL = 'virtual',
}

export enum AppointmentStatus {
  CANCELLED = 'cancelled',
  CONFIRMED = 'confirmed',
  FAILED = 'failed',
  PENDING = 'pending',
  RESCHEDULED = 'rescheduled',
}

export enum BookingType {
  EXTERNAL = 'external',
  INTERNAL = 'internal',
}

export enum CancellationReason {
  OTHER = 'other_patient_reason',
  PATIENT_NO_LONGER_AVAILABLE = 'patient_no_longer_available',
  PATIENT_NO_LONGER_NEEDS_APPOINTMENT = 'patient_no_longer_needs_appointment',
}
