import type { Translate } from '@core/content';

export const labResultTexts = (t: Translate) => ({
  labResults: {
    addFavorites: {
      buttonTitle: t('Add to favorites', 'Agregar a favoritos'),
      cancel: t('Cancel', 'Cancelar'),
      description: t(
        'Would you like to add ${favorite} to your favorites? You can then follow it over time.',
        '¿Quiere agregar ${favorite} a sus favoritos? Así podrá seguir su evolución.',
      ),
      title: t('Add to favorites', 'Agregar a favoritos'),
    },
    banner: {
      added: t('Added to your favorites', 'Agregado a sus favoritos'),
      addedBody: t('You’ll find ${name} in the Favorites tab.', 'Encontrará ${name} en la pestaña Favoritos.'),
      removed: t('Removed from your favorites', 'Eliminado de sus favoritos'),
      removedBody: t('${name} is no longer in the Favorites tab.', '${name} ya no está en la pestaña Favoritos.'),
    },
    details: t('Details', 'Detalles'),
    favorite: t('Add ${name} to your favorites', 'Agregar ${name} a sus favoritos'),
    favorites: {
      androidPickerDone: t('Done', 'Listo'),
      dropdownHelper: t('Favorite result', 'Resultado favorito'),
      helperTitle: t('Follow your favorite results over time.', 'Siga la evolución de sus resultados favoritos.'),
      noFavorites: {
        cardDescription: t(
          'Press the heart beside a lab result to follow it here over time.',
          'Presione el corazón junto a un resultado para seguir aquí su evolución.',
        ),
        cardTitle: t('You have no favorites yet', 'Aún no tiene favoritos'),
      },
      pickerTitle: t('Choose a favorite', 'Elija un favorito'),
      remove: t('Remove', 'Eliminar'),
    },
    interpretations: {
      ABNORMAL: t('Abnormal', 'Anormal'),
      HIGH: t('High', 'Alto'),
      LOW: t('Low', 'Bajo'),
      VERY_ABNORMAL: t('Very abnormal', 'Muy anormal'),
      VERY_HIGH: t('Very high', 'Muy alto'),
      VERY_LOW: t('Very low', 'Muy bajo'),
    },
    new: t('New', 'Nuevo'),
    noGraph: t('There are no numbers to show over time.', 'No hay cifras para mostrar su evolución.'),
    notInGraph: t(
      'Not in the graph, because of a different unit: ${results}',
      'Fuera del gráfico, por tener otra unidad: ${results}',
    ),
    normalRange: t('Normal: ${min}\u00A0to\u00A0${max}', 'Normal: ${min}\u00A0a\u00A0${max}'),
    recentLabResults: {
      collapse: t('Hide the recent lab results', 'Ocultar los resultados recientes'),
      expand: t('Show the recent lab results', 'Mostrar los resultados recientes'),
      noResults: t('There are no lab results yet.', 'Aún no hay resultados de análisis.'),
      title: t('Recent lab results', 'Resultados recientes'),
    },
    recentLabResultsAccessibilityLabels: {
      circle: '${observationName}: ${value}',
      detailsTextLink: t('View details of your lab results', 'Ver detalles de sus resultados'),
      infoIcon: t('About ${observationName}', 'Acerca de ${observationName}'),
      number: '${value} ${unit}',
      range: t('${min} to ${max} ${unit}', '${min} a ${max} ${unit}'),
      status: t('This result is ${interpretation}', 'Este resultado es ${interpretation}'),
    },
    showGraph: t('Show ${name} over time', 'Mostrar la evolución de ${name}'),
    tabs: { FAVORITES: t('Favorites', 'Favoritos'), LAB_RESULTS: t('Results', 'Resultados') },
    title: t('Lab Results', 'Resultados de análisis'),
    unfavorite: t('Remove ${name} from your favorites', 'Eliminar ${name} de sus favoritos'),
  },
});
