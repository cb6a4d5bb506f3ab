import type { Translate } from '@core/content';

export const landingTexts = (t: Translate) => ({
  importRecords: { title: t('Import records', 'Importar datos') },
  landing: {
    healthPassBanner: {
      bannerBody: t(
        'Your COVID-19 vaccines are in your Health Pass.',
        'Sus vacunas contra el COVID-19 están en su pase de salud.',
      ),
      bannerTitle: t('Looking for your vaccine card?', '¿Busca su tarjeta de vacunación?'),
      textLink: t('View Health Pass', 'Ver el pase de salud'),
    },
    importRecords: t('Import records from other doctors', 'Importar datos de otros médicos'),
    menu: {
      healthConditions: t(
        'See the conditions that your doctors have noted',
        'Vea las afecciones que anotaron sus médicos',
      ),
      immunizations: t('See your vaccines', 'Vea sus vacunas'),
      labResults: t('See your test results and favorites', 'Vea los resultados de sus análisis y sus favoritos'),
      medications: t('See the medicines that you have filled', 'Vea los medicamentos que ha recibido'),
    },
    myFhrBanner: {
      bannerBody: t(
        'Open the menu and choose My Family Health Record to see the records of your whole family in one place.',
        'Abra el menú y elija Mi historia médica familiar para ver los datos de toda su familia en un solo lugar.',
      ),
      bannerTitle: t('One record for your family', 'Una sola historia para su familia'),
    },
    recentVisits: {
      date: t('Date', 'Fecha'),
      diagnoses: t('Diagnoses', 'Diagnósticos'),
      failed: t('We couldn’t load your past visits.', 'No pudimos cargar sus visitas anteriores.'),
      location: t('Place', 'Lugar'),
      notes: t('Notes', 'Notas'),
      prescriptions: t('Prescriptions', 'Recetas'),
      provider: t('Provider', 'Proveedor'),
      status: t('Status', 'Estado'),
      title: t('Past visits', 'Visitas anteriores'),
      tryAgain: t('Try again', 'Intentar de nuevo'),
      virtualVisit: t('Virtual visit', 'Visita virtual'),
      visit: t('Visit', 'Visita'),
      visitFor: t('Visit for', 'Visita de'),
    },
    title: t('My Health Records', 'Mi historia médica'),
  },
});
