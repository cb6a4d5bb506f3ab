/*
 * Builds the default texts of the signed-out screens in English and Spanish from a single literal,
 * with the two versions of a text side by side. inBothLanguages runs the builder with a translate
 * function t and gives a result with an entry per language. ColdStateSDK then adds the content
 * pages to each entry as aboutUs and passes the result to useSDKContext, and from that context the
 * screens and the navigator's titles read their texts.
 */
import { inBothLanguages, type Translate } from '@core/content';
import { ownUrl } from '@platform/settings';

/**
 * Builds the link to a plan's search page in the language of t. For Spanish, 'medicare-plans'
 * gives the path /es/find-care/medicare-plans; the English path goes without the /es. ownUrl turns
 * the path into the address, so no host name is written here. The plans argument is a piece of the
 * path, not a text to show, and is the same in both languages.
 */
const findCarePage = (t: Translate, plans: string) => ownUrl(`${t('', '/es')}/find-care/${plans}`);

/**
 * In each call of t the English text comes first and the Spanish second. Both are strings, so
 * swapping them compiles and shows the wrong language. A value without t, such as the phone number
 * or 'Medicare', is the same in both. In the version text, ${version} and ${build} are
 * placeholders in ordinary quotes and must be spelt alike in both arguments. The labels under
 * menuLanding.sections do double duty: ColdStateNavigator uses many of them as screen titles and
 * looks up about labels by key, so renaming a key there affects more than the menu.
 */
export const defaultContent = inBothLanguages((t) => ({
  appLanguage: {
    anotherLanguage: t('Get help in another language', 'Reciba ayuda en otro idioma'),
    appLanguageTitle: t('Choose your language', 'Elija su idioma'),
    continue: t('Continue to your account', 'Continuar a su cuenta'),
    english: 'English',
    signIn: t('Log in', 'Iniciar sesión'),
    spanish: 'Español',
    support: t('We offer free interpreters and translations.', 'Ofrecemos intérpretes y traducciones sin costo.'),
  },
  appUnavailable: {
    callSupport: t('Call Technical Support', 'Llamar a soporte técnico'),
    idCards: t('Saved ID Cards', 'Tarjetas guardadas'),
    menu: t('Menu', 'Menú'),
    networkError: {
      body: t(
        'Check your Wi-Fi or mobile data, then try again.',
        'Revise su wifi o sus datos móviles y vuelva a intentarlo.',
      ),
      title: t("You're offline", 'No tiene conexión'),
    },
    operatingSystemNotSupported: {
      body: t(
        "Update your phone's operating system to keep using Tavrin Health.",
        'Actualice el sistema operativo de su teléfono para seguir usando Tavrin Health.',
      ),
      title: t('Your phone needs an update', 'Su teléfono necesita una actualización'),
    },
    reload: t('Reload App', 'Volver a cargar'),
    technicalError: {
      body: t(
        "We're working on it. Please try again in a few minutes.",
        'Estamos trabajando en ello. Vuelva a intentarlo en unos minutos.',
      ),
      title: t("We're having technical difficulties", 'Tenemos problemas técnicos'),
    },
    version: t('Version ${version} (${build})', 'Versión ${version} (${build})'),
  },
  contactTechnicalSupport: {
    call: t('Call Technical Support', 'Llamar a soporte técnico'),
    forQuestions: t(
      'For questions about your benefits or claims, call Member Services at the number on your ID card.',
      'Si tiene preguntas sobre sus beneficios o reclamaciones, llame a Servicios para Miembros al número de su tarjeta de identificación.',
    ),
    heading: t('Trouble with the app?', '¿Problemas con la aplicación?'),
    help: t(
      'We can help you register, log in or recover your account, Monday to Friday from 8 a.m. to 8 p.m. Eastern time.',
      'Le ayudamos a registrarse, iniciar sesión o recuperar su cuenta, de lunes a viernes de 8 a. m. a 8 p. m., hora del este.',
    ),
    info: {
      description: t(
        'Have your ID card at hand. We will never ask for your password.',
        'Tenga a mano su tarjeta de identificación. Nunca le pediremos su contraseña.',
      ),
      title: t('Before you call', 'Antes de llamar'),
    },
    mobileNumber: '866-555-0142',
  },
  findDoctor: {
    description: t(
      'Choose your kind of plan to search its doctors and hospitals on our website.',
      'Elija su tipo de plan para buscar médicos y hospitales en nuestro sitio web.',
    ),
    heading: t('Find a doctor', 'Busque un médico'),
    plans: [
      {
        title: t('Employer Group Plans', 'Planes de empleador'),
        url: findCarePage(t, 'employer-group-plans'),
      },
      {
        title: t('Individual and Family Plans', 'Planes individuales y familiares'),
        url: findCarePage(t, 'individual-and-family-plans'),
      },
      {
        title: t('Medicare Plans', 'Planes de Medicare'),
        url: findCarePage(t, 'medicare-plans'),
      },
      {
        title: t('Medicaid Plans', 'Planes de Medicaid'),
        url: findCarePage(t, 'medicaid-plans'),
      },
    ],
  },
  menuLanding: {
    accountType: t('Employer, individual and Medicare plans', 'Planes de empleador, individuales y de Medicare'),
    goBack: t('Close menu', 'Cerrar el menú'),
    sections: {
      about: {
        // Each key is also that of its content page.
        menuScreens: {
          aboutUs: t('About Us', 'Quiénes somos'),
          accessibility: t('Accessibility', 'Accesibilidad'),
          nonDiscrimination: t('Nondiscrimination', 'No discriminación'),
          privacyPolicy: t('Privacy Policy', 'Política de privacidad'),
          termsOfUse: t('Terms of Use', 'Términos de uso'),
          wasteFraudAbuse: t('Waste, Fraud & Abuse', 'Despilfarro, fraude y abuso'),
        },
        title: t('About', 'Acerca de'),
      },
      account: {
        menuScreens: {
          changeAccountType: t('Change Account Type', 'Cambiar el tipo de cuenta'),
          changeMember: t('Change Member', 'Cambiar de miembro'),
          changeState: t('Change State', 'Cambiar de estado'),
          debug: t('Debug Menu', 'Menú de depuración'),
          updateApp: t('Update the App', 'Actualizar la aplicación'),
        },
        title: '',
      },
      manageHealthcare: {
        menuScreens: {
          findCare: t('Find Care', 'Buscar atención'),
          /** The provider search of a Medicaid state. */
          reroRaroLink: '',
          savedIdCards: t('Saved ID Cards', 'Tarjetas de identificación guardadas'),
          serviceCenters: t('Community Service Centers', 'Centros de servicio comunitario'),
        },
        title: t('Manage your health care', 'Administre su atención médica'),
      },
      support: {
        menuScreens: {
          appLanguage: t('App Language', 'Idioma de la aplicación'),
          frequentQuestions: t('Frequently Asked Questions', 'Preguntas frecuentes'),
          technicalSupport: t('Technical Support', 'Soporte técnico'),
          visitWebsite: t('Visit Our Full Website', 'Visite nuestro sitio web'),
        },
        title: t('Support', 'Ayuda'),
      },
    },
    selectMemberMenu: {
      description: t('Choose whose plan the menu is for.', 'Elija de quién es el plan que quiere ver.'),
      selectMember: t('Select a member', 'Seleccione un miembro'),
      showPlanName: {
        commercialAccountTypes: {
          employerGroupPlan: t('Employer Group Plan', 'Plan de empleador'),
          individualAndFamily: t('Individual and Family Plan', 'Plan individual y familiar'),
          medicare: 'Medicare',
        },
        medicaidAccount: 'Medicaid',
      },
    },
    state: t('Medicaid plans', 'Planes de Medicaid'),
    title: t('Menu', 'Menú'),
  },
}));

/**
 * Taken from the English entry; as one builder makes both languages, the Spanish entry has the
 * same keys. ColdStateContext adds aboutUs to this type for the content that screens see, so a
 * text added to the literal is known to them without a second edit.
 */
export type ColdStateContent = typeof defaultContent.EN;
