/*
 * Supplies the wording for the steps that ask who the patient is, how to reach them and how the
 * claim is paid, ending with the confirmation before submitting. Each step has its own top-level
 * key, and most texts sit one level lower, under the claim type or the part of the screen. The
 * same field can appear in several steps with different wording, so a text has to be read from the
 * key of its own step. Labels and error messages are kept as separate entries, and choosing
 * between them is left to the screen.
 */
import type { Translate } from '@core/content';
import { GenderCode } from '@core/models';

/**
 * firstName and lastName occur twice: directly under medical they are field labels, under
 * accessibilityLabels they ask for the missing value. Contact errors also come in two kinds: an
 * empty ZIP fits errors.zipCode, while 1234 fits invalidZip. Gender values are GenderCode members,
 * so only their labels change with the language. accountNumber ends in a space so that digits can
 * follow, as in “Account 1234”; trimming it would join them. Two messages make promises the
 * screens must keep: apiError says that entries are still there, and loadError that the claim can
 * still be submitted. testKit has only a title of its own.
 */
export const patientAndContactTexts = (t: Translate) => ({
  onlineClaimsSubmittingPatientInfo: {
    medical: {
      title: t('Who is the patient?', '¿Quién es el paciente?'),
      patient: t('Patient', 'Paciente'),
      newPatientLabel: t('Someone not listed', 'Otra persona'),
      firstName: t('First name', 'Nombre'),
      middleInitial: t('Middle initial (optional)', 'Inicial del segundo nombre (opcional)'),
      lastName: t('Last name', 'Apellido'),
      dateOfBirth: t('Date of birth', 'Fecha de nacimiento'),
      gender: t('Sex', 'Sexo'),
      genders: [
        { label: t('Female', 'Femenino'), value: GenderCode.FEMALE },
        { label: t('Male', 'Masculino'), value: GenderCode.MALE },
      ],
      isNewborn: t('This is a newborn who is not on my plan yet.', 'Es un recién nacido que aún no está en mi plan.'),
      otherInsurance: t('Does the patient have other insurance?', '¿Tiene el paciente otro seguro?'),
      otherInsuranceCompanyName: t('Insurance company', 'Compañía de seguros'),
      otherInsurancePolicyNumber: t('Policy number (optional)', 'Número de póliza (opcional)'),
      otherGroupNumber: t('Group number (optional)', 'Número de grupo (opcional)'),
      otherEmployerName: t('Employer (optional)', 'Empleador (opcional)'),
      phoneNumberError: t('Enter a phone number.', 'Ingrese un número de teléfono.'),
      tooLong: t('This is too long.', 'El texto es demasiado largo.'),
      accessibilityLabels: {
        companyName: t('Enter the insurance company.', 'Ingrese la compañía de seguros.'),
        firstName: t('Enter the first name.', 'Ingrese el nombre.'),
        lastName: t('Enter the last name.', 'Ingrese el apellido.'),
        notSpecialCharsError: t(
          'Leave out accents and special characters.',
          'No use acentos, ñ ni caracteres especiales.',
        ),
      },
    },
  },
  onlineClaimsSubmittingPatientContactInfo: {
    medical: {
      title: t('How can we reach you?', '¿Cómo podemos contactarle?'),
      errors: {
        address: t('Enter a street address.', 'Ingrese una dirección.'),
        city: t('Enter a city.', 'Ingrese una ciudad.'),
        email: t('Enter an email address.', 'Ingrese un correo electrónico.'),
        state: t('Choose a state.', 'Elija un estado.'),
        zipCode: t('Enter a ZIP code.', 'Ingrese un código postal.'),
      },
      invalidEmail: t('Enter a valid email address.', 'Ingrese un correo electrónico válido.'),
      invalidZip: t('A ZIP code has five digits.', 'El código postal tiene cinco dígitos.'),
      phoneNumberError: t('Enter a valid ten-digit phone number.', 'Ingrese un número válido de diez dígitos.'),
    },
  },
  onlineClaimSubmissionContactAndReimbursement: {
    apiError: {
      body: t(
        'Everything you entered is still here. Please try again.',
        'Todo lo que ingresó sigue aquí. Inténtelo de nuevo.',
      ),
      title: t('We couldn’t submit your claim', 'No pudimos presentar su reclamación'),
    },
    contactAndReimbursement: {
      cancel: t('Cancel', 'Cancelar'),
      dependentNotice: t(
        'We’ll pay this claim to the plan’s subscriber, who chooses how it is paid.',
        'Pagaremos esta reclamación al titular del plan, quien elige la forma de pago.',
      ),
      directDeposit: t('Payment', 'Pago'),
      submit: t('Submit claim', 'Presentar reclamación'),
    },
    contactAndReimbursementHeader: {
      title: t('Contact and reimbursement', 'Contacto y reembolso'),
      lastStepTitle: t('Ready to submit', 'Presente su reclamación'),
      userAcknowledgementDisclaimer: t(
        'I confirm that this claim is true and complete, and that I paid for these services.',
        'Confirmo que esta reclamación es verdadera y completa, y que pagué estos servicios.',
      ),
    },
    patientContactInfo: {
      title: t('Contact information', 'Datos de contacto'),
      edit: t('Edit', 'Editar'),
      editAccessibilityLabel: t('Edit contact information', 'Editar los datos de contacto'),
      address: t('Street address', 'Calle y número'),
      addressplaceholder: t('Choose an address', 'Elija una dirección'),
      addressSelection: t('Mailing address', 'Dirección postal'),
      alternatePhoneNumber: t('Other phone (optional)', 'Otro teléfono (opcional)'),
      city: t('City', 'Ciudad'),
      cityPlaceHolder: t('City or town', 'Ciudad o localidad'),
      email: t('Email', 'Correo electrónico'),
      newAddress: t('A new address', 'Una dirección nueva'),
      phoneNumberPlaceHolder: '(000) 000-0000',
      primaryPhoneNumber: t('Phone', 'Teléfono'),
      saveAddressAndPhoneNumber: t(
        'Save this address and these phone numbers',
        'Guardar esta dirección y estos teléfonos',
      ),
      state: t('State', 'Estado'),
      statePlaceHolder: t('Choose a state', 'Elija un estado'),
      zip: t('ZIP code', 'Código postal'),
      zipPlaceHolder: t('Five digits', 'Cinco dígitos'),
    },
  },
  onlineClaimSubmissionReimbursement: {
    medical: {
      title: t('How we’ll pay you', 'Cómo le pagaremos'),
      accountNumber: t('Account ', 'Cuenta '),
      changeReimbursementMethod: t('Change how I’m paid', 'Cambiar la forma de pago'),
      directDeposit: t('By direct deposit', 'Por depósito directo'),
      loadError: t(
        'We can’t show your payment method right now. You can still submit your claim.',
        'No podemos mostrar su forma de pago en este momento. De todos modos puede presentar su reclamación.',
      ),
      paperCheck: t('By check in the mail', 'Con un cheque por correo'),
      reimbursementDisclaimer: t(
        'A change applies to this claim and to those that follow.',
        'El cambio se aplica a esta reclamación y a las siguientes.',
      ),
    },
    testKit: { title: t('How we’ll pay you for the kit', 'Cómo le pagaremos el kit') },
  },
});
