/*
 * Supplies the tools offered beside each kind of coverage, the glossary of plan terms and the
 * infertility wording that differs by group. The exported function takes the translator and
 * assembles everything on each call, so the texts follow the translator passed in. One helper
 * writes the infertility wording both for the general medical tool and for the groups, which keeps
 * their links, phone numbers and sentences built alike. The glossary is made of small numbered
 * terms, and the medical list reuses the terms of the shared list.
 */
import type { Translate } from '@core/content';
import { AppUrl, Benefits, Icon } from '@core/models';
import { outsideUrl, partnerHost } from '@platform/settings';

import { BenefitsFeatures } from '../contract';
import { codeMap } from './codeMap';
import { EYEQUEST_SITE, SUPERIOR_VISION_SITE } from './vendors';

const { DENTAL, MEDICAL, PHARMACY, VISION } = Benefits.CoverageTypeCode;
const { EXTERNAL, INTERNAL } = Benefits.LinkType;

/**
 * One link offered for a kind of coverage. The optional fields vary by entry: dentalTool and
 * infertilityText name the particular tool, while the vision entries carry neither and differ by
 * link and text.
 */
export interface BenefitTool {
  coverageType: Benefits.CoverageTypeCode;
  dentalTool?: Benefits.DentalTools;
  /** May hold `${phoneNumber}`. */
  description?: string;
  /**
   * Set just on a tool that depends on a feature; the tools without a condition leave it out.
   */
  featureFlag?: BenefitsFeatures;
  icon: Icon;
  infertilityText?: Benefits.FertilityServices;
  link: string;
  /**
   * The words of the link that follows the description. For the infertility tool this is the
   * visible address itself; the vision entries have no description and leave it out.
   */
  linkAction?: string;
  /**
   * In toolsData, INTERNAL goes with AppUrl values and EXTERNAL with sites outside the app, so
   * change this together with link.
   */
  linkType: Benefits.LinkType;
  /**
   * The number meant for the placeholder in description. It travels as a field of its own because
   * the description still holds the bare placeholder.
   */
  phoneNumber?: string;
  text: string;
}

/**
 * Writes the infertility wording for one phone number. With an enrollmentPage the text invites the
 * member to enroll; without one it says that preapproval is required. The result has no
 * coverageType, icon or linkType, so it is not a whole BenefitTool until those are added, as
 * toolsData does.
 */
function fertility(t: Translate, phoneNumber: string, enrollmentPage?: string) {
  // filter(Boolean) drops a missing page, so no stray slash is left at the end. With
  // 'harbor-transit' the address is the host, a slash and harbor-transit; without a page it is the
  // host alone.
  const address = [partnerHost('fertility-care.example'), enrollmentPage].filter(Boolean).join('/');
  // The description breaks off at "or visit" or "or at", and linkAction completes the sentence
  // with the address and a full stop. That full stop belongs to the shown text alone and must stay
  // out of link. The quotes around the descriptions are plain on purpose of the placeholder: with
  // backticks, phoneNumber would be filled in here at once.
  return {
    description: enrollmentPage
      ? t(
          'Access enhanced benefits for infertility services by enrolling in WINFertility. To enroll, call ${phoneNumber}, Monday - Friday, 9 a.m. to 7 p.m. ET, or visit',
          'Accede a beneficios mejorados para servicios de infertilidad inscribiéndote en WINFertility. Para inscribirte, llama a ${phoneNumber}, de lunes a viernes, de 9 a. m. a 7 p. m. ET, o visita',
        )
      : t(
          'Infertility services require preapproval through WINFertility. You can reach them at ${phoneNumber}, Monday - Friday, 9 a.m. to 7 p.m. ET, or at',
          'Los servicios de infertilidad requieren preaprobación a través de WINFertility. Puedes contactarlos al ${phoneNumber} lunes a viernes, de 9 a. m. a 7 p. m. ET, o en',
        ),
    link: outsideUrl(`https://${address}`),
    linkAction: `${address}.`,
    phoneNumber,
    text: t('Infertility Services', 'Servicios de infertilidad'),
  };
}

/**
 * Fills in what the vision entries have in common, so they can differ in address and text alone.
 */
const visionSite = (link: string, text: string): BenefitTool => ({
  coverageType: VISION,
  icon: Icon.EYE,
  link,
  linkType: EXTERNAL,
  text,
});

/**
 * A coverage type can have several entries: DENTAL has two and VISION three. A search by
 * coverageType that stops at the first match would find just Ask a Dentist for DENTAL, so pick a
 * particular tool by dentalTool, infertilityText or link as well. The infertility entry spreads
 * the shared wording first and then adds the fields that fertility does not return.
 */
const toolsData = (t: Translate): BenefitTool[] => [
  {
    coverageType: DENTAL,
    dentalTool: Benefits.DentalTools.ASK_A_DENTIST,
    description: t(
      'Send our dental team secure messages with questions about your dental health.',
      'Envíe mensajes seguros a nuestro equipo dental con preguntas sobre su salud dental.',
    ),
    icon: Icon.CUSTOMER_SUPPORT,
    link: AppUrl.MESSAGE_COMPOSE,
    linkAction: t('Send message', 'Enviar mensaje'),
    linkType: INTERNAL,
    text: t('Ask a Dentist', 'Pregúntele a un dentista'),
  },
  {
    coverageType: DENTAL,
    dentalTool: Benefits.DentalTools.DENTAL_HEALTH_ASSESSMENT,
    description: t(
      'Take a Dental Health Assessment and share your results with your dentist.',
      'Toma una evaluación de tu salud dental y comparte los resultados con tu dentista',
    ),
    featureFlag: BenefitsFeatures.DENTAL_HEALTH_ASSESSMENT,
    icon: Icon.TOOTH,
    // The address is the brand's.
    link: '',
    linkAction: t('Take health assessment', 'Tomar evaluación de salud'),
    linkType: EXTERNAL,
    text: t('Dental Health Assessment', 'Evaluación de salud dental'),
  },
  {
    ...fertility(t, '866-555-0140'),
    coverageType: MEDICAL,
    icon: Icon.FAMILY,
    infertilityText: Benefits.FertilityServices.INFERTILITY_SERVICES,
    linkType: EXTERNAL,
  },
  {
    coverageType: PHARMACY,
    description: t(
      'With your pharmacy benefits, you have access to online tools to help you manage your prescription needs.',
      'Con tus beneficios de farmacia, tienes acceso a herramientas en línea para ayudarte a manejar tus necesidades de medicamentos recetados.',
    ),
    icon: Icon.PRESCRIPTION_PILL_BOTTLE,
    link: AppUrl.PHARMACY_LANDING,
    linkAction: t('View pharmacy tools and resources', 'Ver herramientas y recursos de farmacia'),
    linkType: INTERNAL,
    text: t('Pharmacy Tools', 'Herramientas de farmacia'),
  },
  visionSite(EYEQUEST_SITE, t('View more at Eyequest Vision.', 'Ver más en Eyequest Vision.')),
  visionSite(SUPERIOR_VISION_SITE, t('View more at Superior Vision.', 'Ver más en Superior Vision.')),
  visionSite(
    outsideUrl('https://www.premier-eye-care.example'),
    t('View your vision benefit information.', 'Ver la información de tus beneficios de visión.'),
  ),
];

/**
 * Builds the glossary as three lists. The numbers 1 to 7 are each given to one term across all the
 * lists, so a new term needs a number that fits the whole glossary and not just its own list.
 */
function planDefinitions(t: Translate) {
  const term = (sortOrder: number, title: string, value: string) => ({ sortOrder, title, value });
  const grsPlanDefinitions = [
    term(
      2,
      t('Copay', 'Copago'),
      t(
        'A set dollar amount you pay for a covered service, such as a doctor visit.',
        'Un monto fijo que usted paga por un servicio cubierto, como una visita al médico.',
      ),
    ),
    term(
      3,
      t('Coinsurance', 'Coseguro'),
      t(
        'This is your share of the costs for covered health care services, calculated as a percentage.',
        'Su parte del costo de los servicios de salud cubiertos, calculada como un porcentaje.',
      ),
    ),
    term(
      4,
      t('Deductible', 'Deducible'),
      t(
        'A set amount of money you pay at first for covered health care services, before your health plan begins paying.',
        'Un monto fijo que usted paga primero por los servicios de salud cubiertos, antes de que su plan empiece a pagar.',
      ),
    ),
  ];
  // The dental list holds terms 1 and 5, which leave room for the shared terms 2, 3 and 4 between
  // them. The medical list already includes the shared ones and runs 2, 3, 4, 6, 7, so joining it
  // with grsPlanDefinitions would show those three twice.
  return {
    dentalPlanDefinitions: [
      term(
        1,
        t('Dental Benefit Period Maximum', 'Máximo dental del período de beneficios'),
        t(
          'The maximum dollor amount your plan will pay toward the cost of dental care per benefit period.',
          'El monto máximo que su plan pagará por la atención dental en cada período de beneficios.',
        ),
      ),
      term(
        5,
        t('Out-Of-Pocket-Maximum', 'Máximo de gastos de bolsillo'),
        t(
          'The most you pay in copayments, deductible and coinsurance during a benefit period for covered services.',
          'Lo máximo que usted paga en copagos, deducible y coseguro por servicios cubiertos durante un período de beneficios.',
        ),
      ),
    ],
    grsPlanDefinitions,
    medicalPlanDefinitions: [
      ...grsPlanDefinitions,
      term(
        6,
        t('Service Deductible', 'Deducible del servicio'),
        t(
          "Similar to your overall deductible, this is a separate dollar amount that you'd pay first for some types of services before your plan begins paying.",
          'Similar a su deducible general, es un monto aparte que usted paga primero por algunos tipos de servicios antes de que su plan empiece a pagar.',
        ),
      ),
      term(
        7,
        t('Service Limits', 'Límites de servicio'),
        t(
          "Your plan covers some health services only so many times in a year. If you go over that amount you'll need to cover the cost.",
          'Su plan cubre algunos servicios de salud solo cierto número de veces al año. Si supera ese número, tendrá que cubrir el costo.',
        ),
      ),
    ],
    title: t('Plan Definitions', 'Definiciones del plan'),
  };
}

/**
 * The groups are keyed by group number. The first two pass an enrollment page and get the
 * enrollment wording; the other three pass a phone number alone and get the preapproval wording. A
 * group that is not listed has no entry here, while the general infertility tool stands in
 * toolsData.
 */
export const tools = (t: Translate) => ({
  benefitTools: { toolsData: toolsData(t) },
  /** The message center's subject for dental questions. */
  dentalCategories: { categoryId: '34', subcategoryId: '484' },
  fertilityGroup: {
    groups: codeMap({
      '201744': fertility(t, '866-555-0141', 'harbor-transit'),
      '214903': fertility(t, '866-555-0142', 'lakeside-university'),
      '230118': fertility(t, '866-555-0143'),
      '270562': fertility(t, '866-555-0144'),
      '281377': fertility(t, '866-555-0145'),
    }),
  },
  planDefinitions: planDefinitions(t),
});
