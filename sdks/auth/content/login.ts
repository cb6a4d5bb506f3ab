/*
 * Builds the texts for logging in: the start screen, the choice of plan and state, the saved
 * accounts, the failures of a login and the terms that may interrupt it. `t` takes the English
 * text first and the Spanish one second. A plain string is used where both languages read the
 * same, as with `Medicaid` or most state names. The result is a plain object without state, so the
 * function can be called once for each language.
 */
import type { Translate } from '@core/content';

/**
 * Placeholders such as `${username}` stand in ordinary quotes on purpose: they are part of the
 * text and get their value later, so that `State: ${state}` can become `State: Ohio`. In backticks
 * they would be evaluated here, where no such variable exists. Both languages must use the same
 * placeholder name, or one of them would keep the raw mark. The top-level keys are spread into the
 * shared content, so they must differ from the keys listed there. State keys are codes rather than
 * texts and are not all two letters long, as `WNYMCD` shows.
 */
export const loginTexts = (t: Translate) => ({
  login: {
    productName: 'Tavrin Health',
    tagline: t(
      'Your plan, your care and your ID card, all in one place.',
      'Su plan, su atención y su tarjeta de identificación, todo en un solo lugar.',
    ),
    menu: t('Menu', 'Menú'),
    menuWithUpdate: t('Menu, app update available', 'Menú, hay una actualización disponible'),
    signingIn: t('Logging you in…', 'Iniciando sesión…'),
    register: t('New here? Register', '¿Primera vez? Regístrese'),
    forgot: t('Forgot username or password?', '¿Olvidó su usuario o contraseña?'),
    savedIdCard: t('View saved ID card', 'Ver tarjeta guardada'),
    biometricPrompt: t('Log in to Tavrin Health', 'Inicie sesión en Tavrin Health'),
  },
  loginSelect: {
    title: t('What kind of plan do you have?', '¿Qué tipo de plan tiene?'),
    commercial: t('Employer, individual or Medicare', 'Del empleador, individual o Medicare'),
    tolva: 'Medicaid',
    chooseState: t('Choose your state', 'Elija su estado'),
    changeState: t('State: ${state}', 'Estado: ${state}'),
    rememberUsername: t('Remember my username', 'Recordar mi usuario'),
    signIn: t('Log in', 'Iniciar sesión'),
    savedAccounts: t('Back to saved accounts', 'Volver a las cuentas guardadas'),
  },
  storedUsername: {
    title: t('Welcome back', 'Hola de nuevo'),
    signInAs: t('Log in as', 'Iniciar sesión como'),
    biometricSignInAs: t('Log in with biometrics as', 'Iniciar sesión con datos biométricos como'),
    anotherAccount: t('Use another account', 'Usar otra cuenta'),
    remove: t('Remove ${username}', 'Quitar ${username}'),
    removal: {
      title: t('Remove this account?', '¿Quitar esta cuenta?'),
      message: t(
        'This device will forget ${username} and its biometric login. Your account itself stays as it is.',
        'Este dispositivo olvidará el usuario ${username} y su inicio de sesión biométrico. Su cuenta no cambiará.',
      ),
      confirm: t('Remove', 'Quitar'),
      cancel: t('Cancel', 'Cancelar'),
    },
    accountTypes: {
      employerGroupPlan: t('Employer group plan', 'Plan de empleador'),
      individualAndFamily: t('Individual and family plan', 'Plan individual y familiar'),
      medicaid: 'Medicaid',
      medicare: 'Medicare',
    },
  },
  stateSelection: {
    title: t('Choose Your State', 'Elija su estado'),
    description: t('Where do you have Medicaid?', '¿Dónde tiene Medicaid?'),
    states: {
      CA: 'California',
      DC: t('District of Columbia', 'Distrito de Columbia'),
      FL: 'Florida',
      GA: 'Georgia',
      IA: 'Iowa',
      IN: 'Indiana',
      KS: 'Kansas',
      KY: 'Kentucky',
      LA: t('Louisiana', 'Luisiana'),
      MD: 'Maryland',
      MO: t('Missouri', 'Misuri'),
      NC: t('North Carolina', 'Carolina del Norte'),
      NE: 'Nebraska',
      NJ: t('New Jersey', 'Nueva Jersey'),
      NV: 'Nevada',
      NY: t('New York', 'Nueva York'),
      OH: 'Ohio',
      SC: t('South Carolina', 'Carolina del Sur'),
      TN: 'Tennessee',
      TX: 'Texas',
      VA: 'Virginia',
      WA: 'Washington',
      WI: 'Wisconsin',
      WNYMCD: t('New York (Western)', 'Nueva York (oeste)'),
      WV: t('West Virginia', 'Virginia Occidental'),
    },
  },
  oktaLogin: { title: t('Log In', 'Iniciar sesión'), contactUpdateTitle: t('Contact Details', 'Datos de contacto') },
  oktaLoginInterstitial: {
    tryAgain: t('Try again', 'Intentar de nuevo'),
    updateApp: t('Update the app', 'Actualizar la aplicación'),
    back: t('Back to start', 'Volver al inicio'),
    call: t('Call ${number}', 'Llamar al ${number}'),
    failures: {
      connection: {
        title: t('We can’t connect', 'No podemos conectarnos'),
        body: t(
          'Check your internet connection and try again.',
          'Revise su conexión a internet y vuelva a intentarlo.',
        ),
      },
      outdatedApp: {
        title: t('Time for an update', 'Es hora de actualizar'),
        body: t(
          'This version of the app is no longer supported. Update it to log in.',
          'Esta versión de la aplicación ya no funciona. Actualícela para iniciar sesión.',
        ),
      },
      verification: {
        title: t('We need to confirm it’s you', 'Necesitamos confirmar su identidad'),
        body: t(
          'To keep your account safe, we can’t log you in from here right now. Call us and we’ll help.',
          'Para proteger su cuenta, por ahora no podemos iniciar su sesión desde aquí. Llámenos y le ayudaremos.',
        ),
      },
      other: {
        title: t('We couldn’t log you in', 'No pudimos iniciar su sesión'),
        body: t(
          'Something went wrong. Try again, or call us if it keeps happening.',
          'Algo salió mal. Vuelva a intentarlo o llámenos si sigue ocurriendo.',
        ),
      },
    },
  },
  loginTermsOfUse: {
    title: t('Terms of Use', 'Términos de uso'),
    heading: t('One more step', 'Un paso más'),
    description: t(
      'Please read and accept our current terms of use to continue to your account.',
      'Lea y acepte nuestros términos de uso vigentes para continuar a su cuenta.',
    ),
    termsOfUseToggle: t('I agree to the', 'Acepto los'),
    termsOfUse: t('Terms of Use', 'Términos de uso'),
    continue: t('Continue', 'Continuar'),
    cancel: t('Cancel', 'Cancelar'),
    error: {
      title: t('We couldn’t save your answer', 'No pudimos guardar su respuesta'),
      body: t('Please try again in a moment.', 'Vuelva a intentarlo en un momento.'),
    },
  },
});
