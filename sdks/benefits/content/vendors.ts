/*
 * Holds the wording and web addresses for benefits that outside companies manage: sign-on cards,
 * banners, dental and vision pages and the labels of the vision summary. Texts are English and
 * Spanish pairs handed to the translator, and the exported function gathers them into one object
 * per call. Longer pages are ordered arrays of content blocks, while cards and banners are plain
 * strings that the screen arranges itself. The two vision addresses are exported as constants
 * because the tools list links to the same sites.
 */
import { body, bullets, h5, type Translate, webLink } from '@core/content';
import { Brand } from '@core/models';
import { outsideUrl } from '@platform/settings';

import { BENEFITS_TAGS } from '../tags';
import { codeMap } from './codeMap';

/**
 * outsideUrl runs here once, while the module loads, so whatever it relies on must be ready by
 * then. The addresses inside the functions below are built later, each time vendors is called.
 * This one serves both the vision courtesy link and the vision tool, so a change reaches the two
 * together.
 */
export const EYEQUEST_SITE = outsideUrl('https://www.eye-quest.example');
/**
 * Used for the link in superiorVisionContent and for the matching entry in the tools list.
 */
export const SUPERIOR_VISION_SITE = outsideUrl('https://www.superior-vision.example');

/**
 * Builds an address that varies in its brandid alone: dentalInquiry(6) ends in brandid=6. The
 * number is written by hand beside each brand in dentalCourtesyLinks and is not derived from
 * Brand, so a further brand needs its own entry and number.
 */
const dentalInquiry = (brandId: number) =>
  outsideUrl(
    `https://www.surnel-dental.example/sub/dirServices/applications/beninq_privacy_notice.jsp?brandid=${brandId}`,
  );

/**
 * Opens both the dental and the vision page, so the two keep the same words. Each page calls it
 * for itself and gets a block of its own.
 */
const connect = (t: Translate) => h5(t('Connect to your Account', 'Conéctate a tu cuenta'));

/**
 * The order of dentaQuestContent is the reading order: the opening block, a sentence leading to
 * the link, the link, then a sentence leading to the list. Each sentence ends in a colon and must
 * stay directly before what it introduces. bullets takes its items as separate arguments and not
 * as an array. The link passes an action tag as a third argument, which the vision link does
 * without. dentalCourtesyLinks covers two brands, so a reader must allow for a brand that has no
 * link.
 */
const dentalCourtesy = (t: Translate) => ({
  dentaQuestContent: [
    connect(t),
    body(
      t(
        'You can view and manage your dental benefits by visiting this website:',
        'Puede ver y manejar sus beneficios dentales visitando este sitio web:',
      ),
    ),
    webLink(
      t('Manage your Dental Benefits', 'Manejar sus beneficios dentales'),
      outsideUrl('https://www.denta-quest.example/member-login/'),
      BENEFITS_TAGS.ACTIONS.VIEW_DENTAL_BENEFIT_INFORMATION,
    ),
    body(t('On this website, you can:', 'En este sitio web, puede:')),
    bullets(
      body(
        t(
          'Find participating dental professionals near you, for possible savings',
          'Encontrar dentistas participantes cerca de usted, para posibles ahorros',
        ),
      ),
      body(
        t(
          'Review oral care information that helps you spot issues early',
          'Consultar información de cuidado bucal que ayuda a detectar problemas a tiempo',
        ),
      ),
      body(
        t(
          'Review your dental benefit details and covered services',
          'Revisar los detalles de sus beneficios dentales y los servicios cubiertos',
        ),
      ),
      body(t('View articles about oral health', 'Leer artículos sobre salud bucal')),
      body(t('Submit questions about your oral care needs', 'Enviar preguntas sobre sus necesidades de cuidado bucal')),
    ),
  ],
  dentalCourtesyContent: {
    dentalUnavailable: t(
      'Some of your dental benefits are unavailable for display online. For more information about your benefits, contact the support number on your ID Card.',
      'Algunos de tus beneficios dentales no están disponibles para mostrarse en línea. Para más información sobre tus beneficios, llama al número de ayuda que aparece en tu tarjeta de identificación.',
    ),
    linkText: t('View dental benefit information.', 'Ver la información de tu beneficio dental.'),
    surnelDentalUnavailable: t(
      'Your dental benefits aren’t available online. For details about your benefits, contact Dental Member Services.',
      'Tus beneficios dentales no están disponibles en línea. Para obtener detalles sobre tus beneficios, comunícate con Servicios para miembros del plan dental.',
    ),
  },
  dentalCourtesyLinks: codeMap({ [Brand.XEV]: dentalInquiry(6), [Brand.XEVRT]: dentalInquiry(7) }),
});

/**
 * The two sites are described in different shapes. superiorVisionContent is an ordered array of
 * blocks with the link among them, whereas the eyequest entry is separate strings plus linkUrl,
 * which the screen has to put together. The eyequest linkText is also written out in the tools
 * list, so a change of wording has to be made in both places; the address is shared and needs
 * changing just once.
 */
const visionCourtesy = (t: Translate) => ({
  superiorVisionContent: [
    connect(t),
    body(
      t(
        'You can view and manage your vision benefits by visiting this website:',
        'Puedes ver y manejar tus beneficios de visión visitando este sitio web:',
      ),
    ),
    webLink(t('Manage your Vision Benefits', 'Maneja tus beneficios de visión'), SUPERIOR_VISION_SITE),
    body(
      t(
        'There you can find in-network eye care professionals, estimate your costs and try a simulator that shows how glaucoma, cataracts and macular degeneration affect sight.',
        'Allí puedes buscar profesionales de la vista dentro de la red, estimar tus costos y probar un simulador que muestra cómo afectan la vista el glaucoma, las cataratas y la degeneración macular.',
      ),
    ),
    body(t('You can log in to the secure account to:', 'Puedes iniciar sesión en la cuenta segura para:')),
    bullets(
      body(
        t(
          'Review your vision benefit details and covered services',
          'Revisar los detalles de tus beneficios de visión y los servicios cubiertos',
        ),
      ),
      body(t('Learn about your coverage for routine exams', 'Conocer tu cobertura de exámenes de rutina')),
      body(
        t(
          'View allowances or discounts for glasses, frames and contact lenses at stores near you',
          'Ver asignaciones o descuentos para anteojos, monturas y lentes de contacto en tiendas cercanas',
        ),
      ),
    ),
  ],
  visionCourtesyContent: {
    eyequest: {
      headerText: t(
        'Vision plans provide coverage for routine vision services.',
        'Los planes de cuidado de visión proporcionan cobertura para servicios oftalmológicos de rutina.',
      ),
      linkText: t('View more at Eyequest Vision.', 'Ver más en Eyequest Vision.'),
      linkUrl: EYEQUEST_SITE,
    },
  },
});

/**
 * ${vendor} in the sign-on card stands in ordinary quotes and remains a placeholder, so the button
 * and the header need the company's name filled in before they are shown. Keep it spelled alike in
 * both languages. In the vision summary, eligible and notEligible are the answers that go with
 * eligibleTitle, not headings. The service limits title and explanation have a counterpart among
 * the medical plan definitions in the tools list, typed separately, so a change of meaning must be
 * made in both.
 */
export const vendors = (t: Translate) => ({
  benefitSSOCard: {
    buttonText: t('Go to ${vendor}', 'Ir a ${vendor}'),
    description: t(
      'See your benefits and usage on their site. We’ll log you in.',
      'Consulte sus beneficios y lo que ha usado en el sitio de esa compañía. No hace falta volver a iniciar sesión.',
    ),
    descriptionHeader: t('${vendor} manages this benefit', '${vendor} administra este beneficio'),
    planDetails: t('Your Benefits', 'Sus beneficios'),
    visionMessage: t(
      'Your vision plan includes pediatric coverage, which applies to anyone on the plan aged 18 or younger.',
      'Su plan de la vista incluye cobertura pediátrica, que se aplica a cualquier persona del plan de 18 años o menos.',
    ),
  },
  dentalCourtesy: dentalCourtesy(t),
  ostrelHealthBanner: {
    contactUs: t('Contact us', 'Contáctenos'),
    link: outsideUrl('https://www.ostrel-health.example/members'),
    linkText: t('Go to Ostrel Health', 'Ir a Ostrel Health'),
    message: t(
      'Your plan comes with Ostrel Health, where you can compare the cost of care before you get it.',
      'Su plan incluye Ostrel Health, donde puede comparar el costo de la atención antes de recibirla.',
    ),
  },
  visionBenefitSummary: {
    benefitDescription: t(
      'Expand sections to view benefits and specific services attached to your plan.',
      'Expande las secciones para ver los beneficios y servicios específicos adjuntos a tu plan.',
    ),
    benefitHeader: t('Benefits', 'Beneficios'),
    doneButton: t('Done', 'Hecho'),
    eligible: t('Yes', 'Sí'),
    eligibleAsOfDateTitle: t('Eligible as of date', 'Elegible a partir de la fecha'),
    eligibleTitle: t('Eligible', 'Elegible'),
    frequencyTitle: t('Frequency', 'Frecuencia'),
    medicalEyeCare: t('Medical Eye Care', 'Atención médica de los ojos'),
    noDataFound: t(
      'We’re sorry, but we’re having trouble retrieving your benefit information. Please try again later or call the Member Services number on the back of your ID card.',
      'Lo sentimos, pero tenemos problemas para recuperar la información de tus beneficios. Vuelve a intentar más tarde o llama al número de Servicios para miembros que se encuentra en el reverso de tu tarjeta de identificación.',
    ),
    notEligible: t('No', 'No'),
    selectBenefit: t('Select Benefit', 'Seleccionar beneficio'),
    selectBenefitDescription: t(
      'Use the dropdown menu to select benefits and specific services attached to your plan.',
      'Usa el menú desplegable para seleccionar beneficios y servicios específicos adjuntos a tu plan.',
    ),
    serviceLimitsDetail: t(
      'Your plan covers some health services only so many time in a year. If you go over that amount you’ll need to cover the cost.',
      'Tu plan cubre algunos servicios de salud solo unas veces en un año. Si superas esa cantidad, tendrás que cubrir el costo.',
    ),
    serviceLimitsTitle: t('Service Limits', 'Límites de servicio'),
  },
  visionCourtesy: visionCourtesy(t),
});
