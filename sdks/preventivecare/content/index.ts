import { inBothLanguages } from '@core/content';

export const defaultContent = inBothLanguages((t) => ({
  markAsDone: {
    description: t(
      'If you’ve already had this service, mark it as done to keep your checklist up to date. This doesn’t submit a claim.',
      'Si ya recibió este servicio, márquelo como hecho para mantener su lista al día. Esto no presenta una reclamación.',
    ),
    markAsDoneButtonTitle: t('Mark as Done', 'Marcar como hecho'),
    service: t('Already taken care of?', '¿Ya lo recibió?'),
  },
  memberInfo: {
    memberAge: t('Age ${age}', '${age} años'),
    name: '${firstName} ${lastName}',
  },
  nextServiceStatus: { DUE: t('DUE', 'PENDIENTE'), UPCOMING: t('UPCOMING', 'PRÓXIMO') },
  noServices: {
    description: t(
      'When preventive services are recommended for you, you’ll find them here.',
      'Cuando haya servicios preventivos recomendados para usted, los encontrará aquí.',
    ),
    title: t('Nothing on your checklist', 'No hay nada en su lista'),
  },
  preventiveCareGuide: {
    description: t(
      'A few visits each year help you stay well.',
      'Unas pocas consultas al año le ayudan a mantenerse bien.',
    ),
    header: t('Your Checklist', 'Su lista'),
    title: t('Preventive Care', 'Atención preventiva'),
    whatPreventiveCareDescriptionParagraphOne: t(
      'Preventive care includes the checkups, screenings and vaccines that can stop an illness or find it early, when it’s easier to treat.',
      'La atención preventiva incluye los chequeos, las pruebas y las vacunas que pueden evitar una enfermedad o detectarla a tiempo, cuando es más fácil tratarla.',
    ),
    whatPreventiveCareDescriptionParagraphTwo: t(
      'Most plans cover it at no cost when you see a doctor in your plan’s network. Check your benefits for details.',
      'La mayoría de los planes la cubren sin costo si acude a un médico de la red de su plan. Consulte sus beneficios para ver los detalles.',
    ),
    whatPreventiveCareHeader: t('What is preventive care?', '¿Qué es la atención preventiva?'),
    whatsNewHeader: t('What’s New', 'Novedades'),
    whatsNewSubHeader: t('Health news and tips picked for you', 'Noticias y consejos de salud para usted'),
  },
  preventiveCareGuideCard: { serviceCycle: t('Every 12 months', 'Cada 12 meses') },
  progressBarDescription: t('services done', 'servicios completados'),
  serviceDetails: {
    findAPharmacy: t('Find a Pharmacy', 'Buscar una farmacia'),
    findAProvider: t('Find a Provider', 'Buscar un proveedor'),
    history: t('History', 'Historial'),
    viewAll: t('View All', 'Ver todo'),
  },
  serviceStatus: {
    D: t('Done', 'Hecho'),
    M: t('Mark as Done', 'Marcar como hecho'),
    P: t('Claim Pending', 'Reclamación pendiente'),
  },
  services: {
    DTLEXM: {
      description: t(
        'A cleaning and exam keeps your teeth and gums healthy and finds small problems before they hurt.',
        'Una limpieza con examen mantiene sanos los dientes y las encías, y detecta los problemas antes de que duelan.',
      ),
      title: t('Dental Cleaning', 'Limpieza dental'),
    },
    FLUSHT: {
      description: t(
        'The flu changes every season, so a yearly shot is the best way to protect yourself and your family.',
        'La gripe cambia cada temporada, por eso la vacuna anual es la mejor forma de protegerse y proteger a su familia.',
      ),
      title: t('Flu Shot', 'Vacuna contra la gripe'),
    },
    WELEXM: {
      description: t(
        'A yearly visit lets your doctor check your overall health and plan the screenings that are right for you.',
        'En la consulta anual, su médico revisa su salud general y planifica las pruebas adecuadas para usted.',
      ),
      title: t('Wellness Exam', 'Examen de bienestar'),
    },
  },
}));

export type PreventiveCareGuideContent = typeof defaultContent.EN;
