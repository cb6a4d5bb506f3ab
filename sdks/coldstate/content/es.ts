/*
 * Holds the Spanish texts in the shape set by en.ts, from which it takes both the type and, at run
 * time, the support phone number. The dependency runs one way, since en.ts imports nothing from
 * here, so there is no import cycle. Names that read the same in both languages are simply written
 * again. That includes the language names: "English" and "Español" each stand in their own
 * language, so readers can find theirs whichever one is on.
 */
import { type ColdStateContent, en } from './en';

/**
 * The annotation makes the compiler report a key that is missing, misspelt or extra. It can't
 * judge the texts themselves, so some things need care by hand. The placeholders ${version} and
 * ${build} must keep their English spelling inside the translated sentence, in ordinary quotes.
 * The plans should match the English ones in number and order; each link differs from its English
 * counterpart only by the /es before find-care, as in /es/find-care/medicare-plans, and the last
 * part of the path is not translated.
 */
export const es: ColdStateContent = {
  appLanguage: {
    anotherLanguage: 'Reciba ayuda en otro idioma',
    appLanguageTitle: 'Elija su idioma',
    continue: 'Continúe a su cuenta',
    english: 'English',
    signIn: 'Iniciar sesión',
    spanish: 'Español',
    support: 'Ofrecemos intérpretes y traducciones sin costo.',
  },
  appUnavailable: {
    callSupport: 'Llamar a soporte técnico',
    idCards: 'Tarjetas guardadas',
    menu: 'Menú',
    networkError: { body: 'Revise su wifi o sus datos móviles y vuelva a intentarlo.', title: 'No tiene conexión' },
    operatingSystemNotSupported: {
      body: 'Actualice el sistema operativo de su teléfono para seguir usando Tavrin Health.',
      title: 'Su teléfono necesita una actualización',
    },
    reload: 'Volver a cargar',
    technicalError: {
      body: 'Estamos trabajando en ello. Vuelva a intentarlo en unos minutos.',
      title: 'Tenemos problemas técnicos',
    },
    version: 'Versión ${version} (${build})',
  },
  contactTechnicalSupport: {
    call: 'Llamar a soporte técnico',
    forQuestions:
      'Si tiene preguntas sobre sus beneficios o reclamos, llame a Servicios para Miembros al número de su tarjeta de identificación.',
    heading: '¿Problemas con la aplicación?',
    help: 'Le ayudamos a registrarse, iniciar sesión o recuperar su cuenta, de lunes a viernes de 8 a. m. a 8 p. m., hora del este.',
    info: {
      description: 'Tenga a mano su tarjeta de identificación. Nunca le pediremos su contraseña.',
      title: 'Antes de llamar',
    },
    mobileNumber: en.contactTechnicalSupport.mobileNumber,
  },
  findDoctor: {
    description: 'Elija su tipo de plan para buscar médicos y hospitales en nuestro sitio web.',
    heading: 'Busque un médico',
    plans: [
      { title: 'Planes de empleador', url: 'https://www.tavrin.example/es/find-care/employer-group-plans' },
      {
        title: 'Planes individuales y familiares',
        url: 'https://www.tavrin.example/es/find-care/individual-and-family-plans',
      },
      { title: 'Planes de Medicare', url: 'https://www.tavrin.example/es/find-care/medicare-plans' },
      { title: 'Planes de Medicaid', url: 'https://www.tavrin.example/es/find-care/medicaid-plans' },
    ],
  },
  menuLanding: {
    accountType: 'Planes de empleador, individuales y de Medicare',
    goBack: 'Cerrar el menú',
    sections: {
      about: {
        menuScreens: {
          aboutUs: 'Quiénes somos',
          accessibility: 'Accesibilidad',
          nonDiscrimination: 'No discriminación',
          privacyPolicy: 'Política de privacidad',
          termsOfUse: 'Términos de uso',
          wasteFraudAbuse: 'Despilfarro, fraude y abuso',
        },
        title: 'Acerca de',
      },
      account: {
        menuScreens: {
          changeAccountType: 'Cambiar el tipo de cuenta',
          changeMember: 'Cambiar de miembro',
          changeState: 'Cambiar de estado',
          debug: 'Menú de depuración',
          updateApp: 'Actualizar la aplicación',
        },
        title: '',
      },
      manageHealthcare: {
        menuScreens: {
          findCare: 'Buscar atención',
          reroRaroLink: '',
          savedIdCards: 'Tarjetas de identificación guardadas',
          serviceCenters: 'Centros de servicio comunitario',
        },
        title: 'Administre su atención médica',
      },
      support: {
        menuScreens: {
          appLanguage: 'Idioma de la aplicación',
          frequentQuestions: 'Preguntas frecuentes',
          technicalSupport: 'Soporte técnico',
          visitWebsite: 'Visite nuestro sitio web',
        },
        title: 'Ayuda',
      },
    },
    selectMemberMenu: {
      description: 'Elija de quién es el plan que quiere ver.',
      selectMember: 'Seleccione un miembro',
      showPlanName: {
        commercialAccountTypes: {
          employerGroupPlan: 'Plan de empleador',
          individualAndFamily: 'Plan individual y familiar',
          medicare: 'Medicare',
        },
        medicaidAccount: 'Medicaid',
      },
    },
    state: 'Planes de Medicaid',
    title: 'Menú',
  },
};
