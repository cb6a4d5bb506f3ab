/*
 * Builds the English and Spanish texts for booking a visit and for managing the visits already
 * booked. Each builder takes `t`, which is given the English wording and then the Spanish.
 * Placeholders such as `${patientName}` stand in ordinary quotes, so JavaScript leaves them as
 * they are for a later step to fill; a name must be spelled alike in both languages. Date patterns
 * are translated too, because the order of the parts differs, and words inside them need single
 * quotes to be printed as they are: `MMMM d 'at' h:mm a` gives "March 4 at 2:30 PM".
 */
import { appLink, body, cannotTellYet, type Translate } from '@core/content';
import { ProviderFinder } from '@core/models';

/**
 * The members serve as computed keys below, so a label is found by the value an appointment
 * carries and not by the name of the enum member.
 */
const { AppointmentStatus, AppointmentType } = ProviderFinder;

/**
 * Shared by the booking toggle, the appointment details and the appointment list, so a visit is
 * named alike in all three. The toggle reads the labels as `in_person` and `virtual`, which are
 * the values of the enum members and not their names; if those values change, the toggle's lookups
 * must change with them. Each call builds a new object.
 */
const visitTypes = (t: Translate) => ({
  [AppointmentType.IN_PERSON]: t('In Person', 'En persona'),
  [AppointmentType.VIRTUAL]: t('Virtual', 'Virtual'),
});

/**
 * Shared by the appointment details, as `statusNames`, and by the list items, as `status`. A
 * status without an entry here has no label, so a new enum member needs a line in this map. The
 * Spanish words are feminine singular to agree with "cita"; the tabs of the appointments screen
 * need the plural, as in "Canceladas", and so have their own texts. A failed booking is worded as
 * "Not Booked", which tells the member the outcome and not the cause.
 */
const statusNames = (t: Translate) => ({
  [AppointmentStatus.CANCELLED]: t('Canceled', 'Cancelada'),
  [AppointmentStatus.CONFIRMED]: t('Confirmed', 'Confirmada'),
  [AppointmentStatus.FAILED]: t('Not Booked', 'No reservada'),
  [AppointmentStatus.PENDING]: t('Pending', 'Pendiente'),
  [AppointmentStatus.RESCHEDULED]: t('Rescheduled', 'Reprogramada'),
});

/** Patterns of dates and times are Luxon's. */
const bookingSteps = (t: Translate) => ({
  appointmentProviderCard: {
    inNetwork: t('In your plan’s network', 'En la red de su plan'),
    outOfNetwork: t('Not in your plan’s network', 'Fuera de la red de su plan'),
  },
  appointmentTypeToggle: { inPersonLabel: visitTypes(t).in_person, virtualLabel: visitTypes(t).virtual },
  bookAppointmentButton: {
    bookAppointmentButton: t('Book an Appointment', 'Reservar una cita'),
    cancelButton: t('Cancel', 'Cancelar'),
    continueButton: t('Continue', 'Continuar'),
    externalDrawerTitle: t('Book on Another Site', 'Reservar en otro sitio'),
    externalPlatformMessage: t(
      'This provider takes appointments through **${platformName}**. You’ll leave the app, and that site’s own terms and privacy policy apply there.',
      'Este proveedor da citas a través de **${platformName}**. Saldrá de la aplicación, y allí se aplican los términos y la política de privacidad de ese sitio.',
    ),
    outsidePlatform: t('another site', 'otro sitio'),
    unavailable: t(
      'Appointments can’t be booked right now. Try again, or call the office.',
      'No se pueden reservar citas en este momento. Inténtelo de nuevo o llame al consultorio.',
    ),
  },
  bookAppointmentDrawer: {
    cancelButton: t('Cancel', 'Cancelar'),
    closeButton: t('Close', 'Cerrar'),
    editButton: t('Edit', 'Editar'),
    errors: {
      refused: t(
        'The office couldn’t book this time. Select Edit and choose another one.',
        'El consultorio no pudo reservar este horario. Seleccione Editar y elija otro.',
      ),
      unsent: t(
        'Your appointment wasn’t booked. Nothing you entered is lost: try again.',
        'Su cita no se reservó. No se perdió nada de lo que ingresó: inténtelo de nuevo.',
      ),
      unsettled: cannotTellYet(t, 'Manage Appointments', 'Administrar citas'),
    },
    loadingMessage: t('Booking your appointment…', 'Reservando su cita…'),
    rescheduleAppointmentButton: t('Reschedule Appointment', 'Reprogramar la cita'),
    reschedulingTitles: {
      CONFIRMATION: t('Appointment Rescheduled', 'Cita reprogramada'),
      FORM: t('Reschedule Appointment', 'Reprogramar la cita'),
      REVIEW: t('Review Your Appointment', 'Revise su cita'),
    },
    reviewAppointmentButton: t('Review Appointment', 'Revisar la cita'),
    scheduleAppointmentButton: t('Schedule Appointment', 'Programar la cita'),
    titles: {
      CONFIRMATION: t('Appointment Booked', 'Cita reservada'),
      FORM: t('Book an Appointment', 'Reservar una cita'),
      REVIEW: t('Review Your Appointment', 'Revise su cita'),
    },
  },
  confirmationScreen: {
    appointment: t('Appointment', 'Cita'),
    bookedTitle: t('Booked for ${patientName}', 'reservada para ${patientName}'),
    confirmationMessage: [
      body(
        t(
          'The office will write to ${emailAddress} about this visit. To change or cancel it, go to ${link}.',
          'El consultorio escribirá a ${emailAddress} sobre esta visita. Para cambiarla o cancelarla, vaya a ${link}.',
        ),
        { link: appLink(t('your appointments', 'sus citas'), 'manageAppointments') },
      ),
    ],
    dateTimePattern: t("EEEE, MMMM d, yyyy 'at' h:mm a", "EEEE, d 'de' MMMM 'de' yyyy, h:mm a"),
    movedTitle: t('Rescheduled for ${patientName}', 'reprogramada para ${patientName}'),
  },
  dateRangePicker: {
    datePattern: t('MMM d', 'd MMM'),
    dateRange: '${start} – ${end}',
    nextWeek: t('Next week', 'Semana siguiente'),
    previousWeek: t('Previous week', 'Semana anterior'),
    selectDateRange: t('choose another week', 'elegir otra semana'),
    today: t('Earliest Week', 'Primera semana'),
  },
  fhirQuestionnaireRenderer: {
    additionalTextPlaceholder: t('Tell us more', 'Cuéntenos más'),
    visitReasonLabel: t('Reason for Visit', 'Motivo de la visita'),
  },
  patientDropdown: {
    patientLabel: t('Patient', 'Paciente'),
    selectPatientTitle: t('Select a Patient', 'Seleccione un paciente'),
  },
  patientInfoForm: {
    emailLabel: t('Email', 'Correo electrónico'),
    emailPlaceholder: t('name@example.com', 'nombre@example.com'),
    formErrors: {
      answerRequired: t('Answer this question', 'Responda esta pregunta'),
      appointmentTypeRequired: t('Choose the kind of visit', 'Elija el tipo de visita'),
      emailInvalid: t('Enter a valid email address', 'Ingrese un correo electrónico válido'),
      emailRequired: t('Enter your email address', 'Ingrese su correo electrónico'),
      invalidPhoneNumber: t('Enter a valid phone number', 'Ingrese un número de teléfono válido'),
      numberInvalid: t('Enter a number', 'Ingrese un número'),
      patientRequired: t('Choose a patient', 'Elija un paciente'),
      phoneRequired: t('Enter your phone number', 'Ingrese su número de teléfono'),
      visitReasonRequired: t('Choose a reason for your visit', 'Elija el motivo de su visita'),
    },
    phoneLabel: t('Phone Number', 'Número de teléfono'),
    phonePlaceholder: '555-555-0100',
  },
  providerInfoHeader: { inNetwork: t('In Network', 'En la red') },
  reviewAppointmentScreen: {
    careProviderLabel: t('Care Provider', 'Proveedor de atención'),
    dateLabel: t('Date and Time', 'Fecha y hora'),
    dateTimePattern: t("EEEE, MMMM d 'at' h:mm a", "EEEE, d 'de' MMMM, h:mm a"),
    emailLabel: t('Email', 'Correo electrónico'),
    locationLabel: t('Location', 'Lugar'),
    patientNameLabel: t('Patient', 'Paciente'),
    phoneLabel: t('Phone Number', 'Número de teléfono'),
    visitReasonLabel: t('Reason for Visit', 'Motivo de la visita'),
  },
  timeSlotList: {
    dayPattern: t('EEEE, MMMM d', "EEEE, d 'de' MMMM"),
    noSlotsAvailable: t(
      'No times are free in these days. Try another week.',
      'No hay horarios libres en estos días. Pruebe otra semana.',
    ),
    reasonFirst: t(
      'Choose a reason for your visit to see the times.',
      'Elija el motivo de su visita para ver los horarios.',
    ),
    timePattern: 'h:mm a',
  },
});

/**
 * Texts for seeing, canceling and rescheduling visits. `cancelFailed` states that the visit still
 * stands, while `cancelUnsettled` is for an outcome that is not known, so the two must not be
 * swapped. The names given to `cannotTellYet` repeat the label of `manageAppointmentCard` in both
 * languages; change them together, or the message will name something the member cannot find. The
 * list's English `datePattern` pads the day and the Spanish one does not: March 4, 2025 becomes
 * "Tuesday March 04, 2025" in English and "martes, 4 de marzo de 2025" with a Spanish locale.
 */
const appointments = (t: Translate) => ({
  appointmentDetails: {
    address: t('Address', 'Dirección'),
    cancelButton: t('Cancel Appointment', 'Cancelar la cita'),
    cancelFailed: t(
      'Your appointment wasn’t canceled. Try again, or call the office.',
      'Su cita no se canceló. Inténtelo de nuevo o llame al consultorio.',
    ),
    cancelUnsettled: cannotTellYet(t, 'Manage Appointments', 'Administrar citas'),
    cancelledTitle: t('Your Appointment Is Canceled', 'Su cita está cancelada'),
    cancelTitle: t('Cancel Appointment', 'Cancelar la cita'),
    closeButton: t('Close', 'Cerrar'),
    confirmationMessage: t('Do you want to cancel this appointment?', '¿Quiere cancelar esta cita?'),
    dateTime: t('Date and Time', 'Fecha y hora'),
    dateTimePattern: t("EEEE, MMMM d, yyyy 'at' h:mma", "EEEE, d 'de' MMMM 'de' yyyy, h:mm a"),
    keepButton: t('Keep Appointment', 'Conservar la cita'),
    otherPatientReason: t('Another reason', 'Otro motivo'),
    patient: t('Patient', 'Paciente'),
    patientNoLongerAvailable: t('The patient can’t come at that time', 'El paciente no puede ir a esa hora'),
    patientNoLongerNeedsAppointment: t('The patient no longer needs the visit', 'El paciente ya no necesita la visita'),
    provider: t('Care Provider', 'Proveedor de atención'),
    reasonLabel: t('Why are you canceling?', '¿Por qué cancela?'),
    rescheduleButton: t('Reschedule Appointment', 'Reprogramar la cita'),
    rescheduleUnavailable: t(
      'This appointment can’t be rescheduled right now. Try again, or call the office.',
      'Esta cita no se puede reprogramar en este momento. Inténtelo de nuevo o llame al consultorio.',
    ),
    specialty: t('Specialty', 'Especialidad'),
    status: t('Status', 'Estado'),
    statusNames: statusNames(t),
    title: t('Appointment Details', 'Detalles de la cita'),
    visitReason: t('Reason for Visit', 'Motivo de la visita'),
    visitType: t('Kind of Visit', 'Tipo de visita'),
    visitTypes: visitTypes(t),
  },
  manageAppointmentCard: {
    manageAppointments: t('Manage Appointments', 'Administrar citas'),
    manageAppointmentsCardDescription: t(
      'See, reschedule or cancel your visits',
      'Vea, reprograme o cancele sus visitas',
    ),
  },
  manageAppointmentItem: {
    datePattern: t('EEEE MMMM dd, y', "EEEE, d 'de' MMMM 'de' y"),
    status: statusNames(t),
    timePattern: 'h:mm a',
    visitTypes: visitTypes(t),
  },
  manageAppointments: {
    familyMemberDrawerTitle: t('Select a Family Member', 'Seleccione un familiar'),
    tabs: { canceled: t('Canceled', 'Canceladas'), past: t('Past', 'Anteriores'), upcoming: t('Upcoming', 'Próximas') },
    title: t('Appointments', 'Citas'),
  },
  manageAppointmentsListFooter: {
    description: t(
      'Find a doctor near you and book your next visit.',
      'Encuentre un médico cerca de usted y reserve su próxima visita.',
    ),
    reroRaroButton: t('Find Care', 'Buscar atención'),
    title: t('Need an Appointment?', '¿Necesita una cita?'),
  },
});

/**
 * Joins both groups into one flat object with one key for each component or screen. The spread is
 * shallow and `appointments` comes second, so a top-level key used in both groups would lose its
 * whole booking entry, not just the texts that clash. The two sets of keys are disjoint now; keep
 * them so when adding a section.
 */
export const booking = (t: Translate) => ({ ...bookingSteps(t), ...appointments(t) });
