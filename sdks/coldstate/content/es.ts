import { type ColdStateContent, en } from './en';

export const es: ColdStateContent = {
  appLanguage: {
    anotherLanguage: 'Recibe ayuda en otro idioma',
    appLanguageTitle: 'Elige tu idioma',
    continue: 'Continúa a tu cuenta',
    english: 'English',
    signIn: 'Iniciar sesión',
    spanish: 'Español',
    support: 'Ofrecemos intérpretes y traducciones sin costo.',
  },
  appUnavailable: {
    callSupport: 'Llamar a soporte técnico',
    idCards: 'Tarjetas guardadas',
    menu: 'Menú',
    networkError: { body: 'Revisa tu wifi o tus datos móviles y vuelve a intentarlo.', title: 'No tienes conexión' },
    operatingSystemNotSupported: {
      body: 'Actualiza el sistema operativo de tu teléfono para seguir usando Tavrin Health.',
      title: 'Tu teléfono necesita una actualización',
    },
    reload: 'Volver a cargar',
    technicalError: {
      body: 'Estamos trabajando en ello. Vuelve a intentarlo en unos minutos.',
      title: 'Tenemos problemas técnicos',
    },
    version: 'Versión ${version} (${build})',
  },
  contactTechnicalSupport: {
    call: 'Llamar a soporte técnico',
    forQuestions:
      'Si tienes preguntas sobre tus beneficios o reclamos, llama a Servicios para Miembros al número de tu tarjeta de identificación.',
    heading: '¿Problemas con la aplicación?',
    help: 'Te ayudamos a registrarte, iniciar sesión o recuperar tu cuenta, de lunes a viernes de 8 a. m. a 8 p. m., hora del este.',
    info: {
      description: 'Ten a mano tu tarjeta de identificación. Nunca te pediremos tu contraseña.',
      title: 'Antes de llamar',
    },
    mobileNumber: en.contactTechnicalSupport.mobileNumber,
  },
  findDoctor: {
    description: 'Elige tu tipo de plan para buscar sus médicos y hospitales en nuestro sitio web.',
    heading: 'Busca un médico',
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
        title: 'Administra tu atención médica',
      },
      support: {
        menuScreens: {
          appLanguage: 'Idioma de la aplicación',
          frequentQuestions: 'Preguntas frecuentes',
          technicalSupport: 'Soporte técnico',
          visitWebsite: 'Visita nuestro sitio web',
        },
        title: 'Ayuda',
      },
    },
    selectMemberMenu: {
      description: 'Elige de quién es el plan que quieres ver.',
      selectMember: 'Selecciona un miembro',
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
