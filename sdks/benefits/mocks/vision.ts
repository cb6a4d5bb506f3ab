/*
 * Builds the sample vision replies: what each eye care service costs in and out of network, and
 * when the member can have it again. Both replies sort services under the same two benefit ids,
 * 'ROUTINE' and 'MEDICAL'. The prices are fixed, while the limits depend on the services already
 * used and on the plan year.
 */
import { Benefits } from '@core/models';

import type { VisionBenefitResponse, VisionLimitsResponse } from '../services/wire';
import { planYear, type Say } from './plan';

/**
 * Feeds the price text of the routine eye exam, so a change here shows up in both languages.
 */
export const EYE_EXAM_COPAY = 10;

/**
 * These ids appear in the limits reply and are also what the used list is checked against. Contact
 * lenses have no id of their own, as they take the place of glasses.
 */
export type VisionService = 'exam' | 'follow-up' | 'frames' | 'lenses';

export function visionBenefits(say: Say): VisionBenefitResponse {
  // The first dollar sign is literal text and the second opens the placeholder, so 39 becomes '$39
  // copay'.
  const copay = (amount: number) => say(`$${amount} copay`, `Copago de $${amount}`);
  const allowance = (amount: number) => say(`$${amount} allowance`, `Asignación de $${amount}`);
  const upTo = (amount: number) => say(`Up to $${amount} back`, `Reembolso de hasta $${amount}`);
  // Service ids come from the group id and the position: the second service in 'glasses' is
  // 'glasses-1'. Inserting or moving a service changes the ids of those after it.
  const group = (id: string, desc: string, ...services: [string, string, string][]) => ({
    desc,
    id,
    services: services.map(([name, inNetwork, outNetwork], index) => ({
      desc: name,
      id: `${id}-${index}`,
      inNetwork,
      outNetwork,
    })),
  });
  return {
    benefitList: [
      {
        desc: say('Routine Eye Care', 'Atención de rutina de la vista'),
        id: 'ROUTINE',
        serviceList: [
          group(
            'exam',
            say('Eye Exams', 'Exámenes de la vista'),
            [say('Routine eye exam', 'Examen de rutina'), copay(EYE_EXAM_COPAY), upTo(45)],
            [say('Retinal imaging', 'Imágenes de la retina'), copay(39), ''],
          ),
          group(
            'glasses',
            say('Glasses', 'Anteojos'),
            [say('Frames', 'Monturas'), allowance(150), upTo(70)],
            [say('Single-vision lenses', 'Lentes monofocales'), copay(20), upTo(30)],
            [say('Progressive lenses', 'Lentes progresivos'), copay(75), upTo(50)],
          ),
          group('contacts', say('Contact Lenses', 'Lentes de contacto'), [
            say('Elective contact lenses', 'Lentes de contacto opcionales'),
            allowance(130),
            upTo(105),
          ]),
        ],
      },
      {
        // The app knows this benefit by its name, so the back end leaves it untranslated.
        desc: Benefits.VisionServiceType.MedicalEyeCare,
        id: 'MEDICAL',
        serviceList: [
          group('diabetic', say('Diabetic Eye Care', 'Atención ocular para la diabetes'), [
            say('Follow-up exam', 'Examen de seguimiento'),
            copay(0),
            upTo(77),
          ]),
        ],
      },
    ],
  };
}

/** `used` names the services that the member has had this year. */
export function visionLimits(used: VisionService[], say: Say): VisionLimitsResponse {
  // A used service becomes available again on the first day of the next plan year. For plan year
  // 2030 that gives 'No' with 2031-01-01, and an unused service gives 'Yes' with 2030-01-01.
  const limit = (serviceId: VisionService, serviceDesc: string) => {
    const isUsed = used.includes(serviceId);
    return {
      eligible: isUsed ? 'No' : 'Yes',
      eligibleAsOfDate: `${planYear() + (isUsed ? 1 : 0)}-01-01`,
      frequency: say('Once every calendar year', 'Una vez por año calendario'),
      serviceDesc,
      serviceId,
    };
  };
  return {
    planNotes: say(
      'Contact lenses are covered in place of glasses.',
      'Los lentes de contacto se cubren en lugar de los anteojos.',
    ),
    serviceLimit: [
      {
        benefitDesc: say('Routine Eye Care', 'Atención de rutina de la vista'),
        benefitId: 'ROUTINE',
        services: [
          limit('exam', say('Eye exam', 'Examen de la vista')),
          limit('frames', say('Frames', 'Monturas')),
          limit('lenses', say('Lenses', 'Lentes')),
        ],
        showEligible: true,
      },
      {
        benefitDesc: Benefits.VisionServiceType.MedicalEyeCare,
        benefitId: 'MEDICAL',
        services: [limit('follow-up', say('Follow-up exam', 'Examen de seguimiento'))],
      },
    ],
  };
}
