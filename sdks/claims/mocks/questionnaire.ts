/*
 * Builds the questions that lead a member to a submission type, in whichever language the given
 * `Translate` picks. An answer either carries a `submissionType`, which settles the kind of claim,
 * offers sub-options that carry one, or has an id equal to that of a later question. `medical`,
 * `equipment` and `supplemental` are such shared ids, so renaming an option means renaming its
 * question too. The plan flags decide which answers exist and which types the dental and vision
 * answers give.
 */
import type { Translate } from '@core/content';
import { Claims } from '@core/models';

import type { Question, QuestionOption } from '../services/types';

const Type = Claims.SubmissionType;
/**
 * Both equipment answers give the same submission type, so this location is what tells a store
 * purchase from a shipped one.
 */
const { RETAIL, SHIPPING } = Claims.DurableMedicalEquipmentLocation;

/**
 * The id doubles as the analytics tag. `more` is spread last, so it can add a description,
 * sub-options or a submission type, and would also win over the three base fields.
 */
const option = (id: string, label: string, more?: Partial<QuestionOption>): QuestionOption => ({
  adobeTag: id,
  id,
  label,
  ...more,
});
/**
 * An answer that settles the submission type by itself, with no sub-options.
 */
const ending = (id: string, label: string, submissionType: Claims.SubmissionType) =>
  option(id, label, { submissionType });

/**
 * `submissionType` here belongs to the question as a whole, next to those of its options. The
 * opening question has none, since nothing is known about the claim at that point.
 */
const question = (
  id: string,
  title: string,
  options: QuestionOption[],
  submissionType?: Claims.SubmissionType,
): Question => ({ adobeTag: id, id, options, submissionType, title });

/**
 * Both flags may be left out, and a missing flag counts as false.
 */
interface Plan {
  /** Outside vendors take the dental and vision claims. */
  hasVendors?: boolean;
  /**
   * Adds the supplemental answer and its follow-up question together.
   */
  hasSupplemental?: boolean;
}

/**
 * `t` receives the English text first and the Spanish second; the mocks pass a function that
 * returns its first argument to get English. The opening question comes first in the result, and
 * the supplemental one, if present, comes last.
 */
export function questionsFor(t: Translate, { hasSupplemental, hasVendors }: Plan): Question[] {
  // Built whatever the plan is, but added to the list only with `hasSupplemental`.
  const supplementalOption = option('supplemental', t('A supplemental benefit', 'Un beneficio suplementario'), {
    description: t(
      'Accident, critical illness, hospital stay or health screening',
      'Accidente, enfermedad grave, hospitalización o examen preventivo',
    ),
  });
  // Hospital stays need one more choice, because pregnancy and other reasons lead to different
  // submission types. The other answers settle the type directly.
  const supplementalQuestion = question(
    'supplemental',
    t('Which benefit are you claiming?', '¿Qué beneficio desea reclamar?'),
    [
      ending('accident', t('Accident', 'Accidente'), Type.SUPPLEMENTAL_CLAIMS_ACCIDENT),
      ending('critical-illness', t('Critical illness', 'Enfermedad grave'), Type.SUPPLEMENTAL_CLAIMS_CRITICAL_ILLNESS),
      option('hospital', t('Hospital stay', 'Hospitalización'), {
        subOptions: [
          {
            id: 'pregnancy',
            label: t('For pregnancy or childbirth', 'Por embarazo o parto'),
            submissionType: Type.SUPPLEMENTAL_CLAIMS_HOSPITAL_CARE,
          },
          {
            id: 'other-stay',
            label: t('For another reason', 'Por otro motivo'),
            submissionType: Type.SUPPLEMENTAL_CLAIMS_HOSPITAL_INDEMNITY,
          },
        ],
      }),
      ending('screening', t('Health screening', 'Examen preventivo'), Type.HEALTH_SCREENING),
    ],
    Type.SUPPLEMENTAL_CLAIMS_ACCIDENT,
  );

  // With `hasVendors`, dental gives `DENTAL_DQ` and vision `VISION_VSP`; without it they give
  // `DENTAL_CLAIMS` and `VISION_OPTIVANE`. The `other` answer has neither a type nor a question of
  // its own id. The same flag guards the supplemental answer and its question, so neither can
  // appear without the other.
  return [
    question('claim-kind', t('What is your claim for?', '¿Para qué es su reclamación?'), [
      option('medical', t('Medical care', 'Atención médica'), {
        description: t('A visit, lab work or equipment', 'Una consulta, análisis o equipo'),
      }),
      ending(
        'test-kit',
        t('An at-home COVID-19 test kit', 'Un kit de prueba de COVID-19 en casa'),
        Type.COVID19_CLAIMS,
      ),
      option('prescription', t('A prescription', 'Un medicamento recetado'), {
        subOptions: [
          {
            id: 'pharmacy-drug',
            label: t('Filled at a pharmacy', 'Surtido en una farmacia'),
            submissionType: Type.KESTROVA_RX,
          },
          {
            id: 'specialty-drug',
            label: t('A specialty drug', 'Un medicamento especializado'),
            submissionType: Type.SPECIALTY_RX,
          },
        ],
      }),
      ending('dental', t('Dental care', 'Atención dental'), hasVendors ? Type.DENTAL_DQ : Type.DENTAL_CLAIMS),
      ending('vision', t('Vision care', 'Atención de la vista'), hasVendors ? Type.VISION_VSP : Type.VISION_OPTIVANE),
      ...(hasSupplemental ? [supplementalOption] : []),
      ending(
        'spending-account',
        t('A spending account expense', 'Un reembolso de mi cuenta de gastos'),
        Type.SPENDING_ACCOUNT,
      ),
      option('other', t('Something else', 'Otra cosa')),
    ]),
    question(
      'medical',
      t('What kind of care was it?', '¿Qué tipo de atención recibió?'),
      [
        ending('visit', t('A doctor’s visit or treatment', 'Una consulta o un tratamiento'), Type.MEDICAL_CLAIMS),
        ending('lab', t('Lab work', 'Análisis de laboratorio'), Type.LAB),
        option('equipment', t('Medical equipment', 'Equipo médico')),
      ],
      Type.MEDICAL_CLAIMS,
    ),
    question(
      'equipment',
      t('How did you get the equipment?', '¿Cómo obtuvo el equipo?'),
      [
        option('store', t('In a store', 'En una tienda'), {
          durableMedicalEquipmentLocation: RETAIL,
          submissionType: Type.DURABLE_MEDICAL_EQUIPMENT,
        }),
        option('shipped', t('It was shipped to me', 'Me lo enviaron'), {
          durableMedicalEquipmentLocation: SHIPPING,
          submissionType: Type.DURABLE_MEDICAL_EQUIPMENT,
        }),
      ],
      Type.DURABLE_MEDICAL_EQUIPMENT,
    ),
    ...(hasSupplemental ? [supplementalQuestion] : []),
  ];
}
