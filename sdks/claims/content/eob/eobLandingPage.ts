/*
 * Texts for the page that introduces explanations of benefits, with one card for each kind of
 * statement. Cards share one shape of button label, description and title, so they can be drawn
 * alike from their keys. Several texts hold markers for links or bold words, whose own wording is
 * kept in separate entries so that it can be styled or pressed.
 */
import type { Translate } from '@core/content';

/**
 * The markers are literal text in ordinary quotes, and must keep their names in both languages.
 * Filled from noteText and linkInDescriptionIdCard, the dental card ends "Note: If another company
 * runs your dental plan, its number is on your ID card." The medical card takes
 * linkInDescriptionContactUs and the footer takes eobClaimsDetailsLink, both worded to fit in
 * mid-sentence. apiEobSummaryCallFailed and noAvailableEob must not be swapped: the first leaves
 * open whether statements exist, the second says there are none.
 */
export const eobLandingPage = (t: Translate) => ({
  apiEobSummaryCallFailed: t(
    'We couldn’t check for these statements. Open them to try again.',
    'No pudimos consultar estos resúmenes. Ábralos para intentarlo de nuevo.',
  ),
  cards: {
    EOB_CHIROPRACTIC: {
      buttonLabel: t('View chiropractic EOBs', 'Ver EOB de quiropráctica'),
      description: t(
        'Statements for your visits to a chiropractor.',
        'Resúmenes de sus consultas con el quiropráctico.',
      ),
      title: t('Chiropractic EOBs', 'EOB de quiropráctica'),
    },
    EOB_DENTAL: {
      buttonLabel: t('View dental EOBs', 'Ver EOB dentales'),
      description: t(
        'Statements for cleanings and other dental care. ${noteBold} If another company runs your dental plan, its number is on your ${idCardLink}.',
        'Resúmenes de limpiezas y otra atención dental. ${noteBold} Si otra compañía administra su plan dental, su número está en su ${idCardLink}.',
      ),
      title: t('Dental EOBs', 'EOB dentales'),
    },
    EOB_MEDICAL: {
      buttonLabel: t('View medical EOBs', 'Ver EOB médicas'),
      description: t(
        'Statements for doctor visits, hospital care and tests. For one older than two years, ${contactUsLink}.',
        'Resúmenes de consultas, atención hospitalaria y análisis. Si necesita uno de hace más de dos años, ${contactUsLink}.',
      ),
      title: t('Medical EOBs', 'EOB médicas'),
    },
    EOB_PHARMACY: {
      buttonLabel: t('View pharmacy EOBs', 'Ver EOB de farmacia'),
      description: t(
        'Monthly statements of your Medicare prescriptions.',
        'Resúmenes mensuales de sus recetas de Medicare.',
      ),
      title: t('Pharmacy EOBs', 'EOB de farmacia'),
    },
    EOB_VISION: {
      buttonLabel: t('View vision EOBs', 'Ver EOB de la vista'),
      description: t(
        'Statements for eye exams, glasses and contact lenses.',
        'Resúmenes de exámenes de la vista, anteojos y lentes de contacto.',
      ),
      title: t('Vision EOBs', 'EOB de la vista'),
    },
  },
  description: t(
    'An explanation of benefits (EOB) shows what was billed, what your plan paid and what you may owe. It isn’t a bill.',
    'Una explicación de beneficios (EOB) muestra lo que se facturó, lo que pagó su plan y lo que usted podría deber. No es una factura.',
  ),
  eobClaimsDetailsLink: t('your claims', 'sus reclamaciones'),
  eobLandingFooterText: t(
    'For the status and costs of each visit, see ${claimsDetailsLink}.',
    'Para ver el estado y los costos de cada consulta, revise ${claimsDetailsLink}.',
  ),
  heading: t('Review Your EOBs', 'Revise sus EOB'),
  linkInDescriptionContactUs: t('contact us', 'contáctenos'),
  linkInDescriptionIdCard: t('ID card', 'tarjeta de identificación'),
  noAvailableEob: t('You have no statements of this kind yet.', 'Aún no tiene resúmenes de este tipo.'),
  noteText: t('Note:', 'Nota:'),
  title: t('EOB Center', 'Centro de EOB'),
});
