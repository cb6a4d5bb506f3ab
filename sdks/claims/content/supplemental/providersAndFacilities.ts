/*
 * Builds the texts for entering the care providers who treated a patient and the facilities where
 * the patient stayed. The message for a required field and the prompt for a date come from the
 * general claim form, so these sections use the same wording as that form. Both sections describe
 * a list of up to three entries, but the limit appears here only as words.
 */
import type { Translate } from '@core/content';

import { formTexts } from '../submission/form';

/**
 * If the limit of three changes, three texts need editing in both languages: the provider
 * disclaimer and both facility disclaimers.
 */
export const providerAndFacilityTexts = (t: Translate) => {
  // The required text is renamed to requiredField so that the shorthand properties below produce
  // the key name used in both errors objects.
  const { required: requiredField, selectDate } = formTexts(t).claimForm;
  // The facility section has two versions of its introduction: disclaimer asks for at least one
  // facility, and optionalDisclaimer lets the patient continue with none. Whoever shows the
  // section has to choose the one that matches its validation.
  return {
    careProviderInformation: {
      addCareProvider: t('Add a care provider', 'Agregar un proveedor'),
      disclaimer: t(
        'Add the providers who treated the patient: at least one, and up to three.',
        'Agregue a los proveedores que atendieron al paciente: al menos uno y hasta tres.',
      ),
      errors: {
        invalidPhoneNumber: t('Enter a valid ten-digit phone number.', 'Ingrese un número válido de diez dígitos.'),
        invalidZipCode: t('A ZIP code has five digits.', 'El código postal tiene cinco dígitos.'),
        name: t('Enter the provider’s name.', 'Ingrese el nombre del proveedor.'),
        requiredField,
      },
      labels: {
        name: t('Provider’s name', 'Nombre del proveedor'),
        treatmentDate: t('Date of treatment', 'Fecha del tratamiento'),
        specialty: t('Specialty', 'Especialidad'),
        address: t('Address', 'Dirección'),
        streetAddress2: t('Suite or floor (optional)', 'Oficina o piso (opcional)'),
        city: t('City', 'Ciudad'),
        state: t('State', 'Estado'),
        zipCode: t('ZIP code', 'Código postal'),
        phoneNumber: t('Phone', 'Teléfono'),
        fax: 'Fax',
        optional: t('(optional)', '(opcional)'),
      },
      placeholder: {
        phoneNumber: '000-000-0000',
        state: t('Choose a state', 'Elija un estado'),
        streetAddress1: t('Street and number', 'Calle y número'),
        streetAddress2: t('For example, Suite 200', 'Por ejemplo, oficina 200'),
      },
      selectDate,
    },
    facilityInformation: {
      addFacility: t('Add a facility', 'Agregar un centro'),
      disclaimer: t(
        'Add the facilities where the patient stayed: at least one, and up to three.',
        'Agregue los centros donde estuvo internado el paciente: al menos uno y hasta tres.',
      ),
      optionalDisclaimer: t(
        'If the patient was admitted anywhere, add up to three facilities. Otherwise, continue.',
        'Si el paciente estuvo internado, agregue hasta tres centros. De lo contrario, continúe.',
      ),
      errors: { requiredField },
      labels: {
        name: t('Facility’s name', 'Nombre del centro'),
        admissionDate: t('Date of admission', 'Fecha de ingreso'),
        admissionTime: t('Time of admission (optional)', 'Hora de ingreso (opcional)'),
        dischargeDate: t('Date of discharge', 'Fecha del alta'),
        dischargeTime: t('Time of discharge (optional)', 'Hora del alta (opcional)'),
        admitted: t('Admitted', 'Ingreso'),
        discharged: t('Discharged', 'Alta'),
      },
      selectTime: t('Select time', 'Elegir hora'),
    },
  };
};
