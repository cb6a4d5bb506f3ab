import { cannotTell, type Translate } from '@core/content';

const manageAccounts = (t: Translate) => ({
  addFamilyMember: {
    titles: {
      approved: t('Your family member was added', 'Se agregó a su familiar'),
      pending: t('We received your request', 'Recibimos su solicitud'),
      unableToAdd: t("We couldn't add this family member", 'No pudimos agregar a este familiar'),
      unsettled: t('Was your request sent?', '¿Se envió su solicitud?'),
    },
    addFamilyMemberBannerInfo: {
      approved: t('You can switch to their account from the menu.', 'Puede cambiar a su cuenta desde el menú.'),
      pending: t(
        'Your family member needs to approve your request the next time they log in.',
        'Su familiar debe aprobar la solicitud la próxima vez que inicie sesión.',
      ),
      information_mismatch: t(
        "The details you entered don't match our records. Check their ID card and try again.",
        'Los datos no coinciden con nuestros registros. Revise la tarjeta de identificación e inténtelo de nuevo.',
      ),
      api_error: t(
        'Something went wrong on our end. Please try again later.',
        'Tuvimos un problema. Inténtelo de nuevo más tarde.',
      ),
      not_authorized: t(
        "You aren't authorized to manage this account. Call Member Services for help.",
        'No tiene autorización para administrar esta cuenta. Llame a Servicios para Miembros para obtener ayuda.',
      ),
      unsettled: cannotTell(t, 'Switch Family Accounts', 'Cambiar de cuenta familiar'),
    },
  },
  addFamilyAccounts: {
    message: t('Choose the account you want to use.', 'Elija la cuenta que desea usar.'),
    currentAccount: t('Current account', 'Cuenta actual'),
    addFamilyMember: t('Add a family member', 'Agregar a un familiar'),
    getError: t("We couldn't update your family accounts.", 'No pudimos actualizar sus cuentas familiares.'),
    switchError: t(
      "We couldn't switch accounts. Please try again.",
      'No pudimos cambiar de cuenta. Inténtelo de nuevo.',
    ),
    tryAgain: t('Try again', 'Intentar de nuevo'),
    dependentDeclinedAlertTitle: t('Request declined', 'Solicitud rechazada'),
    dependentDeclinedAlertBody: t(
      '${dependentName} declined your request to access their account.',
      '${dependentName} rechazó su solicitud de acceso a la cuenta.',
    ),
    dependentRemoveAccessAlertTitle: t('Access removed', 'Se retiró el acceso'),
    dependentRemoveAccessAlertBody: t(
      '${dependentName} removed your access to their account.',
      '${dependentName} le retiró el acceso a su cuenta.',
    ),
  },
  nestedAddFamilyDrawer: {
    switchFamilyAccountsTitle: t('Switch Family Accounts', 'Cambiar de cuenta familiar'),
    addFamilyAccountsTitle: t('Add Family Accounts', 'Agregar cuentas familiares'),
    addFamilyMemberTitle: t('Add Family Member', 'Agregar familiar'),
  },
});

const dependentInvitation = (t: Translate) => ({
  invitationTitle: t(
    '${headOfHouseholdName} would like to access your account',
    '${headOfHouseholdName} quiere acceder a su cuenta',
  ),
  invitationDescription: t(
    'If you approve, ${headOfHouseholdName} can see and do almost everything in your account: read your health information, claims and messages, write to us, answer health questionnaires, and change your profile and your primary doctor in your name. To remove access later, contact us.',
    'Si lo aprueba, ${headOfHouseholdName} podrá ver y hacer casi todo en la cuenta de usted: leer información de salud, reclamaciones y mensajes, escribirnos, responder cuestionarios de salud y cambiar el perfil y el médico primario en nombre de usted. Para retirar el acceso más adelante, contáctenos.',
  ),
  invitationErrorAlert: t(
    "We couldn't save your answer. Please try again.",
    'No pudimos guardar su respuesta. Inténtelo de nuevo.',
  ),
  approve: t('Approve', 'Aprobar'),
  decline: t('Decline', 'Rechazar'),
  remindMeLater: t('Remind Me Later', 'Recordármelo más tarde'),
  remindMeLaterAlertTitle: t("We'll ask you again later", 'Le volveremos a preguntar más tarde'),
  remindMeLaterAlertBody: t(
    "${headOfHouseholdName} can't access your account until you approve.",
    '${headOfHouseholdName} no podrá acceder a su cuenta hasta que usted lo apruebe.',
  ),
  manageAccessNavLink: t('Manage Access', 'Administrar el acceso'),
});

const addMemberForm = (t: Translate) => ({
  message: t(
    "Enter your family member's details as they appear on their ID card.",
    'Ingrese los datos de su familiar tal como aparecen en su tarjeta de identificación.',
  ),
  selectDependentMemberPickerTitle: t('Family Member', 'Familiar'),
  selectDependentMemberPlaceholder: t('Select a family member', 'Seleccione un familiar'),
  memberId: t('Member ID', 'ID de miembro'),
  firstName: t('First Name', 'Nombre'),
  lastName: t('Last Name', 'Apellido'),
  dateOfBirth: t('Date of Birth', 'Fecha de nacimiento'),
  placeholders: {
    dateOfBirth: t('MM/DD/YYYY', 'MM/DD/AAAA'),
    firstName: t('Filled in for you', 'Automático'),
    lastName: t('Filled in for you', 'Automático'),
    memberId: t('Letters and numbers', 'Letras y números'),
  },
  addButton: t('Add', 'Agregar'),
  cancelButton: t('Cancel', 'Cancelar'),
  familyMemberInfoDrawer: {
    heading: t("Don't see your family member?", '¿No encuentra a su familiar?'),
    title: t(
      'You can add the people in your household who have an active plan with us. If someone is missing, we can help.',
      'Puede agregar a las personas de su hogar que tengan un plan activo con nosotros. Si falta alguien, podemos ayudarle.',
    ),
    memberServices: t('Contact Member Services', 'Comunicarse con Servicios para Miembros'),
  },
  memberIdDrawer: {
    exampleCard: t('An ID card with the member ID marked', 'Una tarjeta con el ID de miembro resaltado'),
    memberIdHeading: t('Where is the member ID?', '¿Dónde está el ID de miembro?'),
    memberIdTitle: t(
      "It is on the front of your family member's ID card.",
      'Está en el frente de la tarjeta de identificación de su familiar.',
    ),
  },
  validationErrors: {
    familyMember: t('Select a family member.', 'Seleccione un familiar.'),
    memberId: t('Enter the member ID.', 'Ingrese el ID de miembro.'),
    invalidIdError: t('Enter a valid member ID.', 'Ingrese un ID de miembro válido.'),
    firstName: t('Enter the first name.', 'Ingrese el nombre.'),
    invalidFirstName: t('Enter a valid first name.', 'Ingrese un nombre válido.'),
    lastName: t('Enter the last name.', 'Ingrese el apellido.'),
    invalidLastName: t('Enter a valid last name.', 'Ingrese un apellido válido.'),
    dob: t('Enter the date of birth.', 'Ingrese la fecha de nacimiento.'),
    dateOfBirthInvalid: t('Enter a valid date as MM/DD/YYYY.', 'Ingrese una fecha válida con el formato MM/DD/AAAA.'),
  },
});

export const familyAccounts = (t: Translate) => ({
  primary: t('(Primary)', '(Titular)'),
  age: t('age ${age}', 'edad: ${age}'),
  pending: t('Pending', 'Pendiente'),
  manageAccounts: manageAccounts(t),
  interstitial: {
    dependent: dependentInvitation(t),
    headOfHousehold: {
      title: t('Your family accounts', 'Sus cuentas familiares'),
      description: t(
        'As the head of household, you can manage the accounts of your family. You can switch at any time from the menu.',
        'Como titular, puede administrar las cuentas de su familia. Puede cambiar de cuenta en cualquier momento desde el menú.',
      ),
    },
  },
  ...addMemberForm(t),
});

export type FamilyAccountsContent = ReturnType<typeof familyAccounts>;
