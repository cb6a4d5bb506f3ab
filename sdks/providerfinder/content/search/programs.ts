/*
 * Supplies the wording for notices, on-site clinics, nearby programs and procedures with their
 * costs. It holds labels, patterns with placeholders and messages for empty lists, and does no
 * formatting of distances or prices itself.
 */
import type { Translate } from '@core/content';

/**
 * The range pattern has no currency sign, so the values must bring it: “$120” and “$480” give
 * “$120 to $480”, or “De $120 a $480”. compareAccessibilityLabel adds the procedure's name to the
 * visible label, since several cards reading “Compare Costs” would sound alike in a screen reader.
 * Keep its opening words equal to compare.
 */
export const programs = (t: Translate) => ({
  messagesAndNotices: {
    empty: t('There are no notices right now.', 'No hay avisos en este momento.'),
    messages: t('Messages', 'Mensajes'),
  },
  onsiteClinicsProgramDrawer: {
    directions: t('Get Directions', 'Cómo llegar'),
    distance: t('${distance} miles away', 'A ${distance} millas'),
    hours: t('Hours', 'Horario'),
    procedures: t('Procedures', 'Procedimientos'),
    providerTypes: t('Who Works There', 'Quién atiende'),
    specialties: t('Specialties', 'Especialidades'),
    website: t('Visit Website', 'Visitar el sitio web'),
  },
  programs: {
    title: t('Programs Near You', 'Programas cerca de usted'),
    viewAll: t('View All', 'Ver todos'),
  },
  tundrelProcedures: {
    frequent: {
      description: t(
        'Many members look these up before they decide where to go.',
        'Muchos miembros los consultan antes de decidir adónde ir.',
      ),
      title: t('Often Searched', 'Más buscados'),
    },
    noProceduresFound: t('No procedures found', 'No se encontraron procedimientos'),
    showLess: t('Show Less', 'Mostrar menos'),
    showMore: t('Show More', 'Mostrar más'),
    suggested: {
      description: t(
        'Prices differ a lot from place to place. Compare them before you go.',
        'Los precios varían mucho de un lugar a otro. Compárelos antes de ir.',
      ),
      title: t('Suggested for You', 'Sugeridos para usted'),
    },
    title: t('Procedures', 'Procedimientos'),
  },
  tundrelProceduresCard: {
    compare: t('Compare Costs', 'Comparar costos'),
    compareAccessibilityLabel: t('Compare Costs: ${name}', 'Comparar costos: ${name}'),
    estimatedBill: t('Estimated Bill', 'Factura estimada'),
    feedback: t('Is ${name} right for you?', '¿Le interesa ${name}?'),
    range: t('${from} to ${to}', 'De ${from} a ${to}'),
  },
  viewAllPrograms: {
    noPrograms: t('There are no programs near you.', 'No hay programas cerca de usted.'),
    title: t('Programs', 'Programas'),
  },
});
