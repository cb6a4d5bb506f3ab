import { AppUrl } from '@core/models';

import type { Text } from './claims/visits';

interface CommonQuestion {
  about: RegExp;
  /** Where the member can go on, and what the button to it says. */
  link: readonly [AppUrl, Text];
  text: Text;
}

/** What members ask in their own words, of the chat as of the assistant. */
export const commonQuestions: CommonQuestion[] = [
  {
    about: /\bappeal|\bdisagree|\bapel(o|a|ar|aci[oó]n)\b|no estoy de acuerdo/i,
    link: [AppUrl.CLAIMS_LANDING, ['Go to my claims', 'Ir a mis reclamaciones']],
    text: [
      'You can appeal if we have denied a claim. Its details tell you how, and the letter about it by when.',
      'Puede apelar si denegamos una reclamación. En sus detalles se explica cómo, y en la carta correspondiente, hasta cuándo.',
    ],
  },
  {
    about:
      /(?=.*(medic(in|am|ation)|drug|prescri|insulin|receta))(?=.*(costs? more|expensive|\b(go|went|gone) up|higher|\bcar[oa]s?\b|\bsub(e|i[oó])|aument))/i,
    link: [AppUrl.PHARMACY_LANDING, ['Go to my pharmacy', 'Ir a mi farmacia']],
    text: [
      'A medicine can cost more when a new plan year begins, when it moves to another tier, or at a pharmacy outside your network. Ask your doctor or pharmacist whether a generic would do.',
      'Un medicamento puede costar más cuando empieza un nuevo año del plan, cuando cambia de nivel o en una farmacia fuera de su red. Pregunte a su médico o en la farmacia si le sirve un genérico.',
    ],
  },
  {
    about:
      /^(?!.*(\blos[ets]|miscarr|still ?born|\bdied\b|perd|aborto|muri|falleci))(?=.*(\bbaby|newborn|\bbeb[eé]|reci[eé]n nacid))(?=.*(\badd|enrol|\bhad\b|\bborn\b|agreg|inscrib|\btener\b|\btuve\b|\bnaci[oó]\b|\bput\b.*\bon (my|our|the) plan\b))/i,
    link: [AppUrl.CONTACT_US, ['Contact us', 'Contáctenos']],
    text: [
      'To add a baby, ask whoever you have your plan from, such as your employer, within 30 days of the birth. The coverage then counts from the first day.',
      'Para agregar a un bebé, pídalo a quien le ofrece su plan, por ejemplo su empleador, en los 30 días siguientes al nacimiento. Así la cobertura cuenta desde el primer día.',
    ],
  },
  {
    about: /pediatr/i,
    link: [AppUrl.FIND_CARE_SEARCH, ['Find a doctor', 'Buscar un médico']],
    text: [
      'Find Care lists the pediatricians in your network, where you pay the least.',
      'En Buscar atención encontrará a los pediatras de su red, donde paga menos.',
    ],
  },
];
