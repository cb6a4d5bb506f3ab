import type { Translate } from '@core/content';

/** `RDS` is the distance in miles, `LOC` the searched place, `CNT` the number found. */
export const resultAlerts = (t: Translate) => ({
  searchResultAlerts: {
    PA_NO_RESULT_EXPANDED_SPECIALITY: t(
      'We looked up to **${RDS} miles** from ${LOC} and at related specialties, but found no one. Try another place or fewer filters.',
      'Buscamos hasta a **${RDS} millas** de ${LOC} y en especialidades relacionadas, pero no encontramos a nadie. Pruebe con otro lugar o con menos filtros.',
    ),
    PA_NO_RESULT_INCREASED_RADIUS: t(
      'We looked up to **${RDS} miles** from ${LOC}, but found no one. Try another place or fewer filters.',
      'Buscamos hasta a **${RDS} millas** de ${LOC}, pero no encontramos a nadie. Pruebe con otro lugar o con menos filtros.',
    ),
    PA_NO_RESULTS: t(
      'We found no one near ${LOC}. Try another place, other words or fewer filters.',
      'No encontramos a nadie cerca de ${LOC}. Pruebe con otro lugar, otras palabras o menos filtros.',
    ),
    PA_RESULT_EXPANDED_SPECIALITY: t(
      'No one nearby has exactly this specialty. Care providers of related specialties within ${RDS} miles of ${LOC}: **${CNT}**',
      'Nadie cercano tiene exactamente esta especialidad. Proveedores de especialidades relacionadas a menos de ${RDS} millas de ${LOC}: **${CNT}**',
    ),
    PA_RESULT_INCREASED_RADIUS: t(
      'We looked farther away. Care providers within ${RDS} miles of ${LOC}: **${CNT}**',
      'Buscamos más lejos. Proveedores a menos de ${RDS} millas de ${LOC}: **${CNT}**',
    ),
    chatWithLiveAgent: t('Chat With a Live Agent', 'Chatear con una persona'),
    // This title also stands over what was found farther away.
    noResults: t('No Close Matches', 'Sin resultados cercanos'),
  },
});
