/*
 * Supplies the English and Spanish wording for a parent or legal guardian who registers to manage
 * the account of a member under 18. The texts follow the flow: stating the relationship, entering
 * the caregiver's own details, reviewing them and reaching the success screen, plus the later
 * question whether the relationship still holds. Wording needed in more than one place is
 * translated once at the top and then placed in the returned object. Nothing here checks ages,
 * roles or fields, so the texts have to agree with the code that does.
 */
import type { Translate } from '@core/content';

/**
 * Returns two top-level branches: caregiver for the steps, and caregiverRegistrationSuccess for
 * the screen after them. Each t call runs as soon as this function does, so the object holds the
 * results for one t, and a change of language means calling it again.
 */
export function caregiverTexts(t: Translate) {
  // Goes into both common and registration, so the two cancel buttons read the same.
  const cancel = t('Cancel', 'Cancelar');
  // Named next because continue is a reserved word and can't name a variable, though it is allowed
  // as a property key. The object therefore exposes this value as continue, in common and in
  // registration.
  const next = t('Continue', 'Continuar');
  // Used for both the first attestation and the later reattestation, so the user agrees to the
  // same statement each time. It speaks of "your answer", so it has to appear with a question that
  // the user answers. Editing it changes what users confirm in both places. The description under
  // caregiverRegistrationSuccess is a separate text and doesn't follow this one.
  const description = t(
    'By continuing, you confirm that your answer is true and agree to our Terms of Use.',
    'Al continuar, confirma que su respuesta es verdadera y acepta nuestros Términos de uso.',
  );

  // The attestation roles offer four answers, but only parent and guardian have a label in review,
  // since the wording lets no one else create the account: under18 speaks to the member and
  // notParentOrGuardian to someone with neither role. In reattestation, thanks fits a yes and
  // accessEnded a no, while over18 covers a member who has outgrown the arrangement, which matches
  // the success note that access ends at 18. Dates go month first in both languages and only the
  // year letters differ, YYYY or AAAA, so 03/09/1985 means March 9 for either reader.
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
          'Este miembro es menor de 18 años, así que su padre, madre, tutor o tutora legal debe administrar la cuenta.',
        ),
        question: t('How are you related to this member?', '¿Qué relación tiene con este miembro?'),
        description,
        roles: {
          parent: t('I’m their parent', 'Soy su padre o madre'),
          guardian: t('I’m their legal guardian', 'Soy su tutor o tutora legal'),
          member: t('I’m the member', 'Soy el miembro'),
          none: t('None of these', 'Ninguna de estas'),
        },
        under18: {
          title: t('You must be 18 to register', 'Debe tener 18 años para registrarse'),
          body: t(
            'Ask your parent or legal guardian to create the account for you.',
            'Pídale a su padre, madre, tutor o tutora legal que cree la cuenta por usted.',
          ),
        },
        notParentOrGuardian: {
          title: t('We can’t register you for this member', 'No podemos completar su registro para este miembro'),
          body: t(
            'Only a parent or legal guardian can create an account for a member under 18.',
            'Solo el padre, la madre o quien tenga la tutela legal puede crear una cuenta para un menor de 18 años.',
          ),
        },
      },
      reattestation: {
        title: t('Caregiver Status', 'Estado de la persona cuidadora'),
        heading: t('Confirm your role', 'Confirme su relación'),
        subheader: t(
          'We ask from time to time, to keep this member’s information private.',
          'Se lo preguntamos de vez en cuando para proteger la información de este miembro.',
        ),
        question: t(
          'Are you still their parent or legal guardian?',
          '¿Sigue siendo su padre, madre, tutor o tutora legal?',
        ),
        description,
        yes: t('Yes, I am', 'Sí, lo soy'),
        no: t('No, end my access', 'No, cancelar mi acceso'),
        thanks: {
          title: t('Thank you for confirming', 'Gracias por confirmar'),
          body: t('You can keep managing this account.', 'Puede seguir administrando esta cuenta.'),
        },
        accessEnded: {
          title: t('Your access has ended', 'Su acceso terminó'),
          body: t(
            'The member’s parent or legal guardian can now register for them.',
            'Ahora el padre, la madre o quien tenga la tutela legal del miembro puede registrarse en su nombre.',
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
          title: t('We couldn’t save your answer', 'No pudimos guardar su respuesta'),
          body: t('Please try again.', 'Inténtelo de nuevo.'),
        },
      },
      registration: {
        title: t('Caregiver Registration', 'Registro de la persona cuidadora'),
        editCaregiverTitle: t('Edit your details', 'Editar sus datos'),
        header: t('Tell us about yourself', 'Cuéntenos sobre usted'),
        subheader: t(
          'Enter your own details here, not the member’s.',
          'Escriba aquí sus propios datos, no los del miembro.',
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
        statePickerTitle: t('Choose your state', 'Elija su estado'),
        statePickerPlaceholder: t('Choose a state', 'Elija un estado'),
        pickerDone: t('Done', 'Listo'),
        continue: next,
        save: t('Save', 'Guardar'),
        cancel,
        formErrors: {
          firstNameRequired: t('Enter your first name.', 'Escriba su nombre.'),
          lastNameRequired: t('Enter your last name.', 'Escriba su apellido.'),
          phoneNumberRequired: t('Enter your phone number.', 'Escriba su número de teléfono.'),
          phoneNumberInvalid: t('Enter a 10-digit phone number.', 'Escriba un número de 10 dígitos.'),
          dateOfBirthRequired: t('Enter your date of birth.', 'Escriba su fecha de nacimiento.'),
          dateOfBirthInvalid: t('Enter a past date as MM/DD/YYYY.', 'Escriba una fecha pasada como MM/DD/AAAA.'),
          addressRequired: t('Enter your address.', 'Escriba su dirección.'),
          cityRequired: t('Enter your city.', 'Escriba su ciudad.'),
          stateRequired: t('Choose your state.', 'Elija su estado.'),
          zipCodeRequired: t('Enter your ZIP code.', 'Escriba su código postal.'),
          zipCodeInvalid: t('Enter a 5-digit ZIP code.', 'Escriba un código postal de 5 dígitos.'),
        },
      },
      review: {
        header: t('Review your details', 'Revise sus datos'),
        subheader: t(
          'Make sure everything is right before you create the account.',
          'Asegúrese de que todo esté bien antes de crear la cuenta.',
        ),
        memberSection: t('Member', 'Miembro'),
        caregiverSection: t('Caregiver', 'Persona cuidadora'),
        name: t('Name', 'Nombre'),
        role: t('Relationship', 'Relación'),
        parent: t('Parent', 'Padre o madre'),
        guardian: t('Guardian', 'Tutor o tutora legal'),
        edit: t('Edit your details', 'Editar sus datos'),
        submit: t('Submit', 'Enviar'),
      },
    },
    caregiverRegistrationSuccess: {
      heading: t('You’re registered', 'Completó el registro'),
      waitingPeriod: t(
        'You can log in now. Some plan details can take up to 24 hours to appear.',
        'Ya puede iniciar sesión. Algunos datos del plan pueden tardar hasta 24 horas en aparecer.',
      ),
      subheaderTitle: t('What happens next', 'Qué sigue'),
      description: t(
        'Use your new username and password to manage this member’s plan and care.',
        'Use su nuevo usuario y contraseña para administrar el plan y la atención de este miembro.',
      ),
      notifyLabel: t(
        'From time to time we’ll ask you to confirm that you’re still their parent or legal guardian.',
        'De vez en cuando le pediremos que confirme que sigue siendo su padre, madre, tutor o tutora legal.',
      ),
      note: t('Note:', 'Nota:'),
      noteLabel: t('Your access ends when the member turns 18.', 'Su acceso termina cuando el miembro cumple 18 años.'),
      signIn: t('Back to login', 'Volver al inicio de sesión'),
    },
  };
}
