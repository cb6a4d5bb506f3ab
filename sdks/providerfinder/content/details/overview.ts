import type { Translate } from '@core/content';

import { facility } from '../notices/facility';

/** What the first tab says. */
export const overview = (t: Translate) => ({
  facility: facility(t),
  providerContactInfo: {
    address: t('${streetAddress}, ${city}, ${state} ${zipCode}', '${streetAddress}, ${city}, ${state} ${zipCode}'),
    afterHours: t('After Hours', 'Fuera de horario'),
    directions: t('Get Directions', 'Cómo llegar'),
    ttyText: 'TTY',
    website: t('Visit Website', 'Visitar sitio web'),
  },
  providerOverview: {
    affiliations: t('Affiliations', 'Afiliaciones'),
    allHours: t('View All Hours', 'Ver todo el horario'),
    alwaysOpen: t('Open 24 hours/7 days a week', 'Abierto las 24 horas, los 7 días de la semana'),
    dayPeriods: { am: t('am', 'a.m.'), pm: t('pm', 'p.m.') },
    insurancePlans: t('Accepted Insurance Plans', 'Planes de seguro aceptados'),
    notAvailable: t('Not Available', 'No disponible'),
    notOpen: t('Not Open', 'Cerrado'),
    officeHours: t('Office Hours', 'Horario de atención'),
    quickFacts: t('Quick Facts', 'Datos básicos'),
    services: t('Services', 'Servicios'),
    today: t('Today: ${hours}', 'Hoy: ${hours}'),
    weekdays: {
      friday: t('Friday', 'Viernes'),
      monday: t('Monday', 'Lunes'),
      saturday: t('Saturday', 'Sábado'),
      sunday: t('Sunday', 'Domingo'),
      thursday: t('Thursday', 'Jueves'),
      tuesday: t('Tuesday', 'Martes'),
      wednesday: t('Wednesday', 'Miércoles'),
    },
  },
  providerQuickFacts: {
    accessibility: t('Accessibility', 'Accesibilidad'),
    education: t('Education', 'Educación'),
    female: t('Female', 'Femenino'),
    genderRace: t('Gender and Race', 'Género y raza'),
    languages: t('Languages', 'Idiomas'),
    male: t('Male', 'Masculino'),
    specialty: t('Specialty', 'Especialidad'),
    telehealth: t('Virtual Visits', 'Visitas virtuales'),
    teshalNetwork: t('In the Teshal network in Washington', 'En la red de Teshal en Washington'),
    tiers: t('Further Tiers', 'Otros niveles'),
  },
  providerRatingsDetails: {
    addReview: t('Add a Review', 'Agregar una opinión'),
    ratingsCount: t('Ratings: ${ratingsCount}', 'Calificaciones: ${ratingsCount}'),
  },
  reportIncorrectData: {
    contactUs: t('Contact Us', 'Comuníquese con nosotros'),
    description: t(
      'Call the office to confirm what matters to you. If we have something wrong, let us know.',
      'Llame al consultorio para confirmar lo que le importa. Si tenemos algún dato incorrecto, avísenos.',
    ),
    notSent: t(
      'Your report could not be sent. What you typed is kept: open the report to try again.',
      'No se pudo enviar su informe. Lo que escribió se conserva: abra el informe para intentarlo de nuevo.',
    ),
    report: t('Report Incorrect Information', 'Informar de datos incorrectos'),
    sent: t(
      'Thank you. We will check this provider’s information.',
      'Gracias. Revisaremos los datos de este proveedor.',
    ),
    title: t('Is Something Wrong Here?', '¿Hay algún dato incorrecto?'),
  },
  reportIncorrectDataForm: {
    correctedInformation: t('What Should It Say?', '¿Qué debería decir?'),
    description: t(
      'Tell us what to correct, and how to reach you if we have a question.',
      'Díganos qué hay que corregir y cómo comunicarnos con usted si tenemos alguna pregunta.',
    ),
    emailAddress: t('Email', 'Correo electrónico'),
    failed: t(
      'Your report could not be sent. Try again in a moment.',
      'No se pudo enviar su informe. Inténtelo de nuevo en un momento.',
    ),
    firstName: t('First Name', 'Nombre'),
    formErrors: {
      invalidEmail: t('Enter a valid email address.', 'Escriba un correo electrónico válido.'),
      invalidPhoneNumber: t(
        'Enter a valid 10-digit phone number.',
        'Escriba un número de teléfono válido de 10 dígitos.',
      ),
      onlyLettersError: t(
        'Use letters, numbers, spaces, hyphens, apostrophes and periods only.',
        'Use solo letras, números, espacios, guiones, apóstrofos y puntos.',
      ),
      tooLong: t('Use 13 characters or fewer.', 'Use 13 caracteres como máximo.'),
    },
    lastName: t('Last Name', 'Apellido'),
    phoneNumber: t('Phone Number', 'Número de teléfono'),
    send: t('Send Report', 'Enviar informe'),
    title: t('Report Incorrect Information', 'Informar de datos incorrectos'),
  },
});
