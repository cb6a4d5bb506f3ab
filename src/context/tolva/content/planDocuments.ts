import { body, bodySmall, bullets, h5, phone, spacing, type Translate, webLink } from '@core/content';
import type { ContentBlock } from '@core/models';
import { BENEFITS_TAGS } from '@sdks/benefits/contract';

const HANDBOOK_TAG = BENEFITS_TAGS.ACTIONS.BENEFITS_MEMBER_HANDBOOK_LINK;

function handbookIntroduction(t: Translate, { withDoctors }: { withDoctors: boolean }): ContentBlock[] {
  const doctorTopics = [
    t('How to choose a primary care provider', 'Cómo elegir un proveedor de atención primaria'),
    t("How to get help when your doctor's office is closed", 'Cómo obtener ayuda cuando el consultorio está cerrado'),
  ];
  const topics = [
    t('How to use your benefits', 'Cómo usar sus beneficios'),
    ...(withDoctors ? doctorTopics : []),
    t('How to reach Member Services', 'Cómo comunicarse con Servicios para Miembros'),
    t('Your rights and responsibilities', 'Sus derechos y responsabilidades'),
  ];
  return [
    h5(t('Member Handbook', 'Manual del miembro')),
    body(
      t('Your handbook is the guide to your plan. It explains:', 'El manual es la guía de su plan. En él se explica:'),
    ),
    bullets(...topics.map((topic) => bodySmall(topic))),
    spacing(-15),
  ];
}

const proofOfInsurance = (t: Translate, text: ContentBlock) => [
  spacing(-10),
  h5(t('Proof of Insurance', 'Prueba de seguro')),
  text,
];

export const planDocumentsContent = (t: Translate, handbookUrl: string): ContentBlock[] => [
  ...handbookIntroduction(t, { withDoctors: true }),
  webLink(t('Member Handbook', 'Manual del miembro'), handbookUrl, HANDBOOK_TAG),
];

export const nePlanDocumentsContent = (t: Translate, handbookUrl: string): ContentBlock[] => [
  ...handbookIntroduction(t, { withDoctors: true }),
  webLink(t('Member Handbook', 'Manual para miembros'), handbookUrl),
  ...proofOfInsurance(
    t,
    body(
      t(
        "For a certificate of creditable coverage, call the state's eligibility department at ${phone}.",
        'Para obtener un certificado de cobertura acreditable, llame al departamento estatal de elegibilidad al ${phone}.',
      ),
      { phone: phone('855-555-0131') },
    ),
  ),
];

export const scPlanDocumentsContent = (t: Translate, handbookUrl: string): ContentBlock[] => [
  ...handbookIntroduction(t, { withDoctors: true }),
  webLink(t('Member Handbook', 'Manual para miembros'), handbookUrl, HANDBOOK_TAG),
  ...proofOfInsurance(
    t,
    body(
      t(
        'For a certificate of creditable coverage, contact your local human services office.',
        'Para obtener un certificado de cobertura acreditable, comuníquese con su oficina local de servicios humanos.',
      ),
    ),
  ),
];

export const nyMedicaidPlanDocumentsContent = (t: Translate, handbookUrl: string): ContentBlock[] => [
  ...planDocumentsContent(t, handbookUrl),
  ...proofOfInsurance(
    t,
    body(
      t(
        'For a certificate of creditable coverage, contact the state marketplace or your local department of social services.',
        'Para obtener un certificado de cobertura acreditable, comuníquese con el mercado estatal o con su departamento local de servicios sociales.',
      ),
    ),
  ),
];

export const nyLongTermCarePlanDocumentsContent = (t: Translate, handbookUrl: string): ContentBlock[] => [
  ...handbookIntroduction(t, { withDoctors: false }),
  webLink(t('Member Handbook', 'Manual del miembro'), handbookUrl, HANDBOOK_TAG),
];
