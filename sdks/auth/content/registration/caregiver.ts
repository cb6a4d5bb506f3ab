import type { Translate } from '@core/content';

export function caregiverTexts(t: Translate) {
  const cancel = t('Cancel', 'Cancelar');
  const next = t('Continue', 'Continuar');
  const description = t(
    'By continuing, you confirm that your answer is true and agree to our Terms of Use.',
    'Al continuar, confirmas que tu respuesta es verdadera y aceptas nuestros Términos de uso.',
  );

  return {
    caregiver: {
      common: {
        cancel,
        continue: next,
        member: t('Member', 'Miembro'),
        okay: t('Okay', 'Aceptar'),
        termsOfUse: t('Read the Terms of Use', 'Leer los Términos de uso'),
      },
      attestation: {
        heading: t('Who is registering?', '¿Quién se está registrando?'),
        subheader: t(
          'This member is under 18, so a parent or legal guardian has to manage the account.',
          'Este miembro es menor de 18 años, así que su padre, madre o tutor legal debe administrar la cuenta.',
        ),
        question: t('How are you related to this member?', '¿Qué relación tienes con este miembro?'),
        description,
        roles: {
          parent: t('I’m their parent', 'Soy su padre o madre'),
          guardian: t('I’m their legal guardian', 'Soy su tutor legal'),
          member: t('I’m the member', 'Soy el miembro'),
          none: t('None of these', 'Ninguna de estas'),
        },
        under18: {
          title: t('You must be 18 to register', 'Debes tener 18 años para registrarte'),
          body: t(
            'Ask your parent or legal guardian to create the account for you.',
            'Pide a tu padre, madre o tutor legal que cree la cuenta por ti.',
          ),
        },
        notParentOrGuardian: {
          title: t('We can’t register you for this member', 'No podemos registrarte para este miembro'),
          body: t(
            'Only a parent or legal guardian can create an account for a member under 18.',
            'Solo el padre, la madre o el tutor legal puede crear una cuenta para un menor de 18 años.',
          ),
        },
      },
      reattestation: {
        title: t('Caregiver status', 'Confirmar cuidador'),
        heading: t('Confirm your role', 'Confirma tu función'),
        subheader: t(
          'We ask from time to time, to keep this member’s information private.',
          'Te lo preguntamos de vez en cuando para proteger la información de este miembro.',
        ),
        question: t('Are you still their parent or legal guardian?', '¿Sigues siendo su padre, madre o tutor legal?'),
        description,
        yes: t('Yes, I am', 'Sí, lo soy'),
        no: t('No, end my access', 'No, quiero terminar mi acceso'),
        thanks: {
          title: t('Thank you for confirming', 'Gracias por confirmar'),
          body: t('You can keep managing this account.', 'Puedes seguir administrando esta cuenta.'),
        },
        accessEnded: {
          title: t('Your access has ended', 'Tu acceso terminó'),
          body: t(
            'The member’s parent or legal guardian can now register for them.',
            'Ahora su padre, madre o tutor legal puede registrarse en su nombre.',
          ),
        },
        over18: {
          title: t('This member is now over 18', 'Este miembro ya es mayor de 18 años'),
          body: t(
            'They now manage their own plan and need an account of their own.',
            'Ahora administra su propio plan y necesita su propia cuenta.',
          ),
        },
        error: {
          title: t('We couldn’t save your answer', 'No pudimos guardar tu respuesta'),
          body: t('Please try again.', 'Inténtalo de nuevo.'),
        },
      },
      registration: {
        title: t('Caregiver registration', 'Registro del cuidador'),
        editCaregiverTitle: t('Edit your details', 'Editar tus datos'),
        header: t('Tell us about you', 'Cuéntanos sobre ti'),
        subheader: t(
          'Enter your own details here, not the member’s.',
          'Escribe aquí tus propios datos, no los del miembro.',
        ),
        firstName: t('First name', 'Nombre'),
        lastName: t('Last name', 'Apellido'),
        dateOfBirth: t('Date of birth', 'Fecha de nacimiento'),
        phoneNumber: t('Phone number', 'Número de teléfono'),
        address: t('Address', 'Dirección'),
        optionalAddress: t('Apartment or unit (optional)', 'Apartamento o unidad (opcional)'),
        city: t('City', 'Ciudad'),
        state: t('State', 'Estado'),
        zip: t('ZIP code', 'Código postal'),
        statePickerTitle: t('Choose your state', 'Elige tu estado'),
        statePickerPlaceholder: t('Choose a state', 'Elige un estado'),
        pickerDone: t('Done', 'Listo'),
        continue: next,
        save: t('Save', 'Guardar'),
        cancel,
        formErrors: {
          firstNameRequired: t('Enter your first name.', 'Escribe tu nombre.'),
          lastNameRequired: t('Enter your last name.', 'Escribe tu apellido.'),
          phoneNumberRequired: t('Enter your phone number.', 'Escribe tu número de teléfono.'),
          phoneNumberInvalid: t('Enter a 10-digit phone number.', 'Escribe un número de 10 dígitos.'),
          dateOfBirthRequired: t('Enter your date of birth.', 'Escribe tu fecha de nacimiento.'),
          dateOfBirthInvalid: t('Enter a past date as MM/DD/YYYY.', 'Escribe una fecha pasada como MM/DD/AAAA.'),
          addressRequired: t('Enter your address.', 'Escribe tu dirección.'),
          cityRequired: t('Enter your city.', 'Escribe tu ciudad.'),
          stateRequired: t('Choose your state.', 'Elige tu estado.'),
          zipCodeRequired: t('Enter your ZIP code.', 'Escribe tu código postal.'),
          zipCodeInvalid: t('Enter a 5-digit ZIP code.', 'Escribe un código postal de 5 dígitos.'),
        },
      },
      review: {
        header: t('Review your details', 'Revisa tus datos'),
        subheader: t(
          'Make sure everything is right before you create the account.',
          'Asegúrate de que todo esté bien antes de crear la cuenta.',
        ),
        memberSection: t('Member', 'Miembro'),
        caregiverSection: t('Caregiver', 'Cuidador'),
        name: t('Name', 'Nombre'),
        role: t('Relationship', 'Relación'),
        parent: t('Parent', 'Padre o madre'),
        guardian: t('Guardian', 'Tutor legal'),
        edit: t('Edit your details', 'Editar tus datos'),
        submit: t('Submit', 'Enviar'),
      },
    },
    caregiverRegistrationSuccess: {
      heading: t('You’re registered', 'Completaste el registro'),
      waitingPeriod: t(
        'You can log in now. Some plan details can take up to 24 hours to appear.',
        'Ya puedes iniciar sesión. Algunos datos del plan pueden tardar hasta 24 horas en aparecer.',
      ),
      subheaderTitle: t('What happens next', 'Qué sigue'),
      description: t(
        'Use your new username and password to manage this member’s plan and care.',
        'Usa tu nuevo usuario y contraseña para administrar el plan y la atención de este miembro.',
      ),
      notifyLabel: t(
        'From time to time we’ll ask you to confirm that you’re still their parent or legal guardian.',
        'De vez en cuando te pediremos que confirmes que sigues siendo su padre, madre o tutor legal.',
      ),
      note: t('Note:', 'Nota:'),
      noteLabel: t('Your access ends when the member turns 18.', 'Tu acceso termina cuando el miembro cumple 18 años.'),
      signIn: t('Back to login', 'Volver al inicio de sesión'),
    },
  };
}
