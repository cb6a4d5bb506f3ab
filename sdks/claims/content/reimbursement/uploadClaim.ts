/*
 * Supplies the wording for choosing how claims are paid: by direct deposit to a saved account or
 * by a mailed check. One call to `uploadClaim` builds the whole tree for the translator it is
 * given, with English as the first argument of each `t` call and Spanish as the second. The upper
 * part covers the list of payment methods, deleting an account and the result of a change, while
 * `addReimbursement` holds the form for a new account with its field labels and error messages.
 * Account type labels are keyed by enum value, so a stored code can be looked up directly.
 */
import type { Translate } from '@core/content';
import { BankAccountTypeCode as Type } from '@core/models';

/**
 * `${name}` and `${digits}` sit in ordinary quotes, so JavaScript leaves them as literal text to
 * be filled in later; both languages must keep the same placeholder names. With digits 1234, the
 * delete note reads "We’ll remove the account ending in 1234." `defaultNote` is the variant for
 * deleting the default account, since payment then falls back to mailed checks. Among the
 * outcomes, `failed` says the change was not saved, while `unsettled` says the result is unknown
 * and sends the member to the list before retrying. Keep those two apart, or a member may repeat a
 * change that already went through.
 */
export const uploadClaim = (t: Translate) => ({
  screenTitle: t('Reimbursement', 'Reembolso'),
  heading: t('How would you like to be paid?', '¿Cómo desea recibir su pago?'),
  description: t(
    'We pay your claims by your default method. Direct deposit is the quickest.',
    'Pagamos sus reclamaciones con su forma de pago principal. El depósito directo es la más rápida.',
  ),
  directDeposit: t('Direct deposit', 'Depósito directo'),
  dependentNotice: t(
    'Only the plan’s subscriber can set up direct deposit or change how claims are paid.',
    'Solo el titular del plan puede activar el depósito directo o cambiar la forma de pago de las reclamaciones.',
  ),
  accountTypes: {
    [Type.BUSINESS_CHECKING]: t('Business checking', 'Cuenta corriente comercial'),
    [Type.BUSINESS_SAVINGS]: t('Business savings', 'Cuenta de ahorros comercial'),
    [Type.CHECKING]: t('Checking', 'Cuenta corriente'),
    [Type.PERSONAL_CHECKING]: t('Personal checking', 'Cuenta corriente personal'),
    [Type.PERSONAL_SAVINGS]: t('Personal savings', 'Cuenta de ahorros personal'),
    [Type.SAVINGS]: t('Savings', 'Cuenta de ahorros'),
  },
  addAccount: t('Add a bank account', 'Agregar cuenta bancaria'),
  delete: t('Delete', 'Eliminar'),
  deleteAccessibilityLabel: t(
    'Delete the account of ${name} ending in ${digits}',
    'Eliminar la cuenta de ${name} que termina en ${digits}',
  ),
  deleteModal: {
    title: t('Delete this account?', '¿Eliminar esta cuenta?'),
    note: t('We’ll remove the account ending in ${digits}.', 'Quitaremos la cuenta que termina en ${digits}.'),
    defaultNote: t(
      'We’ll remove the account ending in ${digits}, and mail you checks until you choose another default.',
      'Quitaremos la cuenta que termina en ${digits} y le enviaremos cheques hasta que elija otra cuenta principal.',
    ),
  },
  outcomes: {
    added: {
      title: t('Account added', 'Cuenta agregada'),
      body: t('Make it your default to be paid there.', 'Márquela como principal para recibir ahí sus pagos.'),
    },
    defaultSaved: {
      title: t('Default saved', 'Forma de pago guardada'),
      body: t('We’ll pay your claims this way from now on.', 'De ahora en adelante pagaremos así sus reclamaciones.'),
    },
    deleted: {
      title: t('Account deleted', 'Cuenta eliminada'),
      body: t('We’ll send no more payments there.', 'Ya no enviaremos pagos a esa cuenta.'),
    },
    failed: {
      title: t('We couldn’t save your change', 'No pudimos guardar el cambio'),
      body: t('Please try again.', 'Inténtelo de nuevo.'),
    },
    unsettled: {
      title: t('We lost the connection', 'Se perdió la conexión'),
      body: t(
        'We can’t tell whether your change was saved. Look below before you try again.',
        'No podemos saber si se guardó el cambio. Revise la lista de abajo antes de intentarlo de nuevo.',
      ),
    },
  },
  paperCheck: t('Check by mail', 'Cheque por correo'),
  paperCheckAccessibilityLabel: t('Save as default: check by mail', 'Usar como principal: cheque por correo'),
  paymentAPIError: t(
    'We couldn’t add this account. Check that it isn’t on file already, and try again.',
    'No pudimos agregar esta cuenta. Compruebe que no esté ya registrada e inténtelo de nuevo.',
  ),
  retry: t('Try again', 'Intentar de nuevo'),
  saveAsDefault: t('Save as default', 'Usar como principal'),
  saveAsDefaultAccessibilityLabel: t(
    'Save as default: the account of ${name} ending in ${digits}',
    'Usar como principal: la cuenta de ${name} que termina en ${digits}',
  ),
  addReimbursement: {
    addSubHeading: t(
      'You’ll find both numbers along the bottom of a check.',
      'Encontrará ambos números en la parte inferior de un cheque.',
    ),
    bankAccountInformation: t('Bank account information', 'Datos de la cuenta bancaria'),
    routingNumber: t('Routing number', 'Número de ruta'),
    accountNumber: t('Account number', 'Número de cuenta'),
    confirmAccountNumber: t('Confirm the account number', 'Confirme el número de cuenta'),
    accountType: t('Account type', 'Tipo de cuenta'),
    placeHolder: t('Choose a type', 'Elija un tipo'),
    firstName: t('Account holder’s first name', 'Nombre del titular de la cuenta'),
    lastName: t('Account holder’s last name', 'Apellido del titular de la cuenta'),
    save: t('Save account', 'Guardar cuenta'),
    accountNumberPrefix: t('Account', 'Cuenta'),
    default: t('Default', 'Principal'),
    accountTypeError: t('Choose an account type.', 'Elija un tipo de cuenta.'),
    declinedAccountNumber: t(
      'The bank couldn’t confirm this account. Check the number.',
      'El banco no pudo confirmar esta cuenta. Revise el número.',
    ),
    ews: t('Contact us', 'Contáctenos'),
    ewsError: t(
      'We can’t verify this account online. Use another one, or contact us for help.',
      'No podemos verificar esta cuenta en línea. Use otra o contáctenos para recibir ayuda.',
    ),
    invalidAccountNumber: t(
      'Enter a valid account number of 4 to 17 digits.',
      'Ingrese un número de cuenta válido de 4 a 17 dígitos.',
    ),
    invalidRoutingNumber: t('A routing number has nine digits.', 'El número de ruta tiene nueve dígitos.'),
    onlyLettersError: t('Use letters only, without accents or spaces.', 'Use solo letras, sin acentos, ñ ni espacios.'),
    onlyNumbersError: t('Use digits only.', 'Use solo dígitos.'),
    requiredField: t('This is required.', 'Este dato es obligatorio.'),
    unknownRoutingNumber: t(
      'We found no bank with this routing number.',
      'No encontramos ningún banco con este número de ruta.',
    ),
    unmatchedAccountNumber: t('The two account numbers don’t match.', 'Los dos números de cuenta no coinciden.'),
  },
});
