/*
 * Builds the wording for the supplemental benefits screens, giving each translated text as an
 * English and Spanish pair. The exported function takes the translator and returns one nested
 * object, grouped by the card or banner that shows the text. Calling it again with another
 * translator gives a fresh object, since no wording is kept between calls. The long descriptions
 * of supplemental health coverage are built apart, in a helper that keys them by coverage type
 * code, and are placed in the result with the rest.
 */
import type { Translate } from '@core/content';
import { Benefits } from '@core/models';

import { codeMap } from './codeMap';

/**
 * This is the runtime enum and not just its type, because its members serve as computed keys
 * below. Benefits therefore has to stay a value import; with import type the keys would not
 * compile.
 */
const Type = Benefits.CoverageTypeCode;

/**
 * Translates three texts once each and files them under six coverage codes. A reader looks the
 * text up by the coverage's own code and needs no rule for which codes belong together.
 */
function benefitsDescription(t: Translate) {
  const accident = t(
    'Accident coverage pays for medical services, emergency room visits, surgeries and follow-up care when you or a covered family member is injured in a qualifying accident.',
    'La cobertura por accidente paga servicios médicos, visitas a la sala de emergencias, cirugías y atención de seguimiento cuando usted o un familiar cubierto se lesionan en un accidente que califica.',
  );
  const criticalIllness = t(
    'Critical illness coverage pays a lump sum when you are diagnosed with a covered illness, such as a heart attack, stroke, cancer or organ failure. Use it for medical costs, lost income or everyday expenses while you recover.',
    'La cobertura por enfermedad crítica paga una suma única cuando le diagnostican una enfermedad cubierta, como un infarto, un derrame cerebral, cáncer o insuficiencia de un órgano. Úsela para costos médicos, ingresos perdidos o gastos diarios mientras se recupera.',
  );
  const hospital = t(
    'Hospital indemnity coverage pays a fixed cash benefit for each day in the hospital. It helps with what your primary plan may not fully cover, such as deductibles, copayments, transportation and other out-of-pocket costs.',
    'La indemnización hospitalaria paga un beneficio fijo en efectivo por cada día de hospitalización. Ayuda con lo que su plan principal podría no cubrir por completo, como deducibles, copagos, transporte y otros gastos de bolsillo.',
  );
  // Each kind of coverage has a plain code and an EMPLOYEE code that share one text.
  // SUPPLEMENTAL_HEALTH_ACCIDENTAL_EMPLOYEE, for instance, gives the same accident text as
  // SUPPLEMENTAL_HEALTH_ACCIDENTAL. A new variant needs its own line here, even when its wording
  // is the same.
  return codeMap({
    [Type.SUPPLEMENTAL_HEALTH_ACCIDENTAL]: accident,
    [Type.SUPPLEMENTAL_HEALTH_ACCIDENTAL_EMPLOYEE]: accident,
    [Type.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS]: criticalIllness,
    [Type.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS_EMPLOYEE]: criticalIllness,
    [Type.SUPPLEMENTAL_HEALTH_HOSPITAL_INDEMNITY]: hospital,
    [Type.SUPPLEMENTAL_HEALTH_HOSPITAL_INDEMNITY_EMPLOYEE]: hospital,
  });
}

/**
 * The flex card description carries ${year} inside ordinary quotes, so it stays in the text as a
 * placeholder to be filled in later. With backticks it would be read as a variable, and none of
 * that name exists here. Both languages must keep the placeholder spelled alike, or one of them
 * would show it unfilled. The bullet is the same sign in both languages and so skips translation.
 */
export const supplemental = (t: Translate) => ({
  benefitsAndProgramsCard: {
    bullet: '•',
    description: t(
      'Your plan may also offer programs that help you:',
      'Su plan también puede ofrecer programas que le ayudan a:',
    ),
    items: [
      t('See a doctor by video', 'Consultar a un médico por video'),
      t('Manage a long-term condition', 'Controlar una afección crónica'),
      t('Stay active and eat well', 'Mantenerse en forma y comer bien'),
    ],
    linkText: t('View programs', 'Ver programas'),
    title: t('Benefits and Programs', 'Beneficios y programas'),
  },
  nationsBenefitsBanner: {
    linkText: t('Go to NationsBenefits', 'Ir a NationsBenefits'),
    message: t(
      'NationsBenefits, an independent company, manages some of your extra benefits.',
      'NationsBenefits, una compañía independiente, administra algunos beneficios adicionales.',
    ),
    showLess: t('Show less', 'Mostrar menos'),
    showMore: t('Show more', 'Mostrar más'),
    showMoreMessage: t(
      'On their site you can activate your benefits card, check your balances and shop for covered items.',
      'En su sitio es posible activar la tarjeta de beneficios, consultar saldos y comprar artículos cubiertos.',
    ),
    title: t('About your spending allowances', 'Acerca de las asignaciones para gastos'),
  },
  supplementalBenefits: {
    description: t(
      'Your plan includes these benefits on top of Original Medicare.',
      'Su plan incluye estos beneficios además de Medicare Original.',
    ),
    emptyBody: t(
      'This plan doesn’t list any supplemental benefits.',
      'Este plan no incluye beneficios suplementarios.',
    ),
    emptyTitle: t('No supplemental benefits', 'No hay beneficios suplementarios'),
    flexCardReuse: {
      description: t(
        'You’ll use the same card in ${year}, and we’ll load your new allowances onto it.',
        'Usará la misma tarjeta en ${year} y cargaremos en ella sus nuevas asignaciones.',
      ),
      title: t('Keep your flex card', 'Conserve su tarjeta flexible'),
    },
  },
  supplementalHealthBenefits: {
    benefitDetails: t('Benefit Details', 'Detalles de los beneficios'),
    benefitsDescription: benefitsDescription(t),
    planDetails: t('Plan Details', 'Detalles del plan'),
  },
});
