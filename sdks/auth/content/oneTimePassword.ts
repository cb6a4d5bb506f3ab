/*
 * Builds the English and Spanish wording for the two steps of a one-time security code: choosing
 * where to send it, then typing it in. Each text goes to the caller's t as a pair, English first
 * and Spanish second, and the results come back in one nested object. A helper builds the result
 * banners and runs once for account recovery and once for registration. Placeholders such as
 * ${number} and ${contact} sit in plain quotes, so JavaScript doesn't fill them in and they reach
 * t as typed.
 */
import type { Translate } from '@core/content';
import { settings } from '@platform/settings';

import { helpDeskNumber } from './common';

/**
 * The attempt banners count down from three tries: after one wrong code two are left, after the
 * second one is left, and the third banner stops counting and tells the user to ask for a new
 * code. These numbers are words in the texts, not computed, so a different limit means editing
 * both languages here. wrongCodeError is the wording without a count. apiError has a body but no
 * title, so code that reads these entries can't rely on a title being there.
 */
function bannerMessages(t: Translate) {
  // Shared by the three banners that invite another try at the code. thirdAttempt has its own
  // title, because its body sends the user for a new code instead.
  const title = t('That code didn’t work', 'Ese código no funcionó');
  return {
    resendSuccess: {
      title: t('We sent a new code', 'Le enviamos un código nuevo'),
      body: t('Earlier codes no longer work.', 'Los códigos anteriores ya no funcionan.'),
    },
    resendFail: {
      title: t('We couldn’t send a new code', 'No pudimos enviar un código nuevo'),
      body: t('Wait a moment, then try again.', 'Espere un momento y vuelva a intentarlo.'),
    },
    firstAttemptError: { title, body: t('You have two more tries.', 'Le quedan dos intentos.') },
    secondAttempt: { title, body: t('You have one more try.', 'Le queda un intento.') },
    thirdAttempt: {
      title: t('Too many wrong codes', 'Demasiados códigos incorrectos'),
      body: t('Ask for a new code to try again.', 'Pida un código nuevo para volver a intentarlo.'),
    },
    wrongCodeError: { title, body: t('Check the code and try again.', 'Revise el código y vuelva a intentarlo.') },
    apiError: {
      body: t(
        'It may have expired, or we couldn’t check it. Ask for a new one, or call us at ${number}.',
        'Puede que haya vencido o que no hayamos podido comprobarlo. Pida uno nuevo o llámenos al ${number}.',
      ),
    },
  };
}

/**
 * EMAIL, TEXT and VOICE key both channels and sentTo, so one channel value finds the button label
 * on the first step and the confirmation on the second; a new channel needs an entry in both. The
 * sender address is a real template literal, filled from settings when this function runs, while
 * ${emailAddress} in the body beside it stays a placeholder for that value. errorBanner likewise
 * carries helpDeskNumber next to the body that mentions ${number}. The 30 seconds in resendLocked
 * is only wording, so it has to follow any change to the actual wait.
 */
export const oneTimePasswordTexts = (t: Translate) => ({
  twoFactorChallenge: {
    heading: t('Let’s make sure it’s you', 'Confirmemos que es usted'),
    subheader: t(
      'Choose where we should send a one-time security code.',
      'Elija dónde desea recibir un código de seguridad de un solo uso.',
    ),
    noContacts: t(
      'We have no phone number or email address to send you a security code.',
      'No tenemos un teléfono ni un correo electrónico para enviarle un código de seguridad.',
    ),
    channels: {
      EMAIL: t('Email', 'Correo electrónico'),
      TEXT: t('Text message', 'Mensaje de texto'),
      VOICE: t('Phone call', 'Llamada'),
    },
    numberEndingIn: t('number ending in ${digits}', 'número terminado en ${digits}'),
    textDisclaimer: t('Message and data rates may apply.', 'Pueden aplicarse tarifas de mensajes y datos.'),
    addRecoveryNumber: t('Add a recovery number', 'Agregar un número de recuperación'),
    continueButton: t('Continue', 'Continuar'),
    sendButton: t('Send code', 'Enviar código'),
    cancelButton: t('Cancel', 'Cancelar'),
    popupModels: {
      email: {
        title: t('Send the code by email?', '¿Enviar el código por correo electrónico?'),
        body: t(
          'It will come from ${emailAddress}. If you don’t see it, check your spam folder.',
          'Llegará de ${emailAddress}. Si no lo ve, revise su carpeta de correo no deseado.',
        ),
        emailAddress: `no-reply@${settings.commercialDomain}`,
      },
      text: {
        title: t('Send the code by text?', '¿Enviar el código por mensaje?'),
        body: t(
          'You agree to get one automated text message at this number.',
          'Acepta recibir un mensaje de texto automático en este número.',
        ),
      },
    },
    errorBanner: {
      helpDeskNumber,
      errorTitle: t('We can’t send a code right now', 'Por ahora no podemos enviar un código'),
      errorBody: t('Try again later, or call us at ${number}.', 'Inténtelo más tarde o llámenos al ${number}.'),
      error2faTitle: t('We couldn’t send your code', 'No pudimos enviar su código'),
      error2faBody: t(
        'Try again, or choose another way to get it.',
        'Vuelva a intentarlo o elija otra forma de recibirlo.',
      ),
    },
  },
  validateOneTimePassword: {
    heading: t('Enter your code', 'Escriba su código'),
    sent: t('We sent you a security code.', 'Le enviamos un código de seguridad.'),
    sentTo: {
      EMAIL: t('We emailed a security code to ${contact}.', 'Enviamos un código de seguridad a ${contact}.'),
      TEXT: t('We texted a security code to ${contact}.', 'Enviamos un código de seguridad por mensaje al ${contact}.'),
      VOICE: t(
        'We’re calling ${contact} with a security code.',
        'Le llamaremos al ${contact} con un código de seguridad.',
      ),
    },
    codeLabel: t('Security code', 'Código de seguridad'),
    rememberDevice: {
      label: t('Remember this device?', '¿Recordar este dispositivo?'),
      yes: t('Yes, it’s my own', 'Sí, es mío'),
      no: t('No, other people use it too', 'No, también lo usan otras personas'),
    },
    resendButton: t('Send a new code', 'Enviar un código nuevo'),
    resendLocked: t('You can ask for one every 30 seconds.', 'Puede pedir uno cada 30 segundos.'),
    submitButton: t('Continue', 'Continuar'),
    bannerMessages: { accountRecovery: bannerMessages(t), registration: bannerMessages(t) },
  },
});
